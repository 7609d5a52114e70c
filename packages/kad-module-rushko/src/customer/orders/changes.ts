import type { DeliverySlotList } from 'kad-contracts/capacity';
import { serviceOptionId } from '../../serviceOptions';
import { canChangeOrderGroupAddress, fetchOrderDeliverySlots, getStoreCapacities } from './api';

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
