import { retryFailedReload } from '../../customer/cart/sync/refresh';
import { OrderService } from '../../customer/orders/OrderService';
import { FeatureFlagKey } from '../../session/flags';
import { isUserFeatureFlagEnabled } from '../../session/selectors';
import { DeliverySlotService } from '../../shop/slots/DeliverySlotService';
import { StoreContextService } from '../../shop/stores/StoreContextService';
import { deliveryState } from '../../store';

/** Refreshes what may have changed while the app was in the background. The screens render what arrives. */
export function handleSwitchToForeground(): void {
  if (isUserFeatureFlagEnabled(FeatureFlagKey.EnableSlotDisplayV2)) {
    DeliverySlotService.fetchAndStoreAllFirstAvailableDeliverySlots();
  }
  if (isUserFeatureFlagEnabled(FeatureFlagKey.FetchOrdersOnAppActive) && deliveryState().app.splashFetchCompleted) {
    OrderService.getOrderGroupsAndCommitToStore('AppSwitch');
  }
  StoreContextService.refreshStoreContexts();
  retryFailedReload();
}
