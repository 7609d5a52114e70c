// The billing system writes "2026-03-31 06:03:27.035498 +0000". Only the date counts, as a day of the calendar.
import { addDays } from 'date-fns/addDays';
import { enUS } from 'date-fns/locale/en-US';
import { parseISO } from 'date-fns/parseISO';
import { formatDateAs } from 'kad-engine/time';

/** "05 Mar `24" */
export const getFormattedTransactionDate = (dateTime?: string | null) => formatDateAs(dateTime, 'dd MMM `yy', '');

/** "14:05" */
export const getFormattedTransactionTime = (dateTime?: string | null) => formatDateAs(dateTime, 'HH:mm', '');

export const getNumberWithOrdinal = (number: number) => enUS.localize.ordinalNumber(number);

/** "5 March 2024" */
export const formatDate = (text: string, showYear = true) =>
  formatDateAs(calendarDay(text), showYear ? 'd MMMM yyyy' : 'd MMMM');

/** The later day as YYYY-MM-DD, which `formatDate` reads. */
export const addDaysToDate = (text: string | null | undefined, days: number) =>
  formatDateAs(addDays(calendarDay(text ?? ''), days), 'yyyy-MM-dd');

/** Midnight in the phone's zone: midnight UTC would be the day before, west of Greenwich. */
const calendarDay = (text: string) => parseISO(text.trim().slice(0, 'YYYY-MM-DD'.length));

/** The date without its time; 0 without a date. */
export const convertDateString = (text?: string | null) => text?.split(' ')[0] ?? 0;

/** The date without its time, always as a text. */
export const formatStringToDate = (text?: string | null) => convertDateString(text) || 'Invalid Date';

/** The day of the month; 0 without a date. */
export const getBillingDay = (text?: string | null) => (text ? Number(formatStringToDate(text).split('-')[2]) : 0);

export const getDayWithOrdinal = (text?: string | null) => getNumberWithOrdinal(getBillingDay(text));
