import { type APICall, makeApiCall } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { getApiHeaderParams } from './headers';

export interface RequestOptions extends Pick<APICall, 'signal' | 'timeout'> {
  /** Header name to value, laid over the package's headers. */
  customHeaders?: APICall['headers'];
  /** Header source to header name: the engine supplies the value. */
  apiCustomHeaders?: APICall['customHeaders'];
}

// Calls of the delivery services, with the package's headers as they are at that moment.

export const getRequest = <Reply>(url: string, options?: RequestOptions) =>
  send<Reply>({ method: 'GET', url }, options);

export const postRequest = <Reply>(url: string, data?: unknown, options?: RequestOptions) =>
  send<Reply>({ method: 'POST', url, data }, options);

export const putRequest = <Reply>(url: string, data?: unknown, options?: RequestOptions) =>
  send<Reply>({ method: 'PUT', url, data }, options);

export const patchRequest = <Reply>(url: string, data?: unknown, options?: RequestOptions) =>
  send<Reply>({ method: 'PATCH', url, data }, options);

export const deleteRequest = <Reply>(url: string, options?: RequestOptions) =>
  send<Reply>({ method: 'DELETE', url, headers: { 'Content-Type': 'application/json' } }, options);

function send<Reply>(
  call: Pick<APICall, 'method' | 'url' | 'data' | 'headers'>,
  { customHeaders, apiCustomHeaders, signal, timeout }: RequestOptions = {},
) {
  const { email, ...packageHeaders } = getApiHeaderParams();
  return makeApiCall<Reply>({
    ...call,
    moduleId: MODULE_ID,
    // Without an e-mail address in the customer record, the engine's default header stays.
    headers: { ...packageHeaders, ...(email && { email }), ...call.headers, ...customHeaders },
    customHeaders: apiCustomHeaders,
    signal,
    timeout,
  });
}
