import { type APICall, makeApiCall, makeQueryCall, writeCall } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { getApiHeaderParams } from './headers';

export interface RequestOptions extends Pick<APICall, 'signal' | 'timeout'> {
  /** Header name to value, laid over the package's headers. */
  customHeaders?: APICall['headers'];
  /** Header source to header name: the engine supplies the value. */
  apiCustomHeaders?: APICall['customHeaders'];
}

type WriteOptions = Omit<RequestOptions, 'signal'>;

// Calls of the delivery services, with the package's headers as they are at that moment.

export const getRequest = <Reply>(url: string, options?: RequestOptions) =>
  makeApiCall<Reply>(callTo('GET', url, undefined, options));

/** Asks a question whose details do not fit into an address. It changes nothing. */
export const queryRequest = <Reply>(url: string, data?: unknown, options?: RequestOptions) =>
  makeQueryCall<Reply>(callTo('POST', url, data, options));

// Changes. `defineWrite` and `fireAndForget` send them.

export const post = <Reply>(url: string, data: unknown = {}, options?: WriteOptions) =>
  writeCall<Reply>(callTo('POST', url, data, options));

export const put = <Reply>(url: string, data: unknown = {}, options?: WriteOptions) =>
  writeCall<Reply>(callTo('PUT', url, data, options));

export const patch = <Reply>(url: string, data: unknown, options?: WriteOptions) =>
  writeCall<Reply>(callTo('PATCH', url, data, options));

export const del = <Reply>(url: string, options?: WriteOptions) =>
  writeCall<Reply>(callTo('DELETE', url, undefined, options));

/** For the services that change something by GET. */
export const changeByGet = <Reply>(url: string) => writeCall<Reply>(callTo('GET', url, undefined));

function callTo<Method extends APICall['method']>(
  method: Method,
  url: string,
  data: unknown,
  { customHeaders, apiCustomHeaders, signal, timeout }: RequestOptions = {},
): APICall & { method: Method } {
  const { email, ...packageHeaders } = getApiHeaderParams();
  return {
    method,
    url,
    data,
    moduleId: MODULE_ID,
    headers: {
      ...packageHeaders,
      // Without an e-mail address in the customer record, the engine's default header stays.
      ...(email && { email }),
      ...(method === 'DELETE' && { 'Content-Type': 'application/json' }),
      ...customHeaders,
    },
    customHeaders: apiCustomHeaders,
    signal,
    timeout,
  };
}
