import { marketing } from 'kad-platform/analytics';
import { serviceOptionId } from '../../serviceOptions';
import {
  itemAddedToCart,
  itemRemovedFromCart,
  mapLineItemsToInsiderProducts,
  mapProductToInsiderProduct,
  viewProduct,
} from './marketing';
import type { Product } from './product';

const product = {
  id: 'mince',
  name: 'Mince',
  articleNumber: '123',
  unitOfMeasure: 'KG',
  price: 25.99,
  priceWithoutDecimal: 2599,
  priceFactor: 100,
  serviceOptionId: serviceOptionId.OneDay,
  bonusBuy: { id: 'deal', discountType: { code: 'percentage' }, discountValue: 10 },
} as Product;

test('a product goes out with its price and its deal price', () => {
  const record = mapProductToInsiderProduct(product, { taxonomy: ['my shop', 'RAPID reorder', 'Type: Unknown'] });
  expect(record).toMatchObject({ id: '123KG', price: 25.99, salePrice: 23.39 });
  expect(record.taxonomy).toEqual(['My Shop', 'Rapid Reorder', 'Type: Unknown']);
});

test('a line takes only the product of its own delivery', () => {
  const line = { id: 'line', productId: 'mince', quantity: 2, price: 2599, priceFactor: 100 };
  const records = mapLineItemsToInsiderProducts(
    [
      { ...line, serviceOptionId: serviceOptionId.SixtyMinute },
      { ...line, serviceOptionId: serviceOptionId.OneDay, quantity: 3 },
    ],
    [product],
  );
  expect(records.map(({ quantity }) => quantity)).toEqual([3]);
});

test.each([
  [-2, 2],
  [1.5, 2],
  [0, 0],
])('a change of %d is %d removals', (count, removals) => {
  const removed = jest.spyOn(marketing, 'itemRemovedFromCart').mockReset();
  itemRemovedFromCart(product, count);
  expect(removed.mock.calls).toEqual(Array(removals).fill(['123KG']));
});

test('a product that is absent is not reported', () => {
  const reports = (['itemAddedToCart', 'itemRemovedFromCart', 'visitProductPage'] as const).map((name) =>
    jest.spyOn(marketing, name).mockReset(),
  );
  for (const send of [itemAddedToCart, itemRemovedFromCart, viewProduct]) send(null);
  for (const report of reports) expect(report).not.toHaveBeenCalled();
});

test('a deal that is null leaves the sale price out', () => {
  const withoutDeal = { ...product, bonusBuy: null } as unknown as Product;
  expect(mapProductToInsiderProduct(withoutDeal)).not.toHaveProperty('salePrice');
});
