/*
 * Declares the two preference screens and their headers, loading each component through a dynamic
 * import.
 */
import { lazyScreen, type RoutesOf, type ScreenRows, screenHeader } from 'kad-engine';
import type { MODULE_ID } from '../constants';

/**
 * undefined means that the route takes no parameters.
 */
interface PreferenceRoutes {
  Preferences: undefined;
  MyNotifications: undefined;
}

/**
 * Merges these routes into the engine's Routes interface, so code typed against it knows them as
 * well.
 */
declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, PreferenceRoutes> {}
}

export const screens: ScreenRows<PreferenceRoutes> = {
  Preferences: {
    component: lazyScreen(async () => (await import('./Preferences')).Preferences),
    fromOutside: true,
    options: { title: 'My Profile', header: screenHeader() },
  },
  MyNotifications: {
    component: lazyScreen(async () => (await import('./MyNotifications')).MyNotifications),
    fromOutside: true,
    options: { title: 'My Notifications', header: screenHeader() },
  },
};
