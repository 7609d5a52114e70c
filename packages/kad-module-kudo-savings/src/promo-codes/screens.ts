import { lazyScreen, type RoutesOf, type ScreenRows, screenHeader } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface PromoCodeRoutes {
  PromoCodes: undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, PromoCodeRoutes> {}
}

export const screens: ScreenRows<PromoCodeRoutes> = {
  PromoCodes: {
    component: lazyScreen(async () => (await import('./PromoCodes')).PromoCodes),
    fromOutside: true,
    options: { title: 'MY KUDO SAVINGS PLUS', header: screenHeader() },
  },
};
