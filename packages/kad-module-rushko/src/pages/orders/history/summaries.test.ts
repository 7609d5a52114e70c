/*
 * Checks the rules for preview pictures, the order of deliveries and the time on a search result,
 * with small made-up orders.
 */
import type { OrderDeliverySummary } from 'kad-contracts/placedOrders';
import { getPreviewProductImages, inDeliveryOrder, searchResultTime } from './summaries';

type Fields = Partial<OrderDeliverySummary>;

const sixty = (fields: Fields): OrderDeliverySummary => ({
  id: '60',
  serviceOptionId: 'sixty-min-delivery',
  ...fields,
});
const oneDay = (fields: Fields): OrderDeliverySummary => ({
  id: 'day',
  serviceOptionId: 'one-day-delivery',
  ...fields,
});
/**
 * The offset is fixed at +02:00 and the expected texts show the same clock times, so the tests
 * rely on times being shown in that zone.
 */
const at = (time: string, code: string) => ({ deliveryTime: `2024-03-05T${time}+02:00`, status: { code } });
const ids = (letters: string) => ({ productImageIds: [...letters] });
/**
 * With a quantity of 2, missing 2 means nothing came, and missing 1 means one unit did.
 */
const product = (imageId: string, missing: number) => ({ imageId, counts: { quantity: 2, missing } });

// In the first case "ab" takes two of five places, which leaves three for "wxy". In the second,
// one order lists `products`, so pictures are judged by counts throughout: "a" drops out, and so
// does "w", whose order has no counts.
test.each([
  ['five in all, the 60-minute ones first', [oneDay(ids('wxyz')), sixty(ids('ab'))], ['ab', 'wxy', '']],
  [
    'none that is wholly missing',
    [sixty({ products: [product('a', 2), product('b', 1)] }), oneDay(ids('w'))],
    ['b', '', ''],
  ],
])('preview pictures: %s', (_case, orders, expected) => {
  expect(getPreviewProductImages({ id: 'group', orders }).map(({ images }) => images.join(''))).toEqual(expected);
});

test('a finished delivery is listed last, although it was due first', () => {
  const orders = [sixty(at('09:00', 'failed')), oneDay(at('14:00', 'placed'))];
  expect(inDeliveryOrder(orders).map(({ id }) => id)).toEqual(['day', '60']);
});

// A delivered order shows its date, on a 12-hour clock. In the second case one order is still
// open, so the earlier time of the two shows as an ETA. The digital order has neither a delivery
// time nor a final one and falls back to `createdOn`.
test.each<[OrderDeliverySummary[], string]>([
  [[sixty(at('14:30', 'delivered'))], '5 Mar 2024 02:30'],
  [[sixty(at('10:00', 'delivered')), oneDay(at('09:30', 'placed'))], 'ETA 9:30 AM'],
  [[{ id: 'airtime', serviceOptionId: 'digital', status: { code: 'placed' } }], '1 Mar 2024 08:15'],
])('the time of search result %#', (orders, text) => {
  expect(searchResultTime({ id: 'group', createdOn: '2024-03-01T08:15+02:00', orders })).toBe(text);
});
