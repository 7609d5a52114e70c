/*
 * Runs single orders, all promised for 14:00, through the formatter and checks the text for each
 * unit of time and for orders that keep their status text.
 */
import { formatTrackDriverBodyText } from './deliveryTimeText';

/**
 * Promise and delivery share this date and offset, so the device's time zone can't change the
 * difference.
 */
const at = (time: string) => `2026-03-02T${time}+02:00`;

test.each([
  ['sixty-min-delivery', 'delivered', '13:00:01', 'Delivered 59 mins early'],
  ['sixty-min-delivery', 'delivered', '12:20:00', 'Delivered 1 hours early'],
  ['sixty-min-delivery', 'delivered', '13:59:29.600', 'Delivered 30 secs early'],
  ['sixty-min-delivery', 'delivered', '14:00:00', 'Its status'],
  ['sixty-min-delivery', 'delivery-missing', '13:35:00', 'Its status'],
  ['one-day-delivery', 'delivered', '13:35:00', 'Its status'],
] as const)('a %s order promised for 14:00, %s at %s: "%s"', (serviceOptionId, code, time, text) => {
  const order = {
    id: 'order',
    serviceOptionId,
    status: { code, orderStatus: 'Its status' },
    customerPromiseTime: at('14:00:00'),
    orderDelivery: { timeDelivered: Date.parse(at(time)) },
  };
  expect(formatTrackDriverBodyText(order)).toBe(text);
});
