/*
 * Importing this module registers the payment owner of digital orders, whose code is loaded only
 * when asked for, and gives the app the feature's screens and profile links.
 */
import type { Feature } from 'kad-engine';
import { type PaymentOwner, registerPaymentOwner } from '../../customer/payments/owners';
import { profileNavLinks } from './profileLinks';
import { screens } from './screens';

declare module '../../customer/payments/owners' {
  interface PaymentOwners {
    digitalOrder: PaymentOwner;
  }
}
registerPaymentOwner('digitalOrder', async () => (await import('./payment')).digitalPayment);

export const digitalFeature: Feature = { screens, profileNavLinks };
