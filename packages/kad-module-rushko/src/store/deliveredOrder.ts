import { type Action, action } from 'easy-peasy';

/** Only its id: the record lies in plain storage and outlives a sign-out, so it holds nothing about the customer. */
export interface RecentlyDeliveredOrder {
  id: string;
}

export interface DeliveredOrderStoreState {
  isPersisted: boolean;
  /** The last order that was shown as delivered; it isn't shown again. */
  data: { recentlyDeliveredOrder: RecentlyDeliveredOrder | null };
  updateRecentlyDeliveredOrder: Action<DeliveredOrderStoreState, RecentlyDeliveredOrder | null>;
}

export const DELIVERED_ORDER_STORE_INITIAL_STATE = { recentlyDeliveredOrder: null };

export const deliveredOrderStoreState: DeliveredOrderStoreState = {
  isPersisted: true,
  data: DELIVERED_ORDER_STORE_INITIAL_STATE,
  updateRecentlyDeliveredOrder: action(({ data }, order) => {
    data.recentlyDeliveredOrder = order && { id: order.id };
  }),
};
