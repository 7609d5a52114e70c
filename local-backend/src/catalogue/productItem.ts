/*
 * Turns products into the items that the catalogue answers, as one shopper sees them.
 * `catalogueItems` drops what the shop doesn't list, adds display variants, and gathers the deals
 * that the shown products name. An item takes its fixed facts from the product, its price and
 * stock from the offer at the shopper's store, and its deal and backup from the customer. Nothing
 * is stored here: every answer is worked out anew from the shop, the customer and the contexts.
 */
import type { MinimalProduct, ProductResponseItem, ProductsResponse, StoreContext } from 'kad-contracts/catalogue';
import type { Shop } from '../core/shop';
import type { Customer } from '../customer/customer';
import { backupsOf } from './backups';
import { bonusBuy, dealFor } from './deals';
import { isListed, offerAt, serviceOptionFor, serviceOptionsOf, storeFor } from './offer';
import { type Product, unitOfMeasure } from './product';
import { products, productWithId } from './products';

/** A customer at the stores of one address. */
export interface Shopper {
  shop: Shop;
  customer: Customer;
  contexts: StoreContext[];
}

export const offerFor = ({ shop, contexts }: Shopper, product: Product) =>
  offerAt(shop, product, storeFor(product, contexts)?.storeId);

/** Products as the catalogue answers them, with the deals that they and their variants name. */
export function catalogueItems(shopper: Shopper, list: Product[]): Required<ProductsResponse> {
  const { shop, customer, contexts } = shopper;
  const listed = list.filter((product) => isListed(shop, product));
  const shown = listed.flatMap((product) => [product, ...variantsOf(shopper, product)]);
  // The empty array makes `flatMap` drop products without a deal, and the set keeps one entry for
  // a deal that several products share.
  const deals = new Set(shown.flatMap((product) => dealFor(customer, product) ?? []));
  const storeIds = contexts.map(({ storeId }) => storeId);
  return {
    success: true,
    items: listed.map((product) => {
      const displayVariants = variantsOf(shopper, product).map((variant) => itemOf(shopper, variant));
      // A product without variants gets no `displayVariants` and keeps the
      // `isVariantStockAvailable` that `itemOf` gave it.
      if (displayVariants.length === 0) return itemOf(shopper, product);
      const isVariantStockAvailable = displayVariants.some(({ isStockAvailable }) => isStockAvailable);
      // The variant fields follow the spread, so the stock of the variants replaces the product's
      // own answer.
      return { ...itemOf(shopper, product), displayVariants, isVariantStockAvailable };
    }),
    bonusBuys: [...deals].map((deal) => bonusBuy(shop, deal, storeIds)),
  };
}

/** The app's chooser offers a larger family as a whole; a pair are only each other's second size. */
function variantsOf(shopper: Shopper, product: Product): Product[] {
  if (!product.family) return [];
  const family = products.filter((each) => {
    if (each.family !== product.family) return false;
    const { isListed, isRanged } = offerFor(shopper, each);
    // The product itself stays even when it isn't ranged, so the count below includes it.
    return each === product || (isListed && isRanged);
  });
  // Three members give all three, the product included; two give only the other one; a single one
  // gives an empty list.
  return family.length > 2 ? family : family.filter((each) => each !== product);
}

/**
 * The order of the fields matters: `particulars` may replace any default above it, while the
 * attributes and the backup fields come after it and win. `attributesOf` merges in the attributes
 * of `particulars`, which would otherwise be lost.
 */
function itemOf(shopper: Shopper, product: Product): ProductResponseItem {
  const { customer, contexts } = shopper;
  const offer = offerFor(shopper, product);
  const deal = dealFor(customer, product);
  return {
    id: product.id,
    name: product.name,
    displayName: product.name,
    shortDescription: `${product.title} from ${product.brand}.`,
    longDescription: product.description,
    imageId: product.imageId,
    imageIds: [product.imageId],
    priceWithoutDecimal: offer.price,
    priceFactor: 100,
    currencySymbol: 'R',
    currency: 'ZAR',
    isOnPromotion: offer.isOnPromotion,
    bonusBuyIds: deal ? [deal.id] : [],
    isStockAvailable: offer.isInStock,
    // Without variants, a product is its own only one.
    isVariantStockAvailable: offer.isInStock && offer.isRanged,
    ranged: offer.isRanged,
    active: true,
    stockOnHand: offer.stockOnHand,
    storeId: storeFor(product, contexts)?.storeId,
    serviceOptionId: serviceOptionFor(product, contexts),
    primaryServiceOptionId: product.serviceOptionId,
    productServiceOptions: serviceOptionsOf(product),
    variableWeightOptions: product.weights ?? [{ minimumValue: 0, maximumValue: 0 }],
    weightOptions: [],
    displayCategories: [product.department, product.category, ...(product.kind ? [product.kind] : [])],
    categoryIds: product.categoryIds,
    requiresOver18: product.hasAlcohol,
    hasAlcohol: product.hasAlcohol,
    isSponsored: false,
    isMedicalAidClaimable: false,
    isVitalityProduct: product.isVitalityProduct,
    articleNumber: product.articleNumber,
    unitOfMeasure: unitOfMeasure(product),
    ...product.particulars,
    attributes: attributesOf(product),
    ...backupOf(shopper, product),
  };
}

/**
 * Entries with an empty value are dropped, so a product without a size or dietary notes has no
 * such attribute.
 */
const attributesOf = ({ brand, size, dietary, isVitalityProduct, particulars, barcode }: Product) =>
  [
    { name: 'Brand', value: brand },
    { name: 'Size', value: size ?? '' },
    { name: 'Dietary', value: dietary.join(', ') },
    { name: 'Vitality Product', value: isVitalityProduct ? 'Yes' : '' },
    ...(particulars.attributes ?? []),
    { name: 'Barcode', value: barcode },
  ].filter(({ value }) => value);

function backupOf(shopper: Shopper, { id }: Product): Partial<ProductResponseItem> {
  const alternativeProduct = backupsOf(shopper.shop, shopper.customer)[id];
  const backup = productWithId(alternativeProduct?.productId ?? '');
  // Without a known product to swap in, the customer's choice is passed on as it stands, with no
  // info about it.
  if (!backup) return { alternativeProduct };
  const { isListed: active, isInStock: isStockAvailable, isRanged: ranged } = offerFor(shopper, backup);
  return { alternativeProduct, alternativeProductInfo: { active, isStockAvailable, ranged } };
}

/**
 * Needs no shopper: stock comes from the product's own count, not from an offer at a store.
 */
export const minimalProduct = (product: Product): MinimalProduct => ({
  id: product.id,
  name: product.name,
  displayName: product.name,
  imageId: product.imageId,
  isStockAvailable: product.stockOnHand > 0,
  variableWeightOptions: product.weights ?? [],
  currencySymbol: 'R',
  categoryIds: product.categoryIds,
});
