import type { ClaimReason, ProductPhoto } from 'kad-contracts/claims';
import type { OrderGroup, OrderItem } from 'kad-contracts/orders';
import { defineSlice } from 'kad-engine/slices';
import type { CreditRequestResolutionOption } from '../../customer/orders/constants';

/** Where a credit request began, which is where "Cancel" leads. */
export const CreditRequestEntryPoint = {
  RequestCredit: 'request credit',
  OrderDetails: 'order details',
  OrderPeekaboo: 'order peekaboo',
  Dnr: 'delivery not received',
} as const;
export type CreditRequestEntryPoint = (typeof CreditRequestEntryPoint)[keyof typeof CreditRequestEntryPoint];

export interface CreditRequestItem {
  orderItem: OrderItem;
  /** Units claimed. */
  creditQuantity: number;
  /** Only items with a reason are submitted. */
  selectedCreditRequestReason?: ClaimReason;
  /** Kept so that they are fetched once for each item. */
  availableCreditRequestReasons?: ClaimReason[];
  damagedProductImageInfo?: ProductPhoto[];
}

/** The order group being claimed, and the terms of the claim. */
export interface ClaimedOrderGroup {
  orderGroup: OrderGroup;
  /** Tells one request for a group from the next. */
  startedAt: number;
  /** The end of the claim window, in milliseconds since the epoch and as the customer reads it. */
  validUntil: number;
  validUntilTimestamp: string;
  isClaimsAllowed: boolean;
  isFraudFlaggedUser: boolean;
  entryPoint: CreditRequestEntryPoint;
}

/** One claim, from screen to screen. Empty after `clearCreditRequestStoreState`. */
interface CreditRequestState {
  creditRequestItems?: CreditRequestItem[];
  creditRequestResolution?: CreditRequestResolutionOption;
  isFromRequestSummary?: boolean;
  orderGroupData?: ClaimedOrderGroup;
}

const CREDIT_REQUEST_STORE_INITIAL_STATE: CreditRequestState = { creditRequestItems: [] };

export const creditRequestStoreState = defineSlice({
  data: CREDIT_REQUEST_STORE_INITIAL_STATE,
  setters: {
    updateCreditRequestItems: 'creditRequestItems',
    updateCreditRequestResolution: 'creditRequestResolution',
    updateOrderGroupData: 'orderGroupData',
    updateIsFromRequestSummary: 'isFromRequestSummary',
  },
  actions: {
    clearCreditRequestStoreState: () => ({}),
    changeCreditRequestItem(data, { id, ...changes }: { id: string } & Partial<CreditRequestItem>) {
      const item = data.creditRequestItems?.find(({ orderItem }) => orderItem.id === id);
      if (item) Object.assign(item, changes);
    },
    /** Takes the items out of the request, and makes them unclaimable on the way back through its steps. */
    markItemsCredited(data, credited: CreditRequestItem[]) {
      const units = new Map(credited.map(({ orderItem, creditQuantity }) => [orderItem.id, creditQuantity]));
      data.creditRequestItems = data.creditRequestItems?.filter(({ orderItem }) => !units.has(orderItem.id));
      for (const item of data.orderGroupData?.orderGroup.orders?.flatMap(({ orderItems }) => orderItems ?? []) ?? []) {
        const quantity = units.get(item.id);
        if (quantity) Object.assign(item, { refunded: quantity, refundInfo: { quantity } });
      }
    },
    markDeliveryFeeRefunded(data, orderId: string) {
      const delivery = data.orderGroupData?.orderGroup.orders?.find(({ id }) => id === orderId)?.orderDelivery;
      if (delivery) delivery.DeliveryFeeRefunded = true;
    },
  },
});

declare module '../../store' {
  interface DeliverySlices {
    creditRequestStoreState: typeof creditRequestStoreState;
  }
}
