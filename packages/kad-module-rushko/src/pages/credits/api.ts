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
import { type APIResponse, handleApiSuccess, logger } from 'kad-engine';
import { envConfig } from '../../api/environment';
import { getPhoneInfo } from '../../api/phoneInfo';
import { getRequest, postRequest, queryRequest } from '../../api/requests';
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

export const submitCreditRequest = (orderId: string, issues: CreditIssue[]) =>
  postRequest<CreditRequestResponse>(API + path`/v1/orders/${orderId}/issues`, {
    phoneInfo: getPhoneInfo(),
    additionalIssue: null,
    issues,
  });

export const submitCreditRequestUserfeedback = (orderId: string, issues: FeedbackIssue[]) =>
  postRequest<Success>(API + path`/v3/issues/${orderId}/feedback`, { issues });

/** A failed upload does not stop the claim that follows it. */
export async function uploadDamagedProductsImages(orderId: string, issuesImages: IssuePhoto[]) {
  if (!issuesImages.length) return;
  const url = API + path`/v3/orders/${orderId}/issues/image-upload`;
  const { ok, error, warning } = await postRequest(url, { issuesImages }, { timeout: PHOTO_UPLOAD_TIMEOUT_MS });
  if (!ok) logger.warn('Photo upload failed', { errorMessage: error?.message ?? warning, status: error?.status });
}

export const setOrderToDeliveryNotReceived = (orderId: string) =>
  postRequest<DeliveryNotReceivedResponse>(API + path`/v1/orders/${orderId}/delivery-not-received`, {});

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

/** Looks for a claim whose answer was lost: `read` returns what the order shows of it, or null. */
export async function lookAtOrder<Result>(
  orderId: string,
  read: (order: Order) => Result | null,
): Promise<APIResponse<Result | null>> {
  const response = await getRequestCreditOrderGroupForSingleOrder(orderId, true);
  if (!response.ok) return response;
  const order = response.result?.orders?.[0];
  return handleApiSuccess(order ? read(order) : null);
}
