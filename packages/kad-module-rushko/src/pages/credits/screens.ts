/*
 * Ties each route name of the credits pages to its screen and to the parameters it takes.
 * `CreditRoutes` gives the parameters, the module declaration adds them to the engine's `Routes`,
 * and `screens` holds one row for each route. Every component is given as a function that imports
 * its module, so that import starts only when the function runs.
 */
import { lazyScreen, type RoutesOf, type ScreenRows, screenHeader } from 'kad-engine';
import type { MODULE_ID } from '../../constants';

interface CreditRoutes {
  Credits: undefined;
  HelpMe: undefined;
  DeliveryNotReceivedChooseOrder: undefined;
  /**
   * The parameters may be left out altogether.
   */
  RequestClaimChooseOrder: { titleOfNavigateBack?: string } | undefined;
  RequestClaimChooseProducts: undefined;
  /**
   * An object is required here, though both of its fields may be absent.
   */
  RequestClaimTellUsMore: { creditRequestItemIndex?: number; isEditClaimReason?: boolean };
  RequestClaimProductReview: undefined;
  RequestClaimSummary: undefined;
  RequestClaimHistory: undefined;
}

declare module 'kad-engine/routes' {
  // The empty body is enough, as merging the interface brings in the inherited routes.
  interface Routes extends RoutesOf<typeof MODULE_ID, CreditRoutes> {}
}

/**
 * `fromOutside` is false for the four request steps after the choice of an order, and `isForm` is
 * set on the first two of these.
 */
export const screens: ScreenRows<CreditRoutes> = {
  Credits: {
    component: lazyScreen(async () => (await import('./hubs/Credits')).Credits),
    fromOutside: true,
    options: { title: 'My Profile', header: screenHeader({ back: null }) },
  },
  HelpMe: {
    component: lazyScreen(async () => (await import('./hubs/HelpMe')).HelpMe),
    fromOutside: true,
    options: { title: 'Help Me' },
  },
  DeliveryNotReceivedChooseOrder: {
    component: lazyScreen(
      async () => (await import('./missing-delivery/DeliveryNotReceivedChooseOrder')).DeliveryNotReceivedChooseOrder,
    ),
    fromOutside: true,
  },
  RequestClaimChooseOrder: {
    component: lazyScreen(async () => (await import('./request/RequestClaimChooseOrder')).RequestClaimChooseOrder),
    fromOutside: true,
    options: { title: 'Choose Order' },
  },
  RequestClaimChooseProducts: {
    component: lazyScreen(
      async () => (await import('./request/RequestClaimChooseProducts')).RequestClaimChooseProducts,
    ),
    fromOutside: false,
    isForm: true,
  },
  RequestClaimTellUsMore: {
    component: lazyScreen(async () => (await import('./request/RequestClaimTellUsMore')).RequestClaimTellUsMore),
    fromOutside: false,
    isForm: true,
  },
  RequestClaimProductReview: {
    component: lazyScreen(async () => (await import('./request/RequestClaimProductReview')).RequestClaimProductReview),
    fromOutside: false,
  },
  RequestClaimSummary: {
    component: lazyScreen(async () => (await import('./request/RequestClaimSummary')).RequestClaimSummary),
    fromOutside: false,
  },
  RequestClaimHistory: {
    component: lazyScreen(async () => (await import('./history/RequestClaimHistory')).RequestClaimHistory),
    fromOutside: true,
    options: { title: 'Request Claim History' },
  },
};
