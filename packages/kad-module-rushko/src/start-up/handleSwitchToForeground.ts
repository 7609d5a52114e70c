/*
 * Starts a round of refreshes when the app comes back to the front and awaits none of them, so the
 * caller has control again before answers arrive.
 */
import { StoreContextService } from '../addresses/StoreContextService';
import { retryFailedReload } from '../cart/sync/refresh';
import { FeatureFlagKey } from '../customer/flags';
import { isUserFeatureFlagEnabled } from '../customer/selectors';
import { OrderService } from '../orders/OrderService';
import { DeliverySlotService } from '../slots/DeliverySlotService';
import { deliveryState } from '../store';

/** Refreshes what may have changed while the app was in the background. The screens render what arrives. */
export function handleSwitchToForeground(): void {
  if (isUserFeatureFlagEnabled(FeatureFlagKey.EnableSlotDisplayV2)) {
    DeliverySlotService.fetchAndStoreAllFirstAvailableDeliverySlots();
  }
  // The start-up raises splashFetchCompleted just before its own loads, so this holds the order
  // fetch back until that stage begins, not until its answers are in.
  if (isUserFeatureFlagEnabled(FeatureFlagKey.FetchOrdersOnAppActive) && deliveryState().app.splashFetchCompleted) {
    OrderService.getOrderGroupsAndCommitToStore('AppSwitch');
  }
  StoreContextService.refreshStoreContexts();
  retryFailedReload();
}
