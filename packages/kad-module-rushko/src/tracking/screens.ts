/*
 * Names the tracking screens, types the parameters each one takes, and ties every name to a
 * component that loads lazily.
 */
import type { Order } from 'kad-contracts/orders';
import { lazyScreen, type RoutesOf, type ScreenRows, unbuilt } from 'kad-engine';
import type { MODULE_ID } from '../constants';

/**
 * The keys here are the keys of the rows below, so a screen is added in both places.
 */
interface TrackingRoutes {
  LiveShoppingScreen: { orderId: string; orderGroupId?: string; previousPageName?: string };
  TrackDriverScreen: { orderId: string; orderGroupId: string };
  /** The order itself, or its id to fetch it by. */
  OrderDeliveredScreen: { deliveredOrder?: Order; orderId?: string };
}

/**
 * Merges these routes into the engine's own interface, so that navigation to them is type-checked.
 * MODULE_ID is imported as a type only, for this line.
 */
declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, TrackingRoutes> {}
}

export const screens: ScreenRows<TrackingRoutes> = {
  LiveShoppingScreen: { component: lazyScreen(() => unbuilt('tracking/LiveShoppingScreen')), fromOutside: false },
  TrackDriverScreen: { component: lazyScreen(() => unbuilt('tracking/TrackDriverScreen')), fromOutside: false },
  OrderDeliveredScreen: { component: lazyScreen(() => unbuilt('tracking/OrderDeliveredScreen')), fromOutside: false },
};
