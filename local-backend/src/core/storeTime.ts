import { DAY_MS, HOUR_MS } from './durations';
import type { Shop } from './shop';

/** The stores' clock is two hours ahead of UTC all year, wherever this machine stands. */
const OFFSET_MS = 2 * HOUR_MS;

/** A date whose UTC fields are those of the stores' clock. */
export const onStoreClock = (time: Date | number) => new Date(+time + OFFSET_MS);

/** An hour of the stores' clock, some days from now. */
export function storeTime(shop: Shop, daysFromNow: number, hour: number): Date {
  const midnight = Math.floor(+onStoreClock(shop.now()) / DAY_MS) * DAY_MS;
  return new Date(midnight + daysFromNow * DAY_MS + hour * HOUR_MS - OFFSET_MS);
}

/** "2026-03-01", some days from now. */
export const storeDay = (shop: Shop, daysFromNow: number) =>
  storeDateTime(+storeTime(shop, daysFromNow, 0)).slice(0, 10);

/** "2026-03-01T08:00:00+02:00" */
export const storeDateTime = (time: number) => `${onStoreClock(time).toISOString().slice(0, 19)}+02:00`;
