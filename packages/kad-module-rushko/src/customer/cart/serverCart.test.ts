/*
 * Checks how a server's cart replaces the known one: which lines remain and in what order, what
 * the totals count, and which of the customer's choices survive. Each test builds both carts and
 * compares only the fields it is about.
 */
import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import { serviceOptionId } from '../../serviceOptions';
import { emptyCart } from './emptyCart';
import { replaceByServerCart } from './serverCart';

const line = (productId: string, quantity = 1, more?: Partial<LineItem>): LineItem => ({
  id: `${productId} line`,
  productId,
  quantity,
  price: 1000,
  priceFactor: 100,
  isStockAvailable: true,
  ...more,
});
const cart = (lineItems: LineItem[] | null, more?: Partial<DeliveryCart>): DeliveryCart => ({
  ...emptyCart(serviceOptionId.SixtyMinute),
  lineItems,
  ...more,
});
/**
 * Only the weight range tells two lines of one product apart here, as the builder gives them the
 * same id.
 */
const light = { selectedWeightRange: { minimumValue: 200, maximumValue: 250 } };
const heavy = { selectedWeightRange: { minimumValue: 500, maximumValue: 750 } };

// A row holds the known lines, the server's lines and the result. In the first, B keeps its place
// ahead of the new A and takes the quantity 4, while C is not in the answer and goes.
test.each([
  ['known lines keep their place', [line('B'), line('C')], [line('A'), line('B', 4)], ['B 4', 'A 1']],
  ['removed lines go', [line('A')], [line('A', 0)], []],
  [
    'weights of one product are lines of their own',
    [line('A', 1, heavy)],
    [line('A', 2, light), line('A', 3, heavy)],
    ['A 3', 'A 2'],
  ],
  ['null means no lines', [line('A')], null, []],
])('%s', (_what, before, sent, after) => {
  const { lineItems } = replaceByServerCart(cart(before), cart(sent));
  expect(lineItems?.map(({ productId, quantity }) => `${productId} ${quantity}`)).toEqual(after);
});

test('the totals are those of the lines that can be supplied; what the customer chose stays', () => {
  const sent = cart([
    line('A', 2, { triggeredDiscounts: [{ id: 'deal', discountAmount: 500 }] }),
    line('B', 0),
    line('C', 1, { isStockAvailable: false }),
    line('D', 1, { triggeredDiscounts: null }),
  ]);
  const known = cart([], { cartVersion: 3, deliveryInstructions: 'Ring twice' });
  // Only A and D count: 2 × 1000 + 1000 = 3000, less the deal of 500. The answer has no version,
  // so the known 3 goes up to 4.
  expect(replaceByServerCart(known, { ...sent, cartVersion: undefined })).toMatchObject({
    cartVersion: 4,
    deliveryInstructions: 'Ring twice',
    lineItemTotals: { productTotal: 3000, discountTotal: 500, cartTotalAfterDiscounts: 2500 },
  });
});

test.each(['', 'do not replace'])('a backup chosen after the server had read "%s" stays', (replacementPreferenceId) => {
  const known = cart([line('A', 1, { replacementPreferenceId: 'replace' })]);
  const { lineItems } = replaceByServerCart(known, cart([line('A', 2, { replacementPreferenceId })]));
  expect(lineItems).toMatchObject([{ quantity: 2, replacementPreferenceId: 'replace' }]);
});
