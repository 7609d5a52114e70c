import { BottomTabId, lazyScreen, type RoutesOf, type ScreenRows } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface HomeRoutes {
  Home: { previousPageName?: string } | undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, HomeRoutes> {}
}

export const screens: ScreenRows<HomeRoutes> = {
  Home: {
    component: lazyScreen(async () => (await import('./CuravoHome')).CuravoHome),
    fromOutside: true,
    tab: BottomTabId.Home,
    options: { title: 'Curavo Home' },
  },
};
