import type { PaymentMethod } from 'kad-contracts/payments';
import { isRequestCanceled, mayHaveBeenCarriedOut } from 'kad-engine';
import { PaymentsFallbackTimerKey } from '../../../customer/payments/fallbackTimerKey';
import { tellPaymentRefused } from '../../../customer/payments/messages';
import { isPaymentAwaited, withPaymentWait } from '../../../customer/payments/paymentWait';
import { retryDigitalPurchase } from '../api';
import { awaitDigitalOrder } from '../result/orderProgress';
import { forgetWait, waitOf } from '../result/orderWait';
import { buildPaymentSelection } from './paymentSelection';

const { DigitalPurchase } = PaymentsFallbackTimerKey;

/** Pays once, however often it is called meanwhile, and keeps the loader up until the result is known. */
export async function onRetryDigitalPayment(id: string, method: PaymentMethod, cvv: string) {
  if (isPaymentAwaited(DigitalPurchase) || waitOf(id).isCovered) return;
  const pressedAt = Date.now();
  forgetWait(id);
  await withPaymentWait(DigitalPurchase, async (isAwaited) => {
    const response = await retryDigitalPurchase(id, buildPaymentSelection(method, cvv));
    if (isRequestCanceled(response.error) || !isAwaited()) return;
    // Without an answer it may have been taken: the re-check finds out.
    if (response.ok || mayHaveBeenCarriedOut(response)) awaitDigitalOrder(id, pressedAt);
    else tellPaymentRefused();
  });
}
