import type { OrderAmendmentPaymentResult } from 'kad-contracts/orderEvents';
import type { Order } from 'kad-contracts/orders';
import { lazyScreen, type RoutesOf, requiredText, type ScreenRows } from 'kad-engine';
import type { MODULE_ID } from '../../constants';

interface OrderRoutes {
  MyOrders: { previousPageName?: string } | undefined;
  OrderDetail: {
    orderGroupId: string;
    /** The delivery to scroll to. */
    orderId?: string;
    showDriverTipModal?: boolean;
    amendPaymentResult?: OrderAmendmentPaymentResult;
    /** In place of the header's way back. */
    onGoBack?: () => void;
    allowAddressChange?: boolean;
    previousPageName?: string;
  };
  EditProducts: { order: Order; previousPageName?: string };
  ViewProducts: { order: Order };
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, OrderRoutes> {}
}

export const screens: ScreenRows<OrderRoutes> = {
  MyOrders: { component: lazyScreen(async () => (await import('./history/MyOrders')).MyOrders), fromOutside: true },
  OrderDetail: {
    component: lazyScreen(async () => (await import('./detail/OrderDetail')).OrderDetail),
    fromOutside: { orderGroupId: requiredText },
    options: { title: 'Order Details' },
  },
  EditProducts: {
    component: lazyScreen(async () => (await import('./edit/EditProducts')).EditProducts),
    fromOutside: false,
    isForm: true,
  },
  ViewProducts: {
    component: lazyScreen(async () => (await import('./view/ViewProducts')).ViewProducts),
    fromOutside: false,
  },
};
