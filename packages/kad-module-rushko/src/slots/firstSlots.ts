import type { DeliverySlot, FirstAvailableSlots, SlotsByServiceOption } from 'kad-contracts/capacity';
import { serviceOptionId } from './constants';

export function getStoreFirstAvailableDeliverySlot(
  records: FirstAvailableSlots[],
  storeId: string,
): FirstAvailableSlots | null {
  return records.find((record) => record.storeId === storeId) ?? null;
}

/** Only the 60-minute service delivers at once: the answer says so for all slots together. */
export function getUpdatedTimeSlot(record: FirstAvailableSlots): FirstAvailableSlots {
  const { firstAvailableSlotSixtyMin: sixtyMin, firstAvailableSlotOneDay: oneDay, allowASAPDelivery } = record;
  return {
    ...record,
    ...(sixtyMin && { firstAvailableSlotSixtyMin: { ...sixtyMin, allowASAPDelivery } }),
    ...(oneDay && { firstAvailableSlotOneDay: { ...oneDay, allowASAPDelivery: false } }),
  };
}

/** The slot that holds the time, or else the first one. A time on a slot's edge is outside it. */
export function getDeliverySlotFromDeliveryTime(slots: DeliverySlot[], time: string | Date): DeliverySlot | undefined {
  const moment = new Date(time);
  return slots.find(({ start, end }) => new Date(start) < moment && moment < new Date(end)) ?? slots[0];
}

/** The ways of delivery that are full. */
export function getNoCapacityServiceOptions(main?: SlotsByServiceOption): serviceOptionId[] {
  const full = Object.entries(main ?? {}).filter(
    ([option, slot]) =>
      option !== serviceOptionId.Digital &&
      option !== serviceOptionId.AllDeliveries &&
      slot &&
      !slot.startTime &&
      !slot.endTime,
  );
  return full.map(([option]) => option as serviceOptionId);
}
