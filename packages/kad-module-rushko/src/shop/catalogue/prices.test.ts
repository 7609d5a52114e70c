import { getBonusBuyAccessibleHeading, getBonusBuyHeading } from './dealText';
import { calculateWeightedPrice, determinePriceByUnitOfMeasure, getWeightedPrice } from './prices';
import { aDeal, aProduct, grams } from './testProducts';

test.each([
  [129.99, grams(450, 500), 64.99],
  [19.99, grams(900, 1000), 19.99],
  [100, grams(400, 600), 60],
  [100, grams(0, 500), 100],
])('R%d a kilogram for %j costs R%d', (price, range, cost) => {
  expect(getWeightedPrice(price, range)).toBe(cost);
});

test("a new line's price has the deal in it only for a weighed product", () => {
  const product = aProduct({ price: 100, bonusBuy: aDeal('percentage', { discountValue: 10 }) });
  expect(determinePriceByUnitOfMeasure(product)).toBe(100);
  expect(determinePriceByUnitOfMeasure({ ...product, variableWeightOptions: [grams(0, 500)] })).toBe(45);
});

test.each([
  [aDeal('percentage', { discountValue: 25 }), 45, 'SAVE 25%', 'Save 25 percent'],
  [aDeal('amount', { discountValue: 10.5 }), 49.5, 'SAVE R10.50', 'Save 10 rand and 50 cents'],
  [aDeal('fixed_discount', { discountValue: 40 }), 40, 'SAVE R20.00', 'Save 20 rand'],
  [aDeal('other', { shortDescription: 'Buy Any 2 for R50' }), 60, 'BUY ANY 2 FOR R50', 'Buy any 2 for 50 rand'],
  [aDeal('other'), 60, 'SAVE', 'Save'],
  [aDeal('unheard_of'), 60, undefined, undefined],
])('a product of R60 with the deal %j', (bonusBuy, price, badge, spoken) => {
  expect(calculateWeightedPrice(aProduct({ price: 60, bonusBuy }))).toBe(price);
  expect(getBonusBuyHeading(bonusBuy, 60)).toBe(badge);
  expect(getBonusBuyAccessibleHeading(bonusBuy, 60)).toBe(spoken);
});
