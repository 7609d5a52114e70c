import type { StoreContext } from 'kad-contracts/catalogue';
import type { ServiceOption } from 'kad-contracts/common';
import type {
  CancelReturnResponse,
  CollectionSlotsResponse,
  RefundMethod,
  ReturnableOrderGroupsResponse,
  ReturnGroupsResponse,
  ReturnOrderGroupDetails,
  ReturnSubmission,
  ReturnTrackingResponse,
  ReturnWithDetails,
  SlotValidationResponse,
  SubmitReturnResponse,
} from 'kad-contracts/returns';
import { fireAndForget } from 'kad-engine';
import { envConfig } from '../../api/environment';
import { getRequest, patchRequest, post, postRequest, queryRequest } from '../../api/requests';
import { path, query } from '../../api/urls';
import { PHOTO_UPLOAD_TIMEOUT_MS } from '../../constants';

const RETURNABLE = `${envConfig.ORDERS_API_URL}/api/v1/returns`;
const COLLECTIONS = `${envConfig.CAPACITY_BASE_URL}/api/v1/collections`;
const RETURNS = `${envConfig.RETURN_BASE_URL}/api/v1/returns`;
const RETURN_GROUPS = `${envConfig.RETURN_BASE_URL}/api/v1/return-groups`;

/** Pages count from 0. */
export const fetchOrdersGroups = (page: number, signal?: AbortSignal) =>
  getRequest<ReturnableOrderGroupsResponse>(`${RETURNABLE}/order-groups${query({ page })}`, { signal });

export const searchOrderGroups = (page: number, searchTerm: string, signal?: AbortSignal) =>
  getRequest<ReturnableOrderGroupsResponse>(`${RETURNABLE}/order-groups/search${query({ page, searchTerm })}`, {
    signal,
  });

export const fetchOrderGroupDetails = (orderGroupId: string, storeContexts: StoreContext[]) =>
  queryRequest<ReturnOrderGroupDetails>(RETURNABLE + path`/order-group/${orderGroupId}`, { storeContexts });

/** `storeIDs` are joined by commas. */
export const fetchAvailableDeliverySlots = (serviceOptionID: ServiceOption, storeIDs: string) =>
  getRequest<CollectionSlotsResponse>(
    `${COLLECTIONS}/collection-slots${query({ serviceOptionID, availableSlotsOnly: true, storeIDs })}`,
  );

/** `slot` is the hour, `id` that of the capacity. */
export const fetchValidateAvailableDeliverySlot = (slot: number, id: string) =>
  queryRequest<SlotValidationResponse>(
    `${COLLECTIONS}/validate`,
    { slot, id },
    { customHeaders: { 'Content-Type': 'application/json' } },
  );

export function submitReturn(submission: ReturnSubmission) {
  const hasPhotos = submission.returnItems.some(({ images }) => images.length > 0);
  const timeout = hasPhotos ? PHOTO_UPLOAD_TIMEOUT_MS : undefined;
  return postRequest<SubmitReturnResponse>(`${RETURNS}/submit`, submission, { timeout });
}

export const fetchReturnCollectionByReturnId = (id: string) =>
  getRequest<ReturnWithDetails>(`${RETURNS}/app/by-id${query({ id })}`);

export const fetchReturnTrackingStatus = (id: string) =>
  getRequest<ReturnTrackingResponse>(`${RETURNS}/app/track${query({ id })}`);

export const updateRefundMethod = (returnId: string, method: RefundMethod) =>
  patchRequest(`${RETURNS}/app/refund-method`, { returnId, method });

export const updateContactNumber = (returnId: string, mobile: string) =>
  patchRequest(`${RETURNS}/app/contact-number`, { returnId, mobile });

export const updateCollectionNote = (returnId: string, note: string) =>
  patchRequest(`${RETURNS}/app/collection-note`, { returnId, note });

/** Pages count from 1. */
export const fetchReturnCollections = (page: number, activeOnly = false) =>
  getRequest<ReturnGroupsResponse>(`${RETURN_GROUPS}/app/user${query({ activeOnly, page })}`);

export const acknowledgeReturnPeekabooDone = (returnGroupId: string) =>
  fireAndForget(post(`${RETURN_GROUPS}/app/peekaboo/done`, { returnGroupId }));

export const cancelReturn = (returnId: string) => postRequest<CancelReturnResponse>(`${RETURNS}/cancel`, { returnId });
