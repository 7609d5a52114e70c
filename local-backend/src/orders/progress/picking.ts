/*
 * Settles the items of an order: picked, replaced by a backup, or left out. A backup comes from
 * the customer's earlier choice, from their answer to the picker, or from the shop, and replace
 * books it as a further item of the order. When picking ends, finishPicking has packOrder settle
 * the rest and then refunds or charges the difference. The state lives in the counts on each item,
 * which the functions change in place.
 */
import type { WeightRange } from 'kad-contracts/catalogue';
import { itemPrice } from '../../carts/pricing';
import { replacementOptions } from '../../carts/responses';
import { backupsOf } from '../../catalogue/backups';
import { offerAt } from '../../catalogue/offer';
import type { Product } from '../../catalogue/product';
import { productWithId, shelvedProducts } from '../../catalogue/products';
import { standsInFor } from '../../catalogue/substitutes';
import type { Shop } from '../../core/shop';
import { sumOf } from '../../core/sumOf';
import { withProduct } from '../answers';
import { sendEvent } from '../events';
import type { OrderContext, StoredOrder, StoredOrderItem } from '../orderGroups';
import { newOrderItem } from '../orderItems';
import { chargeGroup, refund } from '../settlement';
import { costsOf } from '../totals';

const UNITS_PER_PARCEL = 12;

export interface Backup {
  product: Product;
  weightRange?: WeightRange | null;
  isShopsChoice?: boolean;
}

/**
 * An item is settled once its three counts add up to its quantity: of 3 with 1 resolved and none
 * missing or replaced, 2 are still open, so it is listed.
 */
export const unpickedItemsOf = ({ orderItems }: StoredOrder) =>
  orderItems.filter(({ quantity, resolved, missing, replaced }) => resolved + missing + replaced < quantity);

/**
 * The pending info is the mark of an open question; askForBackup sets it and replace clears it.
 */
export const waitingItemOf = ({ orderItems }: StoredOrder) =>
  orderItems.find(({ pendingReplacementInfo }) => pendingReplacementInfo);

export function tellOfItems({ shop, customer, order }: OrderContext, items: StoredOrderItem[]) {
  sendEvent(shop, customer, { code: 'picking-count-update', orderId: order.id, orderItems: items.map(withProduct) });
}

export function pick(item: StoredOrderItem) {
  item.resolved = item.quantity;
  item.packingPacked = item.quantity;
}

export function isOnShelf(shop: Shop, product: Product, { storeId }: StoredOrderItem) {
  const { isRanged, isInStock, isListed } = offerAt(shop, product, storeId);
  return isRanged && isInStock && isListed;
}

/** "none" where the customer wants no backup; nothing where they have not chosen, or their choice is sold out too. */
export function chosenBackupFor({ shop, customer }: OrderContext, item: StoredOrderItem): Backup | 'none' | undefined {
  const choice = backupsOf(shop, customer)[item.productId];
  if (choice?.dontReplace) return 'none';
  const product = productWithId(choice?.productId ?? '');
  // A chosen product that is sold out gives undefined without a look at the general preference, so
  // the picker asks.
  if (product)
    return isOnShelf(shop, product, item) ? { product, weightRange: choice?.selectedWeightRange } : undefined;
  const preference = replacementOptions.find(({ id }) => id === item.replacementPreferenceId);
  return preference?.code === 'alternative-dont-replace' ? 'none' : undefined;
}

/** What stands in for the product, the nearest in price. */
export function shopsBackupFor(shop: Shop, item: StoredOrderItem): Backup | undefined {
  const original = productWithId(item.productId);
  if (!original) return undefined;
  const difference = (product: Product) =>
    Math.abs(itemPrice(shop, product, undefined, item.storeId) - item.orderItemPrice);
  // The original itself is excluded. The sort is stable, so of two products equally near in price
  // the one earlier on the shelf wins.
  const [product] = shelvedProducts
    .filter((each) => each !== original && standsInFor(each, original))
    .filter((each) => isOnShelf(shop, each, item))
    .toSorted((one, other) => difference(one) - difference(other));
  return product && { product, isShopsChoice: true };
}

/** In cents, after the deals on the item. */
function paidPerUnit({ orderItemPrice, discountsAtPlaced = [], quantity }: StoredOrderItem) {
  // Rounding the discount up favours the customer: 3 items at 3000 with 1000 off in all give 3000
  // - 334 = 2666 each.
  return orderItemPrice - Math.ceil(sumOf(discountsAtPlaced, ({ discountAmount }) => discountAmount) / quantity);
}

/** Puts the backup into the bag, or leaves the item out. Returns the items that have changed. */
export function replace(shop: Shop, order: StoredOrder, item: StoredOrderItem, backup?: Backup) {
  // Cleared before either outcome, so that waitingItemOf no longer finds the item and a second
  // answer is turned down.
  item.pendingReplacementInfo = null;
  if (!backup) {
    item.missing = item.quantity;
    return [item];
  }
  const { product, weightRange, isShopsChoice = false } = backup;
  const { quantity, storeId } = item;
  const shelfPrice = itemPrice(shop, product, weightRange, storeId);
  // What the shop chooses never costs the customer more.
  const price = isShopsChoice ? Math.min(shelfPrice, paidPerUnit(item)) : shelfPrice;
  // The backup gets an item of its own for the full quantity, linked to the original by its id.
  const replacement: StoredOrderItem = {
    ...newOrderItem(order.id, { productId: product.id, quantity, storeId, price, selectedWeightRange: weightRange }),
    replacementInfo: { replacedOrderItemId: item.id },
    isAnAutoInjectedReplacement: isShopsChoice,
  };
  // Picked at once, while the original counts as replaced in full; unpickedItemsOf then passes
  // over both.
  pick(replacement);
  item.replaced = quantity;
  order.orderItems.push(replacement);
  return [item, replacement];
}

/** Picks what is left and makes the prices final. Returns by how much the delivery has become dearer. */
export function packOrder(order: StoredOrder) {
  // Must be read before the items change, or there would be nothing to compare the final total
  // with.
  const before = costsOf(order).totalOwing;
  unpickedItemsOf(order).forEach(pick);
  for (const item of order.orderItems) {
    // An item of which nothing was picked loses its deals.
    item.discountsAtPicked = item.resolved > 0 ? item.discountsAtPlaced : [];
    item.isCLPEUpdateDone = true;
  }
  order.isCLPEUpdateDone = true;
  // 25 picked units make 3 parcels; an order with nothing picked still counts as 1.
  order.parcelCount = Math.max(1, Math.ceil(sumOf(order.orderItems, ({ resolved }) => resolved) / UNITS_PER_PARCEL));
  return costsOf(order).totalOwing - before;
}

/** A further payment that fails does not hold the delivery up. */
export function finishPicking(context: OrderContext) {
  const { group, order } = context;
  const difference = packOrder(order);
  // A delivery that is 500 cents cheaper has a difference of -500 and refunds 500.
  if (difference <= 0) return refund(context, 'deliveryTotalRefund', -difference);
  // An increase of the group that is still unpaid is charged along with this one: 300 open and 500
  // new make one charge of 800.
  const amount = difference + (group.increase?.isPaid === false ? group.increase.amount : 0);
  group.increase = { amount, isPaid: chargeGroup(context, { amount, for: 'change' }).ok };
}
