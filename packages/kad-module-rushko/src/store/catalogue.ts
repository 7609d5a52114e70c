/*
 * Holds the slots, stores, promotions, offers, banner and service filter that the package keeps in
 * the easy-peasy store. Plain changes swap one field of `data` through `settersOf`; the actions
 * written out in full are those that merge, drop, stamp or toggle.
 * `updateAllFirstAvailableDeliverySlots` has to run before the two partial slot updates, because
 * they change only a record that is already stored. `noCapacityServiceOptions` is derived from the
 * `main` part of that same record, so it follows both a full load and an update of `main`.
 */
import { type Action, action, type Computed, computed } from 'easy-peasy';
import type { StoreContext } from '../addresses/storeContexts';
import type { serviceOptionId } from '../constants/delivery';
import { MerchandisedScreenBanner } from '../constants/pages';
import { getNoCapacityServiceOptions } from '../slots/firstSlots';
import type { AllFirstAvailableSlots, FirstAvailableSlots, SlotsByServiceOption } from '../slots/records';
import { type ServiceRecord, settersOf } from './setters';

export interface OffersForYou {
  endDate?: string;
  /** Deal ids by category. */
  promotions?: Record<string, string[]>;
}

export interface CatalogueState {
  storeDeliverySlots: Record<string, FirstAvailableSlots>;
  /** The stores that serve the delivery address. */
  storeContexts: StoreContext[] | null;
  firstDeliverySlot: FirstAvailableSlots | null;
  allFirstAvailableDeliverySlots: AllFirstAvailableSlots | null;
  promotions: (ServiceRecord & { lastUpdateDate: Date }) | null;
  offersForYou: OffersForYou | null;
  merchandisedScreenBanner: MerchandisedScreenBanner;
  bannerMacroFilterId: Partial<Record<MerchandisedScreenBanner, string>>;
  /** The one by which the customer filters, if any. */
  serviceOptions?: serviceOptionId[];
}

export interface CatalogueStoreState {
  isPersisted: boolean;
  data: CatalogueState;
  /**
   * Worked out again when `main` changes; updates of the slots per store leave it alone.
   */
  noCapacityServiceOptions: Computed<CatalogueStoreState, serviceOptionId[]>;
  updateStoreDeliverySlot: Action<CatalogueStoreState, FirstAvailableSlots>;
  clearStoreDeliverySlot: Action<CatalogueStoreState>;
  updateStoreContexts: Action<CatalogueStoreState, StoreContext[] | null>;
  updateFirstDeliverySlot: Action<CatalogueStoreState, FirstAvailableSlots | null>;
  updateAllFirstAvailableDeliverySlots: Action<CatalogueStoreState, AllFirstAvailableSlots | null>;
  updateFirstAvailableDeliverySlots: Action<CatalogueStoreState, Pick<AllFirstAvailableSlots, 'slots'>>;
  updateMainAvailableDeliverySlots: Action<CatalogueStoreState, { slots: { main: SlotsByServiceOption } }>;
  updatePromotions: Action<CatalogueStoreState, ServiceRecord>;
  updateOffersForYou: Action<CatalogueStoreState, OffersForYou | null>;
  updateUserSelectedServiceOptions: Action<CatalogueStoreState, serviceOptionId>;
  clearUserSelectedServiceOptions: Action<CatalogueStoreState>;
  updateMerchandisedScreenBanner: Action<CatalogueStoreState, MerchandisedScreenBanner>;
  updateBannerMacroFilterId: Action<CatalogueStoreState, { banner: MerchandisedScreenBanner; id: string }>;
}

export const CATALOGUE_STORE_INITIAL_STATE: CatalogueState = {
  storeDeliverySlots: {},
  storeContexts: null,
  firstDeliverySlot: null,
  allFirstAvailableDeliverySlots: null,
  promotions: null,
  offersForYou: null,
  merchandisedScreenBanner: MerchandisedScreenBanner.Rushko,
  bannerMacroFilterId: {},
};

/**
 * The slice type is given once here, so that each `puts('field')` can infer its payload type from
 * the name of the field.
 */
const puts = settersOf<CatalogueStoreState>();

export const catalogueStoreState: CatalogueStoreState = {
  isPersisted: false,
  data: CATALOGUE_STORE_INITIAL_STATE,

  noCapacityServiceOptions: computed([({ data }) => data.allFirstAvailableDeliverySlots?.main], (main) =>
    getNoCapacityServiceOptions(main),
  ),

  updateStoreDeliverySlot: action(({ data }, slots) => {
    // Slots without a store id have no key to lie under and are ignored; a second answer for the
    // same store replaces the first.
    if (slots.storeId) data.storeDeliverySlots[slots.storeId] = slots;
  }),
  clearStoreDeliverySlot: action(({ data }) => {
    data.storeDeliverySlots = {};
  }),
  updateStoreContexts: puts('storeContexts'),
  updateFirstDeliverySlot: puts('firstDeliverySlot'),
  updateAllFirstAvailableDeliverySlots: puts('allFirstAvailableDeliverySlots'),
  updateFirstAvailableDeliverySlots: action(({ data }, { slots = {} }) => {
    // With nothing stored yet, the fallback is a throwaway object without keys: every entry fails
    // the test below, and the state stays null.
    const stored = data.allFirstAvailableDeliverySlots?.slots ?? {};
    // An answer about a store that has been left in the meantime is dropped.
    for (const [storeId, storeSlots] of Object.entries(slots)) {
      // With `near` stored, an answer for `near` and `far` replaces `near` and skips `far`.
      // `stored` is a draft of the state, so this write reaches the store.
      if (stored[storeId]) stored[storeId] = storeSlots;
    }
  }),
  updateMainAvailableDeliverySlots: action(({ data }, { slots }) => {
    // Before the first full load there is no record to hold `main`, so the update is dropped.
    if (data.allFirstAvailableDeliverySlots) data.allFirstAvailableDeliverySlots.main = slots.main;
  }),
  updatePromotions: action(({ data }, promotions) => {
    // The stamp comes after the spread, so it wins over a `lastUpdateDate` in the payload.
    data.promotions = { ...promotions, lastUpdateDate: new Date() };
  }),
  updateOffersForYou: puts('offersForYou'),
  updateUserSelectedServiceOptions: action(({ data }, option) => {
    // A toggle with at most one choice: from nothing, picking A gives [A]; picking B then gives
    // [B]; picking B again gives [].
    data.serviceOptions = data.serviceOptions?.includes(option) ? [] : [option];
  }),
  clearUserSelectedServiceOptions: action(({ data }) => {
    data.serviceOptions = [];
  }),
  updateMerchandisedScreenBanner: puts('merchandisedScreenBanner'),
  updateBannerMacroFilterId: action(({ data }, { banner, id }) => {
    data.bannerMacroFilterId[banner] = id;
  }),
};
