import { type APICall, bearer, getStore, makeApiCall, makeQueryCall, notSent, writeCall } from 'kad-engine';
import { settings } from 'kad-platform/settings';
import { MODULE_ID } from './constants';

export const PHARMACY_BASE_URL = settings.services.pharmacy;
export const AUTH_BASE_URL = settings.services.customer;

export const PHARMACY_PROFILE_V1_BASE_URL = 'api/v1/pharmacy/profiles';
export const PHARMACY_DOCUMENT_V1_BASE_URL = 'api/v1/pharmacy/documents';
export const PHARMACY_SCRIPT_V1_BASE_URL = 'api/v1/pharmacy/scripts';

export type RequestOptions = Pick<APICall, 'signal'>;

const callTo = (url: string, options: Pick<APICall, 'method' | 'data' | 'signal' | 'timeout'> = {}): APICall => ({
  moduleId: MODULE_ID,
  url,
  headers: {
    accept: 'application/json',
    'Content-Type': 'application/json',
    Authorization: bearer(getStore()?.getState().tokens.accessToken),
  },
  ...options,
});

export const pharmacyRequest = <Reply = unknown>(url: string, options?: RequestOptions) =>
  makeApiCall<Reply>({ ...callTo(url, options), method: 'GET' });

/** Asks a question by POST. It changes nothing. */
export const pharmacyQuery = <Reply>(url: string, data: object) => makeQueryCall<Reply>(callTo(url, { data }));

/** A change, for `defineWrite`. */
export const pharmacyWrite = <Reply = unknown>(
  method: APICall['method'],
  url: string,
  data?: object,
  options?: Pick<APICall, 'timeout'>,
) => writeCall<Reply>(callTo(url, { method, data, ...options }));

/** An empty id would address the whole collection. */
export const noId = () => notSent('The id is missing');
