import { theme } from 'kad-ui-library';
import { GenericPopup } from '../../../ui/modals/GenericPopup';
import { ConfirmDriverTipPopupBody } from './ConfirmDriverTipPopupBody';
import { tipChangeQuestion } from './tipTexts';

/** Amounts are in cents. */
interface TipPopupProps {
  tipAmount: number;
  onConfirm: () => void;
  onCancel: () => void;
}

export function ChangeTipPopup({
  currentTipAmount,
  tipAmount,
  ...answers
}: TipPopupProps & { currentTipAmount: number }) {
  return (
    <GenericPopup
      visible
      heading="Change your tip?"
      body={tipChangeQuestion(currentTipAmount, tipAmount)}
      primaryButtonText="Continue"
      primaryButtonBackgroundColor={theme.colors.raDerizuFauxSalmon}
      primaryButtonOnSelected={answers.onConfirm}
      secondaryButtonText="Cancel"
      secondaryButtonOnSelected={answers.onCancel}
      onRequestClose={answers.onCancel}
    />
  );
}

/** For an amount so large that it may be a slip of the finger. */
export function ConfirmDriverTipPopup({
  tipAmount,
  amountFactor,
  ...answers
}: TipPopupProps & { amountFactor: number }) {
  return (
    <GenericPopup
      visible
      heading="Confirmation of Driver Tip Amount"
      popupBodyComponent={<ConfirmDriverTipPopupBody tipAmount={tipAmount} amountFactor={amountFactor} />}
      primaryButtonText="Yes, sure!"
      primaryButtonOnSelected={answers.onConfirm}
      secondaryButtonText="No, let me try again"
      secondaryButtonOnSelected={answers.onCancel}
      onRequestClose={answers.onCancel}
    />
  );
}
