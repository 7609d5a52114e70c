import type { OrderEventMessage } from 'kad-contracts/orderEvents';
import { ask, getCurrentRouteName, navigationRef, theme } from 'kad-engine';
import { WebSocketEventCode } from '../../../customer/orders/trackingStates';
import { PaymentStatus } from '../../../customer/payments/constants';
import { PaymentsFallbackTimerKey } from '../../../customer/payments/fallbackTimerKey';
import type { PaymentOwner } from '../../../customer/payments/owners';
import { endPaymentWait } from '../../../customer/payments/paymentWait';
import { goBackOrHome } from '../../../navigation/resets';
import { boldMarkdownStyledText } from '../../../text/boldText';
import { callHelpCentre } from '../../../ui/callHelpCentre';
import { StyledText } from '../../../ui/text/StyledText';

export const refundPayment: PaymentOwner = {
  events: { [WebSocketEventCode.PaymentRefund]: handleRefundPaymentEvents },
};

function handleRefundPaymentEvents({ status, title, message }: OrderEventMessage) {
  if (status !== PaymentStatus.Completed && status !== PaymentStatus.Failed) return;
  endPaymentWait(PaymentsFallbackTimerKey.WalletRefund);

  const dialog = {
    title,
    bodyContent: message ? <ModalMessageText message={message} /> : undefined,
    primaryButtonColor: theme.colors.brindlTeal,
  };
  if (status === PaymentStatus.Failed) ask({ ...dialog, primary: ['Call Us', callHelpCentre], secondary: ['Close'] });
  else ask({ ...dialog, primary: ['Okay, Got it'] });
  if (getCurrentRouteName() === 'kad-module-rushko-WalletRefundPaymentMethods') goBackOrHome(navigationRef);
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
