/*
 * Pins down the rules of the basket on hand-made input: which delivery a product goes by, when a
 * product or a cart is full, what lines cost, when two baskets differ, and what becomes of a
 * server's answer. Small builders give lines, carts and products their defaults, and a case
 * overrides only what it is about. Where a rule has several cases, a table feeds them to one test
 * body.
 */
import type { DeliveryCart, LineItem, Order } from 'kad-contracts/orders';
import { serviceOptionId } from '../../../serviceOptions';
import type { Product } from '../../../shop/catalogue/product';
import { emptyCart } from '../emptyCart';
import { calculateTotalDiscountTypesForCart, calculateTotalFromLineItems, getLineItemTotals } from '../totals';
import { getDeliveryIndex } from './carts';
import { compareBaskets, compareOrderGroupToBasket, isOrderCartSameAsAmendOrder } from './comparison';
import { getLineItemServiceOptionUtil } from './deliveryChoice';
import { isCartLimitExceeded, isProductLimitExceeded } from './limits';
import { createLineItem } from './newLineItem';
import { handleResult } from './responses';

const { SixtyMinute, OneDay, Digital } = serviceOptionId;

/**
 * By default a line can be supplied and costs 1000 at a factor of 100, that is 10.00 for each
 * item.
 */
const line = (productId: string, quantity = 1, more?: Partial<LineItem>): LineItem => ({
  id: productId,
  productId,
  quantity,
  price: 1000,
  priceFactor: 100,
  isStockAvailable: true,
  ...more,
});
const cart = (option: serviceOptionId, ...lineItems: LineItem[]): DeliveryCart => ({ ...emptyCart(option), lineItems });
const limits = (...entries: [serviceOptionId, number][]) =>
  entries.map(([serviceOptionId, maxItemThreshold]) => ({ serviceOptionId, maxItemThreshold }));
const milk = (more?: Partial<Product>) =>
  ({
    id: 'milk',
    serviceOptionId: SixtyMinute,
    primaryServiceOptionId: SixtyMinute,
    productServiceOptions: limits([SixtyMinute, 5], [OneDay, 0]),
    ...more,
  }) as Product;

// A row gives the title, product, wanted quantity, product ids in the sixty-minute and in the
// one-day cart, whether both first slots are equal, and the expected option. In the second row
// both carts are empty, so equal slots alone are enough to choose the van.
test.each<[string, Product, number, string[], string[], boolean, serviceOptionId]>([
  ['a new product takes its own delivery', milk(), 1, [], [], false, SixtyMinute],
  ['but joins a van that is as early', milk(), 1, [], [], true, OneDay],
  ['unless a bike comes anyway', milk(), 1, ['bread'], [], true, SixtyMinute],
  ['at the bike’s limit it stays', milk(), 5, ['milk'], [], false, SixtyMinute],
  ['above it, it moves', milk(), 6, ['milk'], [], false, OneDay],
  ['and comes back below it', milk(), 3, [], ['milk'], false, SixtyMinute],
  ['but not to a bike that is no earlier', milk(), 3, [], ['milk'], true, OneDay],
  ['nor when it prefers the van', milk({ primaryServiceOptionId: OneDay }), 3, [], ['milk'], false, OneDay],
  ['a digital product has no cart', milk({ serviceOptionId: Digital }), 1, [], [], true, Digital],
])('%s', (_title, product, quantity, sixtyMin, oneDay, slotsMatch, expected) => {
  const slot = { startTime: '09:00', endTime: '10:00' };
  // The empty object differs from the other slot, and the sixty-minute delivery then counts as the
  // earlier one.
  const firstSlots = { firstAvailableSlotSixtyMin: slot, firstAvailableSlotOneDay: slotsMatch ? slot : {} };
  const carts = [cart(SixtyMinute, ...sixtyMin.map((id) => line(id))), cart(OneDay, ...oneDay.map((id) => line(id)))];
  expect(getLineItemServiceOptionUtil(product, quantity, carts[0], carts[1], firstSlots)).toBe(expected);
});

// Missing limits and an empty list refuse the six items. Otherwise one delivery that takes them is
// enough: 5 and 5 refuse, while 5 and 0 allow, since 0 sets no limit.
test.each([
  [undefined, true],
  [limits(), true],
  [limits([SixtyMinute, 5]), true],
  [limits([SixtyMinute, 6]), false],
  [limits([OneDay, 5]), true],
  [limits([SixtyMinute, 5], [OneDay, 0]), false],
  [limits([SixtyMinute, 5], [OneDay, 5]), true],
])('six items with the limits %j are too many: %s', (options, isExceeded) => {
  expect(isProductLimitExceeded(options, 6)).toBe(isExceeded);
});

