import type { AllFirstAvailableSlots, FirstAvailableSlots, SlotsByServiceOption } from 'kad-contracts/capacity';
import type { BonusBuy, ProductResponseItem, StoreContext } from 'kad-contracts/catalogue';
import { defineSlice } from 'kad-engine/slices';
import type { serviceOptionId } from '../../serviceOptions';
import { getNoCapacityServiceOptions } from '../slots/firstSlots';
import { MerchandisedScreenBanner } from './merchandising';

export interface OffersForYou {
  endDate?: string;
  /** Deal ids by category. */
  promotions?: Record<string, string[]>;
}

type PromotionKey =
  'offersForYou' | 'bundlesKudoSavings' | 'simplePromotions' | 'bundlesAllMembers' | 'previouslyBought';

/** The products of each loyalty promotion, as the catalogue sent them. */
export type Promotions = Partial<Record<PromotionKey, { products: ProductResponseItem[]; bonusBuys: BonusBuy[] }>>;

interface CatalogueState {
  storeDeliverySlots: Record<string, FirstAvailableSlots>;
  /** The stores that serve the delivery address. */
  storeContexts: StoreContext[] | null;
  firstDeliverySlot: FirstAvailableSlots | null;
  allFirstAvailableDeliverySlots: AllFirstAvailableSlots | null;
  promotions: (Promotions & { lastUpdateDate: Date }) | null;
  offersForYou: OffersForYou | null;
  merchandisedScreenBanner: MerchandisedScreenBanner;
  bannerMacroFilterId: Partial<Record<MerchandisedScreenBanner, string>>;
  /** The one by which the customer filters, if any. */
  serviceOptions?: serviceOptionId[];
}

const CATALOGUE_STORE_INITIAL_STATE: CatalogueState = {
  storeDeliverySlots: {},
  storeContexts: null,
  firstDeliverySlot: null,
  allFirstAvailableDeliverySlots: null,
  promotions: null,
  offersForYou: null,
  merchandisedScreenBanner: MerchandisedScreenBanner.Rushko,
  bannerMacroFilterId: {},
};

export const catalogueStoreState = defineSlice({
  data: CATALOGUE_STORE_INITIAL_STATE,
  setters: {
    updateStoreContexts: 'storeContexts',
    updateFirstDeliverySlot: 'firstDeliverySlot',
    updateAllFirstAvailableDeliverySlots: 'allFirstAvailableDeliverySlots',
    updateOffersForYou: 'offersForYou',
    updateMerchandisedScreenBanner: 'merchandisedScreenBanner',
  },
  actions: {
    updateStoreDeliverySlot(data, slots: FirstAvailableSlots) {
      if (slots.storeId) data.storeDeliverySlots[slots.storeId] = slots;
    },
    clearStoreDeliverySlot(data) {
      data.storeDeliverySlots = {};
    },
    updateFirstAvailableDeliverySlots(data, { slots }: Pick<AllFirstAvailableSlots, 'slots'>) {
      const stored = data.allFirstAvailableDeliverySlots?.slots ?? {};
      // An answer about a store that has been left in the meantime is dropped.
      for (const [storeId, storeSlots] of Object.entries(slots ?? {})) {
        if (stored[storeId]) stored[storeId] = storeSlots;
      }
    },
    updateMainAvailableDeliverySlots(data, { slots }: { slots: { main: SlotsByServiceOption } }) {
      if (data.allFirstAvailableDeliverySlots) data.allFirstAvailableDeliverySlots.main = slots.main;
    },
    updatePromotions(data, promotions: Promotions) {
      data.promotions = { ...promotions, lastUpdateDate: new Date() };
    },
    updateUserSelectedServiceOptions(data, option: serviceOptionId) {
      data.serviceOptions = data.serviceOptions?.includes(option) ? [] : [option];
    },
    clearUserSelectedServiceOptions(data) {
      data.serviceOptions = [];
    },
    updateBannerMacroFilterId(data, { banner, id }: { banner: MerchandisedScreenBanner; id: string }) {
      data.bannerMacroFilterId[banner] = id;
    },
  },
  computed: {
    noCapacityServiceOptions: (data) => getNoCapacityServiceOptions(data.allFirstAvailableDeliverySlots?.main),
  },
});

declare module '../../store' {
  interface DeliverySlices {
    catalogueStoreState: typeof catalogueStoreState;
  }
}
