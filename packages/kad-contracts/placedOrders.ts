import type { DeliverySlotList } from './capacity';
import type { ServiceOption, Success } from './common';
import type { Order, OrderItem, OrderStatus, OrderTotals } from './orders';
import type { ClientDetails } from './payments';

// The orders service's calls that list and change placed orders. All money is in cents.

export interface MyRegularsResponse {
  success: boolean;
  productIds?: string[];
}

export interface CompletedOrdersResponse {
  orders?: Order[];
  hasMore?: boolean;
}

export interface OrderDeliverySummary {
  id: string;
  serviceOptionId?: ServiceOption;
  status?: OrderStatus;
  deliveryTime?: string;
  finalStatusTime?: string;
  /** Units, not lines. */
  quantity?: number;
  productIds?: string[];
  productImageIds?: string[];
  products?: { imageId?: string; counts?: { quantity?: number; missing?: number } }[];
}

export interface OrderGroupSummary {
  id: string;
  reference?: string;
  createdOn?: string;
  orderGroupCustomerStatus?: string;
  totals?: OrderTotals;
  orders?: OrderDeliverySummary[];
}

export interface OrderHistoryReply extends Success {
  activeOrderGroupSummaries?: OrderGroupSummary[];
  inactiveOrderGroupSummaries?: OrderGroupSummary[];
}

export interface OrderSlotsResponse {
  deliverySlots?: DeliverySlotList;
}

export interface StoreCapacitiesResponse {
  /** `avaliableSlots` is the service's own spelling. */
  capacities?: { avaliableSlots?: { startTime: string; endTime: string }[]; nowDelivery?: boolean }[];
}

export interface AmendableAddressResponse {
  amendable?: boolean;
}

export interface InitiateAmendmentResponse {
  dummyCartIds?: string[];
}

export interface AmendmentPreCheckout {
  requiresCVV?: boolean;
  requiresCardPayment?: boolean;
  token?: string;
  cardPaymentAmount?: number;
}

export interface AmendmentCheckoutRequest {
  /** Goes into the path. */
  orderGroupId: string;
  deliveryAddressId?: string;
  card?: { token: string; securityCode: string };
  clientDetails: ClientDetails;
}

export interface AmendmentCheckoutResponse {
  requires3DS?: boolean;
}

export interface ReplacementDecision {
  accepted: boolean;
  original: OrderItem;
  replacement?: Partial<OrderItem>;
}

export interface TipResponse {
  /** Only when the tip went through. */
  order?: Order;
  message?: string;
}

export interface DriverRatingReason {
  id: string;
  code: string;
  name: string;
  /** The reason belongs to the first of them. */
  ratings?: number[];
}

export interface RatingReasonsResponse {
  driver?: DriverRatingReason[];
}

export interface RatingRequest {
  driverRating: { comment: string; reasonCodes: string[]; rating: number };
  productRating?: unknown;
}
