/*
 * Checks how the service's items become products, and how a product is counted across basket
 * lines.
 */
import { mapProductsWithBonusBuys, type Product, quantityInBasket } from './products';

test('items are priced in cents whatever factor they carry, and those out of stock are dropped', () => {
  // The factor of 1 is overwritten with 100, so 1999 becomes 19.99. `cardId` lies outside
  // `productMetadata` and must survive the merge.
  const products = mapProductsWithBonusBuys({
    products: [
      { cardId: 'card', productMetadata: { id: 'milk', priceWithoutDecimal: 1999, priceFactor: 1 } },
      { id: 'gone', isStockAvailable: false },
    ],
    storeContexts: [],
    handleProductResponseMapping: (item) =>
      ({ ...item, price: item.priceWithoutDecimal / item.priceFactor }) as Product,
  });
  expect(products).toMatchObject([{ cardId: 'card', id: 'milk', price: 19.99 }]);
});

test('a product counts in the basket with all its lines and variants', () => {
  const product = { id: 'peach', displayVariants: [{ id: 'berry' }] } as Product;
  // Three of the four lines match, peach twice and its variant berry once, and 3 * 2 = 6.
  const lines = ['peach', 'berry', 'milk', 'peach'].map((productId) => ({ productId, quantity: 2 }));
  expect(quantityInBasket(lines, product)).toBe(6);
});
