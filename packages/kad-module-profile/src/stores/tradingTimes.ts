/*
 * Tells how a store stands at a given moment, and names the weekday as the trading times do.
 * Opening and closing time are put on that moment's date, and one range check then runs for now
 * and for half an hour later.
 */
import { Days } from './constants';

export const TradingTimeStatus = {
  OPEN: 'Open',
  CLOSED: 'Closed',
  CLOSINGSOON: 'ClosingSoon',
  OPENINGSOON: 'OpeningSoon',
} as const;
export type TradingTimeStatus = (typeof TradingTimeStatus)[keyof typeof TradingTimeStatus];

/** "HH:MM" by the phone's clock. */
type Time = { value?: string | null } | null;

const SOON_MS = 30 * 60 * 1000;

export function getStoreTimeStatus(
  day: { openingTime?: Time; closingTime?: Time } | null | undefined,
  date = new Date(),
): TradingTimeStatus | undefined {
  // A missing time object gives no status, whereas an object with an empty value passes and counts
  // as time 0.
  if (!day?.openingTime || !day.closingTime) return undefined;
  const [opening, closing] = [getTime(day.openingTime.value, date), getTime(day.closingTime.value, date)];
  const isOpenAt = (time: number) => opening <= time && time <= closing;
  const now = date.getTime();
  // For 08:00 to 20:00, 19:30:00 plus half an hour reaches closing, so it is already ClosingSoon.
  // At 20:00:59 the closing time carries the 59 seconds too, so the store still counts as open.
  if (isOpenAt(now)) return now + SOON_MS >= closing ? TradingTimeStatus.CLOSINGSOON : TradingTimeStatus.OPEN;
  return isOpenAt(now + SOON_MS) ? TradingTimeStatus.OPENINGSOON : TradingTimeStatus.CLOSED;
}

/** That time today, with the seconds of now, so that comparisons work on whole minutes. 0 without a time. */
function getTime(text: string | null | undefined, now = new Date()): number {
  if (!text) return 0;
  const [hours = '', minutes = ''] = text.split(':');
  return new Date(now).setHours(Number.parseInt(hours, 10), Number.parseInt(minutes, 10));
}

/**
 * Needs Days to run from Monday to Sunday: Monday gives index 0, and Sunday gives -1, which at()
 * takes as the last entry.
 */
export const getDay = (date = new Date()) => Object.values(Days).at(date.getDay() - 1);
