import { useState } from 'react';
import { FeatureFlags } from '../../constants';
import { useCustomerFlag } from '../../profile';
import type { PromoCodeSuccess } from '../../promo-codes/usePromoCodeOperation';
import { useValidatePromoCode } from '../../promo-codes/useValidatePromoCode';
import { loyaltyActions, useLoyalty } from '../../store';
import { useKsPlusSubscriptionStatus } from '../useSubscriptionStatus';

/** The promo code of the next payment: typed into the sheet, or brought by a link. */
export function usePaymentPromo(linkCode: string) {
  const hasPromoCodes = useCustomerFlag(FeatureFlags.EnablePromoCodes);
  const { isNonRenewing } = useKsPlusSubscriptionStatus();
  const heldPromo = useLoyalty(({ checkoutPromo }) => checkoutPromo.promo);
  const validation = useValidatePromoCode();
  const [shown, setShown] = useState<'sheet' | 'confirmation'>();
  const [confirmation, setConfirmation] = useState<PromoCodeSuccess['content']>(null);
  const [answeredCode, setAnsweredCode] = useState('');
  const mayAdd = hasPromoCodes && !isNonRenewing;

  const hold = ({ promoCode, content }: PromoCodeSuccess) => {
    loyaltyActions().checkoutPromo.setPromo(promoCode);
    setConfirmation(content);
    if (content) setShown('confirmation');
  };

  const closeOffer = () => setAnsweredCode(linkCode);
  const close = () => setShown(undefined);

  const applyLinkCode = async () => {
    closeOffer();
    const success = await validation.validateCode(linkCode);
    if (success) hold(success);
  };

  return {
    // The gateway would be sent the launch coupon alone, and charge more than the screen names.
    promo: hasPromoCodes ? heldPromo : null,
    onAddPromoCode: mayAdd ? () => setShown('sheet') : undefined,
    sheet: { visible: mayAdd && shown === 'sheet', onClose: close, onApplySuccess: hold },
    appliedModal: { visible: shown === 'confirmation', content: confirmation, onClose: close },
    availableModal: {
      visible: mayAdd && linkCode !== '' && linkCode !== answeredCode,
      onApply: applyLinkCode,
      onClose: closeOffer,
    },
    errorModal: { visible: validation.error !== null, content: validation.error, onClose: validation.reset },
  };
}
