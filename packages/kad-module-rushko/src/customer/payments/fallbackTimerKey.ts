/** What a payment result is waited for. Each names one of the app's keyed timers. */
export const PaymentsFallbackTimerKey = {
  DriverTip: 'driver_tip',
  PlaceOrder: 'place_order',
  RetryPayment: 'retry_payment',
  AddressChange: 'address_change',
  OrderAmendment: 'order_amendment',
  WalletRefund: 'wallet_refund',
  DigitalPurchase: 'digital_purchase',
} as const;
export type PaymentsFallbackTimerKey = (typeof PaymentsFallbackTimerKey)[keyof typeof PaymentsFallbackTimerKey];
