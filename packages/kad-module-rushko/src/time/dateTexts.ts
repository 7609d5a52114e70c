/*
 * Two kinds of input are turned into English texts here. Times given as a date, number or string
 * go through Date and are read in the phone's time zone. Written dates such as "2025-02-05
 * 00:00:00" are cut up as strings, so the zone can't move them to another day. The small helpers
 * build on each other, and several functions answer with the same "Invalid Date" text when no day
 * can be found.
 */
import type { DateInput } from './calendar';

/** Texts of dates and times, in English and in the phone's own time zone. */

const weekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];
const months = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];
const INVALID_DATE = 'Invalid Date';

const twoDigits = (value: number) => String(value).padStart(2, '0');
const halfOfDay = (date: Date) => (date.getHours() < 12 ? 'AM' : 'PM');

/** "Saturday" */
export const weekday = (date: DateInput) => weekdays[new Date(date).getDay()] ?? INVALID_DATE;

/** "Sat" */
export const shortWeekday = (date: DateInput) => weekday(date).slice(0, 3);

/** "2" */
export const hour = (date: DateInput) => String(new Date(date).getHours() % 12 || 12);

/** "3 PM" */
export const hourWithHalfOfDay = (date: DateInput) => `${hour(date)} ${halfOfDay(new Date(date))}`;

/** "05 Jan 2025" */
export function dayShortMonthYear(date: DateInput): string {
  const day = new Date(date);
  // An unreadable date has NaN for its month, which finds no name and so leads to the invalid
  // text.
  const month = months[day.getMonth()];
  return month ? `${twoDigits(day.getDate())} ${month.slice(0, 3)} ${day.getFullYear()}` : INVALID_DATE;
}

/** "9:05 AM" */
export function getTime(date?: DateInput | null): string | null {
  // A timestamp of 0 counts as missing too.
  if (!date) return null;
  const time = new Date(date);
  return `${hour(time)}:${twoDigits(time.getMinutes())} ${halfOfDay(time)}`;
}

export function getAMPM(date: unknown): string {
  return date instanceof Date ? halfOfDay(date) : '';
}

/** "5th" from "2025-02-05 00:00:00": the day as it is written, whatever the time zone. */
export function getDayWithOrdinal(text?: string): string {
  // An absent part would be undefined and an empty one would become 0, so both are made NaN first.
  const day = Number(writtenDate(text)[2] || Number.NaN);
  if (Number.isNaN(day)) return INVALID_DATE;
  // 11, 12 and 13 take "th" despite their last digit: 12 gives a tens digit of 1, while 22 gives 2
  // and becomes "22nd".
  const isTeen = Math.floor((day % 100) / 10) === 1;
  return `${day}${(!isTeen && ['th', 'st', 'nd', 'rd'][day % 10]) || 'th'}`;
}

/** "05 February 2025" from "2025-02-05 00:00:00". */
export function formatDayMonthYear(text?: string): string {
  const [year, month, day] = writtenDate(text).map(Number);
  if (!year || !month || !day) return INVALID_DATE;
  // Built from its parts, the date is local midnight. Parsing "2025-02-05" itself would mean
  // midnight UTC, which is still the 4th west of Greenwich.
  const date = new Date(year, month - 1, day);
  // The 31st of February would turn into a day of March.
  if (date.getMonth() !== month - 1 || date.getDate() !== day) return INVALID_DATE;
  return `${twoDigits(day)} ${months[month - 1]} ${year}`;
}

/**
 * "2025-02-05 00:00:00" becomes ["2025", "02", "05"]; an empty text gives one empty string, so
 * month and day are undefined.
 */
function writtenDate(text = ''): string[] {
  return text.split(' ')[0]?.split('-') ?? [];
}
