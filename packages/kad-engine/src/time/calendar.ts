// Days are those of the phone's own calendar.
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { formatISO } from 'date-fns/formatISO';
import { isBefore } from 'date-fns/isBefore';
import { startOfToday } from 'date-fns/startOfToday';

export { isToday } from 'date-fns/isToday';
export { isTomorrow } from 'date-fns/isTomorrow';

export type DateInput = string | number | Date;

/** "2025-03-05" */
export const getCurrentDate = () => formatISO(new Date(), { representation: 'date' });

export const isBeforeToday = (date?: DateInput | null) => !!date && isBefore(date, startOfToday());

export const areDatesWithin60Minutes = (from: DateInput, to: DateInput) =>
  Math.abs(differenceInMinutes(to, from)) <= 60;

/** Undefined without a date value or a positive number of minutes. */
export function isMoreThanMinutesAgo(when: unknown, minutes?: number): boolean | undefined {
  if (!(when instanceof Date) || !minutes || minutes < 0) return undefined;
  return Date.now() - when.getTime() > minutes * 60_000;
}
