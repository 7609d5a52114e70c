import { lazyScreen, type RoutesOf, type ScreenRows, unbuilt } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface ClaimRoutes {
  'Make Medical Aid Claim': object;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, ClaimRoutes> {}
}

export const screens: ScreenRows<ClaimRoutes> = {
  'Make Medical Aid Claim': {
    component: lazyScreen(() => unbuilt('claims/MakeMedicalAidClaim')),
    fromOutside: false,
    options: { title: 'Make Medical Aid Claim' },
  },
};
