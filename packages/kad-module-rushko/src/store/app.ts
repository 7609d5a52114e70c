/*
 * Defines the slice for display state that belongs to the app as a whole, such as popups, banners,
 * capacity notices and the mark of a start-up under way. Actions for a single key come from puts,
 * and two written by hand change several keys in one step for a new session. The slice is marked
 * as neither persisted nor PII.
 */
import { type Action, action } from 'easy-peasy';
import type { serviceOptionId } from '../constants/delivery';
import { type ServiceRecord, settersOf } from './setters';

/** Asks the customer about a line that moves to the other cart. */
export interface CartMovementResolutionPopup {
  title: string;
  message: string;
  /**
   * Functions can't be written as JSON, so the slice has to stay unpersisted while it holds these
   * callbacks.
   */
  onPrimaryAction: () => void;
  onSecondaryAction: () => void;
}

/** What the paid loyalty tier offers for one delivery. */
export interface KudoSavingsPlusBanner {
  serviceOptionId: serviceOptionId;
  /**
   * Both types can occur, so convert before calculating: '5' + 1 gives '51', not 6.
   */
  amount?: number | string;
  achievedOfferText?: string;
  missedOfferText?: string;
}

export interface AppState {
  /**
   * null is the value before the first write; false is what the reset for a new session writes.
   */
  capacityRibbonShown: boolean | null;
  noCapacityPopupShown: boolean | null;
  hasUnseenPopup: boolean;
  inAppPopupState: ServiceRecord[];
  isNewSession: boolean | null;
  paymentPopupAtCheckoutCounter: number | null;
  paymentPopupAtCheckoutViewCounter: number;
  showFirstTimeMultipleCartsCreatedPopup: null;
  kudoSavingsPlusBanner: KudoSavingsPlusBanner[] | null;
  cartMovementResolutionPopup: CartMovementResolutionPopup | null;
  /** The start-up has begun to fetch what it fetches once. */
  splashFetchCompleted: boolean;
}

export interface AppStoreState {
  isPersisted: boolean;
  isPII: boolean;
  data: AppState;
  updateKudoSavingsPlusBanner: Action<AppStoreState, KudoSavingsPlusBanner[] | null>;
  updateNoCapacityPopupShown: Action<AppStoreState, boolean | null>;
  updateCapacityRibbonShown: Action<AppStoreState, boolean | null>;
  updatePaymentPopupAtCheckoutCounter: Action<AppStoreState, number | null>;
  updateCartMovementResolutionPopup: Action<AppStoreState, CartMovementResolutionPopup | null>;
  updateIsNewSession: Action<AppStoreState, boolean | null>;
  /**
   * Leaves capacityRibbonShown as it was; the next action resets that too.
   */
  updateIsNewSessionAndUpdateNoCapacityPopupShown: Action<AppStoreState>;
  updateIsNewSessionAndResetCapacityState: Action<AppStoreState>;
  updateInAppPopup: Action<AppStoreState, ServiceRecord[]>;
  updateHasNewPopup: Action<AppStoreState, boolean>;
  updateSplashFetchCompleted: Action<AppStoreState, boolean>;
}

export const APP_STORE_INITIAL_STATE: AppState = {
  capacityRibbonShown: null,
  noCapacityPopupShown: null,
  hasUnseenPopup: false,
  inAppPopupState: [],
  isNewSession: null,
  paymentPopupAtCheckoutCounter: null,
  paymentPopupAtCheckoutViewCounter: 0,
  showFirstTimeMultipleCartsCreatedPopup: null,
  kudoSavingsPlusBanner: null,
  cartMovementResolutionPopup: null,
  splashFetchCompleted: false,
};

/**
 * The empty call fixes the slice type, which leaves the key to be inferred at each use of puts.
 */
const puts = settersOf<AppStoreState>();

export const appStoreState: AppStoreState = {
  isPersisted: false,
  isPII: false,
  data: APP_STORE_INITIAL_STATE,
  updateKudoSavingsPlusBanner: puts('kudoSavingsPlusBanner'),
  updateNoCapacityPopupShown: puts('noCapacityPopupShown'),
  updateCapacityRibbonShown: puts('capacityRibbonShown'),
  updatePaymentPopupAtCheckoutCounter: puts('paymentPopupAtCheckoutCounter'),
  updateCartMovementResolutionPopup: puts('cartMovementResolutionPopup'),
  updateIsNewSession: puts('isNewSession'),
  updateIsNewSessionAndUpdateNoCapacityPopupShown: action(({ data }) => {
    // Inside an easy-peasy action data is an Immer draft, so assigning to it gives a new state and
    // leaves APP_STORE_INITIAL_STATE unchanged.
    data.isNewSession = true;
    data.noCapacityPopupShown = false;
  }),
  updateIsNewSessionAndResetCapacityState: action(({ data }) => {
    // Runs after each successful authentication. If popup and ribbon were both marked as shown,
    // they go from true to false, while isNewSession becomes true.
    data.isNewSession = true;
    data.noCapacityPopupShown = false;
    data.capacityRibbonShown = false;
  }),
  updateInAppPopup: puts('inAppPopupState'),
  updateHasNewPopup: puts('hasUnseenPopup'),
  updateSplashFetchCompleted: puts('splashFetchCompleted'),
};
