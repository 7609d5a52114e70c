import { formatDateAs, formatDayMonthYear, getDayWithOrdinal, getTime } from './dateTexts';

test.each([
  ['2025-02-01 00:00:00', '1st', '01 February 2025'],
  ['2025-02-22', '22nd', '22 February 2025'],
  ['2025-03-03', '3rd', '03 March 2025'],
  ['2025-03-11', '11th', '11 March 2025'],
  ['2025-03-13', '13th', '13 March 2025'],
  ['2025-12-31 00:00:00', '31st', '31 December 2025'],
  ['2025-02', 'Invalid Date', 'Invalid Date'],
  ['2025-02-', 'Invalid Date', 'Invalid Date'],
  ['2025-02-31', '31st', 'Invalid Date'],
  [undefined, 'Invalid Date', 'Invalid Date'],
  [null, 'Invalid Date', 'Invalid Date'],
])('%s', (text, day, date) => {
  expect([getDayWithOrdinal(text), formatDayMonthYear(text)]).toEqual([day, date]);
});

test.each([
  ['2025-01-31T22:05:00Z', '12:05 AM'],
  ['2025-01-31T10:05:00Z', '12:05 PM'],
  ['2025-01-31T07:05:00Z', '9:05 AM'],
])('%s is %s on the phone', (time, text) => {
  expect(getTime(time)).toBe(text);
});

test.each([
  ['2025-02-05', '5 February 00:00'],
  ['2025-02-05 14:30:00', '5 February 14:30'],
  ['2025-02-05T22:30:00Z', '6 February 00:30'],
  [0, '1 January 02:00'],
  ['soon', 'unknown'],
  [null, 'unknown'],
])('%p is written as %p', (date, text) => {
  expect(formatDateAs(date, 'd MMMM HH:mm', 'unknown')).toBe(text);
});
