import type { DeliverySlot } from 'kad-contracts/capacity';
import type { MinimalProductsResponse } from 'kad-contracts/catalogue';
import type {
  Order,
  OrderGroup,
  OrderGroupsResponse,
  OrderResponse,
  OrderTrackingResponse,
} from 'kad-contracts/orders';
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
import { type APIResponse, defineWrite, fireAndForget, handleApiSuccess, lookIn } from 'kad-engine';
import { envConfig } from '../../api/environment';
import { changeByGet, getRequest, post, put } from '../../api/requests';
import { path, query } from '../../api/urls';
import type { serviceOptionId } from '../../serviceOptions';
import { FeatureFlagKey } from '../../session/flags';
import { isUserFeatureFlagEnabled, selectUserIdentifier } from '../../session/selectors';
import { deliveryState } from '../../store';
import { getOrderDeliveryInstruction } from './rules/items';
import { isAmendingOrderInProgress, isCancelled, isGroupCancelled } from './status';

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

/** Nothing uses it yet. */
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

/** Whether an order, or all of a group, is as a change wanted it. */
const isSoOnOrder = (orderId: string, judge: (order: Order) => boolean | undefined) =>
  lookIn(fetchOrderById(orderId), ({ item }) => item && judge(item));

const isSoOnGroup = (orderGroupId: string, judge: (group: OrderGroup) => boolean | undefined) =>
  lookIn(fetchOrderGroupById(orderGroupId), ({ orderGroups }) => orderGroups?.[0] && judge(orderGroups[0]));

export const updateOrderDeliverySlots = defineWrite({
  subject: ({ orderId }: { orderId: string; selectedSlot: DeliverySlot; reasonCode: string }) => orderId,
  send: ({ orderId, selectedSlot: slot, reasonCode }) =>
    put(`${orderUrl(orderId)}/delivery-slots`, { slot, reasonCode }),
  look: ({ orderId, selectedSlot }) =>
    isSoOnOrder(orderId, ({ deliverySlot }) => deliverySlot?.start === selectedSlot.start),
});

export const updateDeliveryInstructions = defineWrite({
  subject: ({ orderId }: { orderId: string; message: string }) => orderId,
  send: ({ orderId, message }) => put(`${orderUrl(orderId)}/delivery-instruction`, { message }),
  rememberedAs: 'updateDeliveryInstructions',
  look: ({ orderId, message }) =>
    isSoOnOrder(
      orderId,
      ({ orderDelivery }) => getOrderDeliveryInstruction(orderDelivery)?.orderDeliveryMessage === message,
    ),
});

export const updateOrderGroupContactNumber = defineWrite({
  subject: ({ orderGroupId }: { orderGroupId: string; contactNumber: string }) => orderGroupId,
  send: ({ orderGroupId, contactNumber }) => post(`${groupUrl(orderGroupId)}/update-contact`, { contactNumber }),
  look: ({ orderGroupId, contactNumber }) =>
    isSoOnGroup(orderGroupId, ({ contactDetails }) => contactDetails?.phoneNumber === contactNumber),
});

export const canChangeOrderGroupAddress = (orderGroupId: string) =>
  getRequest<AmendableAddressResponse>(`${groupUrl(orderGroupId, 'v2')}/amendable-address-check`);

// Changing products, and cancelling

/** A group's deliveries are paused while its products are being changed: whether that is as expected. */
const lookAtPause = (orderGroupId: string, expected: boolean) =>
  lookIn(
    fetchOrderGroupById(orderGroupId),
    ({ orderGroups }) => !!orderGroups?.length && isAmendingOrderInProgress(orderGroups) === expected && {},
  );

const pauseUrl = (orderGroupId: string) => `${groupUrl(orderGroupId)}/amend/initiate`;

/** Pauses the group's deliveries until the change is checked out or cancelled. */
export const initiateOrderAmendment = defineWrite({
  subject: (orderGroupId: string) => orderGroupId,
  send: (orderGroupId) => changeByGet<InitiateAmendmentResponse>(pauseUrl(orderGroupId)),
  async look(orderGroupId) {
    const paused = await lookAtPause(orderGroupId, true);
    // Of paused deliveries the call only tells the carts.
    return paused.result ? getRequest<InitiateAmendmentResponse>(pauseUrl(orderGroupId)) : paused;
  },
});

