import type { WeightRange } from 'kad-contracts/catalogue';
import { itemPrice } from '../../carts/pricing';
import { replacementOptions } from '../../carts/responses';
import { backupsOf } from '../../catalogue/backups';
import { offerAt } from '../../catalogue/offer';
import type { Product } from '../../catalogue/product';
import { productWithId, shelvedProducts } from '../../catalogue/products';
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

export const unpickedItemsOf = ({ orderItems }: StoredOrder) =>
  orderItems.filter(({ quantity, resolved, missing, replaced }) => resolved + missing + replaced < quantity);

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
  if (product)
    return isOnShelf(shop, product, item) ? { product, weightRange: choice?.selectedWeightRange } : undefined;
  const preference = replacementOptions.find(({ id }) => id === item.replacementPreferenceId);
  return preference?.code === 'alternative-dont-replace' ? 'none' : undefined;
}

const shared = (some: string[] = [], others: string[] = []) => some.filter((each) => others.includes(each)).length;

/** "Brown Rice" has a word in common with "Long Grain Rice". */
const sharedWords = (one?: Product, other?: Product) => shared(one?.title.split(' '), other?.title.split(' '));

export const hasLikeBackup = (shop: Shop, item: StoredOrderItem) =>
  sharedWords(productWithId(item.productId), shopsBackupFor(shop, item)?.product) > 0;

/** The nearest in kind and then in price that costs no more than the customer paid. */
export function shopsBackupFor(shop: Shop, item: StoredOrderItem): Backup | undefined {
  const original = productWithId(item.productId);
  const discount = sumOf(item.discountsAtPlaced ?? [], ({ discountAmount }) => discountAmount);
  const paid = item.orderItemPrice - discount / item.quantity;
  const priceOf = (product: Product) => itemPrice(shop, product, undefined, item.storeId);
  const likeness = (other: Product) => shared(original?.categoryIds, other.categoryIds) + sharedWords(original, other);
  const [product] = shelvedProducts
    .filter(
      (each) => each !== original && each.category === original?.category && each.hasAlcohol === original.hasAlcohol,
    )
    .filter((each) => isOnShelf(shop, each, item) && priceOf(each) <= paid)
    .toSorted((one, other) => likeness(other) - likeness(one) || priceOf(other) - priceOf(one));
  return product && { product, isShopsChoice: true };
}

/** Puts the backup into the bag, or leaves the item out. Returns the items that have changed. */
export function replace(shop: Shop, order: StoredOrder, item: StoredOrderItem, backup?: Backup) {
  item.pendingReplacementInfo = null;
  if (!backup) {
    item.missing = item.quantity;
    return [item];
  }
  const { product, weightRange, isShopsChoice = false } = backup;
  const { quantity, storeId } = item;
  const price = itemPrice(shop, product, weightRange, storeId);
  const replacement: StoredOrderItem = {
    ...newOrderItem(order.id, { productId: product.id, quantity, storeId, price, selectedWeightRange: weightRange }),
    replacementInfo: { replacedOrderItemId: item.id },
    isAnAutoInjectedReplacement: isShopsChoice,
  };
  pick(replacement);
  item.replaced = quantity;
  order.orderItems.push(replacement);
  return [item, replacement];
}

/** Picks what is left and makes the prices final. Returns by how much the delivery has become dearer. */
export function packOrder(order: StoredOrder) {
  const before = costsOf(order).totalOwing;
  unpickedItemsOf(order).forEach(pick);
  for (const item of order.orderItems) {
    item.discountsAtPicked = item.resolved > 0 ? item.discountsAtPlaced : [];
    item.isCLPEUpdateDone = true;
  }
  order.isCLPEUpdateDone = true;
  order.parcelCount = Math.max(1, Math.ceil(sumOf(order.orderItems, ({ resolved }) => resolved) / UNITS_PER_PARCEL));
  return costsOf(order).totalOwing - before;
}

/** A further payment that fails does not hold the delivery up. */
export function finishPicking(context: OrderContext) {
  const { group, order } = context;
  const difference = packOrder(order);
  if (difference <= 0) return refund(context, 'deliveryTotalRefund', -difference);
  const amount = difference + (group.increase?.isPaid === false ? group.increase.amount : 0);
  group.increase = { amount, isPaid: chargeGroup(context, { amount, for: 'change' }).ok };
}
