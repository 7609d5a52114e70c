import type { Order, OrderGroup } from 'kad-contracts/orders';
import { ONE_DAY_MS } from '../../constants';
import { orderHasSomeCreditRequests } from './refunds';

const GRATUITY_WINDOW_MS = 90 * ONE_DAY_MS;

const isDeliveredWithin = (order: Order, windowMs: number) =>
  (order.orderDelivery?.timeDelivered ?? 0) + windowMs >= Date.now();

export const getOrderGroupsWithRecentDeliveriesAndNoCreditRequests = (groups: OrderGroup[], windowMs: number) =>
  groups.filter(({ orders }) =>
    orders?.some(
      (order) =>
        order.status?.code === 'delivered' && isDeliveredWithin(order, windowMs) && !orderHasSomeCreditRequests(order),
    ),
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
