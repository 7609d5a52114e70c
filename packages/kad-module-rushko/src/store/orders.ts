/*
 * Keeps the customer's order groups with the time they were stored, and beside them the tracking
 * statuses, orders awaiting confirmation and markers of live screens already shown.
 * `updateOrderGroups` replaces the list whole and doesn't merge it with the earlier one.
 */
import { type Action, action } from 'easy-peasy';
import type { OrderGroup } from '../orders/records';
import type { ServiceRecord } from './setters';

/** For which order a live screen has opened by itself, and at which status. */
export interface LastSeenOrderMarker {
  orderId: string;
  /** Milliseconds since the epoch. */
  timestamp: number;
  status: string;
}

export interface OrdersState {
  /**
   * Null until order groups are first stored, and again after a sign-out.
   */
  lastUpdateDate: Date | null;
  /** Nothing until the first load. */
  orderGroups: OrderGroup[] | null;
  /** By order id. */
  orderTrackingStatuses: Record<string, ServiceRecord | undefined>;
  ordersPendingConfirmation: ServiceRecord | null;
  lastSeenDriverTrackingOrder: LastSeenOrderMarker | null;
  lastSeenLiveShoppingOrder: LastSeenOrderMarker | null;
  lastSeenAmendableOrder: LastSeenOrderMarker | null;
}

export interface OrdersStoreState {
  isPersisted: boolean;
  data: OrdersState;
  updateOrderGroups: Action<OrdersStoreState, OrderGroup[]>;
}

export const ORDER_STORE_INITIAL_STATE: OrdersState = {
  lastUpdateDate: null,
  orderGroups: null,
  orderTrackingStatuses: {},
  ordersPendingConfirmation: null,
  lastSeenDriverTrackingOrder: null,
  lastSeenLiveShoppingOrder: null,
  lastSeenAmendableOrder: null,
};

export const ordersStoreState: OrdersStoreState = {
  isPersisted: false,
  data: ORDER_STORE_INITIAL_STATE,
  updateOrderGroups: action(({ data }, orderGroups) => {
    // Both fields change in one action, so a reader doesn't see new groups with an old time. An
    // empty list gets a time too, which tells "no orders" from "not loaded", where the groups are
    // null.
    data.lastUpdateDate = new Date();
    data.orderGroups = orderGroups;
  }),
};
