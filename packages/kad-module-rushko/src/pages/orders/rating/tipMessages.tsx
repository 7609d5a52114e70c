import { ask, showToast, ToastyType, theme } from 'kad-engine';
import { TipDriverResponseMessage, TRANSCATION_FAILED_MESSAGE } from '../../../customer/orders/constants';
import { DriverTipIcon } from '../../../icons/checkoutIcons';
import { getIsAuthenticated } from '../../../session/signedIn';

export const TIP_PAYMENT_FAILED = 'Payment for driver tip failed';

export function tellTipFailed(title: string | undefined, message: string | undefined, button = 'Got it') {
  if (!getIsAuthenticated()) return;
  ask({ title, message, primary: [button], primaryButtonColor: theme.colors.brindleTeal, isResult: true });
}

/** `answer` is the orders service's own text, which the customer never reads. */
export function showTipFailureDialog(answer?: string) {
  const tell = (title: string, message: string) => tellTipFailed(title, message, 'Got It');
  if (answer === TipDriverResponseMessage.NO_PAYMENT_CARD_LINKED) {
    tell(
      TRANSCATION_FAILED_MESSAGE,
      "We're unable to process your driver tip since no card has been uploaded for payment. Please add a card to your profile before placing your next order.",
    );
  } else if (answer === TipDriverResponseMessage.INSUFFICIENT_FUNDS_ERROR) {
    tell(TIP_PAYMENT_FAILED, 'We could not process the additional transaction due to insufficient funds.');
  } else tell(TRANSCATION_FAILED_MESSAGE, 'Could not update your tip amount.');
}

/** Its amount may be another than the one just chosen. */
export const tellEarlierTipWaits = () =>
  showToast({
    type: ToastyType.Info,
    message: 'The bank is still asking about your earlier tip.',
    toastyTimer: 5000,
  });

export function tellTipSaved(message: string) {
  if (!getIsAuthenticated()) return;
  showToast({ type: ToastyType.Info, message, hasDismissButton: true, customIcon: <DriverTipIcon size={18} /> });
}
