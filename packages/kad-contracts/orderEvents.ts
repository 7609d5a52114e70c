import type { Coordinates } from './common';
import type { OrderItem } from './orders';

export type PaymentEventStatus = 'in-progress' | 'challenged' | 'completed' | 'failed';

export interface OrderAmendmentPaymentResult {
  paymentSuccessful?: boolean;
  walletCredited?: boolean;
}

/** One message of the orders service's socket. Its `code` decides which other fields it has. */
export interface OrderEventMessage extends OrderAmendmentPaymentResult {
  code?: string;
  /** A message that is not acknowledged by this id comes again after a reconnection. */
  messageId?: string;
  orderGroupId?: string;
  orderId?: string;
  eta?: string;
  /** Each with its `id` and the fields that changed. */
  orderItems?: OrderItem[];
  currentLocation?: Coordinates;
  storeId?: string;
  returnId?: string;
  /** A `PaymentEventStatus`, or the status of a digital order. */
  status?: string;
  title?: string;
  /** May hold `*bold*` runs. */
  message?: string;
  challenge?: { challengeCompletionURL?: string };
  digitalOrderId?: string;
  productId?: string;
  /** All of the customer's feature flags. */
  userSegment?: Record<string, unknown>;
  transactionType?: string;
  customerId?: string;
}
