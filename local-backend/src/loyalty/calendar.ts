import type { Shop } from '../core/shop';
import { storeDay } from '../core/storeTime';

// Plans keep the days of UTC: the app reads the day of a `planDate` and leaves its time.

export const billingTimeOn = (day: string) => Date.parse(`${day}T06:00:00Z`);

export const billingTime = (shop: Shop, daysFromNow = 0) => billingTimeOn(storeDay(shop, daysFromNow));

export const dayOfMonth = (time: number) => new Date(time).getUTCDate();

/** A month that lacks the day gives its last one. */
export function addMonths(time: number, months: number, day = dayOfMonth(time)) {
  const date = new Date(time);
  const [year, month] = [date.getUTCFullYear(), date.getUTCMonth() + months];
  return date.setUTCFullYear(year, month, Math.min(day, dayOfMonth(Date.UTC(year, month + 1, 0))));
}

/** "2026-03-31 06:00:00.000000 +0000" */
export const planDate = (time: number) => new Date(time).toISOString().replace('T', ' ').replace('Z', '000 +0000');
