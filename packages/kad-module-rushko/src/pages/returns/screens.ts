/*
 * Declares which params each returns screen takes and how each screen is loaded and titled.
 * ReturnRoutes is the single source for both: it types the navigation calls through the engine's
 * Routes interface and the keys of the screens table. Most steps pass the chosen products and the
 * order group data on through these params, so a field added for a later step has to be handed
 * over by the screens before it.
 */
import type { ReturnTimestamps } from 'kad-contracts/returns';
import { lazyScreen, type RoutesOf, type ScreenRows, screenHeader } from 'kad-engine';
import { theme } from 'kad-ui-library';
import type { MODULE_ID } from '../../constants';
import type { ReturnDetailItem } from './detail/returnDetailData';
import type { OrderGroupData, ReturnSelectionGroup, SelectedReturnItem } from './selection';
import type { OfferedSlot } from './summary/collectionSlots';
import { TITLE_SIZE } from './ui/titleSize';

/** An order group to begin with, or the products that a later step brings back. */
export interface ProductChoiceParams {
  orderGroupId?: string;
  selectedOrderItemsWithoutReason?: SelectedReturnItem[];
  orderItemsWithReason?: SelectedReturnItem[];
}

/**
 * Everything is optional because the backup chooser returns here with previousScreen alone.
 * useTellUsMore therefore falls back to an empty list and position 0, and opens the review only
 * when it has orderGroupData.
 */
export interface TellUsMoreParams extends Partial<ProductsReviewParams> {
  /**
   * Counts from 0 within the orderItems sent along with it.
   */
  productIndex?: number;
  /**
   * Opens a single product for correction: saving or going back then leads to the review instead
   * of a neighbouring product.
   */
  isEditClaimReason?: boolean;
  /** Set by the backup chooser, which passes nothing else. */
  previousScreen?: string;
  /** Called with all items whenever an answer is saved. */
  onAnswers?: (items: SelectedReturnItem[]) => void;
}

export interface ProductsReviewParams {
  orderItems: SelectedReturnItem[];
  orderGroupData: OrderGroupData;
}

export interface SummaryParams {
  selectedOrders: ReturnSelectionGroup[];
  orderGroupData: OrderGroupData;
  /**
   * Absent when the review opens the summary, set when the timeslot screen does.
   */
  selectedSlot?: OfferedSlot;
}

/**
 * The keys carry no module prefix, while navigation uses names such as
 * 'kad-module-rushko-ProductsReviewScreen'. A screen marked undefined takes no params.
 */
interface ReturnRoutes {
  MyReturns: undefined;
  ReturnChooseOrder: undefined;
  ReturnChooseProducts: ProductChoiceParams;
  TellUsMoreScreen: TellUsMoreParams;
  ProductsReviewScreen: ProductsReviewParams;
  /**
   * Takes the summary's own params besides the slots, so that it can hand the orders and the group
   * data back with the chosen slot.
   */
  ReturnChooseTimeslot: SummaryParams & { timeslots: { slots: OfferedSlot[] } };
  ReturnAndCreditSummary: SummaryParams;
  ReturnDetail: { returnId: string; returnGroupId?: string } & ReturnTimestamps;
  ReturnedItems: { returnItems?: ReturnDetailItem[] };
  ViewReturnItems: { returnItems?: ReturnDetailItem[] };
  ReturnTrackDriverScreen: { returnId?: string } | undefined;
}

/**
 * Interface merging adds these routes to the engine's own, which lets ScreenProps and safeNavigate
 * check names and params from this module.
 */
declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, ReturnRoutes> {}
}

/**
 * Shared by the product choice and the summary. The summary replaces its title through setOptions,
 * so the title in its row below is only the starting one.
 */
const largeTitle = screenHeader({
  back: null,
  fontSize: TITLE_SIZE,
  variant: 'light',
  fontColor: theme.colors.charcoalbase,
});

/**
 * Each page is imported inside a function, so its module is loaded on demand and not together with
 * this table. The function picks the named export, which must be renamed here when the page's
 * component is. TellUsMoreScreen has no title here because it passes its headings to StepFrame
 * itself.
 */
export const screens: ScreenRows<ReturnRoutes> = {
  MyReturns: {
    component: lazyScreen(async () => (await import('./my-returns/MyReturns')).MyReturns),
    fromOutside: true,
    options: { title: 'Credits & Returns', header: screenHeader({ back: null }) },
  },
  ReturnChooseOrder: {
    component: lazyScreen(async () => (await import('./choice/ReturnChooseOrder')).ReturnChooseOrder),
    fromOutside: true,
    options: { title: 'Choose Order', header: screenHeader() },
  },
  ReturnChooseProducts: {
    component: lazyScreen(async () => (await import('./choice/ReturnChooseProducts')).ReturnChooseProducts),
    fromOutside: false,
    options: { title: 'Choose Products', header: largeTitle },
    isForm: true,
  },
  TellUsMoreScreen: {
    component: lazyScreen(async () => (await import('./review/TellUsMoreScreen')).TellUsMoreScreen),
    fromOutside: false,
    isForm: true,
  },
  ProductsReviewScreen: {
    component: lazyScreen(async () => (await import('./review/ProductsReview')).ProductsReview),
    fromOutside: false,
  },
  ReturnChooseTimeslot: {
    component: lazyScreen(async () => (await import('./summary/ReturnChooseTimeslot')).ReturnChooseTimeslot),
    fromOutside: false,
    options: { title: 'REQUEST & RETURN SUMMARY', header: screenHeader() },
  },
  ReturnAndCreditSummary: {
    component: lazyScreen(async () => (await import('./summary/ReturnAndCreditSummary')).ReturnAndCreditSummary),
    fromOutside: false,
    options: { title: 'Request Summary', header: largeTitle },
    isForm: true,
  },
  ReturnDetail: {
    component: lazyScreen(async () => (await import('./detail/ReturnDetail')).ReturnDetail),
    fromOutside: false,
    options: { title: 'Return Details' },
  },
  ReturnedItems: {
    component: lazyScreen(async () => (await import('./detail/ReturnedItems')).ReturnedItems),
    fromOutside: false,
  },
  ViewReturnItems: {
    component: lazyScreen(async () => (await import('./detail/ViewReturnItems')).ViewReturnItems),
    fromOutside: false,
  },
  ReturnTrackDriverScreen: {
    component: lazyScreen(async () => (await import('./tracking/ReturnTrackDriverScreen')).ReturnTrackDriverScreen),
    fromOutside: true,
  },
};
