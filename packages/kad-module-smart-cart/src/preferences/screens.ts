/*
 * Registers the preferences route, which takes no parameters, and loads its component on demand.
 * Merging it into Routes lets the compiler check its name and parameters wherever they are used.
 */
import { lazyScreen, type RoutesOf, type ScreenRows, screenHeader } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface PreferenceRoutes {
  NimbiPreferences: undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, PreferenceRoutes> {}
}

export const screens: ScreenRows<PreferenceRoutes> = {
  NimbiPreferences: {
    component: lazyScreen(async () => (await import('./NimbiPreferences')).NimbiPreferences),
    fromOutside: true,
    options: { title: 'Nimbi Preferences', header: screenHeader({ back: { title: 'My Profile' } }) },
  },
};
