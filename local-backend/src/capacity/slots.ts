/*
 * Turns opening hours into hour-long delivery slots and keeps the ones that can still be booked.
 * `timetable` lays out the coming days for one way of delivery, and `openSlots` then cuts away
 * what is too early, given the shop's clock, the delay in the terms and the stores that supply the
 * goods. `firstSlot` and `slotList` are two views of that one result, so a cart and the list of
 * slots agree at the same moment.
 */
import type { DeliverySlotTime } from 'kad-contracts/capacity';
import type { ServiceOption } from 'kad-contracts/common';
import { isLiquorStore } from '../catalogue/stores';
import { HOUR_MS, MINUTE_MS } from '../core/durations';
import type { Shop } from '../core/shop';
import { onStoreClock, storeTime } from '../core/storeTime';
import { termsOf } from './terms';

/**
 * Whole hours on the store's clock. The last slot starts an hour before `CLOSES` and ends on it.
 */
const OPENS = 8;
const CLOSES = 20;

const weekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

export function slotBetween(start: Date, end: Date) {
  const hourOf = (time: Date) => onStoreClock(time).getUTCHours();
  // Hour 0 gives 12, hour 12 gives 12 and hour 13 gives 1.
  const hour = (time: Date) => ((hourOf(time) + 11) % 12) + 1;
  const half = (time: Date) => (hourOf(time) < 12 ? 'am' : 'pm');
  // The first half of the day is named only where it differs: 8 to 9 gives "8-9am", but 11 to 12
  // gives "11am-12pm".
  const text = `${hour(start)}${half(start) === half(end) ? '' : half(start)}-${hour(end)}${half(end)}`;
  return {
    startTime: start.toISOString(),
    endTime: end.toISOString(),
    displayName: `${weekdays[onStoreClock(start).getUTCDay()]} ${text}`,
    displayNameShort: text,
    allowASAPDelivery: false,
  };
}

const DAYS_ON_OFFER = 3;
const LIQUOR_STORE_LEAD = 2 * HOUR_MS;
const BIKE_HOURS = Array.from({ length: CLOSES - OPENS }, (_, index) => OPENS + index);
const VAN_HOURS = BIKE_HOURS.slice(1);

type Slot = ReturnType<typeof slotBetween>;

/** A bike leaves every hour from today on; a van leaves an hour after opening, from tomorrow on. */
function timetable(shop: Shop, option: ServiceOption): Slot[][] {
  const [firstDay, hours] = option === 'sixty-min-delivery' ? [0, BIKE_HOURS] : [1, VAN_HOURS];
  // Twice the days on offer are laid out, so that `openSlots` can still fill its three days after
  // it has dropped those with nothing left.
  return Array.from({ length: 2 * DAYS_ON_OFFER }, (_, index) => firstDay + index).map((day) =>
    hours.map((hour) => slotBetween(storeTime(shop, day, hour), storeTime(shop, day, hour + 1))),
  );
}

const startOf = ({ startTime }: Slot) => Date.parse(startTime);

function slotFromNow(shop: Shop): Slot {
  const slot = slotBetween(new Date(shop.now()), new Date(shop.now() + HOUR_MS));
  return { ...slot, displayName: '60 MIN', displayNameShort: '60 MIN', allowASAPDelivery: true };
}

/** What can be booked for goods from these stores: the slowest of them decides. */
function openSlots(shop: Shop, option: ServiceOption, storeIds: string[]): Slot[] {
  const { isFull, delayMinutes } = termsOf(shop, option, storeIds);
  if (isFull) return [];
  const now = shop.now();
  const isBike = option === 'sixty-min-delivery';
  // The slot from now lasts an hour, so it is offered only before 19:00; otherwise it would end
  // after closing time.
  const isOpen = isBike && now >= +storeTime(shop, 0, OPENS) && now < +storeTime(shop, 0, CLOSES - 1);
  const waitsForLiquor = isBike && storeIds.some(isLiquorStore);
  const delay = delayMinutes * MINUTE_MS + (waitsForLiquor ? LIQUOR_STORE_LEAD : 0);

  const days = timetable(shop, option);
  const next = days.flat().find((slot) => startOf(slot) > now);
  // While the bikes ride, the delay counts from now; otherwise it counts from the next slot's
  // start. At 14:20 the liquor lead of two hours makes 17:00 the first slot, and a van with 90
  // minutes' delay skips 9:00 and 10:00 and starts at 11:00. The added millisecond leaves out a
  // slot that starts at this very moment.
  const earliest = (isOpen || !next ? now + 1 : startOf(next)) + delay;
  const later = days
    .map((slots) => slots.filter((slot) => startOf(slot) >= earliest))
    .filter((slots) => slots.length > 0)
    .slice(0, DAYS_ON_OFFER)
    .flat();
  // Any delay at all rules out the slot from now, which promises delivery within the hour.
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
