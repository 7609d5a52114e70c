/*
 * Fetches the stores around a point, one store's details and its leaflets, all through one helper
 * for address and headers.
 */
import type { PamphletsResponse, Store, StoreResponse, StoresResponse } from 'kad-contracts/stores';
import { makeApiCall } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { gatewayHeaders, STORES } from '../services';

const RADIUS_METRES = 10_000;

/**
 * Builds the headers on each call, so a renewed token is picked up.
 */
const get = <Reply>(path: string) =>
  makeApiCall<Reply>({ method: 'GET', url: STORES + path, headers: gatewayHeaders(), moduleId: MODULE_ID });

export const StoresApi = {
  /** `geopoint` is "latitude,longitude". */
  getStores: (geopoint: string) => get<StoresResponse>(`/stores?geopoint=${geopoint}&radius=${RADIUS_METRES}`),

  // Escaped, because the identifier becomes part of the path.
  getStoreDetails: (identifier: Store['identifier']) => get<StoreResponse>(`/stores/${encodeURIComponent(identifier)}`),

  getStoreLeaflets: (identifier: Store['identifier']) =>
    get<PamphletsResponse>(`/pamphlets?storeIdentifier=${encodeURIComponent(identifier)}`),
};
