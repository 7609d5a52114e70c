import { lazyScreen, type RoutesOf, type ScreenRows } from 'kad-engine';
import type { MODULE_ID } from '../../constants';

interface AboutRoutes {
  About: undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, AboutRoutes> {}
}

export const screens: ScreenRows<AboutRoutes> = {
  About: {
    component: lazyScreen(async () => (await import('./About')).About),
    fromOutside: true,
    options: { title: 'About', headerShown: true },
  },
};
