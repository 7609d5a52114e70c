/*
 * Checks what the analytics events carry. The engine's trackAnalyticsEvent is replaced by a
 * recorder, so a test calls a tracking function and then reads names and properties from mockSent,
 * which is emptied before each test. The store is replaced as well and has no customer. The tests
 * share two carts and one known product.
 */
import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import { handleCartRemoval, trackCartLineItemChange } from '../customer/cart/basketEvents';
import { handleWhatCartIsBeingCheckedOut } from '../customer/cart/checkoutEvents';
import { emptyCart } from '../customer/cart/emptyCart';
import { serviceOptionId } from '../serviceOptions';
import type { Product } from '../shop/catalogue/product';

/**
 * Jest lifts the jest.mock calls above this line and lets their factories use outer variables only
 * if the name begins with "mock".
 */
const mockSent: [name: string, properties: object][] = [];

// This stands in for the whole module: an engine function not listed here is undefined in the
// tests. The money formatter is the real one, as a test compares its text.
jest.mock('kad-engine', () => ({
  getFormattedAmount: jest.requireActual('../../../kad-engine/src/text/money').getFormattedAmount,
  trackAnalyticsEvent: (name: string, properties: object) => mockSent.push([name, properties]),
}));

jest.mock('../store', () => ({ deliveryState: () => ({ user: { user: null } }) }));

// Empties the array in place, because the recorder holds on to this very array.
beforeEach(() => mockSent.splice(0));

const { SixtyMinute, OneDay, AllDeliveries } = serviceOptionId;

/**
 * The price is for one item, in cents: 123456 with a factor of 100 is the R1234.56 expected below,
 * whatever the quantity.
 */
const line: LineItem = { id: 'line', productId: 'bread', quantity: 2, price: 123456, priceFactor: 100 };
/**
 * The total is set by hand and doesn't follow from the lines, so a revenue worked out from prices
 * would fail the tests.
 */
const cart = (option: serviceOptionId, cartTotalAfterDiscounts: number, lineItems: LineItem[]): DeliveryCart => ({
  ...emptyCart(option),
  lineItems,
  lineItemTotals: { productTotal: 0, discountTotal: 0, cartTotalAfterDiscounts },
});
const carts = {
  sixtyMinCart: cart(SixtyMinute, 12345, [line]),
  oneDayCart: cart(OneDay, 678, [{ ...line, productId: 'unknown' }]),
};
const products = [{ id: 'bread', name: 'Bread', displayName: 'Brown Bread', categoryIds: ['bakery'] }] as Product[];

// One cart gives 12345 / 100 = 123.45, both give 13023 / 100 = 130.23. The last row shows that the
// option is ignored unless the cart is single.
test.each([
  [true, SixtyMinute, 123.45, 2],
  [true, OneDay, 6.78, 2],
  [true, AllDeliveries, 130.23, 4],
  [false, SixtyMinute, 130.23, 4],
])('checking out a single cart %p of %s is worth %d', (isSingleCart, checkoutServiceOption, revenue, quantity) => {
  handleWhatCartIsBeingCheckedOut('payment_completed', { ...carts, isSingleCart, checkoutServiceOption });
  expect(mockSent).toEqual([['payment_completed', expect.objectContaining({ revenue, quantity, currency: 'ZAR' })]]);
});

test('a purchase names the products that are known', () => {
  // The unknown product keeps its id but gets no name, price or category; arrays must match in
  // full, so an extra entry would fail.
  handleWhatCartIsBeingCheckedOut('payment_made', { ...carts, productList: products }, true);
  expect(mockSent[0]?.[1]).toMatchObject({
    uuid: 'UUID Not Found',
    productNames: ['Bread'],
    productIds: ['bread', 'unknown'],
    priceOfItems: [{ displayName: 'Brown Bread', price: 'R1234.56' }],
    categoryOfItems: [{ displayName: 'Brown Bread', categoryIDs: ['bakery'] }],
  });
});

/**
 * The currency is deliberately not the expected one: the event must say ZAR all the same.
 */
const fields = {
  productId: 'bread',
  productName: 'Bread',
  price: 10,
  currency: 'USD',
  productType: 'Bakery',
  quantityAdded: 1,
  quantityRemoved: 0,
};

test('an addition leaves out what is unknown of its section', () => {
  trackCartLineItemChange({ fields, isIncrease: true, quantity: 3, macroFilters: [OneDay, 'deals'] });
  const [name, properties] = mockSent[0] ?? [];
  expect(name).toBe('add_to_cart');
  expect(properties).toMatchObject({ currency: 'ZAR', revenue: 0, macro_filter: 'Hyper;deals', position: 0 });
  expect(properties).not.toHaveProperty('screen_id');
});

test('a removal is reported twice, with its change below 0', () => {
  trackCartLineItemChange({ fields: { ...fields, quantityRemoved: -2 }, isIncrease: false, quantity: 1 });
  // Comparing the whole list also fixes the order and rules out a third event.
  expect(mockSent).toEqual([
    ['remove_from_cart', expect.objectContaining({ product_quantity_removed: -2, product_quantity_added: 0 })],
    ['payment_remove_from_cart', expect.objectContaining({ product_removed_id: 'bread', currency: 'ZAR' })],
  ]);
});

test('a cart whose lines are null is reported as empty', () => {
  handleCartRemoval(OneDay, { ...carts.oneDayCart, lineItems: null });
  expect(mockSent[0]?.[1]).toMatchObject({ product_ids: [], total_number_of_products_removed: 0 });
});
