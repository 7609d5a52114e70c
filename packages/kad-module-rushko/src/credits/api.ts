import type {
  ClaimReasonsResponse,
  CreditRequestResponse,
  DeliveredOrderGroupsResponse,
  DeliveryNotReceivedResponse,
} from 'kad-contracts/claims';
import type { Success } from 'kad-contracts/common';
import type { OrderGroup } from 'kad-contracts/orders';
import { type APIResponse, handleApiSuccess } from 'kad-engine';
import { envConfig } from '../api/environment';
import { getPhoneInfo } from '../api/phoneInfo';
import { getRequest, postRequest } from '../api/requests';
import { path } from '../api/urls';
import type { CreditRequestItem } from './slice';

const API = `${envConfig.ORDERS_API_URL}/api`;

export const getClaimReasons = (orderId: string, orderItemId: string, showInApp: boolean) =>
  postRequest<ClaimReasonsResponse>(`${API}/v1/order-issues-v2`, {
    orderId,
    orderItemId,
    platformType: 'customer-app',
    showInApp,
  });

export const submitCreditRequest = (orderId: string, items: CreditRequestItem[], additionalIssue?: string) =>
  postRequest<CreditRequestResponse>(API + path`/v1/orders/${orderId}/issues`, {
    phoneInfo: getPhoneInfo(),
    additionalIssue: additionalIssue || null,
    issues: items.map(({ selectedCreditRequestReason: reason, orderItem, creditQuantity }) => ({
      issueId: reason?.id,
      orderItemId: orderItem.id,
      quantity: creditQuantity,
    })),
  });

/** Null when there is nothing to send. */
export async function submitCreditRequestUserfeedback(orderId: string, items: CreditRequestItem[]) {
  if (!orderId || !items.length) return null;
  const issues = items.map(({ selectedCreditRequestReason: reason, orderItem }) => ({
    customerFeedback: reason?.name,
    orderItemId: orderItem.id,
  }));
  return postRequest<Success>(API + path`/v3/issues/${orderId}/feedback`, { issues });
}

/** Null when there is nothing to send. */
export async function uploadDamagedProductsImages(orderId: string, issuesImages: object[]) {
  if (!orderId || !issuesImages.length) return null;
  return postRequest(API + path`/v3/orders/${orderId}/issues/image-upload`, { issuesImages });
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
  const response = await postRequest<DeliveredOrderGroupsResponse>(`${API}/v3/orders/order-groups-info`, {
    orderIds: [orderId],
  });
  if (!response.ok) return response;
  const group = response.result.deliveredOrderGroupSummaries?.[0];
  if (!group) return handleApiSuccess(null);
  return handleApiSuccess({ ...group, orders: group.orders?.filter(({ id }) => !onlyThisOrder || id === orderId) });
}
