/*
 * Joins the routes for claims and delivered orders, the search for a delivery and the claims part
 * of the state into one service. The seed runs at the start and at a reset, and leaves no accepted
 * claims and no waiting photos.
 */
import { defineService } from '../core/service';
import type { ByUid } from '../core/stored';
import { claimRoutes } from './claimRoutes';
import type { Claim } from './claims';
import { deliveredOrderRoutes } from './deliveredOrders';
import { searchForDelivery } from './missingDelivery';
import { seedDeliveries } from './seed';

declare module '../core/shop' {
  interface State {
    claims: {
      /** Oldest first. */
      accepted: ByUid<Claim[]>;
      /** How many photos wait for their claim, by the id of the order item. */
      waitingPhotos: Record<string, number>;
    };
  }
}

export const claimsService = defineService({
  name: 'claims',
  routes: [...deliveredOrderRoutes, ...claimRoutes],
  jobs: [searchForDelivery],
  seed(shop) {
    seedDeliveries(shop);
    return { accepted: {}, waitingPhotos: {} };
  },
  // A customer without claims has no entry under the uid and gets an empty list.
  account: (shop, { uid }) => ({ claims: shop.state.claims.accepted[uid] ?? [] }),
});
