/*
 * Registers the slips page as a lazily loaded screen without params and merges its route into the
 * engine's `Routes` type, so both must use the same key.
 */
import { lazyScreen, type RoutesOf, type ScreenRows, screenHeader } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface SlipRoutes {
  SlipsAndSavings: undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, SlipRoutes> {}
}

export const screens: ScreenRows<SlipRoutes> = {
  SlipsAndSavings: {
    component: lazyScreen(async () => (await import('./SlipsAndSavings')).SlipsAndSavings),
    fromOutside: true,
    options: { title: 'Slips And Savings', header: screenHeader() },
  },
};
