import type {
  AllFirstAvailableSlots,
  DeliverySlot,
  DeliverySlotList,
  DeliverySlotTime,
  FirstAvailableSlots,
  SlotsByServiceOption,
} from 'kad-contracts/capacity';
import { serviceOptionId } from '../../serviceOptions';
import { firstSlotOfOption, isValidSlotKey } from './serviceOptions';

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

/** The orders service sends an empty record for a delivery that is full. */
export const isValidDeliverySlot = (slot?: DeliverySlotTime | null) => !!slot && Object.keys(slot).length > 0;

export interface ProductPlace {
  storeId?: string | null;
  serviceOptionId?: serviceOptionId | '' | null;
  hasAlcohol?: boolean | null;
}

/** Alcohol has trading hours of its own, so the slot of all stores together says nothing about it. */
export function findFirstSlotForProduct(
  firstSlots: AllFirstAvailableSlots | null,
  product: ProductPlace,
  serviceOption?: serviceOptionId | null,
): DeliverySlotTime | null {
  const option = serviceOption ?? product.serviceOptionId;
  if (!isValidSlotKey(option)) return null;
  const ofStore = firstSlots?.slots?.[product.storeId ?? ''];
  if (product.hasAlcohol) return ofStore?.alcohol?.[option] ?? null;
  return ofStore?.product?.[option] ?? firstSlots?.main?.[option] ?? null;
}

/** Whether the list's first slot stands for "Now". */
export const offersImmediateDelivery = (list: DeliverySlotList | null | undefined, option?: serviceOptionId) =>
  !!list?.allowASAPDelivery && option !== serviceOptionId.OneDay;

export function isFirstSlotForTheDay(index: number, list: DeliverySlotList, option?: serviceOptionId): boolean {
  if (index === 0) return !offersImmediateDelivery(list, option);
  const [before, slot] = [list.slots?.[index - 1], list.slots?.[index]];
  return !!before && !!slot && new Date(before.start).getDate() !== new Date(slot.start).getDate();
}

export const getFirstDeliverySlot = (option?: serviceOptionId, firstSlots?: FirstAvailableSlots | null) =>
  firstSlotOfOption(firstSlots, option === serviceOptionId.OneDay ? option : serviceOptionId.SixtyMinute);
