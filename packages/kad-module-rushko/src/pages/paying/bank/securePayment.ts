import { withLoader } from 'kad-engine';
import { AnalyticsEventTypes } from '../../../analytics/constants';
import { handleWhatCartIsBeingCheckedOut } from '../../../customer/cart/checkoutEvents';
import { getCheckoutCarts } from '../../../customer/cart/rules/cartsInfo';
import { awaitAmendmentResult } from '../../../customer/orders/amendment/payment';
import { OrderService } from '../../../customer/orders/OrderService';
import { getOrderPaymentStatus } from '../../../customer/payments/api';
import { authorise } from '../../../customer/payments/authorise';
import { PaymentsFallbackTimerKey } from '../../../customer/payments/fallbackTimerKey';
import { withPaymentWait } from '../../../customer/payments/paymentWait';
import { itemsPurchased } from '../../../shop/catalogue/marketing';
import { findOutAndGoHome } from '../flow/orderResult';
import { goHomeAfterPayment } from '../flow/payAgainOffer';
import type { SecureScreenParams } from '../screens';

const POLL_INTERVAL_MS = 1000;

/** Calls back at most once. Gives the function that stops asking. */
export function whenSecureStepIsComplete(orderId: string, onComplete: () => void) {
  let isAsking = false;
  let isOver = false;
  const stop = () => {
    isOver = true;
    clearInterval(poll);
  };
  const poll = setInterval(async () => {
    // A browser has six connections: slow answers must not use them up.
    if (isAsking) return;
    isAsking = true;
    const { result } = await getOrderPaymentStatus(orderId);
    isAsking = false;
    if (isOver || result?.item?.secure3d !== 'complete') return;
    stop();
    onComplete();
  }, POLL_INTERVAL_MS);
  return stop;
}

/** `isInFront` turns false when an event has taken the customer on already. */
export function authorizeSecuredPayment(payment: SecureScreenParams, isInFront: () => boolean) {
  const { orderId, orderGroupId, isAmendOrder } = payment;
  if (isAmendOrder && orderGroupId) {
    return withPaymentWait(PaymentsFallbackTimerKey.OrderAmendment, async () => {
      const answer = await charge(payment);
      // Without an answer nothing may come any more, so the order is asked only once.
      if (isInFront()) awaitAmendmentResult(orderGroupId, typeof answer === 'object' ? undefined : 1);
    });
  }
  return withLoader(async () => {
    const answer = await charge(payment);
    if (!isInFront()) return;
    if (typeof answer === 'string') return findOutAndGoHome(orderId);
    const { isExternal, success } = answer;
    goHomeAfterPayment({ showNotificationsOptInModals: true, isExternal, failed: !success });
    // Under the loader, so that the offer to pay again finds the order.
    if (!success) await OrderService.loadOrderGroupsNow();
  });
}

async function charge(payment: SecureScreenParams) {
  const answer = await authorise({ id: payment.orderId, cvv: payment.cvv ?? '' });
  if (typeof answer === 'object' && answer.success) reportPurchase(payment);
  return answer;
}

function reportPurchase(payment: SecureScreenParams) {
  const lines = getCheckoutCarts(payment).flatMap(({ lineItems }) => lineItems ?? []);
  itemsPurchased(payment.orderGroupId ?? payment.orderId, lines, payment.productList);

  const events = payment.isAmendOrder
    ? [AnalyticsEventTypes.AMEND_ORDER_PAYMENT_COMPLETED]
    : [AnalyticsEventTypes.REVENUE_COMPLETE_PURCHASE, AnalyticsEventTypes.PAYMENT_COMPLETED];
  for (const event of events) handleWhatCartIsBeingCheckedOut(event, payment);
}
