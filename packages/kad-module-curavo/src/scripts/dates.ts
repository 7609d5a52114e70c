import { formatDateAs } from 'kad-engine/time';

// A text that is not ISO 8601 shows as the empty text.

type DateText = string | null | undefined;

/** "5 Mar 2025" */
export const formatRefillDate = (date: DateText) => formatDateAs(date, 'd MMM yyyy', '');

/** "5 Mar 2025 2:07 PM" */
export const formatDateShort = (date: DateText) => formatDateAs(date, 'd MMM yyyy h:mm a', '');

const FIRST_EPOCH_IN_MS = 1e12;

/** Also takes an epoch time, in seconds or in milliseconds. */
export function formatReadyByEta(readyBy: DateText | number) {
  const text = String(readyBy ?? '').trim();
  const epoch = text ? Number(text) : Number.NaN;
  const date = Number.isNaN(epoch) ? text : epoch * (epoch < FIRST_EPOCH_IN_MS ? 1000 : 1);
  const time = formatDateAs(date, 'h:mm a', '');
  return time && `Ready to order by ${time}`;
}
