import type { FirstAvailableSlots } from 'kad-contracts/capacity';
import type { StoreContext } from 'kad-contracts/catalogue';
import { serviceOptionId } from '../../serviceOptions';

const { SixtyMinute, OneDay, OneDayCollection, OneDayBackorder, Digital } = serviceOptionId;

const FIRST_AVAILABLE_SLOT_SERVICE_OPTION_KEYS: unknown[] = [SixtyMinute, OneDay, OneDayCollection, OneDayBackorder];

/** Whether the capacity service keeps first slots for this option. */
export const isValidSlotKey = (key: unknown): key is serviceOptionId =>
  FIRST_AVAILABLE_SLOT_SERVICE_OPTION_KEYS.includes(key);

export function firstSlotOfOption(firstSlots: FirstAvailableSlots | null | undefined, option?: serviceOptionId | '') {
  if (option === SixtyMinute) return firstSlots?.firstAvailableSlotSixtyMin;
  return option === OneDay ? firstSlots?.firstAvailableSlotOneDay : undefined;
}

export function isServiceOptionSlotValid(
  firstSlots: FirstAvailableSlots | null | undefined,
  option?: serviceOptionId | '',
) {
  const slot = firstSlotOfOption(firstSlots, option);
  return !!slot?.startTime && !!slot.endTime;
}

export const isOnlyDigitalStores = (contexts: StoreContext[]) =>
  contexts.length > 0 &&
  contexts.every(({ serviceOptionIds: options }) => !!options?.length && options.every((option) => option === Digital));

/** A limit of 0 is no limit, and only the two deliveries have one. */
export const isServiceOptionProductLimitExceeded = (
  option: serviceOptionId | '' | null | undefined,
  count: number,
  limit?: number | null,
) => (option === SixtyMinute || option === OneDay) && !!limit && count > limit;
