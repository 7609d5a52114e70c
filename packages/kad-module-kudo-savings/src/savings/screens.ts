/*
 * Describes the savings breakdown screen to the engine: the type of its route's parameters, merged
 * into the engine's `Routes`, and its row, whose component sits behind a dynamic import and so
 * loads on demand.
 */
import { lazyScreen, type RoutesOf, type ScreenRows, screenHeader } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface SavingsRoutes {
  /** 0 is "Since joining"; anything else "This month". */
  SavingsBreakdown: { activePeriod?: number } | undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, SavingsRoutes> {}
}

export const screens: ScreenRows<SavingsRoutes> = {
  SavingsBreakdown: {
    component: lazyScreen(async () => (await import('./SavingsBreakdownScreen')).SavingsBreakdownScreen),
    fromOutside: true,
    options: { title: 'MY KUDO SAVINGS', header: screenHeader({ back: null }) },
  },
};
