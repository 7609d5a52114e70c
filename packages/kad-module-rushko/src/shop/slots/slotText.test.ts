import { serviceOptionId } from '../../serviceOptions';
import { formatDateMultiCartPopup12Hour, formatDeliveryPillDate, getDeliverySlotWeekDay } from './slotText';

const { SixtyMinute, OneDay } = serviceOptionId;

// Friday evening in Johannesburg; in UTC Saturday begins two hours later.
beforeAll(() => jest.useFakeTimers({ now: new Date('2025-01-31T23:30:00+02:00') }));
afterAll(() => jest.useRealTimers());

const slot = (startTime: string, endTime: string) => ({
  startTime: `${startTime}:00+02:00`,
  endTime: `${endTime}:00+02:00`,
});
const sixtyNow = { ...slot('2025-01-31T23:30', '2025-02-01T00:30'), allowASAPDelivery: true };

test.each([
  ['a slot today', slot('2025-01-31T22:00', '2025-01-31T23:00'), OneDay, '10-11 PM'],
  ['a slot that ends at midnight', slot('2025-01-31T23:00', '2025-02-01T00:00'), OneDay, '11-12 AM'],
  ['a slot just after midnight', slot('2025-02-01T00:00', '2025-02-01T01:00'), OneDay, 'Sat 12-1 AM'],
  ['a slot over noon', slot('2025-02-01T11:00', '2025-02-01T12:00'), OneDay, 'Sat 11-12 PM'],
  ['delivery at once', sixtyNow, SixtyMinute, '60 MIN'],
  ['delivery at once, by the other service', sixtyNow, OneDay, '11-12 AM'],
  ['the form of slot lists', { start: '2025-02-01T07:00:00Z', end: '2025-02-01T08:00:00Z' }, OneDay, 'Sat 9-10 AM'],
  ['a full service', {}, SixtyMinute, 'NO TIMESLOT'],
  ['no slot', null, OneDay, 'NO TIMESLOT'],
])('on a pill, %s', (_what, time, option, text) => {
  expect(formatDeliveryPillDate(time, option)).toBe(text);
});

test.each([
  ['ends in 60 minutes', slot('2025-01-31T23:30', '2025-02-01T00:30'), SixtyMinute, '60 MIN'],
  ['ends in 61 minutes', slot('2025-01-31T23:31', '2025-02-01T00:31'), SixtyMinute, 'SAT 11-12 AM'],
  ['is as near, but of the other service', slot('2025-01-31T23:30', '2025-02-01T00:30'), OneDay, 'SAT 11-12 AM'],
  ['is today', slot('2025-01-31T22:00', '2025-01-31T23:00'), OneDay, '10-11 PM'],
  ['has no times', {}, SixtyMinute, 'NO TIMESLOT'],
])('in the pop-up of two deliveries, a slot that %s', (_what, time, option, text) => {
  expect(formatDateMultiCartPopup12Hour(time, option, true, true)).toBe(text);
});

test('without a flag the pop-up names only tomorrow', () => {
  expect(formatDateMultiCartPopup12Hour(slot('2025-02-01T14:00', '2025-02-01T15:00'), OneDay)).toBe('Sat 2-3 PM');
  expect(formatDateMultiCartPopup12Hour(slot('2025-02-02T14:00', '2025-02-02T15:00'), OneDay)).toBe('2-3 PM');
});

test('the weekday follows the phone, not UTC', () => {
  expect(getDeliverySlotWeekDay('2025-01-31T21:59:00Z')).toBe('');
  expect(getDeliverySlotWeekDay('2025-01-31T22:00:00Z')).toBe('Saturday');
});
