import type { Order } from 'kad-contracts/orders';
import type { InitiatePaymentRequest, PaymentCard, PaymentMethod, V2RetryPaymentPayload } from 'kad-contracts/payments';
import { endsAtSignOut, getCurrentRouteName, safeNavigate } from 'kad-engine';
import { AnalyticsEventTypes } from '../../../analytics/constants';
import { reportFailedWrite } from '../../../api/reportFailure';
import { handleWhatCartIsBeingCheckedOut } from '../../../customer/cart/checkoutEvents';
import { getSingleOrderGroupAndCommitToStore } from '../../../customer/orders/loading/singleGroup';
import { isGroupCancelled } from '../../../customer/orders/status';
import { initiatePayment, retryOrderPaymentV2 } from '../../../customer/payments/api';
import { authorise } from '../../../customer/payments/authorise';
import { getClientDetails } from '../../../customer/payments/clientDetails';
import { PaymentsFallbackTimerKey } from '../../../customer/payments/fallbackTimerKey';
import { tellPaymentRefused } from '../../../customer/payments/messages';
import { isPaymentAwaited, withPaymentWait } from '../../../customer/payments/paymentWait';
import { buildV2Payment } from '../../../customer/payments/rules/methods';
import { FeatureFlagKey } from '../../../session/flags';
import { isUserFeatureFlagEnabled } from '../../../session/selectors';
import { currentPurchase } from '../purchaseEvents';
import { markAsLatest } from './laterSteps';
import { awaitOrderPayment, findOutAndGoHome, goHomeWithResultOf } from './orderResult';
import { goHomeAfterPayment } from './payAgainOffer';

const { RetryPayment } = PaymentsFallbackTimerKey;

/** The loader stops a second press only from the next frame on. */
async function payOnce(orderGroupId: string, send: (isAwaited: () => boolean) => Promise<void>) {
  if (isPaymentAwaited(RetryPayment)) return;
  markAsLatest(orderGroupId);
  await withPaymentWait(RetryPayment, send, { ids: [orderGroupId] });
}

/** Pays a declined order again in the second payment flow, and waits for the result. */
export const handleRetryPaymentV2 = (orderGroupId: string, payment: V2RetryPaymentPayload) =>
  payOnce(orderGroupId, async (isAwaited) => {
    const outcome = await retryOrderPaymentV2({ orderGroupId, payment });
    if (outcome === 'signed out' || !isAwaited()) return;
    if (outcome.state !== 'done') reportFailedWrite(outcome, 'Failed to retry a payment');
    // What is unknown may still be taken: the order tells.
    if (outcome.state === 'refused') await tellRefusal(orderGroupId);
    else awaitOrderPayment(RetryPayment, orderGroupId);
  });

/** Pays a declined order again in the first payment flow: at once, or through the bank's page. */
export const handleRetryPayment = (request: InitiatePaymentRequest) =>
  payOnce(request.orderGroupId, () => payAgain(request));

/** Another phone may have cancelled the order. */
const tellRefusal = endsAtSignOut(async (step, orderGroupId: string) => {
  const group = await step(getSingleOrderGroupAndCommitToStore(orderGroupId, getCurrentRouteName(), true));
  if (group && isGroupCancelled(group)) goHomeWithResultOf(group);
  else tellPaymentRefused();
});

/** With the CVV from the list of saved cards, which no page opens for a declined order at present. */
export const payOrderAgainByCard =
  ({ orderGroupId = '', total }: Order) =>
  (card: PaymentCard, cvv: string) =>
    handleRetryPayment({
      orderGroupId,
      cardToken: card.token,
      cardSecurityCode: cvv,
      amount: total?.totalOwing ?? 0,
      clientDetails: getClientDetails(),
    });

/** By the flow that the customer's flags name. */
export function payOrderAgain(orderGroupId: string, method: PaymentMethod, cvv: string) {
  if (isUserFeatureFlagEnabled(FeatureFlagKey.EnableV2PaymentsOrders)) {
    return handleRetryPaymentV2(orderGroupId, buildV2Payment(method, cvv || undefined));
  }
  const card = { cardToken: method.options?.token ?? '', cardSecurityCode: cvv };
  return handleRetryPayment({ orderGroupId, ...card, amount: 0, clientDetails: getClientDetails() });
}

async function payAgain(request: InitiatePaymentRequest) {
  const { orderGroupId, cardSecurityCode: cvv } = request;
  let start = await initiatePayment(request);
  // It has taken no money: sent again after a lost answer, but not after a time-out, which was wait enough.
  if (start !== 'signed out' && start.state === 'unknown' && start.error) start = await initiatePayment(request);
  if (start === 'signed out') return;
  if (start.state !== 'done') reportFailedWrite(start, 'Failed to start a payment');

  if (start.state === 'refused') await tellRefusal(orderGroupId);
  else if (start.state === 'unknown') await findOutAndGoHome(orderGroupId);
  else if (start.result.bypass3DSecure) await charge(request);
  else safeNavigate('kad-module-rushko-SecureScreen', { orderId: orderGroupId, cvv, ...currentPurchase() });
}

const charge = endsAtSignOut(async (step, { orderGroupId, cardSecurityCode: cvv, amount }: InitiatePaymentRequest) => {
  const answer = await authorise({ id: orderGroupId, cvv, amount });
  if (answer === 'signed out') return;
  if (typeof answer === 'string') return findOutAndGoHome(orderGroupId);

  if (answer.success) reportPurchase();
  await step(getSingleOrderGroupAndCommitToStore(orderGroupId, getCurrentRouteName(), true));
  goHomeAfterPayment({ failed: !answer.success });
});

function reportPurchase() {
  for (const event of [AnalyticsEventTypes.PAYMENT_COMPLETED, AnalyticsEventTypes.REVENUE_COMPLETE_PURCHASE]) {
    handleWhatCartIsBeingCheckedOut(event, currentPurchase());
  }
}
