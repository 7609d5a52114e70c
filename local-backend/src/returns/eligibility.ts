import type { StoreContext } from 'kad-contracts/catalogue';
import type { Product } from '../catalogue/product';
import { DAY_MS } from '../core/durations';
import type { Shop } from '../core/shop';
import { sumOf } from '../core/sumOf';
import type { StoredOrder, StoredOrderItem } from '../orders/orderGroups';
import { standingReturns } from './returnGroups';

export const CREDIT_WINDOW_MS = 2 * DAY_MS;
export const COLLECTION_WINDOW_MS = 30 * DAY_MS;
/** Cents. */
export const MIN_RETURN_VALUE = 10_000;

/** What can be done with a delivered product: a driver collects it, it is credited, it goes to a store, or nothing. */
export type EligibilityKind = 'collection' | 'credit' | 'store' | 'none';

export function eligibilityOf(product: Product, canCollect = true): EligibilityKind {
  if (product.isBehindCounter || product.category === 'Health & Beauty') return 'none';
  if (product.hasAlcohol) return 'store';
  if (product.serviceOptionId === 'one-day-delivery' && !product.isBulk) return canCollect ? 'collection' : 'store';
  return 'credit';
}

export const offersCollection = (contexts: Pick<StoreContext, 'serviceOptionIds'>[]) =>
  contexts.some(({ serviceOptionIds }) => serviceOptionIds?.includes('one-day-collection'));

export const deliveredAt = ({ orderDelivery }: StoredOrder) => orderDelivery.timeDelivered ?? 0;

/** In cents, after the deals on the item. */
export function paidPerUnit({ orderItemPrice, resolved, discountsAtPicked = [] }: StoredOrderItem) {
  const discount = sumOf(discountsAtPicked, ({ discountAmount }) => discountAmount);
  return orderItemPrice - Math.round(discount / Math.max(1, resolved));
}

/** Credited or booked for a collection, in part or in whole: no item is given back twice. */
export const isSpokenFor = (shop: Shop, item: StoredOrderItem) =>
  Boolean(item.refunded) ||
  standingReturns(shop).some(({ items }) => items.some(({ orderItemId }) => orderItemId === item.id));
