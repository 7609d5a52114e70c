import type { StoreContext } from 'kad-contracts/catalogue';
import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import { defineSlice } from 'kad-engine/slices';
import type { ServiceRecord } from '../serviceRecord';

/** The basket of a placed order that is being changed: the server's carts, and the customer's changes over them. */
export interface OrderCartState {
  serverState: {
    basket: Record<string, Omit<DeliveryCart, 'lineItems'> & { lineItemIds: string[] }>;
    lineItemMap: Record<string, LineItem>;
    basketPromotions: Record<string, Record<string, Pick<LineItem, 'missedDiscounts' | 'triggeredDiscounts'>>>;
    /** Cents to pay or, below 0, to get back. */
    rollingDifferences: Record<string, number>;
  };
  localState: Record<string, LineItem[]>;
  storeContexts: StoreContext[];
  processedPaymentResult: ServiceRecord | null;
}

const ORDER_CART_STORE_INITIAL_STATE: OrderCartState = {
  serverState: { basket: {}, lineItemMap: {}, basketPromotions: {}, rollingDifferences: {} },
  localState: {},
  storeContexts: [],
  processedPaymentResult: null,
};

export const orderCartStoreState = defineSlice({
  data: ORDER_CART_STORE_INITIAL_STATE,
  isPII: true,
});

declare module '../store' {
  interface DeliverySlices {
    orderCartStoreState: typeof orderCartStoreState;
  }
}
