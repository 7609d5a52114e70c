import type { Product } from '../../../shop/catalogue/product';
import { createReplacementDecision } from './replacementItems';

const orderItem = { id: 'item', subOrderId: 'order', quantity: 3, productMinInfo: { id: 'milk' } };

test('a backup takes the place and quantity of the item, at its own price to the cent', () => {
  const selectedWeightRange = { minimumValue: 400, maximumValue: 500 };
  const backup = { id: 'mince', price: 19.99, selectedWeightRange } as Product;
  expect(createReplacementDecision(orderItem, backup)).toMatchObject({
    accepted: true,
    original: { subOrderId: 'order', productId: 'milk', replaced: 3 },
    replacement: {
      productId: 'mince',
      price: 1999,
      quantity: 3,
      selectedWeightRange,
      replacementInfo: { replacedOrderItemId: 'item' },
    },
  });
});

test('a refusal names no replacement', () => {
  expect(createReplacementDecision(orderItem)).toMatchObject({ accepted: false, replacement: undefined });
});
