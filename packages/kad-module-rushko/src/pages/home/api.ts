/*
 * Requests for the pages service: merchandised screens, in-app popups and sponsored lists. The
 * methods build the address, encoding the ids they put into it, and leave sending to the shared
 * request helpers.
 */
import type { StoreContext } from 'kad-contracts/catalogue';
import type { PageResponse, PopUpsResponse, SponsoredListResponse } from 'kad-contracts/pages';
import { fireAndForget } from 'kad-engine';
import { envConfig } from '../../api/environment';
import { getRequest, post, queryRequest } from '../../api/requests';

const BASE_URL = envConfig.PAGES_BASE_URL;
const encode = encodeURIComponent;

/**
 * `page` and `pageSize` go into the query string, while the remaining fields are handed over as
 * the request itself.
 */
interface PageRequest {
  storeContexts: StoreContext[];
  screenId?: string;
  banner?: string;
  /** From 1. */
  page?: number;
  pageSize?: number;
}

export const pagesApi = {
  /** Without a `screenId`, the banner's home page. */
  getMerchandisedScreen: (
    { page = 1, pageSize = 25, ...request }: PageRequest,
    { signal }: { signal?: AbortSignal } = {},
  ) =>
    queryRequest<PageResponse>(
      `${BASE_URL}/api/v2/${getPageEndpoint(request.screenId)}?pageNumber=${page}&pageSize=${pageSize}`,
      request,
      { signal },
    ),

  // The template joins the encoded store ids with commas, so `a` and `b` become `storeIds=a,b`;
  // the commas themselves stay unencoded.
  getUserDefinedInAppPopup: (userId: string, deviceId: string, storeIds: string[]) =>
    getRequest<PopUpsResponse>(
      `${BASE_URL}/api/v2/popup/user/${encode(userId)}/device/${encode(deviceId)}/active?storeIds=${storeIds.map(encode)}`,
    ),

  // Wrapped in `fireAndForget`, so closing a popup needn't wait for the answer.
  setPopupAsViewed: (popUpId: string, deviceId: string, userId: string) =>
    fireAndForget(post(`${BASE_URL}/api/v1/popup/viewed-save`, { popUpId, deviceId, userId })),

  getSponsoredListById: (listId: string) =>
    getRequest<SponsoredListResponse>(`${BASE_URL}/api/v1/lists/${encode(listId)}`),
};

/**
 * An empty `screenId` counts as none and gives the home page. It runs only when a request is made,
 * so it may be declared after `pagesApi`.
 */
export const getPageEndpoint = (screenId?: string) => (screenId ? 'app-screen-view' : 'app-home-screen-view');
