import type { ClaimReason } from 'kad-contracts/claims';
import type { OrderGroup, OrderItem } from 'kad-contracts/orders';
import { defineSlice } from 'kad-engine/slices';

export interface CreditRequestItem {
  orderItem: OrderItem;
  /** Units claimed. */
  creditQuantity: number;
  /** Only items with a reason are submitted. */
  selectedCreditRequestReason?: ClaimReason;
}

/** The order group being claimed, and the terms of the claim. */
export interface ClaimedOrderGroup {
  orderGroup: OrderGroup;
  validUntilTimestamp: string;
  isClaimsAllowed: boolean;
  isFraudFlaggedUser: boolean;
  entryPoint: string;
}

/** One claim, from screen to screen. Empty after `clearCreditRequestStoreState`. */
export interface CreditRequestState {
  creditRequestItems?: CreditRequestItem[];
  creditRequestResolution?: string;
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
  },
});

declare module '../store' {
  interface DeliverySlices {
    creditRequestStoreState: typeof creditRequestStoreState;
  }
}
