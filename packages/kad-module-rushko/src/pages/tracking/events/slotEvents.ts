import type { OrderEventMessage } from 'kad-contracts/orderEvents';
import { whenSigningOut } from 'kad-engine';
import { refreshCarts } from '../../../customer/cart/confirmedCarts';
import { FeatureFlagKey } from '../../../session/flags';
import { isUserFeatureFlagEnabled } from '../../../session/selectors';
import { mapToStoreServiceInfo } from '../../../session/storeContexts';
import { DeliverySlotService } from '../../../shop/slots/DeliverySlotService';
import { fetchAndUpdateStoreDeliverySlots, fetchFirstDeliverySlots } from '../../../shop/slots/useDeliverySlots';
import { deliveryState } from '../../../store';

const GATHER_MS = 1000;

const changedStores = new Set<string>();
let timer: ReturnType<typeof setTimeout> | undefined;

/** A busy store sends these in bursts, and each refresh costs several calls. */
export function handleSlotCapacityEvent({ storeId }: OrderEventMessage) {
  if (!storeId) return;
  changedStores.add(storeId);
  timer ??= setTimeout(() => {
    refreshSlots([...changedStores]);
    forgetChanges();
  }, GATHER_MS);
}

async function refreshSlots(storeIds: string[]) {
  if (isUserFeatureFlagEnabled(FeatureFlagKey.EnableSlotDisplayV2)) {
    refreshCarts();
    DeliverySlotService.fetchAndStoreFirstAvailableDeliverySlots(storeIds);
    DeliverySlotService.fetchAndStoreMainAvailableDeliverySlots();
    return;
  }
  const stores = (deliveryState().catalogue.storeContexts ?? []).map(mapToStoreServiceInfo);
  const changed = stores.filter(({ storeId }) => storeIds.includes(storeId));
  if (!changed.length) return;
  await fetchFirstDeliverySlots(stores);
  await fetchAndUpdateStoreDeliverySlots(changed);
}

function forgetChanges() {
  clearTimeout(timer);
  timer = undefined;
  changedStores.clear();
}

whenSigningOut(forgetChanges);
