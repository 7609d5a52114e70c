/*
 * Checks the texts for arrival times, time slots and the checkout line against a stopped clock.
 * Now is Tuesday 10 March at 14:45, and the expected texts are clock times at the +02:00 offset
 * used in the inputs. The cases sit on the borders where the wording changes: full hours,
 * midnight, a week away, and a change of UTC date.
 */
import type { Order } from 'kad-contracts/orders';
import {
  formatOrderDeliverySlot,
  formatOrderSummaryEta,
  formattedTimeSlotOrderETA,
  getOrderDeliveryEta,
} from './times';

/** Of March 2026, whose 10th is a Tuesday. */
const at = (day: number, time: string) => `2026-03-${String(day).padStart(2, '0')}T${time}:00+02:00`;
const ms = (day: number, time: string) => Date.parse(at(day, time));
const order = (code: string, fields: Partial<Order>): Order => ({ id: 'order', status: { code }, ...fields });

// The functions read Date.now() themselves, so words such as "Today" depend on this clock.
beforeEach(() => jest.useFakeTimers({ now: ms(10, '14:45') }));

const oneDay = (...estimates: string[]): Partial<Order> => ({
  cartId: 'cart',
  serviceOptionId: 'one-day-delivery',
  deliveryTime: at(10, '15:00'),
  orderDelivery: { DeliveryEstimates: estimates.map((EstimatedDeliveryTime) => ({ EstimatedDeliveryTime })) },
});

// The last estimate, 14:35 on Wednesday, beats the delivery time of 15:00; with no estimates the
// delivery time is used. A report's 10:00 plus 45 minutes gives 10:45, and gets no weekday
// although it lies on another day.
test.each([
  ['placed', oneDay(at(11, '09:00'), at(11, '14:35')), 'Wed, 2:35 PM'],
  ['placed', oneDay(), '3:00 PM'],
  ['placed', {}, ''],
  [
    'delivery-not-received',
    { deliveryNotReceived: { createdOn: ms(9, '10:00'), dnrOrderTimerMinutes: 45 } },
    '10:45 AM',
  ],
  ['delivery-confirmed', { ...oneDay(), deliveryNotReceived: { resolvedTime: ms(9, '11:05') } }, '11:05 AM'],
])('arrival of a %s order %#', (code, fields, text) => {
  expect(getOrderDeliveryEta(order(code, fields), true)).toBe(text);
});

// 18:00 closes the hour from 5 to 6, while 18:01 already belongs to 6 to 7. Midnight on the 11th
// keeps its own day, though its hour starts on the 10th. Seven days ahead, the weekday gives way
// to a date.
test.each([
  ['placed', { deliveryTime: at(10, '18:00') }, 'Today, 5-6 PM'],
  ['placed', { deliveryTime: at(10, '18:01') }, 'Today, 6-7 PM'],
  ['placed', { deliveryTime: at(11, '00:00') }, 'Tomorrow, 11-12 AM'],
  ['placed', { deliveryTime: at(7, '09:30') }, 'Last Sat, 9-10 AM'],
  ['placed', { deliveryTime: at(17, '09:30') }, '17 Mar, 9-10 AM'],
  ['delivered', { orderDelivery: { timeDelivered: ms(9, '12:20') } }, '09 Mar, 12-1 PM'],
  ['cancelled', { deliverySlot: { start: at(5, '09:00'), end: at(5, '11:00') } }, '05 Mar, 9-11 AM'],
])('timeslot of a %s order with %j is %s', (code, fields, text) => {
  expect(formattedTimeSlotOrderETA(order(code, fields))).toBe(text);
});

test.each([
  [null, null, 'NO TIMESLOT'],
  [{}, null, 'From Unknown'],
  [{ immediateDeliverySelected: true }, null, 'ETA 3:45 PM'],
  [null, { startTime: at(11, '09:00') }, 'From Wed 9:00 AM'],
  [{ selectedSlot: { start: at(10, '17:00'), end: at(10, '18:00') } }, { startTime: at(11, '09:00') }, 'ETA 6:00 PM'],
])('the checkout with %j and %j reads %s', (chosen, first, text) => {
  expect(formatOrderSummaryEta(chosen, first)).toBe(text);
});

// At 01:00 on the 10th it is still the 9th by UTC, so the slot gets its day in front.
test.each([
  ['14:45', 10, '11-1 PM'],
  ['01:00', 10, 'Today, 11-1 PM'],
  ['14:45', 13, 'Fri, 11-1 PM'],
])('at %s, a slot on the %ith reads %s', (now, day, text) => {
  jest.setSystemTime(ms(10, now));
  expect(formatOrderDeliverySlot({ start: at(day, '11:00'), end: at(day, '13:00') })).toBe(text);
});
