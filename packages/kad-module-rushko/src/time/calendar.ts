/** Questions about times. Days are those of the phone's own calendar. */

export type DateInput = string | number | Date;

const minute = 60_000;

function startOfDay(date: Date, daysLater = 0): number {
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + daysLater).getTime();
}

export function isToday(date: DateInput): boolean {
  return startOfDay(new Date(date)) === startOfDay(new Date());
}

export function isTomorrow(date: DateInput): boolean {
  return startOfDay(new Date(date)) === startOfDay(new Date(), 1);
}

export function isBeforeToday(date?: DateInput | null): boolean {
  return !!date && new Date(date).getTime() < startOfDay(new Date());
}

export function areDatesWithin60Minutes(from: DateInput, to: DateInput): boolean {
  const minutes = Math.trunc((new Date(to).getTime() - new Date(from).getTime()) / minute);
  return Math.abs(minutes) <= 60;
}

/** No answer without a date value or a positive number of minutes. */
export function isMoreThanMinutesAgo(when: unknown, minutes?: number): boolean | undefined {
  if (!(when instanceof Date) || !minutes || minutes < 0) return undefined;
  return Date.now() - when.getTime() > minutes * minute;
}
