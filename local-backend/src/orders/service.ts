import { defineService } from '../core/service';
import { cartRoutes } from './cartRoutes';
import { type Cart, openCartsOf } from './carts';
import { mountEventSocket, socketSteering } from './events';
import { orderGroupsOf, type StoredOrderGroup } from './orderGroups';
import { orderRoutes } from './orderRoutes';
import { seedOrderGroups } from './seed';

declare module '../core/shop' {
  interface State {
    orders: {
      carts: Cart[];
      groups: StoredOrderGroup[];
      /** Ids of the delivered orders that the app need not announce any more. */
      viewedDeliveries: string[];
    };
  }
}

export const ordersService = defineService({
  name: 'orders',
  routes: [...cartRoutes, ...orderRoutes, socketSteering],
  mount: mountEventSocket,
  seed(shop) {
    const groups = seedOrderGroups(shop);
    const delivered = groups.flatMap(({ orders }) => orders).filter(({ status }) => status.code === 'delivered');
    return { carts: [], groups, viewedDeliveries: delivered.map(({ id }) => id) };
  },
  account: (shop, customer) => ({ carts: openCartsOf(shop, customer), orderGroups: orderGroupsOf(shop, customer) }),
});
