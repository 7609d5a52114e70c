import type { StoreContext } from 'kad-contracts/catalogue';
import type { ServiceOption } from 'kad-contracts/common';
import type {
  CancelReturnResponse,
  CollectionSlotsResponse,
  RefundMethod,
  ReturnableOrderGroupsResponse,
  ReturnDetails,
  ReturnGroup,
  ReturnGroupsResponse,
  ReturnOrderGroupDetails,
  ReturnSubmission,
  ReturnTrackingResponse,
  ReturnWithDetails,
  SlotValidationResponse,
  SubmitReturnResponse,
} from 'kad-contracts/returns';
import { type APIResponse, defineWrite, fireAndForget, handleApiSuccess, lookIn, notSent } from 'kad-engine';
import { envConfig } from '../../api/environment';
import { getRequest, patch, post, queryRequest } from '../../api/requests';
import { path, query } from '../../api/urls';
import { PHOTO_UPLOAD_TIMEOUT_MS } from '../../constants';
import { ReturnValidationErrorType } from './constants';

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

/** A check that fails counts as a slot that is gone. */
export async function isSlotAvailable({ id: slot, capacityId: id }: ReturnBooking['slot']) {
  const { result } = await queryRequest<SlotValidationResponse>(
    `${COLLECTIONS}/validate`,
    { slot, id },
    { customHeaders: { 'Content-Type': 'application/json' } },
  );
  return result?.isValid === true;
}

export interface ReturnBooking {
  submission: ReturnSubmission;
  /** Of the same items. A booked return names its products only. */
  productIds: string[];
  /** When the driver comes: the hour, and the capacity's id. */
  slot: { id: number; capacityId: string };
}

export const submitReturn = defineWrite({
  subject: ({ submission }: ReturnBooking) => submission.orderGroupId,
  // Not before an earlier booking has been looked for: it may itself have filled the hour.
  prepare: async ({ slot }) =>
    (await isSlotAvailable(slot)) ? undefined : notSent(ReturnValidationErrorType.INVALID_TIME_SLOT),
  send({ submission }) {
    const hasPhotos = submission.returnItems.some(({ images }) => images.length > 0);
    const timeout = hasPhotos ? PHOTO_UPLOAD_TIMEOUT_MS : undefined;
    return post<SubmitReturnResponse>(`${RETURNS}/submit`, submission, { timeout });
  },
  rememberedAs: 'submitReturn',
  list: () => lookIn(fetchReturnCollections(1), groupsOf),
  find: findBooking,
});

async function findBooking(
  { submission, productIds }: ReturnBooking,
  added: ReturnGroup[],
): Promise<APIResponse<SubmitReturnResponse | null>> {
  const standing = added.filter(
    ({ profileReturns = [] }) => !profileReturns.some(({ cancelledTimestamp }) => cancelledTimestamp),
  );
  for (const { profileReturns = [] } of standing) {
    const returnIds = profileReturns.map(({ id }) => id);
    const answers = await Promise.all(returnIds.map(fetchReturnCollectionByReturnId));
    const failed = answers.find(({ ok }) => !ok);
    if (failed && !failed.ok) return failed;
    const booked = answers.flatMap(({ result }) =>
      result?.return?.orderGroupId === submission.orderGroupId ? (result.return.returnItems ?? []) : [],
    );
    if (listOf(booked.map(({ product }) => product?.id)) === listOf(productIds))
      return handleApiSuccess({ success: true, returnIds });
  }
  return handleApiSuccess(null);
}

const listOf = (ids: (string | undefined)[]) => [...ids].sort().join();

export const fetchReturnCollectionByReturnId = (id: string) =>
  getRequest<ReturnWithDetails>(`${RETURNS}/app/by-id${query({ id })}`);

export const fetchReturnTrackingStatus = (id: string) =>
  getRequest<ReturnTrackingResponse>(`${RETURNS}/app/track${query({ id })}`);

const isSoOnReturn = (returnId: string, judge: (details: ReturnDetails) => boolean) =>
  lookIn(fetchReturnCollectionByReturnId(returnId), (reply) => reply.return && judge(reply.return));

export const updateRefundMethod = defineWrite({
  subject: ({ returnId }: { returnId: string; method: RefundMethod }) => returnId,
  send: (change) => patch(`${RETURNS}/app/refund-method`, change),
  look: ({ returnId, method }) => isSoOnReturn(returnId, ({ refundMethod }) => refundMethod === method),
});

export const updateContactNumber = defineWrite({
  subject: ({ returnId }: { returnId: string; mobile: string }) => returnId,
  send: (change) => patch(`${RETURNS}/app/contact-number`, change),
  look: ({ returnId, mobile }) => isSoOnReturn(returnId, ({ contactNumber }) => contactNumber === mobile),
});

export const updateCollectionNote = defineWrite({
  subject: ({ returnId }: { returnId: string; note: string }) => returnId,
  send: (change) => patch(`${RETURNS}/app/collection-note`, change),
  look: ({ returnId, note }) => isSoOnReturn(returnId, ({ collectionNote }) => (collectionNote ?? '') === note),
});

/** Pages count from 1. */
export const fetchReturnCollections = (page: number, activeOnly = false) =>
  getRequest<ReturnGroupsResponse>(`${RETURN_GROUPS}/app/user${query({ activeOnly, page })}`);

export function groupsOf(reply: ReturnGroupsResponse | null) {
  const { inProgressReturnGroups = [], completedReturnGroups = [] } = reply?.returns ?? {};
  return [...inProgressReturnGroups, ...completedReturnGroups].map((group) => ({ ...group, id: group.returnGroupId }));
}

export const acknowledgeReturnPeekabooDone = (returnGroupId: string) =>
  fireAndForget(post(`${RETURN_GROUPS}/app/peekaboo/done`, { returnGroupId }));

export const cancelReturn = defineWrite({
  subject: (returnId: string) => returnId,
  send: (returnId) => post<CancelReturnResponse>(`${RETURNS}/cancel`, { returnId }),
  rememberedAs: 'cancelReturn',
  look: (returnId) =>
    lookIn(
      fetchReturnTrackingStatus(returnId),
      ({ item }) => item?.currentStatus?.statusCode === 'cancelled' && { success: true },
    ),
});