test.each([
  [2, false],
  [3, true],
  [6, false],
])('%i beside 28 other items overfill a cart of 30, unless they leave it: %s', (quantity, isExceeded) => {
  // The tested quantity is the milk's new total, not an addition: 28 + 2 = 30 fits and 28 + 3 = 31
  // does not. Six exceed the milk's limit of 5 by bike, so the line would go to the van and not
  // overfill this cart.
  const full = { ...cart(SixtyMinute, line('bread', 28), line('milk', 2)), maximumCartSize: 30 };
  expect(isCartLimitExceeded(full, line('milk'), quantity, milk())).toBe(isExceeded);
});

test('a weighed line costs its heaviest weight, cut to the cent', () => {
  const range = { minimumValue: 200, maximumValue: 250 };
  const product = milk({ price: 49.99, unitOfMeasure: 'KG', variableWeightOptions: [range] });
  const made = createLineItem({ product, selectedWeightRange: range });
  // 49.99 per kilogram times 0.250 kg is 12.4975, or 1249.75 cents, which becomes 1249 and not
  // 1250.
  expect(made).toMatchObject({ price: 1249, quantity: 1, id: expect.stringMatching(/^[0-9a-f]{24}$/) });
});

test('the sums in cents and in rands count different lines', () => {
  const triggeredDiscounts = [
    { id: 'product', discountAmount: 500 },
    { id: 'basket', discountAmount: 200, basketSpend: true },
  ];
  const lines = [
    line('a', 2, { price: 1999, triggeredDiscounts }),
    line('b', 1, { isStockAvailable: false, productMinInfo: { isStockAvailable: true }, triggeredDiscounts }),
    line('c', 1, { status: 'not-ranged' }),
  ];
  // Only line a counts: 2 × 1999 = 3998. Its discounts of 500 + 200 are taken once for the line,
  // not once for each item, which leaves 3298.
  expect(getLineItemTotals(lines)).toEqual({ productTotal: 3998, discountTotal: 700, cartTotalAfterDiscounts: 3298 });
  expect(calculateTotalDiscountTypesForCart(lines)).toEqual({ totalBasketDiscount: 200, totalProductsDiscount: 500 });
  // Here the 1000 cents of one more line join the 3998, which makes 49.98.
  expect(calculateTotalFromLineItems(lines)).toBe(49.98);
});

test.each([
  ['the same cents in other lines', [line('a', 1, { price: 10 }), line('b', 1, { price: 20 })], false],
  ['a cent more', [line('a', 1, { price: 31 })], true],
  ['a line out of stock', [line('a', 1, { price: 30 }), line('b', 1, { isStockAvailable: false })], true],
])('a new address with %s changes the basket: %s', (_what, lines, hasChanged) => {
  const { cartsHaveChanged } = compareBaskets({
    inPlaceBasket: { sixtyMinCart: cart(SixtyMinute, line('a', 1, { price: 30 })) },
    proposedBasket: { sixtyMinCart: cart(SixtyMinute, ...lines) },
  });
  expect(cartsHaveChanged).toBe(hasChanged);
});

test('an order is compared with its carts after discounts, and in any order of items', () => {
  const item = (productId: string, orderItemPrice: number) => ({
    id: productId,
    productId,
    quantity: 1,
    orderItemPrice,
    priceFactor: 100,
  });
  const order: Order = { id: 'order', orderItems: [item('b', 10), item('a', 20)] };
  // The 2000 before discounts would differ from the order's 10 + 20. The 30 left after them
  // agrees, and is reported as 0.3.
  const lineItemTotals = { productTotal: 2000, discountTotal: 1970, cartTotalAfterDiscounts: 30 };
  const carts = [{ ...cart(SixtyMinute, line('a'), line('b')), lineItemTotals }];
  expect(compareOrderGroupToBasket({ carts, orders: [order] })).toMatchObject({
    basketTotal: 0.3,
    cartsHaveChanged: false,
  });
  expect(isOrderCartSameAsAmendOrder(carts, order)).toBe(true);
  // An added cart whose only line has quantity 0 is enough to make the two differ.
  expect(isOrderCartSameAsAmendOrder([...carts, cart(OneDay, line('c', 0))], order)).toBe(false);
});

test('the one-day delivery is the second only beside a first', () => {
  const oneDayCart = cart(OneDay, line('chair'));
  expect(getDeliveryIndex({ sixtyMinCart: cart(SixtyMinute, line('milk')), oneDayCart }, OneDay)).toBe(2);
  expect(getDeliveryIndex({ sixtyMinCart: cart(SixtyMinute), oneDayCart }, OneDay)).toBe(1);
});

test('of an update’s carts the lowest version counts, and a missing one is empty', () => {
  const entry = (cartVersion: number) => ({
    item: { ...cart(SixtyMinute), cartVersion },
    canBeMerged: cartVersion > 3,
  });
  // Version 7 stands first in the list, so a rule that took the first entry would fail. No entry
  // is for `OneDay`, hence the empty cart.
  expect(handleResult({ carts: [entry(7), entry(3)] })).toMatchObject({
    newSixtyMinCart: { cartVersion: 3 },
    newOneDayCart: { id: '', serviceOptionId: OneDay, lineItems: [] },
    canBeMerged: false,
  });
});
