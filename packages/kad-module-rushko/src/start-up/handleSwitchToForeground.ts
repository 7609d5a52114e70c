import { StoreContextService } from '../addresses/StoreContextService';
import { FeatureFlagKey } from '../constants/flags';
import { OrderService } from '../orders/OrderService';
import { DeliverySlotService } from '../slots/DeliverySlotService';
import { getAppStoreState } from '../store/access';
import { isUserFeatureFlagEnabled } from '../store/selectors';

/** Refreshes what may have changed while the app was away. Nothing waits for it: the screens draw what arrives. */
export function handleSwitchToForeground(): void {
  if (isUserFeatureFlagEnabled(FeatureFlagKey.EnableSlotDisplayV2)) {
    DeliverySlotService.fetchAndStoreAllFirstAvailableDeliverySlots();
  }
  if (isUserFeatureFlagEnabled(FeatureFlagKey.FetchOrdersOnAppActive) && getAppStoreState()?.splashFetchCompleted) {
    OrderService.getOrderGroupsAndCommitToStore('AppSwitch');
  }
  StoreContextService.refreshStoreContexts();
}
