import { lazyScreen, type RoutesOf, type ScreenRows, screenHeader, unbuilt } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface StoreRoutes {
  StoreAndLeaflets: undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, StoreRoutes> {}
}

export const screens: ScreenRows<StoreRoutes> = {
  StoreAndLeaflets: {
    component: lazyScreen(() => unbuilt('stores/StoreAndLeaflets')),
    fromOutside: true,
    options: { title: 'My Profiles', header: screenHeader() },
  },
};
