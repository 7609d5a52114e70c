/*
 * Works out which items of a delivered order can be claimed for, and keeps the items under claim
 * in order. An order is narrowed to its supplied items, which are then split by eligibility and
 * earlier refunds. The customer's choice among them is merged with the items already held, matched
 * by order item id. The functions hold no state and return new lists, so the caller has to store
 * the result.
 */
import type { ClaimReason } from 'kad-contracts/claims';
import type { Order, OrderGroup, OrderItem } from 'kad-contracts/orders';
import { getOrderByServiceOptionId } from '../../../customer/orders/rules/groups';
import { getProductNameWithSelectedWeight } from '../../../customer/orders/rules/items';
import { isDeliveredOrderStatus } from '../../../customer/orders/status';
import { serviceOptionId } from '../../../serviceOptions';
import { toRands } from '../../../text/money';
import type { CreditRequestItem } from '../slice';

const DAMAGED_ITEM_REASON = '1-day-collection-delivery-fee-refund';

/** Copies of the items that reached the customer, each naming its order and way of delivery. */
export function getOrderDeliveredItems(order: Order): OrderItem[] {
  const needsPacking = order.serviceOptionId === serviceOptionId.OneDay;
  return (order.orderItems ?? []).flatMap((item) => {
    const { missing, replaced, quantity, packingPacked, requestCreditProductInfo: info } = item;
    // Units missing or replaced must stay below the quantity: with 2 ordered, 1 missing still
    // counts as supplied, but 1 missing and 1 replaced gives 2 < 2 and drops the item. An absent
    // quantity counts as 0, so that item is dropped too. A one-day order also needs a non-zero
    // packed count.
    const isSupplied = (missing ?? 0) + (replaced ?? 0) < (quantity ?? 0) && (!needsPacking || packingPacked);
    if (!info || !isSupplied) return [];
    return {
      ...item,
      orderId: order.id,
      requestCreditProductInfo: { ...info, serviceOptionId: order.serviceOptionId },
    };
  });
}

/** The total is in rands. */
export function getDeliveredItemsInfoByCartType(group: OrderGroup, option: serviceOptionId) {
  const order = getOrderByServiceOptionId(group, option);
  if (!order || !isDeliveredOrderStatus(order.status?.code)) return { total: 0, deliveredOrderItems: [] };
  const deliveredAt = order.orderDelivery?.timeDelivered;
  // A delivered order without a delivery time still reports its total, but offers no items.
  return {
    total: toRands(order.total?.orderItemsTotal, order.total?.priceFactor),
    deliveredAt,
    deliveredOrderItems: deliveredAt ? getOrderDeliveredItems(order) : [],
  };
}

/** The items of one delivery. A refunded item that is not eligible stands in two lists. */
export function getRequestCreditFilteredOrderItems(items: OrderItem[]) {
  const isEligible = (item: OrderItem) => item.requestCreditProductInfo?.eligibleForCredit;
  return {
    eligible: items.filter((item) => isEligible(item) && !item.refunded),
    notEligible: items.filter((item) => !isEligible(item)),
    alreadyCredited: items.filter((item) => item.refunded),
  };
}

type Claimed = CreditRequestItem[] | undefined;

export const creditRequestItemsWithClaimReason = (items: Claimed) =>
  items?.filter((item) => item.selectedCreditRequestReason);

const creditRequestItemsWithNoClaimReason = (items: Claimed) =>
  items?.filter((item) => !item.selectedCreditRequestReason);

/**
 * The result follows the order of the held list, not of the choice, and held items left out of the
 * choice are dropped.
 */
const getCreditRequestItemsAlreadyAdded = (items: Claimed, chosen: OrderItem[]) =>
  (items ?? []).filter(({ orderItem }) => chosen.some(({ id }) => id === orderItem.id));

const getCreditRequestNewOrderItems = (items: Claimed, chosen: OrderItem[]): CreditRequestItem[] =>
  chosen
    .filter(({ id }) => !items?.some(({ orderItem }) => orderItem.id === id))
    .map((orderItem) => ({ orderItem, creditQuantity: 1 }));

export const getClaimReasonForDamagedItem = (reasons?: ClaimReason[] | null) =>
  reasons?.find(({ code }) => code === DAMAGED_ITEM_REASON) ?? null;

/** Held items keep their answers. Those with a reason come first, so the reasons step can go on after them. */
export function withChosenItems(held: Claimed, chosen: OrderItem[]) {
  const items = [...getCreditRequestItemsAlreadyAdded(held, chosen), ...getCreditRequestNewOrderItems(held, chosen)];
  const answered = creditRequestItemsWithClaimReason(items) ?? [];
  const open = creditRequestItemsWithNoClaimReason(items) ?? [];
  // When every item has a reason, `firstOpenIndex` equals the length of the list and points past
  // its end.
  return { items: [...answered, ...open], firstOpenIndex: answered.length };
}

export const getClaimedItemName = ({ requestCreditProductInfo, weight }: OrderItem) =>
  getProductNameWithSelectedWeight(requestCreditProductInfo?.displayName, weight);

/**
 * A packed count of 0 falls through to `resolved`, which `??` would not allow.
 */
export const getDeliveredQuantity = ({ packingPacked, resolved }: OrderItem) => packingPacked || resolved || 0;
