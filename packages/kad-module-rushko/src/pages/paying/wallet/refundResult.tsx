/*
 * Handles the event that brings the result of a refund, the counterpart to the countdown in the
 * refund flow. It ends the shared wait, so the countdown no longer reports, and then shows the
 * title and message that the event carries. A customer who is still waiting is told at once and
 * taken off the refund page; otherwise the dialog is held until the screen is free.
 */
import type { OrderEventMessage } from 'kad-contracts/orderEvents';
import { ask, getCurrentRouteName, navigationRef, theme, whenScreenIsFree } from 'kad-engine';
import { WebSocketEventCode } from '../../../customer/orders/trackingStates';
import { PaymentStatus } from '../../../customer/payments/constants';
import { PaymentsFallbackTimerKey } from '../../../customer/payments/fallbackTimerKey';
import type { PaymentOwner } from '../../../customer/payments/owners';
import { endPaymentWait, isPaymentAwaited } from '../../../customer/payments/paymentWait';
import { goBackOrHome } from '../../../navigation/resets';
import { boldMarkdownStyledText } from '../../../text/boldText';
import { callHelpCentre } from '../../../ui/callHelpCentre';
import { StyledText } from '../../../ui/text/StyledText';

const { WalletRefund } = PaymentsFallbackTimerKey;

export const refundPayment: PaymentOwner = {
  events: { [WebSocketEventCode.PaymentRefund]: handleRefundPaymentEvents },
};

function handleRefundPaymentEvents({ status, title, message }: OrderEventMessage) {
  // Any other status is no final result. Returning before the wait is touched leaves the countdown
  // in charge.
  if (status !== PaymentStatus.Completed && status !== PaymentStatus.Failed) return;
  // Has to be read before the next line, because once the wait has ended it no longer shows
  // whether the customer was waiting.
  const isAwaited = isPaymentAwaited(WalletRefund);
  endPaymentWait(WalletRefund);

  // Wrapped in a function so that the same dialog can be shown now or handed over for later.
  const tell = () => {
    const dialog = {
      title,
      bodyContent: message ? <ModalMessageText message={message} /> : undefined,
      primaryButtonColor: theme.colors.brindleTeal,
      isResult: true,
    };
    if (status === PaymentStatus.Failed) ask({ ...dialog, primary: ['Call Us', callHelpCentre], secondary: ['Close'] });
    else ask({ ...dialog, primary: ['Okay, Got it'] });
  };
  if (isAwaited) {
    tell();
    // Goes back only if the refund page is still in front, so a customer who has moved on is not
    // pulled away from another page.
    if (getCurrentRouteName() === 'kad-module-rushko-WalletRefundPaymentMethods') goBackOrHome(navigationRef);
  } else {
    // Over the page of the next refund it would read as if for that one.
    whenScreenIsFree(tell, { opensPage: true });
  }
}

function ModalMessageText({ message }: { message: string }) {
  return (
    <StyledText
      fontSize={16}
      fontWeight="400"
      fontColor={theme.colors.charcoalbase}
      textAlign="center"
      marginLeft={theme.margin}
      marginRight={theme.margin}
    >
      {boldMarkdownStyledText(message)}
    </StyledText>
  );
}
