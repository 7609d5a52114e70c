/*
 * Checks which items of an order are shown, which can be bought again, and how the bought-again
 * lines and names come out. The first table runs one set of items through two filters, so the two
 * lists can be compared for each status. The later tests follow a reorder: a wanted weight is
 * matched to an offered range, then equal items are added up into lines.
 */
import type { Product } from '../../../shop/catalogue/product';
import { filterReplacedOrderItems, getCompletedOrderProducts, getProductNameWithSelectedWeight } from './items';
import { autosetOrderProductsSelectedWeight, getReorderWeightRange } from './reorder';

/**
 * Once picking is past, resolved decides what is shown; before that, replaced against quantity
 * does. The first item has 1 of 2 replaced and so passes both ways.
 */
const orderItems = [
  { id: 'partly replaced', productId: 'milk', quantity: 2, replaced: 1, resolved: 1 },
  { id: 'replaced', productId: 'bread', quantity: 1, replaced: 1, resolved: 0 },
  { id: 'backup', productId: 'rolls', quantity: 1, resolved: 0, replacementInfo: {} },
];

test.each([
  ['placed', ['partly replaced', 'backup'], []],
  ['delivered', ['partly replaced'], ['milk']],
  ['failed', ['partly replaced', 'replaced', 'backup'], ['milk', 'bread']],
])('a %s order shows %j and offers %j again', (code, shown, offered) => {
  const order = { id: 'order', status: { code }, orderItems };
  expect(filterReplacedOrderItems(order).orderItems?.map(({ id }) => id)).toEqual(shown);
  expect(getCompletedOrderProducts(order)).toEqual(offered);
});

const grams = (minimumValue: number, maximumValue = minimumValue + 250) => ({ minimumValue, maximumValue });
const weights = [grams(250), grams(500), grams(750), grams(1000)];

// The range 600 to 900 is not on offer, so the first start above 600 wins, 750. Nothing starts
// above 1100, so the nearest below is taken, 1000.
test.each([
  [grams(500), grams(500)],
  [grams(600, 900), grams(750)],
  [grams(1100, 1300), grams(1000)],
])('the weight %j is bought again as %j', (wanted, offered) => {
  expect(getReorderWeightRange(weights, wanted)).toEqual(offered);
});

test('buying again gives one line for each product and weight', () => {
  const products = [{ id: 'milk' }, { id: 'mince', variableWeightOptions: weights }] as Product[];
  // The milk items share a key and add up to 2 + 3 = 5. The mince items differ in range and stay
  // apart, each with the default quantity of 1.
  const items = [
    { productId: 'milk', quantity: 2 },
    { productId: 'mince', selectedWeightRange: grams(250) },
    { productId: 'sold out' },
    { productId: 'milk', quantity: 3 },
    { productId: 'mince', selectedWeightRange: grams(600) },
  ];
  const order = { id: 'order', orderItems: items.map((item) => ({ id: '', ...item })) };
  const lines = autosetOrderProductsSelectedWeight(order, products);
  expect(lines.map(({ product, quantity }) => [product.id, product.selectedWeightRange, quantity])).toEqual([
    ['milk', undefined, 5],
    ['mince', grams(250), 1],
    ['mince', grams(750), 1],
  ]);
});

test.each([
  [750, 'Beef Mince - 750g'],
  [2000, 'Beef Mince - 2.0kg'],
  [0, 'Beef Mince'],
])('at %i grams the name is %s', (weight, name) => {
  expect(getProductNameWithSelectedWeight('Beef Mince Per Kg', weight)).toBe(name);
});
