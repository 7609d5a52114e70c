import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import { serviceOptionId } from '../../serviceOptions';
import { emptyCart } from './emptyCart';
import { replaceByServerCart, takeServerDiscounts } from './serverCart';

const bread: LineItem = {
  id: 'line',
  productId: 'bread',
  quantity: 2,
  price: 1899,
  priceFactor: 100,
  isStockAvailable: true,
  triggeredDiscounts: null,
};
const cartOf = (lineItems: LineItem[] | null): DeliveryCart => ({
  ...emptyCart(serviceOptionId.SixtyMinute),
  lineItems,
});

test('a line whose discounts are null counts at its full price', () => {
  expect(replaceByServerCart(cartOf([]), cartOf([bread])).lineItemTotals).toEqual({
    productTotal: 3798,
    discountTotal: 0,
    cartTotalAfterDiscounts: 3798,
  });
});

test.each([
  ['replaceByServerCart', replaceByServerCart, null, [bread], 1],
  ['replaceByServerCart', replaceByServerCart, [bread], null, 0],
  ['takeServerDiscounts', takeServerDiscounts, null, [bread], 0],
  ['takeServerDiscounts', takeServerDiscounts, [bread], null, 1],
])('%s reads null as no lines (case %#)', (_name, merge, ours, theirs, count) => {
  expect(merge(cartOf(ours), cartOf(theirs)).lineItems).toHaveLength(count);
});
