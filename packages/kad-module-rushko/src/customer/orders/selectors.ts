import { type DeliveryState, useDelivery } from '../../store';
import { findOrder } from './slice';
import { getPendingOrders } from './status';

// Each position of a driver replaces that order, its group and the list of groups. A view reads the least that it shows.

export const selectOrderGroupById =
  (orderGroupId?: string) =>
  ({ orders }: DeliveryState) =>
    orders.orderGroups?.find(({ id }) => id === orderGroupId);

export const selectAddressByOrderGroupId = (orderGroupId?: string) => (delivery: DeliveryState) =>
  selectOrderGroupById(orderGroupId)(delivery)?.address ?? null;

export const selectOrderById =
  (orderId?: string) =>
  ({ orders }: DeliveryState) =>
    findOrder(orders, orderId);

/** A new list at every read: a view maps it to what it shows and compares that by content. */
export const selectPendingOrders = ({ orders }: DeliveryState) => getPendingOrders(orders.orderGroups);

export const useOrderGroupById = (orderGroupId?: string) => useDelivery(selectOrderGroupById(orderGroupId));

export const useOrderById = (orderId?: string) => useDelivery(selectOrderById(orderId));

export const useOrderTrackingStatusesById = (orderId: string) =>
  useDelivery(({ orders }) => orders.orderTrackingStatuses[orderId] ?? null);
