import { refreshCarts } from '../../customer/cart/confirmedCarts';
import { OrderService } from '../../customer/orders/OrderService';
import { FeatureFlagKey } from '../../session/flags';
import { isUserFeatureFlagEnabled } from '../../session/selectors';
import { loadFirstSlots } from '../../shop/slots/DeliverySlotService';
import { StoreContextService } from '../../shop/stores/StoreContextService';
import { deliveryState } from '../../store';
import { reopenOrderEvents } from '../tracking/events/connection';

// In the background and without a network the app hears nothing. What it remembers may be out of date afterwards.

export function handleSwitchToForeground(): void {
  reopenOrderEvents();
  refreshShop();
  if (isUserFeatureFlagEnabled(FeatureFlagKey.FetchOrdersOnAppActive) && deliveryState().app.splashFetchCompleted) {
    OrderService.getOrderGroupsAndCommitToStore('AppSwitch');
  }
}

/** When a lost network is back. False when the orders could not be loaded: then nothing may be decided by them. */
export async function catchUp(): Promise<boolean> {
  refreshShop();
  return (await OrderService.loadOrderGroupsNow('AppSwitch')).ok;
}

/** Nobody waits for it: the screens render what arrives. */
function refreshShop() {
  if (isUserFeatureFlagEnabled(FeatureFlagKey.EnableSlotDisplayV2)) loadFirstSlots();
  StoreContextService.refreshStoreContexts();
  if (deliveryState().app.splashFetchCompleted) refreshCarts();
}
