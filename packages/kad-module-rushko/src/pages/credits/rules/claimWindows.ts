import type { Order, OrderGroup } from 'kad-contracts/orders';
import { ONE_DAY_MS } from '../../../constants';
import { getOrderByServiceOptionId } from '../../../customer/orders/rules/groups';
import { serviceOptionId } from '../../../serviceOptions';
import { orderHasSomeCreditRequests } from './refunds';

export const CLAIM_WINDOW_MS = 2 * ONE_DAY_MS;
const GRATUITY_WINDOW_MS = 90 * ONE_DAY_MS;

/** The deliveries that can be claimed for, in the order in which they are shown. */
export const CLAIMED_OPTIONS = [serviceOptionId.SixtyMinute, serviceOptionId.OneDay];

const isDeliveredWithin = (order: Order, windowMs: number) =>
  (order.orderDelivery?.timeDelivered ?? 0) + windowMs >= Date.now();

export const isDeliveredAndUnclaimed = (order: Order) =>
  order.status?.code === 'delivered' && !orderHasSomeCreditRequests(order);

export const getOrderGroupsWithRecentDeliveriesAndNoCreditRequests = (groups: OrderGroup[], windowMs: number) =>
  groups.filter(({ orders }) =>
    orders?.some((order) => isDeliveredAndUnclaimed(order) && isDeliveredWithin(order, windowMs)),
  );

export const getOrdersDeliveredWithinTimeframe = ({ orders }: OrderGroup, windowMs: number) =>
  (orders ?? []).filter((order) => isDeliveredWithin(order, windowMs));

export const getOrdersDeliveredOutsideTimeframe = ({ orders }: OrderGroup, windowMs: number) =>
  (orders ?? []).filter((order) => !isDeliveredWithin(order, windowMs));

/** The delivery fee can be given back for a damaged item. */
export const isDeliveredOrderEligibleToGetGratuity = (order: Order) =>
  isDeliveredWithin(order, GRATUITY_WINDOW_MS) && !order.orderDelivery?.DeliveryFeeRefunded;

export const getLatestDeliveredOrderTime = (one?: number | null, other?: number | null) =>
  Math.max(one ?? 0, other ?? 0) || null;

/** 48 hours after the group's later delivery; 0 when none has a time. */
export function getClaimWindowEnd(group: OrderGroup) {
  const [one, other] = CLAIMED_OPTIONS.map((option) => getOrderByServiceOptionId(group, option)?.orderDelivery);
  const deliveredAt = getLatestDeliveredOrderTime(one?.timeDelivered, other?.timeDelivered);
  return deliveredAt ? deliveredAt + CLAIM_WINDOW_MS : 0;
}
