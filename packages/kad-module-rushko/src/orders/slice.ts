import type { OrderGroup } from 'kad-contracts/orders';
import { defineSlice } from 'kad-engine/slices';
import type { ServiceRecord } from '../serviceRecord';

/** For which order a live screen has opened by itself, and at which status. */
export interface LastSeenOrderMarker {
  orderId: string;
  /** Milliseconds since the epoch. */
  timestamp: number;
  status: string;
}

export interface OrdersState {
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

const ORDER_STORE_INITIAL_STATE: OrdersState = {
  lastUpdateDate: null,
  orderGroups: null,
  orderTrackingStatuses: {},
  ordersPendingConfirmation: null,
  lastSeenDriverTrackingOrder: null,
  lastSeenLiveShoppingOrder: null,
  lastSeenAmendableOrder: null,
};

export const ordersStoreState = defineSlice({
  data: ORDER_STORE_INITIAL_STATE,
  actions: {
    updateOrderGroups(data, orderGroups: OrderGroup[]) {
      data.lastUpdateDate = new Date();
      data.orderGroups = orderGroups;
    },
  },
});

declare module '../store' {
  interface DeliverySlices {
    ordersStoreState: typeof ordersStoreState;
  }
}
