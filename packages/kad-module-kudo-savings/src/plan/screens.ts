import type { SavedCard } from 'kad-contracts/plan';
import { lazyScreen, optionalText, type RoutesOf, type ScreenRows, screenHeader } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface PlanRoutes {
  KsPlusSignupInfo: undefined;
  Payment: { promoCode?: string } | undefined;
  ManageKsPlusSubscription: undefined;
  CardDetails: Pick<SavedCard, 'maskedCardNumber' | 'expiryMonth' | 'expiryYear'> & {
    mongoUserId: string;
    cardToken: string;
  };
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, PlanRoutes> {}
}

const header = screenHeader({ back: null });

export const screens: ScreenRows<PlanRoutes> = {
  KsPlusSignupInfo: {
    component: lazyScreen(async () => (await import('./offer/KsPlusSignupInfo')).KsPlusSignupInfo),
    fromOutside: true,
    options: { title: 'MY KUDO SAVINGS', header },
  },
  Payment: {
    component: lazyScreen(async () => (await import('./payment/Payment')).Payment),
    fromOutside: { promoCode: optionalText },
    options: { title: 'MY KUDO SAVINGS PLUS', header },
    isForm: true,
  },
  ManageKsPlusSubscription: {
    component: lazyScreen(async () => (await import('./manage/ManageKsPlusSubscription')).ManageKsPlusSubscription),
    fromOutside: true,
    options: { title: 'MY KUDO SAVINGS', header },
  },
  CardDetails: {
    component: lazyScreen(async () => (await import('./cards/CardDetails')).CardDetails),
    fromOutside: false,
    options: { title: 'Plan Payments', header },
    isForm: true,
  },
};
