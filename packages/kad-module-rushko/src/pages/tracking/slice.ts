import { defineSlice, keepData } from 'kad-engine/slices';

/** Only its id: the record lies in plain storage and outlives a sign-out, so it holds nothing about the customer. */
interface RecentlyDeliveredOrder {
  id: string;
}

interface DeliveredOrderState {
  /** The last order that was shown as delivered; it isn't shown again. */
  recentlyDeliveredOrder: RecentlyDeliveredOrder | null;
}

const DELIVERED_ORDER_STORE_INITIAL_STATE: DeliveredOrderState = { recentlyDeliveredOrder: null };

export const deliveredOrderStoreState = defineSlice({
  data: DELIVERED_ORDER_STORE_INITIAL_STATE,
  isPersisted: true,
  // The next sign-in must not show the same delivery again.
  atSignOut: keepData,
  actions: {
    updateRecentlyDeliveredOrder(data, order: RecentlyDeliveredOrder | null) {
      data.recentlyDeliveredOrder = order && { id: order.id };
    },
  },
});

declare module '../../store' {
  interface DeliverySlices {
    deliveredOrderStoreState: typeof deliveredOrderStoreState;
  }
}
