/*
 * Tells the engine about two claim screens: which parameters each route takes and how its
 * component is loaded. Both loaders import the same module inside a function, so that import
 * starts only when a loader runs.
 */
import { lazyScreen, type RoutesOf, type ScreenRows } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface ClaimRoutes {
  /** The screen shows an example, whatever the checkout hands it. */
  'Make Medical Aid Claim': { medicalAidClaimViews?: unknown[] };
  'View Medical Aid Claim Results': undefined;
}

/**
 * Interface merging adds these routes to the engine's own list, so the module path here must match
 * the engine's.
 */
declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, ClaimRoutes> {}
}

export const screens: ScreenRows<ClaimRoutes> = {
  'Make Medical Aid Claim': {
    component: lazyScreen(async () => (await import('./claimScreens')).MakeMedicalAidClaim),
    fromOutside: false,
    options: { title: 'Make Medical Aid Claim' },
  },
  'View Medical Aid Claim Results': {
    component: lazyScreen(async () => (await import('./claimScreens')).ViewMedicalAidClaimResults),
    fromOutside: false,
    options: { title: 'View Medical Aid Claim Results' },
  },
};
