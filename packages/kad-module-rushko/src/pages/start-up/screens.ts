import { lazyScreen, type RoutesOf, type ScreenRows } from 'kad-engine';
import type { MODULE_ID } from '../../constants';

interface StartUpRoutes {
  SplashScreen: undefined;
  OnboardingError: { ticketReference: string };
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, StartUpRoutes> {}
}

export const screens: ScreenRows<StartUpRoutes> = {
  SplashScreen: {
    component: lazyScreen(async () => (await import(/* webpackChunkName: "start-up" */ './SplashScreen')).SplashScreen),
    fromOutside: false,
    isInitialRoute: true,
    blocksInterruptions: true,
  },
  OnboardingError: {
    component: lazyScreen(async () => (await import('./OnboardingError')).OnboardingError),
    fromOutside: false,
  },
};
