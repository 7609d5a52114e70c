import type { DeliverySlotTime } from 'kad-contracts/capacity';
import type { ServiceOption } from 'kad-contracts/common';
import type { Shop } from '../core/shop';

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

/** The first slot that can still be booked. */
export function firstSlot(shop: Shop, option: ServiceOption): DeliverySlotTime {
  if (option !== 'sixty-min-delivery') return slotBetween(storeTime(shop, 1, 9), storeTime(shop, 1, 12));
  const now = new Date(shop.now());
  if (now < storeTime(shop, 0, OPENS)) return slotBetween(storeTime(shop, 0, OPENS), storeTime(shop, 0, OPENS + 1));
  if (now >= storeTime(shop, 0, CLOSES - 1))
    return slotBetween(storeTime(shop, 1, OPENS), storeTime(shop, 1, OPENS + 1));
  return {
    startTime: now.toISOString(),
    endTime: new Date(now.getTime() + HOUR).toISOString(),
    displayName: '60 MIN',
    displayNameShort: '60 MIN',
    allowASAPDelivery: true,
  };
}
