import type { OrderEventMessage } from 'kad-contracts/orderEvents';
import { whenSigningOut } from 'kad-engine';
import { LoadWindow } from '../../../customer/orders/loading/LoadWindow';
import { deliveryActions } from '../../../store';
import { goToLiveShoppingScreenIfAnyOrderIsInProgress, goToTrackingScreenWhenDriverDeparts } from '../liveScreens';

const etaWindow = new LoadWindow();

/** At most one new time a second, for all orders together. */
export function handleEtaEvent(message: OrderEventMessage) {
  if (etaWindow.isRunning) return etaWindow.runAtEnd('eta', () => handleEtaEvent(message));
  etaWindow.start();
  deliveryActions().orders.updateOrderEta(message);
}

export function handlePickingEvent({ orderId, orderItems }: OrderEventMessage) {
  if (orderId) deliveryActions().orders.updateOrdersItems({ orderId, orderItems: orderItems ?? [] });
  goToLiveShoppingScreenIfAnyOrderIsInProgress(orderId);
}

export function handleDriverLocationEvent({ orderId, currentLocation: location }: OrderEventMessage) {
  if (orderId && location) deliveryActions().orders.updateDriverLocation({ orderId, location });
  goToTrackingScreenWhenDriverDeparts(orderId);
}

whenSigningOut(() => etaWindow.reset());
