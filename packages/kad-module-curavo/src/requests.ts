import { type APICall, bearer, getStore, handleApiError, makeApiCall } from 'kad-engine';
import { settings } from 'kad-platform/settings';
import { MODULE_ID } from './constants';

export const PHARMACY_BASE_URL = settings.services.pharmacy;
export const AUTH_BASE_URL = settings.services.customer;

export const PHARMACY_PROFILE_V1_BASE_URL = 'api/v1/pharmacy/profiles';
export const PHARMACY_DOCUMENT_V1_BASE_URL = 'api/v1/pharmacy/documents';
export const PHARMACY_SCRIPT_V1_BASE_URL = 'api/v1/pharmacy/scripts';

export type RequestOptions = Pick<APICall, 'signal'>;

const getHeaderParams = () => ({
  accept: 'application/json',
  'Content-Type': 'application/json',
  Authorization: bearer(getStore()?.getState().tokens.accessToken),
});

export const pharmacyRequest = <Reply = unknown>(
  method: APICall['method'],
  url: string,
  options: Pick<APICall, 'data' | 'signal' | 'timeout'> = {},
) => makeApiCall<Reply>({ moduleId: MODULE_ID, method, url, headers: getHeaderParams(), ...options });

/** Asks a question by POST. It changes nothing. */
export const pharmacyQuery = <Reply>(url: string, data: object) => pharmacyRequest<Reply>('POST', url, { data });

/** An empty id would address the whole collection. */
export const noId = async () => handleApiError({ message: 'The id is missing', code: 'ERR_NOT_SENT' });
