/*
 * Joins the order features into one service that the shop can run: their routes, the event socket,
 * the recurring jobs, the steering hooks and the handlers for finished payments. It also declares
 * the part of the shop's state that orders own, fills it from the seed, and reads it back for one
 * customer in account.
 */
import { defineService } from '../core/service';
import type { ByUid } from '../core/stored';
import { groupAnswer } from './answers';
import { endHold, onChangePayment } from './changes/amendment';
import { amendmentRoutes } from './changes/amendmentRoutes';
import { cancelRoutes } from './changes/cancel';
import { deliveryRoutes } from './changes/deliveryRoutes';
import { ratingRoutes } from './changes/ratings';
import { onTipPayment, tipRoutes } from './changes/tips';
import { onOrderPayment } from './checkout/orderPayment';
import { preOrderRoutes } from './checkout/preOrder';
import { checkoutRoutes } from './checkout/routes';
import { orderSteering } from './checkout/steering';
import { deliveredSteering } from './delivered';
import { documentRoutes, type SentDocument } from './documents';
import { mountEventSocket, silenceSteering, socketSteering } from './events';
import { orderGroupsOf, type StoredOrderGroup } from './orderGroups';
import { orderRoutes } from './orderRoutes';
import { backupRoute } from './progress/backupRoute';
import { driverPictureRoute } from './progress/drivers';
import { advancingOrder, playOrder } from './progress/progress';
import { seedOrderGroups } from './seed';

/**
 * Merges the orders branch into the shared State type, so shop.state.orders is typed wherever the
 * shop is used. This adds types only; the values come from seed below, which must return the same
 * three keys.
 */
declare module '../core/shop' {
  interface State {
    orders: {
      /** Newest first. */
      groups: StoredOrderGroup[];
      /**
       * Keyed by customer uid, as are the documents. A customer without an entry has no code, and
       * account then gives undefined.
       */
      promoCodes: ByUid<string>;
      documents: ByUid<SentDocument[]>;
    };
  }
}

export const ordersService = defineService({
  name: 'orders',
  routes: [
    ...preOrderRoutes,
    ...checkoutRoutes,
    ...orderRoutes,
    ...amendmentRoutes,
    ...cancelRoutes,
    ...deliveryRoutes,
    ...tipRoutes,
    ...ratingRoutes,
    ...documentRoutes,
    backupRoute,
    driverPictureRoute,
    orderSteering,
    deliveredSteering,
    socketSteering,
    silenceSteering,
  ],
  mount: mountEventSocket,
  jobs: [playOrder, endHold],
  advance: { order: advancingOrder },
  onPayment: { order: onOrderPayment, change: onChangePayment, tip: onTipPayment },
  // Only the groups have a history; codes and documents start empty and are filled by customer uid
  // later.
  seed: (shop) => ({ groups: seedOrderGroups(shop), promoCodes: {}, documents: {} }),
  account: (shop, customer) => ({
    orderGroups: orderGroupsOf(shop, customer).map((group) =>
      groupAnswer({ shop, customer, group }, { withProducts: true }),
    ),
    documents: shop.state.orders.documents[customer.uid] ?? [],
    promoCode: shop.state.orders.promoCodes[customer.uid],
  }),
});
