import { format } from 'date-fns/format';
import { isExists } from 'date-fns/isExists';
import { isValid } from 'date-fns/isValid';
import { enUS } from 'date-fns/locale/en-US';
import { parseISO } from 'date-fns/parseISO';
import type { DateInput } from './calendar';

const INVALID_DATE = 'Invalid Date';

/**
 * Writes a date by a date-fns pattern, in English and in the phone's time zone. A text is read as ISO 8601, so
 * "2025-02-05" is that day everywhere. A missing or unreadable date gives the fallback, where date-fns would throw.
 */
export function formatDateAs(date: DateInput | null | undefined, pattern: string, fallback = INVALID_DATE): string {
  const value = typeof date === 'string' ? parseISO(date) : date;
  return value != null && isValid(value) ? format(value, pattern) : fallback;
}

/** "Saturday" */
export const weekday = (date: DateInput) => formatDateAs(date, 'EEEE');

/** "Sat" */
export const shortWeekday = (date: DateInput) => formatDateAs(date, 'EEE');

/** "2" */
export const hour = (date: DateInput) => formatDateAs(date, 'h');

/** "3 PM" */
export const hourWithHalfOfDay = (date: DateInput) => formatDateAs(date, 'h a');

/** "05 Jan 2025" */
export const dayShortMonthYear = (date: DateInput) => formatDateAs(date, 'dd MMM yyyy');

/** "9:05 AM" */
export const getTime = (date?: DateInput | null) => (date ? formatDateAs(date, 'h:mm a') : null);

/** Nothing uses it yet. */
export const getAMPM = (date: unknown) => (date instanceof Date ? formatDateAs(date, 'a') : '');

/** "5th" from "2025-02-05 00:00:00": the day as it is written, whatever the time zone. */
export function getDayWithOrdinal(text?: string | null): string {
  const day = Number(writtenDate(text)[2] || Number.NaN);
  return Number.isNaN(day) ? INVALID_DATE : enUS.localize.ordinalNumber(day);
}

/** "05 February 2025" from "2025-02-05 00:00:00". */
export function formatDayMonthYear(text?: string | null): string {
  const [year, month, day] = writtenDate(text).map(Number);
  if (!year || !month || !day || !isExists(year, month - 1, day)) return INVALID_DATE;
  return format(new Date(year, month - 1, day), 'dd MMMM yyyy');
}

const writtenDate = (text?: string | null) => text?.split(' ')[0]?.split('-') ?? [];
