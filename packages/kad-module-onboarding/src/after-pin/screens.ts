/*
 * Declares the route of the flow after the PIN, which takes no parameters, and adds it to the
 * engine's route types. The screen's module is imported dynamically.
 */
import { lazyScreen, type RoutesOf, type ScreenRows } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface AfterPinRoutes {
  AfterOTPFlowScreen: undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, AfterPinRoutes> {}
}

export const screens: ScreenRows<AfterPinRoutes> = {
  AfterOTPFlowScreen: {
    component: lazyScreen(async () => (await import('../signInScreens')).AfterOTPFlowScreen),
    fromOutside: false,
    options: { title: 'AfterOTPFlowScreen' },
    usedForAuthentication: true,
  },
};
