import type { ProductResponseItem } from './catalogue';
import type { Success } from './common';
import type { OrderTotals } from './orders';
import type { PaymentMethod, PaymentMethodsResponse, PaymentMethodTypeName } from './payments';

// The value-added-services service, which sells airtime, data and vouchers. All money is in cents.

export interface DigitalPreCheckoutRequest {
  productId: string;
  customerId: string;
  storeId: string;
  addressId: string;
  /** Of a direct top-up. */
  recipientId?: string;
}

export interface DigitalPreCheckoutResponse extends Success {
  preCheckoutOptions?: PaymentMethodsResponse & { totals?: OrderTotals };
}

export type DigitalPaymentChannel = 'ecentricCard' | 'stitchCapitecPay';

/** A retry sends only `token` and `cvv`. */
export interface DigitalPaymentChannelDetails {
  token: string;
  cvv?: string;
  deviceDetails?: { screenHeight: number; screenWidth: number; ipAddress: string };
  lookUpId?: string;
}

/** The details stand under the name of the channel. */
export interface DigitalPaymentSelection extends Partial<Record<DigitalPaymentChannel, DigitalPaymentChannelDetails>> {
  channel: DigitalPaymentChannel;
}

export interface DigitalPurchaseRequest extends Omit<DigitalPreCheckoutRequest, 'customerId'> {
  /** Left out when wallet credit pays all. */
  selectedPaymentMethod?: DigitalPaymentSelection;
}

export interface DigitalPurchaseResponse extends Success {
  digitalSubOrderId?: string;
}

export interface DigitalOrderHistoryItem {
  /** 24 hexadecimal digits, of which the first 8 are the time of the purchase. */
  id: string;
  /** "Created", "Placed", "InProgress", "Completed" or "Failed". */
  status: string;
  productId?: string;
  productName?: string;
  productImageId?: string;
  fulfilmentPattern?: ProductResponseItem['fulfilmentPattern'];
  amount?: number;
  createdAt?: string;
  failureReason?: string;
  voucherCode?: string;
  voucherExpiryDate?: string;
  recipientName?: string;
  recipientPhoneNumber?: string;
  vendorHelpline?: string;
  /** One text for each step; they may hold simple markup. */
  redemptionInstructions?: string[];
  /** The reference number. */
  tbpReconReference?: string;
  /** The transaction's id. */
  tbpReferenceId?: string;
}

export interface DigitalPaymentDetails {
  /** "in-progress", "challenged", "completed" or "failed". */
  status?: string;
  challenge?: { challengeCompletionURL?: string };
  failureReason?: string;
  latestPaymentMethodDescription?: {
    type?: PaymentMethodTypeName;
    identifier?: string;
    displayIdentifier?: string;
    maskedOptionDisplayIdentifier?: string;
  };
  paymentMethodType?: PaymentMethodTypeName;
}

/** One purchase. */
export interface DigitalSubOrder extends DigitalOrderHistoryItem {
  /** The texts of its last event. */
  latestWebsocketUpdate?: { title?: string; message?: string };
  paymentDetails?: DigitalPaymentDetails;
  permissions?: { canRequestInvoice?: boolean };
}

export interface DigitalSubOrderResponse {
  data?: { digitalSubOrder?: DigitalSubOrder };
}

export interface DigitalOrderHistoryPage extends Success {
  data?: { orders?: DigitalOrderHistoryItem[]; hasMore?: boolean };
}

export interface DigitalPaymentMethodsResponse extends PaymentMethodsResponse {
  /** Another name of `paymentOptions`. */
  availablePaymentMethods?: PaymentMethod[];
}
