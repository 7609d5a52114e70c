import type { PaymentMethod } from 'kad-contracts/payments';
import { type APIResponse, unbuilt } from 'kad-engine';
import type { PaymentMethods } from '../payments/methods';

/** The ways to pay for a digital order whose payment has failed. */
export async function fetchDigitalOrderPaymentMethods(_digitalOrderId: string): Promise<APIResponse<PaymentMethods>> {
  return unbuilt('digital/fetchDigitalOrderPaymentMethods');
}

/** Pays once, however often it is called meanwhile, and keeps the loader up until the result is known. */
export async function onRetryDigitalPayment(
  _digitalOrderId: string,
  _method: PaymentMethod,
  _cvv: string,
): Promise<void> {
  unbuilt('digital/onRetryDigitalPayment');
}
