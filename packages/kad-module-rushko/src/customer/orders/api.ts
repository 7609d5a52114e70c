import type { DeliverySlot } from 'kad-contracts/capacity';
import type { MinimalProductsResponse } from 'kad-contracts/catalogue';
import type { Success } from 'kad-contracts/common';
import type { OrderGroupsResponse, OrderResponse, OrderTrackingResponse } from 'kad-contracts/orders';
import type { CardDetails } from 'kad-contracts/payments';
import type {
  AmendableAddressResponse,
  AmendmentCheckoutRequest,
  AmendmentCheckoutResponse,
  AmendmentPreCheckout,
  CompletedOrdersResponse,
  InitiateAmendmentResponse,
  MyRegularsResponse,
  OrderHistoryReply,
  OrderSlotsResponse,
  RatingReasonsResponse,
  RatingRequest,
  ReplacementDecision,
  StoreCapacitiesResponse,
  TipResponse,
} from 'kad-contracts/placedOrders';
import { type APIResponse, fireAndForget, handleApiSuccess } from 'kad-engine';
import { envConfig } from '../../api/environment';
import { getRequest, postRequest, put, putRequest } from '../../api/requests';
import { path, query } from '../../api/urls';
import type { serviceOptionId } from '../../serviceOptions';
import { FeatureFlagKey } from '../../session/flags';
import { isUserFeatureFlagEnabled, selectUserIdentifier } from '../../session/selectors';
import { deliveryState } from '../../store';

const API = `${envConfig.ORDERS_API_URL}/api`;
const orderUrl = (id: string) => API + path`/v1/orders/${id}`;
const groupUrl = (id: string, version = 'v1') => API + path`/${version}/order-groups/${id}`;

// Reading

/** `origin` tells the service why the app asks: "Splash", "Websocket", "AppSwitch", a route's name … */
export async function fetchOrderGroups(activeOnly = true, origin?: string): Promise<APIResponse<OrderGroupsResponse>> {
  if (!selectUserIdentifier(deliveryState())) {
    return handleApiSuccess({ hasPlacedAnOrder: false, success: false, orderGroups: [] });
  }
  return getRequest<OrderGroupsResponse>(
    `${API}/v1/orders/groups${query({ activeOnly, origin, include: 'products' })}`,
  );
}

export const fetchOrderGroupById = (id: string, origin?: string) =>
  getRequest<OrderGroupsResponse>(`${API}/v1/orders/groups${query({ id, origin, include: 'products' })}`);

export const fetchOrderById = (orderId: string) => getRequest<OrderResponse>(orderUrl(orderId));

export const fetchOrderStatuses = (orderId: string) =>
  getRequest<OrderTrackingResponse>(API + path`/v1/orders/track/${orderId}`);

/** A size of 0 asks for all. */
export const fetchCompletedOrders = (page = 0, size = 0) =>
  getRequest<CompletedOrdersResponse>(`${API}/v1/orders/completed-orders${query({ page, size })}`);

export const getMyRegulars = (storeIds: string[]) =>
  getRequest<MyRegularsResponse>(`${API}/v3/orders/my-products${query({ storeIds: storeIds.join() })}`);

export function getMyOrders(productSearch?: string, signal?: AbortSignal) {
  const version = isUserFeatureFlagEnabled(FeatureFlagKey.EnableDigitalDelivery) ? 'v3' : 'v2';
  const search = query({ productSearch: productSearch || undefined });
  return getRequest<OrderHistoryReply>(`${API}/${version}/orders/history${search}`, { signal });
}

/** The newest delivery that has not been marked as viewed. */
export const fetchLatestDeliveredOrderInfo = () =>
  getRequest<OrderResponse>(`${API}/v1/orders/latest-delivered-order-info?include=products`);

export const updateDeliveredOrderViewed = (orderId: string) =>
  fireAndForget(put(`${orderUrl(orderId)}/delivered-order-viewed`));

