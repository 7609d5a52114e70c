/*
 * Reacts to the events of a digital order, which come in two streams: one for its payment and one
 * for the order itself. Each stream has its own countdown key, and the handlers start or end the
 * waits under these keys as the events arrive. A completed payment hands over from the first wait
 * to the second; a final order status ends both. Failures and success bring the customer home
 * first and then ask what to do next, so the question stands over the home page.
 */
import type { OrderEventMessage } from 'kad-contracts/orderEvents';
import { ask, navigationRef, safeNavigate, theme } from 'kad-engine';
import { routeOf, Screens } from '../../constants';
import { DigitalOrderStatus } from '../../digital/constants';
import { DigitalOrderSuccessHeader } from '../../digital/DigitalOrderSuccessHeader';
import { retryDigitalOrder } from '../../digital/orderFallback';
import { resetNavigationToHome } from '../../navigation/resets';
import { PaymentStatus } from '../../payments/constants';
import { PaymentsFallbackTimerKey } from '../../payments/fallbackTimerKey';
import { openPaymentChallenge } from '../../payments/flow/challenge';
import { initiateFallbackCountdown } from '../../payments/flow/fallbackCountdown';
import { endPaymentWait } from '../../payments/flow/paymentWait';
import { StyledText } from '../../ui/text/StyledText';

// An event that is not the last leaves the countdowns running: the last one may be lost.

const { DigitalPurchase: PAYMENT, DigitalOrderStatus: DELIVERY } = PaymentsFallbackTimerKey;
/**
 * Typed as unknown so that includes accepts whatever type the event's status has.
 */
const UNDER_WAY: unknown[] = [DigitalOrderStatus.Created, DigitalOrderStatus.Placed, DigitalOrderStatus.InProgress];

/**
 * A status other than these three changes nothing, and the waits go on.
 */
export function handleDigitalOrderPaymentEvents({
  status,
  digitalOrderId,
  orderGroupId,
  challenge,
  title,
  message,
}: OrderEventMessage) {
  if (status === PaymentStatus.Challenged) {
    // The customer has to act now, so the payment wait ends before the challenge opens. The
    // order's key is left alone, as the payment is not yet decided.
    endPaymentWait(PAYMENT);
    openPaymentChallenge(challenge?.challengeCompletionURL, { orderGroupId, digitalOrderId });
  } else if (status === PaymentStatus.Completed) {
    // Payment is through but the order is not, so the wait for the order begins before the one for
    // the payment ends.
    initiateFallbackCountdown(DELIVERY, undefined, undefined, digitalOrderId);
    endPaymentWait(PAYMENT);
  } else if (status === PaymentStatus.Failed) {
    // No order follows a failed payment, so both waits end.
    endPaymentWait(PAYMENT, DELIVERY);
    resetNavigationToHome(navigationRef);
    // It can't be dismissed: the customer has to choose between paying again and cancelling.
    ask({
      title,
      message,
      primary: ['Retry Payment', () => safeNavigate(routeOf(Screens.RetryPaymentMethods), { digitalOrderId })],
      primaryButtonColor: theme.colors.raDerizuFauxSalmon,
      secondary: ['Cancel Order'],
      dismissable: false,
    });
  }
}

export function handleDigitalOrderStatusEvent({
  status,
  digitalOrderId,
  productId,
  title,
  message,
}: OrderEventMessage) {
  // These are steps on the way, after which another event is still expected.
  if (UNDER_WAY.includes(status)) return;
  // Runs for every other status, even one that matches neither branch below and so shows nothing.
  endPaymentWait(PAYMENT, DELIVERY);

  if (status === DigitalOrderStatus.Completed) {
    resetNavigationToHome(navigationRef);
    ask({
      header: <DigitalOrderSuccessHeader />,
      bodyContent: <SuccessText title={title} message={message} />,
      primary: ['View Details', () => safeNavigate(routeOf(Screens.DigitalDeliveriesHistory), { digitalOrderId })],
      secondary: ['Continue Shopping'],
    });
  } else if (status === DigitalOrderStatus.Failed) {
    resetNavigationToHome(navigationRef);
    ask({
      title,
      message,
      primary: ['Try Again', () => retryDigitalOrder(productId)],
      secondary: ['Continue Shopping'],
    });
  }
}

/**
 * Used as body content instead of the plain title and message, so that both stand below the drawn
 * header.
 */
function SuccessText({ title, message }: Pick<OrderEventMessage, 'title' | 'message'>) {
  const look = { fontColor: theme.colors.charcoalbase, textAlign: 'center' } as const;
  return (
    <>
      <StyledText {...look} accessibilityRole="header" fontSize={20} fontWeight="800">
        {title}
      </StyledText>
      <StyledText {...look} fontSize={16} fontWeight="400" marginTop={8}>
        {message}
      </StyledText>
    </>
  );
}
