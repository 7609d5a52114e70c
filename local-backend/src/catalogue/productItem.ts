import type { BonusBuy, MinimalProduct, ProductResponseItem, StoreContext } from 'kad-contracts/catalogue';
import type { ServiceOption } from 'kad-contracts/common';
import type { Shop } from '../core/shop';
import { deals } from './deals';
import type { Product } from './product';

export const currentPrice = ({ price, promotionPrice }: Product) => promotionPrice ?? price;

const storeFor = (product: Product, contexts: StoreContext[]) =>
  contexts.find(({ serviceOptionIds = [] }) => serviceOptionIds.includes(optionFor(product, contexts)));

/** Groceries come within the hour where that is possible; a hyper store has them too. */
function optionFor(product: Product, contexts: StoreContext[]): ServiceOption {
  const isServed = contexts.some(({ serviceOptionIds = [] }) => serviceOptionIds.includes(product.serviceOptionId));
  return isServed ? product.serviceOptionId : 'one-day-delivery';
}

/** A product as the stores of an address sell it. */
export function productItem(product: Product, contexts: StoreContext[]): ProductResponseItem {
  const store = storeFor(product, contexts);
  const isStockAvailable = Boolean(store) && !product.isOutOfStock;
  return {
    id: product.id,
    name: product.name,
    displayName: product.name,
    shortDescription: product.description,
    longDescription: product.description,
    imageId: product.imageId,
    imageIds: [product.imageId],
    priceWithoutDecimal: currentPrice(product),
    priceFactor: 100,
    currencySymbol: 'R',
    currency: 'ZAR',
    isOnPromotion: product.promotionPrice !== undefined,
    bonusBuyIds: product.dealIds,
    isStockAvailable,
    isVariantStockAvailable: false,
    ranged: Boolean(store),
    active: true,
    stockOnHand: isStockAvailable ? 24 : 0,
    storeId: store?.storeId,
    serviceOptionId: optionFor(product, contexts),
    primaryServiceOptionId: product.serviceOptionId,
    productServiceOptions: [
      ...(product.serviceOptionId === 'sixty-min-delivery'
        ? [{ serviceOptionId: product.serviceOptionId, maxItemThreshold: 20 }]
        : []),
      { serviceOptionId: 'one-day-delivery', maxItemThreshold: 0 },
    ],
    variableWeightOptions: product.weights ?? [{ minimumValue: 0, maximumValue: 0 }],
    weightOptions: [],
    displayVariants: [],
    displayCategories: [product.department, product.category],
    attributes: [
      { name: 'Brand', value: product.brand },
      ...(product.isVitalityProduct ? [{ name: 'Vitality Product', value: 'Yes' }] : []),
    ],
    requiresOver18: product.hasAlcohol,
    hasAlcohol: product.hasAlcohol,
    isSponsored: false,
    isMedicalAidClaimable: false,
    isVitalityProduct: product.isVitalityProduct,
    articleNumber: product.articleNumber,
    unitOfMeasure: product.weights ? 'KG' : 'EA',
  };
}

/** The deals of these products, as they run in the stores of an address. */
export function bonusBuysOf(shop: Shop, products: Product[], contexts: StoreContext[]): BonusBuy[] {
  const ids = new Set(products.flatMap(({ dealIds }) => dealIds));
  const storeIds = contexts.map(({ storeId }) => storeId);
  return [...deals.values()]
    .filter(({ id }) => ids.has(id))
    .map((deal) => ({ ...deal, storeIds, endDate: offersEnd(shop) }));
}

/** Offers run to the end of the coming Sunday. */
export function offersEnd(shop: Shop): string {
  const end = new Date(shop.now());
  end.setDate(end.getDate() + ((7 - end.getDay()) % 7));
  end.setHours(23, 59, 59, 0);
  return end.toISOString();
}

export const minimalProduct = (product: Product): MinimalProduct => ({
  id: product.id,
  name: product.name,
  displayName: product.name,
  imageId: product.imageId,
  isStockAvailable: !product.isOutOfStock,
  variableWeightOptions: product.weights ?? [],
  currencySymbol: 'R',
  categoryIds: [categoryId(product.department), categoryId(product.category)],
});

export const categoryId = (name: string) =>
  name
    .toLowerCase()
    .replace(/[^a-z]+/g, '-')
    .replace(/-$/, '');
