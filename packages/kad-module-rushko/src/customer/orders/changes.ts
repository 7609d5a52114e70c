import type { DeliverySlotList } from 'kad-contracts/capacity';
import { isRequestCanceled, logger, mayHaveBeenCarriedOut } from 'kad-engine';
import { serviceOptionId } from '../../serviceOptions';
import { deliveryState } from '../../store';
import { canChangeOrderGroupAddress, cancelOrder, fetchOrderDeliverySlots, getStoreCapacities } from './api';
import { OrderStatusCodes } from './constants';
import { getSingleOrderGroupAndCommitToStore } from './loading/singleGroup';
import { selectOrderById } from './selectors';

/** The slots to which a placed order can move; null when they could not be loaded. */
export async function getOrderDeliverySlots(
  orderId: string,
  option: serviceOptionId | undefined,
  storeIds: string[],
): Promise<DeliverySlotList | null> {
  if (option === serviceOptionId.SixtyMinute)
    return (await fetchOrderDeliverySlots(orderId)).result?.deliverySlots ?? null;
  if (option !== serviceOptionId.OneDay) return null;
  const capacity = (await getStoreCapacities(storeIds, option)).result?.capacities?.[0];
  if (!capacity) return null;
  return {
    allowASAPDelivery: !!capacity.nowDelivery,
    slots: (capacity.avaliableSlots ?? []).map(({ startTime, endTime }) => ({ start: startTime, end: endTime })),
  };
}

export const canUpdateOrderAddress = async (orderGroupId: string) =>
  (await canChangeOrderGroupAddress(orderGroupId)).result?.amendable === true;

/** True when the delivery is cancelled. Without an answer, the order itself tells. */
export async function cancelDelivery(orderId: string): Promise<boolean> {
  const response = await cancelOrder(orderId);
  if (response.ok) return response.result.success !== false;
  if (isRequestCanceled(response.error)) return false;
  logger.warn('Could not cancel order', { message: response.error?.message, status: response.error?.status });
  if (!mayHaveBeenCarriedOut(response)) return false;

  const orderGroupId = selectOrderById(orderId)(deliveryState())?.orderGroupId;
  const group = orderGroupId ? await getSingleOrderGroupAndCommitToStore(orderGroupId, undefined, true) : null;
  return !!group?.orders?.some(({ id, status }) => id === orderId && status?.code === OrderStatusCodes.CANCELLED);
}
