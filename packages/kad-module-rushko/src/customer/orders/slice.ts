/*
 * Keeps the customer's orders in the store and applies loads and live updates to them. A load
 * replaces the groups whole; later updates find one order inside them by id and change it in
 * place. An update for an order that is not loaded changes no order. Tracking statuses and seen
 * markers are kept beside the groups, so they outlast a new load.
 */
import type { Coordinates } from 'kad-contracts/common';
import type { OrderGroup, OrderItem, OrderTracking } from 'kad-contracts/orders';
import { defineSlice } from 'kad-engine/slices';
import { ordersOf } from './status';

export type LiveScreen = 'LiveShoppingScreen' | 'TrackDriverScreen';

/** A live screen opens by itself once for each order and status. */
interface SeenOrderMarker {
  screen: LiveScreen;
  orderId: string;
  status?: string;
}

interface OrdersState {
  /** Of the last load or picking update. */
  lastUpdateDate: Date | null;
  /** Nothing until the first load. */
  orderGroups: OrderGroup[] | null;
  /** By order id. */
  orderTrackingStatuses: Record<string, OrderTracking | undefined>;
  seenOrders: SeenOrderMarker[];
}

const ORDER_STORE_INITIAL_STATE: OrdersState = {
  lastUpdateDate: null,
  orderGroups: null,
  orderTrackingStatuses: {},
  seenOrders: [],
};

/**
 * The list is new but its orders are those of the state, which is why the actions below can write
 * to the result.
 */
export const findOrder = ({ orderGroups }: OrdersState, orderId?: string) =>
  ordersOf(orderGroups).find(({ id }) => id === orderId);

export const ordersStoreState = defineSlice({
  data: ORDER_STORE_INITIAL_STATE,
  actions: {
    updateOrderGroups(data, orderGroups: OrderGroup[]) {
      data.lastUpdateDate = new Date();
      data.orderGroups = orderGroups;
    },
    /** Each item brings its id and the fields that changed; one with a new id is appended. */
    updateOrdersItems(data, { orderId, orderItems }: { orderId: string; orderItems: OrderItem[] }) {
      // Set before the order is looked up, so the date moves even when the order is not found.
      data.lastUpdateDate = new Date();
      const order = findOrder(data, orderId);
      if (!order) return;
      order.orderItems ??= [];
      for (const change of orderItems) {
        // The search runs again for each change, so two changes with the same new id become one
        // item: the first is appended and the second merged into it.
        const item = order.orderItems.find(({ id }) => id === change.id);
        if (item) Object.assign(item, change);
        else order.orderItems.push(change);
      }
    },
    updateOrderStatus(data, update: { orderId: string; orderTrackingStatus?: OrderTracking }) {
      // Stored by id whether or not the order is loaded. An update without a status overwrites the
      // earlier one.
      data.orderTrackingStatuses[update.orderId] = update.orderTrackingStatus;
    },
    updateDriverLocation(data, { orderId, location }: { orderId: string; location: Coordinates }) {
      const driver = findOrder(data, orderId)?.orderDelivery?.driver;
      // Just the two coordinates are copied, and an order without a driver is left alone. The
      // update date stays as it was.
      if (driver) driver.currentLocation = { latitude: location.latitude, longitude: location.longitude };
    },
    updateOrderEta(data, { orderId, eta }: { orderId?: string; eta?: string }) {
      const order = findOrder(data, orderId);
      // An update without an eta clears the delivery time.
      if (order) order.deliveryTime = eta;
    },
    markOrderSeen(data, marker: SeenOrderMarker) {
      // Markers are appended without a check for duplicates, so looking for an earlier one is up
      // to the caller.
      data.seenOrders.push(marker);
    },
  },
});

/**
 * Adds this slice to the store's type by declaration merging.
 */
declare module '../../store' {
  interface DeliverySlices {
    ordersStoreState: typeof ordersStoreState;
  }
}
