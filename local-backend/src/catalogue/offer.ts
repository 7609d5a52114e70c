import type { StoreContext } from 'kad-contracts/catalogue';
import type { ServiceOption } from 'kad-contracts/common';
import type { Shop } from '../core/shop';
import type { Product } from './product';
import { isLiquorStore, stores } from './stores';

/** What `/local/product` has changed, in every store. */
export interface ProductChange {
  price?: number;
  inStock?: boolean;
  ranged?: boolean;
  deliverable?: boolean;
  listed?: boolean;
}

/** A product as one store sells it now. */
export interface Offer {
  price: number;
  isOnPromotion: boolean;
  isRanged: boolean;
  isInStock: boolean;
  stockOnHand: number;
  isDeliverable: boolean;
  /** False when the catalogue has no record of it any more. */
  isListed: boolean;
}

const CLAREMONT = '1102';
const CLAREMONT_PERCENT = 105;
const MOST_ON_A_BIKE = 20;
const RESTOCKED = 240;

// Of the cities with stores, only Johannesburg lies this far north.
const johannesburg = new Set(stores.filter(({ coords }) => coords.latitude > -27).map(({ storeId }) => storeId));

const changeOf = ({ state }: Shop, { id }: Product) => state.catalogue.changes[id] ?? {};

export const isListed = (shop: Shop, product: Product) => changeOf(shop, product).listed ?? true;

/** Whole cents, before deals; for a weighed product the price of a kilogram. Shelves and carts both ask here. */
export function priceAt(shop: Shop, product: Product, storeId = ''): number {
  const regional = johannesburg.has(storeId) ? product.johannesburg.price : undefined;
  const price = changeOf(shop, product).price ?? regional ?? product.promotionPrice ?? product.price;
  return storeId === CLAREMONT ? Math.round((price * CLAREMONT_PERCENT) / 100) : price;
}

/** Without a store, nothing is ranged. */
export function offerAt(shop: Shop, product: Product, storeId?: string): Offer {
  const change = changeOf(shop, product);
  const isRangedHere = product.isRanged && (product.johannesburg.isRanged || !johannesburg.has(storeId ?? ''));
  const isInStock = storeId !== undefined && (change.inStock ?? product.stockOnHand > 0);
  return {
    price: priceAt(shop, product, storeId),
    isOnPromotion: change.price === undefined && product.promotionPrice !== undefined,
    isRanged: storeId !== undefined && (change.ranged ?? isRangedHere),
    isInStock,
    stockOnHand: isInStock ? product.stockOnHand || RESTOCKED : 0,
    isDeliverable: change.deliverable ?? true,
    isListed: isListed(shop, product),
  };
}

/** The deliveries that can bring a product, the preferred one first, with the most that each takes; 0 is no limit. */
export function serviceOptionsOf({ serviceOptionId, limit }: Product) {
  const option = (id: ServiceOption, maxItemThreshold: number) => ({ serviceOptionId: id, maxItemThreshold });
  if (limit || serviceOptionId !== 'sixty-min-delivery') return [option(serviceOptionId, limit ?? 0)];
  return [option(serviceOptionId, MOST_ON_A_BIKE), option('one-day-delivery', 0)];
}

const serving = (contexts: StoreContext[], option: ServiceOption) =>
  contexts.filter(({ serviceOptionIds }) => serviceOptionIds?.includes(option));

/** Groceries come within the hour where that is possible; a hyper store has them too. */
export const serviceOptionFor = (product: Product, contexts: StoreContext[]): ServiceOption =>
  serviceOptionsOf(product).find(({ serviceOptionId }) => serving(contexts, serviceOptionId).length > 0)
    ?.serviceOptionId ?? product.serviceOptionId;

/** Which of an address's stores sells the product. Where there is a liquor store, it sells the alcohol and no more. */
export function storeFor(product: Product, contexts: StoreContext[]): StoreContext | undefined {
  const candidates = serving(contexts, serviceOptionFor(product, contexts));
  const liquorStore = product.hasAlcohol ? candidates.find(({ storeId }) => isLiquorStore(storeId)) : undefined;
  return liquorStore ?? candidates.find(({ storeId }) => !isLiquorStore(storeId));
}
