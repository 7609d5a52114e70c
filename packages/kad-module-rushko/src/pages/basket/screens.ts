/*
 * Declares the Basket route for the engine: its one optional parameter, the component that is
 * imported only when needed, and the bottom tab it belongs to.
 */
import { BottomTabId, lazyScreen, type RoutesOf, type ScreenRows } from 'kad-engine';
import type { MODULE_ID } from '../../constants';

interface CartRoutes {
  Basket: { showPriceChange?: boolean } | undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, CartRoutes> {}
}

export const screens: ScreenRows<CartRoutes> = {
  Basket: {
    component: lazyScreen(async () => (await import('./BasketScreen')).BasketScreen),
    fromOutside: true,
    tab: BottomTabId.Basket,
  },
};