export const getMinProducts = (productIds: string[]) =>
  getRequest<MinimalProductsResponse>(
    `${envConfig.CATALOG_BASE_URL}/api/v1/products/min?productIds=${productIds.map(encodeURIComponent).join()}`,
  );

// Time, note, contact and address

export const fetchOrderDeliverySlots = (orderId: string) =>
  getRequest<OrderSlotsResponse>(`${orderUrl(orderId)}/delivery-slots`);

export const getStoreDeliverySlots = (storeIds: string[]) =>
  getRequest(`${API}/v1/delivery-slots/filtered${query({ storeIds: storeIds.join(), t: Date.now() })}`);

export const getStoreCapacities = (storeIds: string[], serviceOptionId: serviceOptionId) =>
  getRequest<StoreCapacitiesResponse>(
    `${API}/v2/delivery-slots${query({ storeIds: storeIds.join(), serviceOptionId })}`,
  );

export const updateOrderDeliverySlots = (change: { orderId: string; selectedSlot: DeliverySlot; reasonCode: string }) =>
  putRequest<Success>(`${orderUrl(change.orderId)}/delivery-slots`, {
    slot: change.selectedSlot,
    reasonCode: change.reasonCode,
  });

export const updateDeliveryInstructions = (orderId: string, message: string) =>
  putRequest(`${orderUrl(orderId)}/delivery-instruction`, { message });

export const updateOrderGroupContactNumber = (orderGroupId: string, contact: { contactNumber: string }) =>
  postRequest<Success>(`${groupUrl(orderGroupId)}/update-contact`, contact);

export const canChangeOrderGroupAddress = (orderGroupId: string) =>
  getRequest<AmendableAddressResponse>(`${groupUrl(orderGroupId, 'v2')}/amendable-address-check`);

// Changing products, and cancelling

/** Pauses the group's deliveries until the change is checked out or cancelled. */
export const initiateOrderAmendment = (orderGroupId: string) =>
  getRequest<InitiateAmendmentResponse>(`${groupUrl(orderGroupId)}/amend/initiate`);

export const cancelOrderAmendment = (orderGroupId: string) => getRequest(`${groupUrl(orderGroupId)}/amend/cancel`);

export const orderAmendmentPreCheckout = (orderGroupId: string) =>
  getRequest<AmendmentPreCheckout>(`${groupUrl(orderGroupId)}/amend/pre-checkout`);

/** The result comes by event. */
export const checkoutAmendableOrder = ({ orderGroupId, ...checkout }: AmendmentCheckoutRequest) =>
  postRequest<AmendmentCheckoutResponse>(`${groupUrl(orderGroupId)}/amend/checkout`, checkout);

export const sendCustomerReplacementDecision = (decision: ReplacementDecision) =>
  postRequest(`${orderUrl(decision.original.subOrderId ?? '')}/replace-item-customer-check-response`, decision);

export const cancelOrder = (orderId: string) => postRequest<Success>(`${orderUrl(orderId)}/cancel`, {});

export const cancelOrderGroup = (orderGroupId: string) => postRequest<Success>(`${groupUrl(orderGroupId)}/cancel`, {});

// Tip, rating and documents

/** `amount` is the new whole tip, in cents. */
export const tipDriver = ({ orderId, amount, ...paymentCard }: { orderId: string; amount: number } & CardDetails) =>
  postRequest<TipResponse>(`${orderUrl(orderId)}/tip`, { amount, paymentCard });

export const getDriverRatingReasons = () =>
  getRequest<RatingReasonsResponse>(`${API}/v1/product-driver-rating-reasons`);

export const submitDriverRating = ({ orderId, ...rating }: { orderId: string } & RatingRequest) =>
  postRequest(`${orderUrl(orderId)}/rating`, rating);

export const requestInvoiceForOrder = (orderId: string, email: string) =>
  postRequest(`${orderUrl(orderId)}/invoice`, { email });

/** With the domain "returns" the id is a return group's. */
export const requestCreditNote = (id: string, email: string, domain?: string) =>
  postRequest(`${orderUrl(id)}/credit-note`, { email, domain });
