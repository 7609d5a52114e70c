/*
 * Declares the module's one route and its lazily loaded screen. The dynamic import defers loading
 * the page, and the route types are merged into the engine's.
 */
import { BottomTabId, lazyScreen, type RoutesOf, type ScreenRows } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface HomeRoutes {
  Home: undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, HomeRoutes> {}
}

export const Home = lazyScreen(async () => (await import('./ProfileHome')).ProfileHome);

export const screens: ScreenRows<HomeRoutes> = {
  Home: {
    component: Home,
    fromOutside: true,
    tab: BottomTabId.Profile,
    options: { title: 'My Profile' },
  },
};
