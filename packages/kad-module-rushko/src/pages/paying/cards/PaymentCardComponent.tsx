import type { PaymentCard } from 'kad-contracts/payments';
import { checkIfPaymentCardExpired, formatCardExpirationDate } from '../../../customer/payments/rules/cards';
import { PaymentCardIcon } from '../../../customer/payments/ui/PaymentCardIcon';
import { PaymentRow } from '../../../customer/payments/ui/PaymentRow';
import { KudoSavingsPlusBadgeImage } from '../../../icons/KudoSavingsPlusBadgeImage';
import { ChevronRightIcon } from '../../../icons/kitIcons';
import { RadioButton } from '../../../ui/controls/RadioButton';

interface PaymentCardComponentProps {
  paymentCard: PaymentCard;
  onPaymentCardSelected(card: PaymentCard): void;
  isSelected: boolean;
  /** A press chooses the card. Otherwise it opens it. */
  isChoice?: boolean;
  isKsPlusPaymentMethodCard?: boolean;
  disabled?: boolean;
}

export function PaymentCardComponent(props: PaymentCardComponentProps) {
  const { paymentCard, isSelected, isChoice, isKsPlusPaymentMethodCard } = props;
  const notes = [paymentCard.isDefault && 'default card', isKsPlusPaymentMethodCard && 'pays for Kudo Savings Plus'];
  return (
    <PaymentRow
      icon={<PaymentCardIcon maskedCardNumber={paymentCard.maskedCardNumber} useBaseIcon />}
      title={paymentCard.maskedCardNumber}
      subtitle={checkIfPaymentCardExpired(paymentCard) ? 'EXPIRED' : formatCardExpirationDate(paymentCard)}
      note={notes.filter(Boolean).join(', ')}
      isChecked={isChoice ? isSelected : undefined}
      disabled={props.disabled}
      onPress={() => props.onPaymentCardSelected(paymentCard)}
    >
      {isKsPlusPaymentMethodCard && <KudoSavingsPlusBadgeImage size={24} />}
      {(isSelected || isChoice) && <RadioButton isChecked={isSelected} />}
      {!isChoice && <ChevronRightIcon />}
    </PaymentRow>
  );
}
