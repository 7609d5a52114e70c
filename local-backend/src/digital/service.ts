/*
 * Joins the digital shop into one service: its routes, its seed, the hooks for purchases and
 * payments, and its share of the account view. It also declares the state that these parts share.
 */
import type { SavedRecipient } from 'kad-contracts/recipients';
import { defineService } from '../core/service';
import type { ByUid } from '../core/stored';
import { advancingPurchase, onDigitalPayment, playPurchase } from './progress';
import { type Purchase, purchasesOf, subOrderOf } from './purchases';
import { recipientRoutes, recipientsOf } from './recipients';
import { purchaseRoutes } from './routes';
import { seedDigital } from './seed';

/**
 * Merges into the shop's State interface, so state.digital is typed wherever the shop is used. The
 * value that seedDigital returns must fit this shape.
 */
declare module '../core/shop' {
  interface State {
    digital: {
      /** Newest first. */
      purchases: Purchase[];
      recipients: ByUid<SavedRecipient[]>;
    };
  }
}

export const digitalService = defineService({
  name: 'digital',
  routes: [...purchaseRoutes, ...recipientRoutes],
  jobs: [playPurchase],
  advance: { digital: advancingPurchase },
  onPayment: { digital: onDigitalPayment },
  seed: seedDigital,
  account: (shop, customer) => ({
    recipients: recipientsOf(shop, customer),
    digitalOrders: purchasesOf(shop, customer).map((purchase) => subOrderOf(shop, purchase)),
  }),
});
