/*
 * Answers what was refunded on a customer's order groups: which orders have credits, which are
 * under review, how much came back and when. An item counts as refunded once it has `refundInfo`,
 * while the order's status alone decides whether it is under review. Refund amounts go through
 * `toRands` before they are added, as each can carry its own factor.
 */
import type { CreditedProductsIndex } from 'kad-contracts/catalogue';
import type { Order, OrderGroup, OrderItem } from 'kad-contracts/orders';
import { getOrderByServiceOptionId } from '../../../customer/orders/rules/groups';
import { getOrderPaidAmount } from '../../../customer/orders/rules/itemPrices';
import type { serviceOptionId } from '../../../serviceOptions';
import { toRands } from '../../../text/money';

const refundedItemsOf = (order?: Order) => (order?.orderItems ?? []).filter(({ refundInfo }) => refundInfo);

/**
 * The 0 keeps an empty list from giving -Infinity, and a refund without a date counts as 0.
 */
const latestRefundTime = (items: OrderItem[]) =>
  Math.max(0, ...items.map(({ refundInfo }) => refundInfo?.refundDate ?? 0));

const isUnderReview = ({ status }: Order) => status?.code === 'delivery-not-received';

export const orderHasSomeCreditRequests = (order: Order) => refundedItemsOf(order).length > 0;

export const getOrderGroupsWithCreditRequests = (groups: OrderGroup[]) =>
  groups.filter(({ orders }) => orders?.some(orderHasSomeCreditRequests));

/** The groups cut down to the orders that pass the test; a group left without orders is dropped. */
const withOnlyOrders = (groups: OrderGroup[], isKept: (order: Order) => boolean) =>
  groups
    .map((group) => ({ ...group, orders: group.orders?.filter(isKept) ?? [] }))
    .filter(({ orders }) => orders.length);

export const getOrdersWithInProgressCreditRequests = (groups: OrderGroup[]) => withOnlyOrders(groups, isUnderReview);

/**
 * Only the status is tested, so orders without a refund pass too. A group with orders of both
 * kinds appears in both lists, each time with only the matching orders.
 */
export const getOrdersWithCompletedCreditRequests = (groups: OrderGroup[]) =>
  withOnlyOrders(groups, (order) => !isUnderReview(order));

export const getProductsWithCreditRequests = (groups: OrderGroup[]): CreditedProductsIndex[] =>
  withOnlyOrders(groups, orderHasSomeCreditRequests).map(({ id, orders }) => ({
    orderGroupId: id,
    orders: orders.map((order) => ({
      productIds: refundedItemsOf(order).flatMap(({ productId }) => productId ?? []),
      orderId: order.id,
    })),
  }));

/** A new list, with the latest refund first. */
export function sortOrderGroupsWithCompleteCreditRefunds(groups: OrderGroup[]): OrderGroup[] {
  const timeOf = ({ orders }: OrderGroup) => latestRefundTime((orders ?? []).flatMap(refundedItemsOf));
  // Groups without a refund have time 0 and so go last, in the order they came in.
  return [...groups].sort((one, other) => timeOf(other) - timeOf(one));
}

/** What was given back for one delivery of the group; the total is in rands. */
export function getCreditRequestDataByCartType(group: OrderGroup, option: serviceOptionId) {
  const order = getOrderByServiceOptionId(group, option);
  const refundOrderItems = refundedItemsOf(order);
  // While an order is under review its fee is counted even without `DeliveryFeeRefunded`.
  const includesFee = order && (isUnderReview(order) || order.orderDelivery?.DeliveryFeeRefunded);
  const refundAmountTotal = refundOrderItems.reduce(
    (total, { refundInfo }) => total + toRands(refundInfo?.refundAmount, refundInfo?.refundAmountFactor),
    includesFee ? toRands(order.orderDelivery?.DeliveryFee) : 0,
  );
  return { refundAmountTotal, refundOrderItems, refundTime: latestRefundTime(refundOrderItems) };
}

/** Products, delivery fee and tip, in rands. */
export function getMissingDeliveryTotal(order: Order) {
  const feeCents = (order.orderDelivery?.DeliveryFee ?? 0) - (order.total?.deliveryDiscountTotal ?? 0);
  // The paid amount is turned from rands into cents before the fee and tip are added. Rounding
  // removes floating point residue: 19.99 * 100 gives 1998.9999999999998, which becomes 1999.
  return toRands(Math.round(getOrderPaidAmount(order) * 100) + feeCents + (order.driverTip?.amount ?? 0));
}
