import { lazyScreen, type RoutesOf, type ScreenRows, screenHeader, unbuilt } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface CreditRoutes {
  Credits: undefined;
  HelpMe: undefined;
  DeliveryNotReceivedChooseOrder: undefined;
  RequestClaimChooseOrder: object | undefined;
  RequestClaimChooseProducts: undefined;
  RequestClaimTellUsMore: object;
  RequestClaimProductReview: object | undefined;
  RequestClaimSummary: object | undefined;
  RequestClaimHistory: undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, CreditRoutes> {}
}

export const screens: ScreenRows<CreditRoutes> = {
  Credits: {
    component: lazyScreen(() => unbuilt('credits/Credits')),
    fromOutside: true,
    options: { title: 'My Profile', header: screenHeader({ back: null, marginLeft: 16 }) },
  },
  HelpMe: { component: lazyScreen(() => unbuilt('credits/HelpMe')), fromOutside: true, options: { title: 'Help Me' } },
  DeliveryNotReceivedChooseOrder: {
    component: lazyScreen(() => unbuilt('credits/DeliveryNotReceivedChooseOrder')),
    fromOutside: true,
  },
  RequestClaimChooseOrder: {
    component: lazyScreen(() => unbuilt('credits/RequestClaimChooseOrder')),
    fromOutside: true,
    options: { title: 'Choose Order' },
  },
  RequestClaimChooseProducts: {
    component: lazyScreen(() => unbuilt('credits/RequestClaimChooseProducts')),
    fromOutside: false,
  },
  RequestClaimTellUsMore: {
    component: lazyScreen(() => unbuilt('credits/RequestClaimTellUsMore')),
    fromOutside: false,
  },
  RequestClaimProductReview: {
    component: lazyScreen(() => unbuilt('credits/RequestClaimProductReview')),
    fromOutside: false,
  },
  RequestClaimSummary: { component: lazyScreen(() => unbuilt('credits/RequestClaimSummary')), fromOutside: false },
  RequestClaimHistory: {
    component: lazyScreen(() => unbuilt('credits/RequestClaimHistory')),
    fromOutside: true,
    options: { title: 'Request Claim History' },
  },
};
