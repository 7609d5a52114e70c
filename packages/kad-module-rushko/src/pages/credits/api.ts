import type {
  ClaimReasonsResponse,
  CreditIssue,
  CreditRequestResponse,
  DeliveredOrderGroupsResponse,
  DeliveryNotReceivedResponse,
  FeedbackIssue,
  IssuePhoto,
} from 'kad-contracts/claims';
import type { Success } from 'kad-contracts/common';
import type { Order, OrderGroup } from 'kad-contracts/orders';
import { type APIResponse, defineWrite, fireAndForget, handleApiSuccess, lookIn } from 'kad-engine';
import { envConfig } from '../../api/environment';
import { getPhoneInfo } from '../../api/phoneInfo';
import { getRequest, post, queryRequest } from '../../api/requests';
import { path } from '../../api/urls';
import { PHOTO_UPLOAD_TIMEOUT_MS } from '../../constants';

const API = `${envConfig.ORDERS_API_URL}/api`;

export const getClaimReasons = (orderId: string, orderItemId: string, showInApp: boolean) =>
  queryRequest<ClaimReasonsResponse>(`${API}/v1/order-issues-v2`, {
    orderId,
    orderItemId,
    platformType: 'customer-app',
    showInApp,
  });

/** What is claimed of one delivery. The photos go ahead. */
export interface DeliveryClaim<Issue = CreditIssue> {
  orderId: string;
  issues: Issue[];
  photos?: IssuePhoto[];
}

/** A failed upload does not stop the claim that follows it. */
async function uploadPhotos({ orderId, photos = [] }: DeliveryClaim<unknown>) {
  if (photos.length === 0) return undefined;
  const url = API + path`/v3/orders/${orderId}/issues/image-upload`;
  await fireAndForget(post(url, { issuesImages: photos }, { timeout: PHOTO_UPLOAD_TIMEOUT_MS }));
  return undefined;
}

const postClaim = ({ orderId, issues }: DeliveryClaim) =>
  post<CreditRequestResponse>(API + path`/v1/orders/${orderId}/issues`, {
    phoneInfo: getPhoneInfo(),
    additionalIssue: null,
    issues,
  });

/** All of its items are credited, or none. */
export const submitCreditRequest = defineWrite({
  subject: ({ orderId }: DeliveryClaim) => orderId,
  prepare: uploadPhotos,
  send: postClaim,
  rememberedAs: 'submitCreditRequest',
  find: ({ orderId, issues }) =>
    lookAtOrder(orderId, ({ orderItems = [] }) => {
      const credited = orderItems.filter(
        ({ id, refunded }) => refunded && issues.some(({ orderItemId }) => orderItemId === id),
      );
      if (credited.length < issues.length) return null;
      const totalAmountCredited = credited.reduce((sum, { refundInfo }) => sum + (refundInfo?.refundAmount ?? 0), 0);
      return { success: true, item: { totalAmountCredited } };
    }),
});

/** What a damaged item pays, once for each delivery. The order itself only tells that it was paid. */
const DAMAGED_ITEM_CENTS = 3500;

export const claimDamagedItem = defineWrite({
  subject: ({ orderId }: DeliveryClaim) => orderId,
  send: postClaim,
  rememberedAs: 'claimDamagedItem',
  find: ({ orderId }) =>
    lookAtOrder(
      orderId,
      ({ orderDelivery }) =>
        orderDelivery?.DeliveryFeeRefunded && { success: true, item: { totalAmountCredited: DAMAGED_ITEM_CENTS } },
    ),
});

export const submitCreditRequestUserfeedback = defineWrite({
  subject: ({ orderId }: DeliveryClaim<FeedbackIssue>) => orderId,
  prepare: uploadPhotos,
  send: ({ orderId, issues }) => post<Success>(API + path`/v3/issues/${orderId}/feedback`, { issues }),
  noLook: 'Feedback leaves no trace on the order. It pays nothing, however often it is sent.',
});

/** The report stays on the order after the search has ended. */
export const setOrderToDeliveryNotReceived = defineWrite({
  subject: (orderId: string) => orderId,
  send: (orderId) => post<DeliveryNotReceivedResponse>(API + path`/v1/orders/${orderId}/delivery-not-received`),
  look: (orderId) =>
    lookAtOrder(orderId, ({ deliveryNotReceived: report }) => !!report?.createdOn && { success: true, items: report }),
});

export async function getRequestCreditOrderGroups(headers?: {
  originScreen: 'RequestCreditScreen' | 'RequestCreditHistoryScreen';
}): Promise<APIResponse<OrderGroup[]>> {
  const url = `${API}/v3/orders/request-credit-delivered-orders`;
  const response = await getRequest<DeliveredOrderGroupsResponse>(url, { customHeaders: headers });
  return response.ok ? handleApiSuccess(response.result.deliveredOrderGroupSummaries ?? []) : response;
}

export async function getRequestCreditOrderGroupForSingleOrder(
  orderId: string,
  onlyThisOrder = false,
): Promise<APIResponse<OrderGroup | null>> {
  const response = await queryRequest<DeliveredOrderGroupsResponse>(`${API}/v3/orders/order-groups-info`, {
    orderIds: [orderId],
  });
  if (!response.ok) return response;
  const group = response.result.deliveredOrderGroupSummaries?.[0];
  if (!group) return handleApiSuccess(null);
  return handleApiSuccess({ ...group, orders: group.orders?.filter(({ id }) => !onlyThisOrder || id === orderId) });
}

const lookAtOrder = <Result>(orderId: string, read: (order: Order) => Result) =>
  lookIn(getRequestCreditOrderGroupForSingleOrder(orderId, true), (group) => {
    const order = group?.orders?.[0];
    return order && read(order);
  });
