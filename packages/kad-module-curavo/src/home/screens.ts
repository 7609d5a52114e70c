/*
 * Registers the pharmacy's home as a lazily loaded screen on the Home tab, and adds its route to
 * the engine's route types.
 */
import { BottomTabId, getComponentFromRegistry, lazyScreen, type RoutesOf, type ScreenRows } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface HomeRoutes {
  Home: { previousPageName?: string } | undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, HomeRoutes> {}
}

export const screens: ScreenRows<HomeRoutes> = {
  Home: {
    component: lazyScreen(async () => {
      // A header that comes later would push the page down.
      const header = getComponentFromRegistry('kad-module-rushko-CuravoHeader');
      // Waits for both loads. When no header is registered, `header?.load()` is undefined and only
      // the screen is waited for.
      const [{ CuravoHome }] = await Promise.all([import('./CuravoHome'), header?.load()]);
      return CuravoHome;
    }),
    fromOutside: true,
    tab: BottomTabId.Home,
    options: { title: 'Curavo Home' },
  },
};
