import type { BonusBuy, ProductResponseItem } from 'kad-contracts/catalogue';
import { mapProductResponseItemToProduct } from './mapping';
import type { Product } from './product';

export const anItem = (fields?: Partial<ProductResponseItem>): ProductResponseItem => ({
  id: 'milk',
  name: 'Fresh Milk 1L',
  priceWithoutDecimal: 1999,
  priceFactor: 100,
  currencySymbol: 'R',
  storeId: 'store',
  serviceOptionId: 'sixty-min-delivery',
  productServiceOptions: [{ serviceOptionId: 'sixty-min-delivery', maxItemThreshold: 0 }],
  isStockAvailable: true,
  ranged: true,
  active: true,
  ...fields,
});

export const aProduct = (fields?: Partial<Product>): Product => ({
  ...mapProductResponseItemToProduct(anItem()),
  ...fields,
});

/** Takes any code, since the service may send one that the app doesn't know. */
export const aDeal = (code: string, fields?: Partial<BonusBuy>): BonusBuy => ({
  id: 'deal',
  storeIds: ['store'],
  discountType: { code } as BonusBuy['discountType'],
  ...fields,
});

export const grams = (minimumValue: number, maximumValue: number) => ({ minimumValue, maximumValue });
