/** Vocabulary of orders, tips and the checkout, as the orders service writes it. */

/**
 * Where a status stands in this list is its rank: an order has passed every status before its own.
 * CREATED and PAYMENT_PENDING do hold each other's texts; compare by value.
 */
export const OrderStatusCodes = {
  CREATED: 'payment-pending',
  PAYMENT_FAILED: 'Payment Failed',
  PAYMENT_PENDING: 'created',
  PLACED: 'placed',
  DROPPED: 'dropped',
  ACCEPTED: 'accepted',
  AMENDING: 'amend',
  IN_PROGRESS: 'in-progress',
  SHOPPING_COMPLETE: 'shopping-complete',
  AWAITING_TRIP: 'awaiting-trip',
  READY_TO_COLLECT: 'ready-to-collect',
  DRIVER_ASSIGNED: 'driver-assigned',
  COLLECTED: 'collected',
  DEPARTED: 'departed',
  DRIVER_DEPARTED: 'driver-departed',
  ARRIVED: 'arrived',
  DELIVERED: 'delivered',
  RETURN_DELIVERED: 'return-delivered',
  RETURN_COMPLETE: 'return-complete',
  RETURN_IN_PROGRESS: 'return-in-progress',
  RETURN_DELIVERY_PENDING: 'return-delivery-pending',
  RETURN_REQUEST: 'return-request',
  RETURN_APPROVED: 'return-approved',
  RETURN_ACCEPTED: 'return-accepted',
  RETURN_ARRIVED: 'return-arrived',
  RETURN_AUTHORISATION: 'return-authorisation',
  RETURN_COLLECTED: 'return-collected',
  RETURN_DECLINED: 'return-declined',
  RETURN_HANDOVER: 'return-handover',
  RETURN_RECEIVED: 'return-received',
  RETURN_READY_TO_COLLECT: 'return-ready-to-collect',
  RETURN_RECEIVING_ACCEPTED: 'return-receiving-accepted',
  RETURN_RECEIVING_IN_PROGRESS: 'return-receiving-in-progress',
  RETURN_PROCESSING_ACCEPTED: 'return-processing-accepted',
  RETURN_PROCESSING_IN_PROGRESS: 'return-processing-in-progress',
  REFUND_PENDING: 'refund-pending',
  REFUND_PROCESSED: 'refund-processed',
  FAILED: 'failed',
  CANCELLED: 'cancelled',
  ITEMS_MISSING: 'items-missing',
  ORDER_ITEM_REPLACED: 'replaced',
  PACK_DROPPED: 'pack-dropped',
  PACK_ACCEPTED: 'pack-accepted',
  PACK_IN_PROGRESS: 'pack-in-progress',
  DISPATCH_IN_PROGRESS: 'dispatch-in-progress',
  DISPATCH_COMPLETE: 'dispatch-complete',
  PICK_COMPLETE: 'pick-complete',
  DELIVERY_NOT_RECEIVED: 'delivery-not-received',
  DELIVERY_CONFIRMED: 'delivery-confirmed',
  DELIVERY_MISSING: 'delivery-missing',
} as const;
export type OrderStatusCodes = (typeof OrderStatusCodes)[keyof typeof OrderStatusCodes];

/** How an order's screens offer one of its elements. */
export enum DisplayOptions {
  OnlyShow = 0,
  ShowAndEdit = 1,
  DontShow = 2,
}

export const DeliveryType = { GROCERY: 'Grocery', HYPER: 'Hyper' } as const;
export type DeliveryType = (typeof DeliveryType)[keyof typeof DeliveryType];

export const TipText = { NO_TIP: 'No tip', TIP_CANCELLED: 'Tip Cancelled' } as const;

/** What the payments service says of a failed tip. */
export const TipDriverResponseMessage = {
  NO_PAYMENT_CARD_LINKED: 'Error retrieving card token for tip payment',
  INSUFFICIENT_FUNDS_ERROR: 'Error processing increased tip payment',
  SERVER_ERROR_MESSAGE: 'Something went wrong on processing your tip',
} as const;

/** Which totals the financial summary shows. */
export enum TotalsToDisplay {
  CartTotals = 0,
  OrderTotals = 1,
  DigitalTotals = 2,
}

/** What the checkout asks for next. */
export const OrderSummaryScreenState = {
  EnterCVV: 'EnterCVV',
  MakePayment: 'MakePayment',
  AddPaymentMethod: 'AddPaymentMethod',
  ChooseATimeSlotSixtyMin: 'ChooseATimeSlotSixtyMin',
  ChooseATimeSlotOneDay: 'ChooseATimeSlotOneDay',
  ConfirmDeliveryAddress: 'ConfirmDeliveryAddress',
} as const;
export type OrderSummaryScreenState = (typeof OrderSummaryScreenState)[keyof typeof OrderSummaryScreenState];

/** Status of the paid loyalty subscription. Nothing uses it yet. */
export const KudoSavingsStatus = {
  Active: 'active',
  Inactive: 'inactive',
  NonRenewing: 'non_renewing',
  Cancelled: 'cancelled',
} as const;
export type KudoSavingsStatus = (typeof KudoSavingsStatus)[keyof typeof KudoSavingsStatus];

export const FailureReasonCode = { PAYMENT_FAILED: 'payment-failed' } as const;

/** The 3-D Secure state of a payment. Nothing uses it yet. */
export const OrderPaymentStatus = { Incomplete: 'incomplete', Complete: 'complete' } as const;

/** The values are the choices as the customer reads them. */
export const CreditRequestResolutionOption = {
  REQUIRE_CREDIT: 'Credit my Rushko Wallet',
  NO_CREDIT_REQUIRED: 'I’m just providing feedback',
  REFUND_TO_ORIGINAL: 'Refund to my original payment method',
} as const;
export type CreditRequestResolutionOption =
  (typeof CreditRequestResolutionOption)[keyof typeof CreditRequestResolutionOption];

/** Title of a failed driver tip. */
export const TRANSCATION_FAILED_MESSAGE = 'Transaction Failed';
