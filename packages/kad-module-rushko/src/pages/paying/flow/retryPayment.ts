import type { InitiatePaymentRequest, PaymentMethod, V2RetryPaymentPayload } from 'kad-contracts/payments';
import {
  type APIResponse,
  getCurrentRouteName,
  isRequestCanceled,
  mayHaveBeenCarriedOut,
  rememberCustomer,
  safeNavigate,
} from 'kad-engine';
import { AnalyticsEventTypes } from '../../../analytics/constants';
import { reportFailure } from '../../../api/reportFailure';
import { handleWhatCartIsBeingCheckedOut } from '../../../customer/cart/checkoutEvents';
import { getSingleOrderGroupAndCommitToStore } from '../../../customer/orders/loading/singleGroup';
import { authorizePayment, initiatePayment, retryOrderPaymentV2 } from '../../../customer/payments/api';
import { getClientDetails } from '../../../customer/payments/clientDetails';
import { PaymentsFallbackTimerKey } from '../../../customer/payments/fallbackTimerKey';
import { tellPaymentRefused } from '../../../customer/payments/messages';
import { isPaymentAwaited, withPaymentWait } from '../../../customer/payments/paymentWait';
import { buildV2Payment } from '../../../customer/payments/rules/methods';
import { FeatureFlagKey } from '../../../session/flags';
import { isUserFeatureFlagEnabled } from '../../../session/selectors';
import { currentPurchase } from '../purchaseEvents';
import { awaitOrderPayment, findOutAndGoHome } from './orderResult';

/** A payment without an answer is not refused: it may have been taken. */
const isRefused = (response: APIResponse<{ success?: boolean }>) =>
  response.ok ? response.result.success === false : !mayHaveBeenCarriedOut(response);

const { RetryPayment } = PaymentsFallbackTimerKey;

/** The loader stops a second press only from the next frame on. */
async function payOnce(send: (isAwaited: () => boolean) => Promise<void>) {
  if (!isPaymentAwaited(RetryPayment)) await withPaymentWait(RetryPayment, send);
}

/** Pays a declined order again in the second payment flow, and waits for the result. */
export const handleRetryPaymentV2 = (orderGroupId: string, payment: V2RetryPaymentPayload) =>
  payOnce(async (isAwaited) => {
    const response = await retryOrderPaymentV2(orderGroupId, payment);
    reportFailure(response, 'Failed to retry a payment');
    if (!isAwaited()) return;
    if (isRefused(response)) tellPaymentRefused();
    else awaitOrderPayment(RetryPayment, orderGroupId);
  });

/** Pays a declined order again in the first payment flow: at once, or through the bank's page. */
export const handleRetryPayment = (request: InitiatePaymentRequest) => payOnce(() => payAgain(request));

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
  const start = await initiatePayment(request);
  if (isRequestCanceled(start.error)) return;
  reportFailure(start, 'Failed to start a payment');

  if (isRefused(start)) tellPaymentRefused();
  else if (!start.ok) await findOutAndGoHome(orderGroupId);
  else if (start.result.bypass3DSecure) await authorize(request);
  else safeNavigate('kad-module-rushko-SecureScreen', { orderId: orderGroupId, cvv, ...currentPurchase() });
}

async function authorize({ orderGroupId, cardSecurityCode, amount }: InitiatePaymentRequest) {
  const isSameCustomer = rememberCustomer();
  const { ok, result } = await authorizePayment(orderGroupId, cardSecurityCode, amount);
  if (!isSameCustomer()) return;
  if (!ok) return findOutAndGoHome(orderGroupId);

  if (result.success) reportPurchase();
  await getSingleOrderGroupAndCommitToStore(orderGroupId, getCurrentRouteName(), true);
  if (isSameCustomer()) safeNavigate('kad-module-rushko-Home', { failed: !result.success });
}

function reportPurchase() {
  for (const event of [AnalyticsEventTypes.PAYMENT_COMPLETED, AnalyticsEventTypes.REVENUE_COMPLETE_PURCHASE]) {
    handleWhatCartIsBeingCheckedOut(event, currentPurchase());
  }
}
