import { addDaysToDate, formatDate, getDayWithOrdinal, getFormattedTransactionDate } from './dates';

test.each([
  ['2026-03-31 06:03:27.035498 +0000', '1 April 2026'],
  // In South Africa this moment is on the next day already.
  ['2026-12-31 23:30:00.000000 +0000', '1 January 2027'],
  ['soon', 'Invalid Date'],
  [undefined, 'Invalid Date'],
])('the day after %p is %s', (date, text) => {
  expect(formatDate(addDaysToDate(date, 1))).toBe(text);
});

test.each([
  ['2026-03-01 06:03:27', '1st'],
  ['2026-03-12 06:03:27', '12th'],
  ['2026-03-22', '22nd'],
  [undefined, '0th'],
])('a plan that is billed on %p is billed on each %s', (date, text) => {
  expect(getDayWithOrdinal(date)).toBe(text);
});

test.each([
  ['2023-12-31T22:30:00Z', '01 Jan `24'],
  ['yesterday', ''],
  [null, ''],
])('a slip of %p is dated %p', (dateTime, text) => {
  expect(getFormattedTransactionDate(dateTime)).toBe(text);
});
