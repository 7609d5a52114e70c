import type { StoreContext } from '../addresses/storeContexts';
import type { DeliveryCart, LineItem } from '../cart/records';
import type { ServiceRecord } from './setters';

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

export interface OrderCartStoreState {
  isPersisted: boolean;
  isPII: boolean;
  data: OrderCartState;
}

export const ORDER_CART_STORE_INITIAL_STATE: OrderCartState = {
  serverState: { basket: {}, lineItemMap: {}, basketPromotions: {}, rollingDifferences: {} },
  localState: {},
  storeContexts: [],
  processedPaymentResult: null,
};

export const orderCartStoreState: OrderCartStoreState = {
  isPersisted: false,
  isPII: true,
  data: ORDER_CART_STORE_INITIAL_STATE,
};
