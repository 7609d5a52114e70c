/*
 * Declares the tracking pages: the params of each route and the loader of its component.
 * `TrackingRoutes` feeds both the type of `screens` and the engine's own route types, so the names
 * and params are written down once. The components come through dynamic `import()`, so a page's
 * module is requested only when its loader runs.
 */
import type { Order } from 'kad-contracts/orders';
import { lazyScreen, type RoutesOf, type ScreenRows } from 'kad-engine';
import type { MODULE_ID } from '../../constants';

interface LiveScreenParams {
  orderId: string;
  orderGroupId?: string;
  /** The order's status when the screen opened. */
  trackingStatus?: string;
  previousPageName?: string;
}

interface TrackingRoutes {
  LiveShoppingScreen: LiveScreenParams;
  TrackDriverScreen: LiveScreenParams;
  /** The order itself, or its id to fetch it by. */
  OrderDeliveredScreen: { deliveredOrder?: Order; orderId?: string };
}

/**
 * Declaration merging adds these routes to the engine's `Routes` interface, for the whole program.
 */
declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, TrackingRoutes> {}
}

export const screens: ScreenRows<TrackingRoutes> = {
  LiveShoppingScreen: {
    component: lazyScreen(async () => (await import('./live-shopping/LiveShoppingScreen')).LiveShoppingScreen),
    fromOutside: false,
  },
  TrackDriverScreen: {
    component: lazyScreen(async () => (await import('./driver/TrackDriverScreen')).TrackDriverScreen),
    fromOutside: false,
  },
  OrderDeliveredScreen: {
    component: lazyScreen(async () => (await import('./delivered/OrderDeliveredScreen')).OrderDeliveredScreen),
    fromOutside: false,
  },
};
