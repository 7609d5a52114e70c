/*
 * Describes the returns screens twice: `ReturnRoutes` gives the parameters each route takes, and
 * `screens` gives its component, its `fromOutside` mark and, where needed, its title and header.
 * The first is merged into the engine's route types and also types the table, so adding or
 * renaming a screen means changing both. Components are handed to `lazyScreen` as functions, not
 * as finished values.
 */
import { lazyScreen, type RoutesOf, type ScreenRows, screenHeader, unbuilt } from 'kad-engine';
import { theme } from 'kad-ui-library';
import type { MODULE_ID } from '../constants';

/**
 * Where `undefined` is allowed, the route can be opened without parameters. Those routes are the
 * same ones that the table marks `fromOutside: true`; the others need parameters from the screen
 * that opens them.
 */
interface ReturnRoutes {
  MyReturns: undefined;
  ReturnChooseOrder: object | undefined;
  ReturnChooseProducts: object;
  TellUsMoreScreen: object;
  ProductsReviewScreen: object;
  ReturnChooseTimeslot: object;
  ReturnAndCreditSummary: object;
  ReturnDetail: { returnId: string; returnGroupId?: string };
  ReturnedItems: object;
  ViewReturnItems: object;
  ReturnTrackDriverScreen: { returnId?: string } | undefined;
}

/**
 * Declaration merging adds these routes to the engine's `Routes` for type checking and emits no
 * code, which is why a type-only import of `MODULE_ID` is enough.
 */
declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, ReturnRoutes> {}
}

/**
 * Shared by 'Choose Products' and 'Request Summary', so a change here alters both headers.
 */
const largeTitle = screenHeader({
  back: null,
  fontSize: 28,
  variant: 'light',
  marginLeft: 16,
  fontColor: theme.colors.charcoalbase,
});

export const screens: ScreenRows<ReturnRoutes> = {
  MyReturns: {
    component: lazyScreen(() => unbuilt('returns/MyReturns')),
    fromOutside: true,
    options: { title: 'Credits & Returns', header: screenHeader({ back: null, marginLeft: 16 }) },
  },
  ReturnChooseOrder: {
    component: lazyScreen(() => unbuilt('returns/ReturnChooseOrder')),
    fromOutside: true,
    options: { title: 'Choose Order', header: screenHeader({ marginLeft: 16 }) },
  },
  ReturnChooseProducts: {
    component: lazyScreen(() => unbuilt('returns/ReturnChooseProducts')),
    fromOutside: false,
    options: { title: 'Choose Products', header: largeTitle },
  },
  TellUsMoreScreen: { component: lazyScreen(() => unbuilt('returns/TellUsMoreScreen')), fromOutside: false },
  ProductsReviewScreen: { component: lazyScreen(() => unbuilt('returns/ProductsReview')), fromOutside: false },
  ReturnChooseTimeslot: {
    component: lazyScreen(() => unbuilt('returns/ReturnChooseTimeslot')),
    fromOutside: false,
    options: { title: 'REQUEST & RETURN SUMMARY', header: screenHeader() },
  },
  ReturnAndCreditSummary: {
    component: lazyScreen(() => unbuilt('returns/ReturnAndCreditSummary')),
    fromOutside: false,
    options: { title: 'Request Summary', header: largeTitle },
  },
  ReturnDetail: {
    component: lazyScreen(() => unbuilt('returns/ReturnDetail')),
    fromOutside: false,
    options: { title: 'Return Details' },
  },
  ReturnedItems: { component: lazyScreen(() => unbuilt('returns/ReturnedItems')), fromOutside: false },
  ViewReturnItems: { component: lazyScreen(() => unbuilt('returns/ViewReturnItems')), fromOutside: false },
  ReturnTrackDriverScreen: {
    component: lazyScreen(() => unbuilt('returns/ReturnTrackDriverScreen')),
    fromOutside: true,
  },
};
