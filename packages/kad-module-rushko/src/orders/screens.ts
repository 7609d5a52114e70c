import type { Order } from 'kad-contracts/orders';
import { lazyScreen, type RoutesOf, requiredText, type ScreenRows, unbuilt } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface OrderRoutes {
  MyOrders: undefined;
  OrderDetail: { orderGroupId: string; orderId?: string; allowAddressChange?: boolean; previousPageName?: string };
  EditProducts: { order: Order; previousPageName?: string };
  ViewProducts: { order: Order };
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, OrderRoutes> {}
}

export const screens: ScreenRows<OrderRoutes> = {
  MyOrders: { component: lazyScreen(() => unbuilt('orders/MyOrders')), fromOutside: true },
  OrderDetail: {
    component: lazyScreen(() => unbuilt('orders/OrderDetail')),
    fromOutside: { orderGroupId: requiredText },
    options: { title: 'Order Details' },
  },
  EditProducts: { component: lazyScreen(() => unbuilt('orders/EditProducts')), fromOutside: false },
  ViewProducts: { component: lazyScreen(() => unbuilt('orders/ViewProducts')), fromOutside: false },
};
