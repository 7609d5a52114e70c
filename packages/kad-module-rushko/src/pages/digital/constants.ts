/**
 * Names the order states, fulfilment patterns and history tiles as constant objects. Each has a
 * union type of the same name made from its values, so a plain string such as 'bill-payment' fits
 * the type as well as the constant does.
 */
export const DigitalOrderStatus = {
  Created: 'Created',
  Placed: 'Placed',
  InProgress: 'InProgress',
  Completed: 'Completed',
  Failed: 'Failed',
} as const;
export type DigitalOrderStatus = (typeof DigitalOrderStatus)[keyof typeof DigitalOrderStatus];

/** How a digital product reaches the customer. */
export const DigitalFulfilmentPatternId = {
  AirtimeDirectTopUp: 'airtime-direct-top-up',
  AirtimeVoucherCode: 'airtime-voucher-code',
  SingleUseVoucherCode: 'single-use-voucher-code',
  BillPayment: 'bill-payment',
} as const;
export type DigitalFulfilmentPatternId = (typeof DigitalFulfilmentPatternId)[keyof typeof DigitalFulfilmentPatternId];

export const DigitalDeliveryTileId = {
  PRODUCT_DETAILS: 'product-details',
  BILL_PAYMENTS: 'bill-payments',
  CONTACTS: 'contacts',
} as const;
export type DigitalDeliveryTileId = (typeof DigitalDeliveryTileId)[keyof typeof DigitalDeliveryTileId];
