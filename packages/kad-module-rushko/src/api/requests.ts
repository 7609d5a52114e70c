import { type APICall, type APIResponse, makeApiCall } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { getApiHeaderParams, type Headers } from './headers';

interface Options extends Pick<APICall, 'signal' | 'customHeaders'> {
  /** Over the package's own. */
  headers?: Headers;
}

// Calls of the delivery services, with the package's headers as they are at that moment.

export const getRequest = <Result>(url: string, options?: Options) => send<Result>({ method: 'GET', url }, options);

export const postRequest = <Result>(url: string, data?: unknown, options?: Options) =>
  send<Result>({ method: 'POST', url, data }, options);

export const putRequest = <Result>(url: string, data?: unknown, options?: Options) =>
  send<Result>({ method: 'PUT', url, data }, options);

export const patchRequest = <Result>(url: string, data?: unknown, options?: Options) =>
  send<Result>({ method: 'PATCH', url, data }, options);

export const deleteRequest = <Result>(url: string, { headers, ...options }: Options = {}) =>
  send<Result>({ method: 'DELETE', url }, { ...options, headers: { 'Content-Type': 'application/json', ...headers } });

function send<Result>(
  call: Pick<APICall, 'method' | 'url' | 'data'>,
  { headers, ...options }: Options = {},
): Promise<APIResponse<Result>> {
  const { email, ...own } = getApiHeaderParams();
  return makeApiCall<Result>({
    ...call,
    ...options,
    moduleId: MODULE_ID,
    // A customer record without an e-mail address leaves the one that the engine sends.
    headers: { ...own, ...(email ? { email } : {}), ...headers },
  });
}

/** An aborted call isn't a failed one: whoever aborted it wants to hear no more of it. */
export function isRequestCanceled(error: unknown): boolean {
  if (typeof error !== 'object' || error === null) return false;
  const { name, code, message } = error as { name?: unknown; code?: unknown; message?: unknown };
  return name === 'CanceledError' || code === 'ERR_CANCELED' || message === 'canceled';
}
