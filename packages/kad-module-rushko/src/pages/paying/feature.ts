import type { Feature } from 'kad-engine';
import { type PaymentOwner, registerPaymentOwner } from '../../customer/payments/owners';
import { profileNavLinks } from './profileLinks';
import { screens } from './screens';

declare module '../../customer/payments/owners' {
  interface PaymentOwners {
    order: PaymentOwner;
    refund: PaymentOwner;
  }
}
registerPaymentOwner('order', async () => (await import('./flow/orderPayment')).orderPayment);
registerPaymentOwner('refund', async () => (await import('./wallet/refundResult')).refundPayment);

export const paymentsFeature: Feature = { screens, profileNavLinks };
