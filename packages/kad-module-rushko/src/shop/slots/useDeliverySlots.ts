import type { serviceOptionId } from '../../serviceOptions';
import type { StoreServiceInfo } from '../../session/storeContexts';
import { deliveryActions, useDelivery } from '../../store';
import { loadV1SlotsOfAllStores, loadV1SlotsOfStore } from './DeliverySlotService';
import { findFirstSlotForProduct, type ProductPlace } from './firstSlots';

/** For customers without the second slot display: the first slots of all stores together. */
export async function fetchFirstDeliverySlots(stores?: StoreServiceInfo[] | null) {
  return stores?.length ? loadV1SlotsOfAllStores(stores) : undefined;
}

/** The same, for each store by itself. */
export async function fetchAndUpdateStoreDeliverySlots(stores?: StoreServiceInfo[] | null, clearFirst = false) {
  if (!stores?.length) return;
  if (clearFirst) deliveryActions().catalogue.clearStoreDeliverySlot();
  await Promise.all(stores.map(loadV1SlotsOfStore));
}

/** Renders again whenever any first slot changes; the view of one product takes `useFirstSlotForProduct`. */
export function useDeliverySlots() {
  const firstSlots = useDelivery(({ catalogue }) => catalogue.allFirstAvailableDeliverySlots);
  return {
    fetchFirstDeliverySlots,
    fetchAndUpdateStoreDeliverySlots,
    getFirstAvailableDeliverySlotForProduct: (product: ProductPlace, option?: serviceOptionId | null) =>
      findFirstSlotForProduct(firstSlots, product, option),
  };
}

export const useFirstSlotForProduct = (product: ProductPlace | null | undefined, option?: serviceOptionId | null) =>
  useDelivery(({ catalogue }) =>
    findFirstSlotForProduct(catalogue.allFirstAvailableDeliverySlots, product ?? {}, option),
  );
