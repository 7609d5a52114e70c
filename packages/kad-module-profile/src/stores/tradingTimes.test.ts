/*
 * Pins the opening states at their edges, to the second, and the step from Sunday to Monday.
 */
import { getDay, getStoreTimeStatus } from './tradingTimes';

test.each([
  ['08:00', '20:00', '07:29:59', 'Closed'],
  ['08:00', '20:00', '07:30:00', 'OpeningSoon'],
  ['08:00', '20:00', '08:00:00', 'Open'],
  ['08:00', '20:00', '19:29:59', 'Open'],
  ['08:00', '20:00', '19:30:00', 'ClosingSoon'],
  ['08:00', '20:00', '20:00:59', 'ClosingSoon'],
  ['08:00', '20:00', '20:01:00', 'Closed'],
  ['08:00', '01:00', '12:00:00', 'Closed'],
  ['', '20:00', '03:00:00', 'Open'],
])('open from "%s" to "%s", at %s: %s', (opening, closing, now, status) => {
  // A date text with a time but no zone is read as local time, the same clock by which the opening
  // hours are set, so the cases hold in other time zones.
  const day = { openingTime: { value: opening }, closingTime: { value: closing } };
  expect(getStoreTimeStatus(day, new Date(`2026-03-02T${now}`))).toBe(status);
});

test('the week wraps from Sunday to Monday', () => {
  expect([getDay(new Date(2026, 2, 1)), getDay(new Date(2026, 2, 2))]).toEqual(['Sun', 'Mon']);
});
