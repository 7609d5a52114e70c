import type { DeliverySlot, DeliverySlotTime } from 'kad-contracts/capacity';
import {
  areDatesWithin60Minutes,
  hour,
  hourWithHalfOfDay,
  isToday,
  isTomorrow,
  shortWeekday,
  weekday,
} from 'kad-engine/time';
import { DeliverySlotText, serviceOptionId } from '../../serviceOptions';

type AnySlot = Partial<DeliverySlot> & DeliverySlotTime;

/**
 * Slots come in two forms: slot lists write `start` and `end`, first slots `startTime` and `endTime`.
 * Nothing uses it yet.
 */
export function isDeliverySlot(slot: unknown): slot is DeliverySlot {
  return typeof slot === 'object' && slot !== null && 'start' in slot && 'end' in slot;
}

/** Slot text of pills and headers: "60 MIN", "9-10 AM", "Sat 2-3 PM". */
export function formatDeliveryPillDate(slot: AnySlot | null | undefined, option?: serviceOptionId | ''): string {
  const start = slot?.start ?? slot?.startTime;
  const end = slot?.end ?? slot?.endTime;
  if (!slot || !start || !end) return DeliverySlotText.noTimeSlot;
  if (option === serviceOptionId.SixtyMinute && slot.allowASAPDelivery) return DeliverySlotText.sixtyMin;
  const day = isToday(start) ? '' : `${shortWeekday(start)} `;
  return `${day}${hour(start)}-${hourWithHalfOfDay(end)}`;
}

/** Slot text of the pop-up that tells of two deliveries. It names the day of the slot's end. */
export function formatDateMultiCartPopup12Hour(
  { startTime, endTime }: DeliverySlotTime,
  option: serviceOptionId,
  isUpperCase = false,
  namesEveryOtherDay = false,
): string {
  if (!startTime || !endTime) return DeliverySlotText.noTimeSlot;
  if (option === serviceOptionId.SixtyMinute && areDatesWithin60Minutes(new Date(), endTime)) {
    return DeliverySlotText.sixtyMin;
  }
  const namesDay = namesEveryOtherDay ? !isToday(endTime) : isTomorrow(endTime);
  const day = isUpperCase ? shortWeekday(endTime).toUpperCase() : shortWeekday(endTime);
  return `${namesDay ? `${day} ` : ''}${hour(startTime)}-${hourWithHalfOfDay(endTime)}`;
}

/** "Saturday", beside a slot text; nothing for today. */
export function getDeliverySlotWeekDay(date?: string | Date | null): string {
  return !date || isToday(date) ? '' : weekday(date);
}

export function removeWeekDayFromTimeslot(text: string): string {
  return text.replace(/^(mon|tue|wed|thu|fri|sat|sun)\s+/i, '');
}

interface SlotDisplayParts {
  deliverySlotText: string;
  weekday?: string;
}

/** "Tuesday 8-9am" becomes two lines. */
export function splitDeliverySlotTextByWeekdays(text: string): SlotDisplayParts {
  const day = /^(mon|tues|wednes|thurs|fri|satur|sun)day\b/i.exec(text)?.[0];
  return day ? { deliverySlotText: text.slice(day.length).trim(), weekday: day } : { deliverySlotText: text };
}

/** A delivery is full when its record has no times. Without a record nobody knows. */
export const isFull = (slot?: DeliverySlotTime | null) => !!slot && !slot.startTime && !slot.endTime;

/** A slot under the name that the server gave it. */
export function getDeliverySlotDisplayParts(slot?: DeliverySlotTime | null, useShortName = false): SlotDisplayParts {
  if (!slot) return { deliverySlotText: '' };
  if (isFull(slot)) return { deliverySlotText: DeliverySlotText.slotsFull };
  if (useShortName && slot.displayNameShort) return { deliverySlotText: slot.displayNameShort.trim() };
  return splitDeliverySlotTextByWeekdays((slot.displayName ?? slot.displayNameShort ?? '').trim());
}

export function getOrderDeliverySlotLabel(order: { label?: string | null; serviceOption?: serviceOptionId }) {
  return order.label || (order.serviceOption === serviceOptionId.SixtyMinute ? DeliverySlotText.sixtyMin : undefined);
}
