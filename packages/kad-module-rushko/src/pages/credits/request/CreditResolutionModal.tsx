/*
 * Asks in a sheet whether the customer wants a credit or not, and reports the answer through
 * onOptionPress. The caller decides when the sheet is visible, and a choice does not close it from
 * here.
 */
import { Fonts } from 'kad-ui-library';
import { CreditRequestResolutionOption } from '../../../customer/orders/constants';
import { CustomCtaButton } from '../ui/CustomCtaButton';
import { ModalText } from '../ui/ModalText';
import { OptionsSheet } from '../ui/OptionsSheet';

/**
 * The buttons follow this order. Each value also serves as the button's title and key, so it must
 * be readable and unique.
 */
const OPTIONS = [CreditRequestResolutionOption.REQUIRE_CREDIT, CreditRequestResolutionOption.NO_CREDIT_REQUIRED];

interface CreditResolutionModalProps {
  visible: boolean;
  onCloseButtonPress: () => void;
  onOptionPress: (option: CreditRequestResolutionOption) => void;
}

export function CreditResolutionModal({ onOptionPress, ...sheet }: CreditResolutionModalProps) {
  return (
    <OptionsSheet {...sheet} heading="How can we make it Right?">
      <ModalText fontSize={14}>
        We’re sorry to hear that you had a disappointing experience with our products.{' '}
      </ModalText>
      <ModalText fontSize={14} fontFamily={Fonts.OpenSansBold700}>
        How would you like to proceed?
      </ModalText>
      {OPTIONS.map((option) => (
        <CustomCtaButton key={option} title={option} onPress={() => onOptionPress(option)} />
      ))}
    </OptionsSheet>
  );
}
