import { lazyScreen, optionalText, type RoutesOf, type ScreenRows, screenHeader, unbuilt } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface PlanRoutes {
  Payment: { promoCode?: string } | undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, PlanRoutes> {}
}

export const screens: ScreenRows<PlanRoutes> = {
  Payment: {
    component: lazyScreen(() => unbuilt('plan/Payment')),
    fromOutside: { promoCode: optionalText },
    options: { title: 'MY KUDO SAVINGS PLUS', header: screenHeader({ back: null }) },
  },
};
