/*
 * Declares the home's route, its parameters and its lazily loaded screen.
 */
import { lazyScreen, type RoutesOf, type ScreenRows } from 'kad-engine';
import type { MODULE_ID } from '../constants';
import { loyaltyHeader } from '../ui/loyaltyHeader';
import { toBoolean } from './links';

interface HomeRoutes {
  /** `isActive` opens the older home on the tab of the paid plan. */
  Home: { isActive?: boolean | null } | undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, HomeRoutes> {}
}

/**
 * The import runs when this function is called, not when the module loads.
 */
export const Home = lazyScreen(async () => (await import('./Home')).Home);

/**
 * `toBoolean` turns the text `TRUE` into true and a missing value into null, which `Home` replaces
 * with the subscription state.
 */
export const screens: ScreenRows<HomeRoutes> = {
  Home: {
    component: Home,
    fromOutside: { isActive: toBoolean },
    options: { title: 'MY KUDO SAVINGS', header: loyaltyHeader() },
  },
};
