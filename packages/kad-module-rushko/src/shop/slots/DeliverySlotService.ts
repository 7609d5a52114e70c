import type { StoreContext } from 'kad-contracts/catalogue';
import { withRetries } from 'kad-engine';
import { FeatureFlagKey } from '../../session/flags';
import { isUserFeatureFlagEnabled } from '../../session/selectors';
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
import { tellOfFullDeliveries } from './noCapacity';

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

  /** False when a present store's slots are not known afterwards. */
  async fetchAndStoreAllFirstAvailableDeliverySlots(storeContexts?: StoreContext[]): Promise<boolean> {
    const body = getSlotRequestBody(storeContexts ?? currentStores());
    if (!body) return true;
    const { result } = await DeliverySlotApi.fetchAllFirstAvailableDeliverySlots(body);
    if (!result || !areStillCurrent(body.storeContexts)) return false;
    deliveryActions().catalogue.updateAllFirstAvailableDeliverySlots(result);
    return true;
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

  /** The same for customers without the second slot display, whose slots come from the orders service. */
  async fetchAndStoreV1DeliverySlots(): Promise<boolean> {
    const stores = currentStores()?.map(mapToStoreServiceInfo);
    if (!stores?.length) return true;
    const storeIds = stores.map(({ storeId }) => storeId);
    const { storeDeliverySlots } = deliveryState().catalogue;
    const isOfFormerAddress = Object.keys(storeDeliverySlots).some((storeId) => !storeIds.includes(storeId));
    if (isOfFormerAddress) deliveryActions().catalogue.clearStoreDeliverySlot();
    const loaded = await Promise.all([loadV1SlotsOfAllStores(stores), ...stores.map(loadV1SlotsOfStore)]);
    return loaded.every(Boolean);
  },
};

/** The first slots of the present stores, as the customer's slot display needs them. */
export const loadFirstSlots = withRetries(async () => ({
  ok: isUserFeatureFlagEnabled(FeatureFlagKey.EnableSlotDisplayV2)
    ? await DeliverySlotService.fetchAndStoreAllFirstAvailableDeliverySlots()
    : await DeliverySlotService.fetchAndStoreV1DeliverySlots(),
}));

/** Resolves to the response when it was stored. */
export async function loadV1SlotsOfAllStores(stores: StoreServiceInfo[]) {
  const { result } = await DeliverySlotApi.fetchV1FirstDeliverySlots(stores);
  if (!result || !areStillCurrent(stores)) return undefined;
  deliveryActions().catalogue.updateFirstDeliverySlot(getUpdatedTimeSlot(result));
  tellOfFullDeliveries(result, stores);
  return result;
}

export async function loadV1SlotsOfStore(store: StoreServiceInfo) {
  const { result } = await DeliverySlotApi.fetchV1FirstDeliverySlots([store]);
  if (!result || !getStoreIds(currentStores()).includes(store.storeId)) return undefined;
  deliveryActions().catalogue.updateStoreDeliverySlot({ ...getUpdatedTimeSlot(result), storeId: store.storeId });
  return result;
}
