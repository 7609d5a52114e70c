import type { StoreContext } from 'kad-contracts/catalogue';
import {
  getServiceOptionIdsByStoreContexts,
  getSlotRequestBody,
  getStoreIds,
  getStoreIdsByStoreContexts,
  hasStoreContextsChanged,
  mapToStoreServiceInfo,
  type StoreServiceInfo,
} from '../../session/storeContexts';
import { deliveryActions, deliveryState } from '../../store';
import { DeliverySlotApi } from './api';
import { getUpdatedTimeSlot } from './firstSlots';

const currentStores = () => deliveryState().catalogue.storeContexts;

/** A response for the stores of a former address must not replace the slots of the new one. */
const areStillCurrent = (asked: { storeId: string }[]) => !hasStoreContextsChanged(currentStores(), asked);

/** Keeps the first slots that can still be booked in the catalogue slice. A failed call changes nothing. */
export const DeliverySlotService = {
  getDeliverySlotParams() {
    const contexts = currentStores();
    const serviceOptionIds = getServiceOptionIdsByStoreContexts(contexts);
    return serviceOptionIds.length ? { storeIds: getStoreIdsByStoreContexts(contexts), serviceOptionIds } : null;
  },

  async fetchAndStoreAllFirstAvailableDeliverySlots(storeContexts?: StoreContext[]): Promise<void> {
    const body = getSlotRequestBody(storeContexts ?? currentStores());
    if (!body) return;
    const { result } = await DeliverySlotApi.fetchAllFirstAvailableDeliverySlots(body);
    if (result && areStillCurrent(body.storeContexts)) {
      deliveryActions().catalogue.updateAllFirstAvailableDeliverySlots(result);
    }
  },

  async fetchAndStoreMainAvailableDeliverySlots(): Promise<void> {
    const body = getSlotRequestBody(currentStores());
    if (!body) return;
    const main = (await DeliverySlotApi.fetchMainAvailableDeliverySlots(body)).result?.slots?.main;
    if (main && areStillCurrent(body.storeContexts)) {
      deliveryActions().catalogue.updateMainAvailableDeliverySlots({ slots: { main } });
    }
  },

  async fetchAndStoreFirstAvailableDeliverySlots(storeIds?: string[]): Promise<void> {
    const params = DeliverySlotService.getDeliverySlotParams();
    if (!params) return;
    const { result } = await DeliverySlotApi.fetchFirstAvailableDeliverySlots(
      storeIds ?? params.storeIds,
      params.serviceOptionIds,
    );
    if (result) deliveryActions().catalogue.updateFirstAvailableDeliverySlots(result);
  },

  /** For customers without the second slot display, whose slots come from the orders service. */
  async fetchAndStoreV1DeliverySlots(): Promise<void> {
    const stores = currentStores()?.map(mapToStoreServiceInfo);
    if (!stores?.length) return;
    deliveryActions().catalogue.clearStoreDeliverySlot();
    await Promise.all([loadV1SlotsOfAllStores(stores), ...stores.map(loadV1SlotsOfStore)]);
  },
};

/** Resolves to the response when it was stored. */
export async function loadV1SlotsOfAllStores(stores: StoreServiceInfo[]) {
  const { result } = await DeliverySlotApi.fetchV1FirstDeliverySlots(stores);
  if (!result || !areStillCurrent(stores)) return undefined;
  deliveryActions().catalogue.updateFirstDeliverySlot(getUpdatedTimeSlot(result));
  return result;
}

export async function loadV1SlotsOfStore(store: StoreServiceInfo) {
  const { result } = await DeliverySlotApi.fetchV1FirstDeliverySlots([store]);
  if (result && getStoreIds(currentStores()).includes(store.storeId)) {
    deliveryActions().catalogue.updateStoreDeliverySlot({ ...getUpdatedTimeSlot(result), storeId: store.storeId });
  }
}
