/*
 * Carries one claim for credit across its screens: the order group, the items with their
 * quantities and reasons, the chosen resolution, and whether the customer came from the summary.
 * Each field is set by its own action, in no fixed order, and one action empties them all
 * together.
 */
import { type Action, action } from 'easy-peasy';
import type { OrderGroup, OrderItem } from '../orders/records';
import { type ServiceRecord, settersOf } from './setters';

export interface CreditRequestItem {
  orderItem: OrderItem;
  /** Units claimed. */
  creditQuantity: number;
  /** Only items with a reason are submitted. */
  selectedCreditRequestReason?: ServiceRecord;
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

export interface CreditRequestStoreState {
  isPersisted: boolean;
  data: CreditRequestState;
  clearCreditRequestStoreState: Action<CreditRequestStoreState>;
  /**
   * As with the other optional fields, undefined empties this one and leaves the rest of the
   * claim.
   */
  updateCreditRequestItems: Action<CreditRequestStoreState, CreditRequestItem[] | undefined>;
  updateCreditRequestResolution: Action<CreditRequestStoreState, string | undefined>;
  updateOrderGroupData: Action<CreditRequestStoreState, ClaimedOrderGroup | undefined>;
  updateIsFromRequestSummary: Action<CreditRequestStoreState, boolean | undefined>;
}

/**
 * Here the items are an empty list, whereas after `clearCreditRequestStoreState` the field is
 * absent; readers have to cope with both.
 */
export const CREDIT_REQUEST_STORE_INITIAL_STATE: CreditRequestState = { creditRequestItems: [] };

const puts = settersOf<CreditRequestStoreState>();

export const creditRequestStoreState: CreditRequestStoreState = {
  isPersisted: false,
  data: CREDIT_REQUEST_STORE_INITIAL_STATE,
  clearCreditRequestStoreState: action((slice) => {
    // Replaces the whole record, so no field of the last claim, such as its resolution or order
    // group, leaks into the next one.
    slice.data = {};
  }),
  updateCreditRequestItems: puts('creditRequestItems'),
  updateCreditRequestResolution: puts('creditRequestResolution'),
  updateOrderGroupData: puts('orderGroupData'),
  updateIsFromRequestSummary: puts('isFromRequestSummary'),
};
