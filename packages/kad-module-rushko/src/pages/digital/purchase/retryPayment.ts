import type { PaymentMethod } from 'kad-contracts/payments';
import { reportFailedWrite } from '../../../api/reportFailure';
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
  const send = async (isAwaited: () => boolean) => {
    const outcome = await retryDigitalPurchase({ id, selectedPaymentMethod: buildPaymentSelection(method, cvv) });
    if (outcome === 'signed out' || !isAwaited()) return;
    if (outcome.state !== 'done') reportFailedWrite(outcome, 'retryDigitalOrderPayment failed');
    // What is unknown may still be taken: the re-check finds out.
    if (outcome.state === 'refused') tellPaymentRefused();
    else awaitDigitalOrder(id, pressedAt);
  };
  await withPaymentWait(DigitalPurchase, send, { ids: [id] });
}