export const cancelOrderAmendment = defineWrite({
  subject: (orderGroupId: string) => orderGroupId,
  send: (orderGroupId) => changeByGet<object>(`${groupUrl(orderGroupId)}/amend/cancel`),
  look: (orderGroupId) => lookAtPause(orderGroupId, false),
});

export const orderAmendmentPreCheckout = (orderGroupId: string) =>
  getRequest<AmendmentPreCheckout>(`${groupUrl(orderGroupId)}/amend/pre-checkout`);

/** The result comes by event, and ends the pause. */
export const checkoutAmendableOrder = defineWrite({
  subject: ({ orderGroupId }: AmendmentCheckoutRequest) => orderGroupId,
  send: ({ orderGroupId, ...checkout }) =>
    post<AmendmentCheckoutResponse>(`${groupUrl(orderGroupId)}/amend/checkout`, checkout),
  rememberedAs: 'checkoutAmendableOrder',
  look: ({ orderGroupId }) => lookAtPause(orderGroupId, false),
});

/** The answer to a picker who waits at a sold-out item. */
export const sendCustomerReplacementDecision = defineWrite({
  subject: ({ original }: ReplacementDecision) => original.id,
  send: (decision) =>
    post(`${orderUrl(decision.original.subOrderId ?? '')}/replace-item-customer-check-response`, decision),
  look: ({ original, replacement }) =>
    isSoOnOrder(original.subOrderId ?? '', ({ orderItems = [] }) => {
      const backup = orderItems.find(({ replacementInfo }) => replacementInfo?.replacedOrderItemId === original.id);
      const isWaiting = orderItems.some(
        ({ id, pendingReplacementInfo }) => id === original.id && pendingReplacementInfo,
      );
      return !isWaiting && backup?.productId === replacement?.productId;
    }),
});

export const cancelOrder = defineWrite({
  subject: (orderId: string) => orderId,
  send: (orderId) => post(`${orderUrl(orderId)}/cancel`),
  rememberedAs: 'cancelOrder',
  look: (orderId) => isSoOnOrder(orderId, isCancelled),
});

export const cancelOrderGroup = defineWrite({
  subject: (orderGroupId: string) => orderGroupId,
  send: (orderGroupId) => post(`${groupUrl(orderGroupId)}/cancel`),
  rememberedAs: 'cancelOrderGroup',
  look: (orderGroupId) => isSoOnGroup(orderGroupId, isGroupCancelled),
});

// Tip, rating and documents

/** `amount` is the new whole tip, in cents. */
export const tipDriver = defineWrite({
  subject: ({ orderId }: { orderId: string; amount: number } & CardDetails) => orderId,
  send: ({ orderId, amount, ...paymentCard }) => post<TipResponse>(`${orderUrl(orderId)}/tip`, { amount, paymentCard }),
  rememberedAs: 'tipDriver',
  look: ({ orderId, amount }) =>
    lookIn(fetchOrderById(orderId), ({ item: order }) => (order?.driverTip?.amount ?? 0) === amount && { order }),
});

export const getDriverRatingReasons = () =>
  getRequest<RatingReasonsResponse>(`${API}/v1/product-driver-rating-reasons`);

export const submitDriverRating = defineWrite({
  subject: ({ orderId }: { orderId: string } & RatingRequest) => orderId,
  send: ({ orderId, ...rating }) => post(`${orderUrl(orderId)}/rating`, rating),
  look: ({ orderId, driverRating: { rating } }) =>
    isSoOnOrder(orderId, ({ driverRating }) => driverRating?.rating === rating),
});

const E_MAIL = 'Nothing shows whether an e-mail went out. Asking again sends it once more.';

export const requestInvoiceForOrder = defineWrite({
  subject: ({ orderId }: { orderId: string; email: string }) => orderId,
  send: ({ orderId, email }) => post(`${orderUrl(orderId)}/invoice`, { email }),
  noLook: E_MAIL,
});

/** With the domain "returns" the id is a return group's. */
export const requestCreditNote = defineWrite({
  subject: ({ id }: { id: string; email: string; domain?: string }) => id,
  send: ({ id, email, domain }) => post(`${orderUrl(id)}/credit-note`, { email, domain }),
  noLook: E_MAIL,
});
