import type { DeliveryCart, LineItem, TriggeredDiscount } from 'kad-contracts/orders';
import { serviceOptionId } from '../../serviceOptions';
import { emptyCart } from './emptyCart';
import { countAdditions, linesToSend, type OpenChange, showChanges, withChange, withQuantity } from './openChanges';
import { getLineItemTotals } from './totals';

const { SixtyMinute, OneDay } = serviceOptionId;

const discount = (discountAmount: number, more?: Partial<TriggeredDiscount>) => ({
  id: 'deal',
  discountAmount,
  ...more,
});
const line = (productId: string, quantity: number, ...triggeredDiscounts: TriggeredDiscount[]): LineItem => ({
  id: productId,
  productId,
  quantity,
  price: 1000,
  priceFactor: 100,
  isStockAvailable: true,
  serviceOptionId: SixtyMinute,
  triggeredDiscounts,
});
const cart = (option: serviceOptionId, ...lineItems: LineItem[]): DeliveryCart => ({
  ...emptyCart(option),
  lineItems,
  lineItemTotals: getLineItemTotals(lineItems),
});
const inVan = (item: LineItem) => ({ ...item, serviceOptionId: OneDay });
const changesTo = (...lines: LineItem[]): OpenChange[] => lines.map((each) => ({ line: each }));
const textOf = (lines?: LineItem[] | null) =>
  lines?.map(({ productId, quantity, serviceOptionId: option }) => `${quantity} ${productId} ${option?.slice(0, 3)}`);

const bike = cart(SixtyMinute, line('milk', 2), line('bread', 1));
const van = cart(OneDay, inVan(line('chair', 1)));

test.each<[string, LineItem[], string[], string[], string[]]>([
  ['a quantity', [line('milk', 3)], ['3 milk six', '1 bread six'], ['1 chair one'], ['3 milk six']],
  ['a new line', [line('jam', 1)], ['2 milk six', '1 bread six', '1 jam six'], ['1 chair one'], ['1 jam six']],
  ['a removal', [line('milk', 0)], ['1 bread six'], ['1 chair one'], ['0 milk six', '0 milk one']],
  ['a move', [inVan(line('milk', 9))], ['1 bread six'], ['1 chair one', '9 milk one'], ['9 milk one']],
  ['a removal after a move', [inVan(line('milk', 0))], ['1 bread six'], ['1 chair one'], ['0 milk six', '0 milk one']],
])('%s shows at once, and only the change is sent', (_what, changed, inBike, inTheVan, sent) => {
  const changes = changesTo(...changed);
  expect([bike, van].map((each) => textOf(showChanges(each, changes).lineItems))).toEqual([inBike, inTheVan]);
  expect(textOf(linesToSend(changes, [bike, van]))).toEqual(sent);
});

test('a cart that no change concerns is the very one of the server', () => {
  expect(showChanges(van, changesTo(line('milk', 3)))).toBe(van);
});

test('the newest change of a line counts, in its place', () => {
  const changes = [line('milk', 3), line('bread', 2), line('milk', 4)].reduce(
    (all, each) => withChange(all, { line: each }),
    [] as OpenChange[],
  );
  expect(textOf(changes.map((change) => change.line))).toEqual(['4 milk six', '2 bread six']);
});

test.each([
  ['an offer on each item', discount(300, { discountType: 'amount' }), 2, 4, 600],
  ['"Buy 2 for R15", bought twice', discount(500, { discountType: 'other' }), 2, 4, 1000],
  ['"Buy 2 for R15", one item short', discount(500, { discountType: 'other' }), 2, 1, 0],
  ['a saving on the whole basket', discount(300, { basketSpend: true }), 2, 4, 300],
])('%s follows the quantity', (_what, earned, before, after, expected) => {
  const { triggeredDiscounts } = withQuantity(line('milk', before, earned), after);
  expect(triggeredDiscounts?.reduce((sum, { discountAmount }) => sum + discountAmount, 0)).toBe(expected);
});

test('a saving on the whole basket outlives the line that had a share of it', () => {
  const share = discount(46, { basketSpend: true });
  const shared = cart(SixtyMinute, line('milk', 2, share), line('bread', 1, share));
  const { lineItemTotals, cartSavings } = showChanges(
    { ...shared, cartSavings: { productSavings: 92, discountCodesSavings: 0, totalSavings: 92 } },
    changesTo(line('milk', 0)),
  );
  expect(lineItemTotals).toEqual({ productTotal: 1000, discountTotal: 92, cartTotalAfterDiscounts: 908 });
  expect(cartSavings?.totalSavings).toBe(92);
});

test('what was added to unknown carts comes on top of what they hold', () => {
  const additions = [line('milk', 1), line('jam', 1), inVan(line('bread', 1))].map((each) => ({
    line: each,
    isAddition: true,
  }));
  const counted = countAdditions(additions, [bike, van]);
  expect(textOf(counted.map((change) => change.line))).toEqual(['3 milk six', '1 jam six', '2 bread six']);
  expect(countAdditions(counted, [bike, van])).toEqual(counted);
});
