import type { OrderItem } from 'kad-contracts/orders';
import { getItemPrice, getOrderItemPaidAmount } from './itemPrices';
import { validateTipAmount } from './tipText';

const item = (fields: Partial<OrderItem>): OrderItem => ({ id: 'item', orderItemPrice: 1299, quantity: 3, ...fields });
const discounted = { discountsAtPlaced: [{ discountAmount: 600, quantity: 3 }] };
const weighed = { selectedWeightRange: { minimumValue: 500, maximumValue: 750 }, weightedPrice: 1100 };

test.each([
  ['a share of the discount', discounted, 2, 'placed', 21.98],
  ['no more than the whole discount', discounted, 5, 'placed', 58.95],
  ['the discounts after picking', { ...discounted, isCLPEUpdateDone: true }, 1, 'delivered', 12.99],
  ['a discount without a quantity', { discountsAtPlaced: [{ discountAmount: 600, quantity: 0 }] }, 1, 'placed', 12.99],
  ['a weighed item before shopping', weighed, 1, 'placed', 12.99],
  ['a weighed item afterwards', { ...weighed, priceFactor: 0 }, 1, 'delivered', 11],
])('paid amount with %s', (_case, fields, units, status, rands) => {
  expect(getOrderItemPaidAmount(item(fields), units, status)).toBe(rands);
});

test.each([
  [{ resolved: 0 }, 'R38.97'],
  [{ resolved: 2, missing: 1 }, 'R25.98'],
  [discounted, 'R32.97'],
  [{ ...discounted, resolved: 0, missing: 3 }, 'R0.00'],
])('the line %j costs %s', (fields, text) => {
  expect(getItemPrice(item(fields), false)).toBe(text);
});

test.each([
  ['R 12.', '12'],
  ['R abc', ''],
  ['R 0', ''],
])('the typed tip %p is %p', (typed, amount) => {
  expect(validateTipAmount(typed, 'R')).toBe(amount);
});
