import type { OrderTracking } from 'kad-contracts/orders';
import { whenSigningOut } from 'kad-engine';
import { deliveryActions } from '../../../store';
import { fetchOrderStatuses } from '../api';
import { takeTurn } from './commitGroups';

/** By order id: a late answer must not put the steps back. */
const storedTurns = new Map<string, number>();

/** Null when the steps could not be loaded; the stored ones stay then. */
export async function getOrderStatusesAndCommitToStore(orderId: string): Promise<OrderTracking | null> {
  const turn = takeTurn();
  const orderTrackingStatus = (await fetchOrderStatuses(orderId)).result?.orderTrackingItem;
  if (orderTrackingStatus && turn > (storedTurns.get(orderId) ?? 0)) {
    storedTurns.set(orderId, turn);
    deliveryActions().orders.updateOrderStatus({ orderId, orderTrackingStatus });
  }
  return orderTrackingStatus ?? null;
}

whenSigningOut(() => storedTurns.clear());
