import type { ClaimReason } from 'kad-contracts/claims';
import type { Order, OrderGroup, OrderItem } from 'kad-contracts/orders';
import { getOrderByServiceOptionId } from '../../orders/rules/groups';
import { toRands } from '../../orders/rules/money';
import { isDeliveredOrderStatus } from '../../orders/status';
import { serviceOptionId } from '../../slots/constants';
import type { CreditRequestItem } from '../slice';

const DAMAGED_ITEM_REASON = '1-day-collection-delivery-fee-refund';

/** Copies of the items that reached the customer, each naming its order and way of delivery. */
export function getOrderDeliveredItems(order: Order): OrderItem[] {
  const needsPacking = order.serviceOptionId === serviceOptionId.OneDay;
  return (order.orderItems ?? []).flatMap((item) => {
    const { missing, replaced, quantity, packingPacked, requestCreditProductInfo: info } = item;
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
  return {
    total: toRands(order.total?.orderItemsTotal, order.total?.priceFactor),
    deliveredAt,
    deliveredOrderItems: deliveredAt ? getOrderDeliveredItems(order) : [],
  };
}

/** A refunded item that is not eligible stands in two lists. */
export function getRequestCreditFilteredOrderItems(items: OrderItem[]) {
  const itemsOf = (option: serviceOptionId) =>
    items.filter((item) => item.requestCreditProductInfo?.serviceOptionId === option);
  const sixtyMin = itemsOf(serviceOptionId.SixtyMinute);
  const oneDay = itemsOf(serviceOptionId.OneDay);
  const isExcluded = (item: OrderItem) => !item.requestCreditProductInfo?.eligibleForCredit;
  const isCredited = (item: OrderItem) => !!item.refunded;
  const isOpen = (item: OrderItem) => !isExcluded(item) && !isCredited(item);
  return {
    sixtyMinEligibleForCredit: sixtyMin.filter(isOpen),
    sixtyMinNotEligibleForCredit: sixtyMin.filter(isExcluded),
    sixtyMinAlreadyCredited: sixtyMin.filter(isCredited),
    oneDayEligibleForCredit: oneDay.filter(isOpen),
    oneDayNotEligibleForCredit: oneDay.filter(isExcluded),
    oneDayAlreadyCredited: oneDay.filter(isCredited),
  };
}

type Claimed = CreditRequestItem[] | undefined;

export const creditRequestItemsWithClaimReason = (items: Claimed) =>
  items?.filter((item) => item.selectedCreditRequestReason);

export const creditRequestItemsWithNoClaimReason = (items: Claimed) =>
  items?.filter((item) => !item.selectedCreditRequestReason);

export const getCreditRequestItemsAlreadyAdded = (items: Claimed, chosen: OrderItem[]) =>
  (items ?? []).filter(({ orderItem }) => chosen.some(({ id }) => id === orderItem.id));

export const getCreditRequestNewOrderItems = (items: Claimed, chosen: OrderItem[]): CreditRequestItem[] =>
  chosen
    .filter(({ id }) => !items?.some(({ orderItem }) => orderItem.id === id))
    .map((orderItem) => ({ orderItem, creditQuantity: 1 }));

export const getClaimReasonForDamagedItem = (reasons?: ClaimReason[] | null) =>
  reasons?.find(({ code }) => code === DAMAGED_ITEM_REASON) ?? null;
