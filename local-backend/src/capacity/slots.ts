import type { DeliverySlotTime } from 'kad-contracts/capacity';
import type { ServiceOption } from 'kad-contracts/common';
import { storeWithId } from '../catalogue/stores';
import type { Shop } from '../core/shop';
import { termsOf } from './terms';

const HOUR = 60 * 60 * 1000;
/** The stores' clock, two hours ahead of UTC all year, wherever this machine stands. */
const OFFSET = 2 * HOUR;
const OPENS = 8;
const CLOSES = 20;

const weekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

/** An hour of the stores' clock, some days from now. */
export function storeTime(shop: Shop, daysFromNow: number, hour: number): Date {
  const midnight = Math.floor((shop.now() + OFFSET) / (24 * HOUR)) * 24 * HOUR;
  return new Date(midnight + daysFromNow * 24 * HOUR + hour * HOUR - OFFSET);
}

export function slotBetween(start: Date, end: Date) {
  const [from, to] = [start, end].map((time) => new Date(time.getTime() + OFFSET));
  const hourText = (time = from) => `${(((time?.getUTCHours() ?? 0) + 11) % 12) + 1}`;
  const half = (time = from) => ((time?.getUTCHours() ?? 0) < 12 ? 'am' : 'pm');
  const text = `${hourText(from)}${half(from) === half(to) ? '' : half(from)}-${hourText(to)}${half(to)}`;
  return {
    startTime: start.toISOString(),
    endTime: end.toISOString(),
    displayName: `${weekdays[from?.getUTCDay() ?? 0]} ${text}`,
    displayNameShort: text,
    allowASAPDelivery: false,
  };
}

const DAYS_ON_OFFER = 3;
const LIQUOR_STORE_LEAD = 2 * HOUR;
const VAN_HOURS = [9, 12, 15];
const BIKE_HOURS = Array.from({ length: CLOSES - OPENS }, (_, index) => OPENS + index);

type Slot = ReturnType<typeof slotBetween>;

/** A bike leaves every hour from today on; a van has three hours for its round, from tomorrow on. */
function timetable(shop: Shop, option: ServiceOption): Slot[][] {
  const [firstDay, hours, length] = option === 'sixty-min-delivery' ? [0, BIKE_HOURS, 1] : [1, VAN_HOURS, 3];
  return Array.from({ length: 2 * DAYS_ON_OFFER }, (_, index) => firstDay + index).map((day) =>
    hours.map((hour) => slotBetween(storeTime(shop, day, hour), storeTime(shop, day, hour + length))),
  );
}

const startOf = ({ startTime }: Slot) => Date.parse(startTime);

function slotFromNow(shop: Shop): Slot {
  const slot = slotBetween(new Date(shop.now()), new Date(shop.now() + HOUR));
  return { ...slot, displayName: '60 MIN', displayNameShort: '60 MIN', allowASAPDelivery: true };
}

/** What can be booked for goods from these stores: the slowest of them decides. */
function openSlots(shop: Shop, option: ServiceOption, storeIds: string[]): Slot[] {
  const { isFull, delayMinutes } = termsOf(shop, option, storeIds);
  if (isFull) return [];
  const now = shop.now();
  const isBike = option === 'sixty-min-delivery';
  const isOpen = isBike && now >= +storeTime(shop, 0, OPENS) && now < +storeTime(shop, 0, CLOSES - 1);
  const waitsForLiquor = isBike && storeIds.some((id) => storeWithId(id)?.isLiquorStore);
  const delay = delayMinutes * 60_000 + (waitsForLiquor ? LIQUOR_STORE_LEAD : 0);

  const days = timetable(shop, option);
  const next = days.flat().find((slot) => startOf(slot) > now);
  const earliest = (isOpen || !next ? now + 1 : startOf(next)) + delay;
  const later = days
    .map((slots) => slots.filter((slot) => startOf(slot) >= earliest))
    .filter((slots) => slots.length > 0)
    .slice(0, DAYS_ON_OFFER)
    .flat();
  return isOpen && !delay ? [slotFromNow(shop), ...later] : later;
}

/** The first slot that can still be booked; an empty record when the delivery is full. */
export const firstSlot = (shop: Shop, option: ServiceOption, storeIds: string[] = []): DeliverySlotTime =>
  openSlots(shop, option, storeIds)[0] ?? {};

export function slotList(shop: Shop, option: ServiceOption, storeIds: string[] = []) {
  const slots = openSlots(shop, option, storeIds);
  return {
    allowASAPDelivery: slots[0]?.allowASAPDelivery ?? false,
    slots: slots.map(({ startTime, endTime, displayName, displayNameShort }) => ({
      start: startTime,
      end: endTime,
      displayName,
      displayNameShort,
    })),
  };
}
