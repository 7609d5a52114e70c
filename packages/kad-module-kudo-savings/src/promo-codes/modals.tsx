import { useState } from 'react';
import { KudoSavingsPlusIcon } from '../icons/membership';
import { KsPlusActionModal } from '../ui/KsPlusActionModal';
import { getPromoCodeErrorContent, type PROMO_CODE_ERRORS, type PromoCodeErrorContent } from './errors';

const PROMO_CODE_AVAILABLE_TITLE = 'Promo Code Available';
const PROMO_CODE_AVAILABLE_MESSAGE = 'Want to apply a promo code to your subscription?';

const logo = <KudoSavingsPlusIcon width={90} height={72} />;

interface NoticeProps {
  visible: boolean;
  content?: PromoCodeErrorContent | null;
  onClose: () => void;
}

export interface PromoCodeErrorModalProps extends NoticeProps {
  /** Shown when there is no `content`. */
  variant?: keyof typeof PROMO_CODE_ERRORS;
}

export function PromoCodeErrorModal({ visible, variant, content, onClose }: PromoCodeErrorModalProps) {
  // The text stays while the modal fades, although its owner has dropped the error by then.
  const current = content ?? getPromoCodeErrorContent(variant);
  const [shown, setShown] = useState(current);
  if (visible && (current.title !== shown.title || current.message !== shown.message)) setShown(current);
  return <Notice visible={visible} content={shown} onClose={onClose} testIdPrefix="promo-code-error" />;
}

export const PromoCodeAppliedModal = (notice: NoticeProps) => <Notice {...notice} testIdPrefix="promo-code-applied" />;

function Notice({ visible, content, onClose, testIdPrefix }: NoticeProps & { testIdPrefix: string }) {
  return (
    <KsPlusActionModal
      visible={visible}
      icon={logo}
      title={content?.title ?? ''}
      message={content?.message}
      primaryActionText="Got It"
      primaryActionTestId={`${testIdPrefix}-got-it-btn`}
      onPrimaryAction={onClose}
      onClose={onClose}
      testIdPrefix={testIdPrefix}
    />
  );
}

interface PromoCodeAvailableModalProps {
  visible: boolean;
  onApply: () => void;
  onClose: () => void;
}

export function PromoCodeAvailableModal({ visible, onApply, onClose }: PromoCodeAvailableModalProps) {
  return (
    <KsPlusActionModal
      visible={visible}
      icon={logo}
      title={PROMO_CODE_AVAILABLE_TITLE}
      message={PROMO_CODE_AVAILABLE_MESSAGE}
      primaryActionText="Apply Promo Code"
      primaryActionTestId="promo-code-available-apply-btn"
      onPrimaryAction={onApply}
      secondaryActionText="Don’t Apply Promo Code"
      secondaryActionTestId="promo-code-available-not-now-btn"
      onClose={onClose}
      testIdPrefix="promo-code-available"
    />
  );
}
