import { lazyScreen, optionalFlag, type RoutesOf, type ScreenRows, unbuilt } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface HomeRoutes {
  /** `isActive` opens the older home on the tab of the paid plan. */
  Home: { isActive?: boolean } | undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, HomeRoutes> {}
}

export const screens: ScreenRows<HomeRoutes> = {
  Home: {
    component: lazyScreen(() => unbuilt('home/Home')),
    fromOutside: { isActive: optionalFlag },
    options: { title: 'MY KUDO SAVINGS' },
  },
};
