/** The groups into which the chosen items are sorted. */
export const ReturnEligibility = { Return: 'Return', Credit: 'Credit', Request: 'Request' } as const;
export type ReturnEligibility = (typeof ReturnEligibility)[keyof typeof ReturnEligibility];

export const EligibilityType = {
  requestCredit: 'Request Credit',
  returnable: 'Returnable',
  nonreturnable: 'Non-returnable',
} as const;
export type EligibilityType = (typeof EligibilityType)[keyof typeof EligibilityType];

/** Texts of the returns service, in lower case, that open an explanation. */
export const ProductEligibility = {
  ReturnToStore: 'products to be returned to store',
  NonReturnable: 'non-returnable products',
} as const;

/** Why a return can't be submitted; any other failure is a general one. */
export const ReturnValidationErrorType = {
  ADDRESS_NOT_CONFIRMED: 'Address not confirmed',
  NO_TIME_SLOT_SELECTED: 'No time slot selected',
  INVALID_TIME_SLOT: 'Invalid time slot',
  RETURN_VALUE_TOO_LOW: 'Return value too low',
  NO_RETURN_ORDER_FOUND: 'No return order found',
  NO_COLLECTION_TIME: 'No collection time',
} as const;
export type ReturnValidationErrorType = (typeof ReturnValidationErrorType)[keyof typeof ReturnValidationErrorType];

export const ReturnStatusLabel = { Cancelled: 'Cancelled', Failed: 'Failed', Returned: 'Returned' } as const;
export type ReturnStatusLabel = (typeof ReturnStatusLabel)[keyof typeof ReturnStatusLabel];

/** The refund methods as a return's detail words them. The summary has other words for the same two. */
export const REFUND_TO_WALLET = 'Credit my wallet';
export const REFUND_TO_ORIGINAL_METHOD = 'Refund my original payment method';
