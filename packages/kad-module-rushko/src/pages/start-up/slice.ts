import type { StoreContext } from 'kad-contracts/catalogue';
import type { CustomerProfile } from 'kad-contracts/customer';
import type { KudoSavingsPlusBanner } from 'kad-contracts/orders';
import type { InAppPopup } from 'kad-contracts/pages';
import { defineSlice } from 'kad-engine/slices';
import type { ReactNode } from 'react';
import type { ProductListParams } from '../../shop/catalogue/filters/listParams';

/** Asks the customer about a line that moves to the other cart. */
interface CartMovementResolutionPopup {
  title: string;
  message: ReactNode;
  onPrimaryAction: () => void;
  onSecondaryAction: () => void;
}

export interface AppState {
  capacityRibbonShown: boolean | null;
  noCapacityPopupShown: boolean | null;
  hasUnseenPopup: boolean;
  inAppPopupState: InAppPopup[];
  isNewSession: boolean | null;
  paymentPopupAtCheckoutCounter: number | null;
  paymentPopupAtCheckoutViewCounter: number;
  showFirstTimeMultipleCartsCreatedPopup: null;
  kudoSavingsPlusBanner: KudoSavingsPlusBanner[] | null;
  cartMovementResolutionPopup: CartMovementResolutionPopup | null;
  /** The start-up has begun to fetch what it fetches once. */
  splashFetchCompleted: boolean;
}

const APP_STORE_INITIAL_STATE: AppState = {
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

export const appStoreState = defineSlice({
  data: APP_STORE_INITIAL_STATE,
  setters: {
    updateKudoSavingsPlusBanner: 'kudoSavingsPlusBanner',
    updateNoCapacityPopupShown: 'noCapacityPopupShown',
    updateCapacityRibbonShown: 'capacityRibbonShown',
    updatePaymentPopupAtCheckoutCounter: 'paymentPopupAtCheckoutCounter',
    updateCartMovementResolutionPopup: 'cartMovementResolutionPopup',
    updateIsNewSession: 'isNewSession',
    updateInAppPopup: 'inAppPopupState',
    updateHasNewPopup: 'hasUnseenPopup',
    updateSplashFetchCompleted: 'splashFetchCompleted',
  },
  actions: {
    updateIsNewSessionAndUpdateNoCapacityPopupShown(data) {
      data.isNewSession = true;
      data.noCapacityPopupShown = false;
    },
    updateIsNewSessionAndResetCapacityState(data) {
      data.isNewSession = true;
      data.noCapacityPopupShown = false;
      data.capacityRibbonShown = false;
    },
  },
});

export interface LastVisit {
  /** With the address in use as the last used one. */
  customer: CustomerProfile;
  storeContexts: StoreContext[];
}

/** What the next launch can begin with. */
export const lastVisitState = defineSlice({
  data: {
    visit: null as LastVisit | null,
    /** The list that Home's products began with. */
    firstList: null as ProductListParams | null,
  },
  isPersisted: true,
  isPII: true,
  setters: { updateLastVisit: 'visit', updateFirstList: 'firstList' },
});

declare module '../../store' {
  interface DeliverySlices {
    appStoreState: typeof appStoreState;
    lastVisitState: typeof lastVisitState;
  }
}
