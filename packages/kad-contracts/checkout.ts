import type { DeliverySlot, DeliverySlotList } from './capacity';
import type { StoreContext } from './catalogue';
import type { ServiceOption, Success } from './common';
import type { ContactDetails, DeliveryCart, OrderTotals } from './orders';
import type { CardDetails, ClientDetails, PaymentMethodsResponse, V2RetryPaymentPayload } from './payments';

// The orders service's calls that turn carts into an order. All money is in cents.

export interface PreOrderCartInfo {
  cart: DeliveryCart;
  cartId: string;
  driverTipAmount: number;
}

export interface PreOrderRequest {
  cartsInfo: PreOrderCartInfo[];
  ksPlusMemberStatus?: string;
  storeContexts: StoreContext[];
  discountCode?: string;
}

export interface DiscountCodeError {
  errorHeading?: string;
  errorMessage?: string;
}

export type DetailedDeliveryFees = Partial<Record<ServiceOption, number>>;

export interface PreOrderResult extends Success {
  totals?: OrderTotals;
  /** By cart id. */
  deliverySlots?: Record<string, DeliverySlotList | undefined>;
  detailedDeliveryFees?: DetailedDeliveryFees;
  medicalAidClaimViews?: unknown[];
  discountCodeError?: DiscountCodeError;
  /** In the second payment flow. */
  payment?: PaymentMethodsResponse;
}

export interface OrderCartInfo {
  cartId: string;
  /** Only when an order moves to another address. */
  cart?: DeliveryCart;
  deliveryInstructions?: string;
  deliverySlot?: { immediateDeliverySelected?: boolean; deliverySlot?: DeliverySlot | null } | null;
  driverTipAmount: number;
}

export interface MakeOrderRequest {
  ksPlusMemberStatus?: string;
  cartsInfo: OrderCartInfo[];
  /** Left out when the first payment flow moves an order to another address. */
  deliveryAddressId?: string;
  contactDetails?: ContactDetails;
  /** The first payment flow. */
  paymentCard?: CardDetails;
  /** The second payment flow; empty when wallet credit pays all. */
  paymentMethods?: V2RetryPaymentPayload | Record<string, never>;
  clientDetails: ClientDetails;
}

export interface PlaceOrderError {
  code?: string;
  lineItem?: { ids?: string[] };
}

export interface PlaceOrderResult extends Success {
  message?: string;
  errors?: PlaceOrderError[];
  /** The second payment flow. */
  orderGroupId?: string;
  /** The first payment flow. */
  item?: { orderId?: string; bypass3DSecure?: boolean };
  order?: { id?: string };
}

/** A licence is named by its account or by its holder's identity number. */
export type TvLicenceRequest = { productCode: number; cartId: string } & (
  | { accountNumber: number | null }
  | { customerId?: string }
);

/** The body of a refusal, in the words of the licensing authority. */
export interface TvLicenceRefusal {
  error?: { errorCode?: string | null; errorMessage?: string | null } | null;
}
