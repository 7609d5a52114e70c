import { getErrorMessage } from 'kad-platform/crash-reporting';
import { HttpError, type HttpRequest, type HttpResponse, sendRequest } from 'kad-platform/http';
import {
  getCustomerHeaders,
  getDeviceHeaders,
  isForMaps,
  mapCustomHeaders,
  requireCredentials,
  resolveHeaders,
} from './headers';
import { sendRecorded, withMetadata } from './inspector';
import { registerRequest, unregisterRequest } from './requestRegistry';
import { canceled, handleApiError, handleApiSuccess, timedOut } from './results';
import type { APICall, APIResponse, ApiErrorBody, ApiFailure, ResponseBody } from './types';

interface Transport {
  withCustomerId?: boolean;
  /** Awaited before the headers are resolved. */
  waitUntilReady?: () => Promise<void>;
  /** The last change to the complete request. */
  prepare?: (request: HttpRequest) => Promise<HttpRequest>;
  send?: (request: HttpRequest) => Promise<HttpResponse>;
}

/**
 * The core of every service call: default headers, cancellation and the response object. A call belongs to the sign-in
 * under which it began, and resolves as canceled at the sign-out, whatever it is waiting for.
 */
export async function sendCall<Reply>(
  call: APICall,
  { withCustomerId = true, ...transport }: Transport = {},
): Promise<APIResponse<ResponseBody<Reply>>> {
  if (call.signal?.aborted) return canceled();
  const controller = new AbortController();
  const { signal } = controller;
  const abort = () => controller.abort();
  call.signal?.addEventListener('abort', abort);
  if (!call.outlivesSignOut) registerRequest(controller);

  // Read before the first wait: a call that outlives the sign-out must not name the next customer.
  const headers = { ...getCustomerHeaders(call.url, withCustomerId), ...call.headers };
  const aborted = new Promise<APIResponse>((resolve) => signal.addEventListener('abort', () => resolve(canceled())));
  const send = (request: APICall) => Promise.race([aborted, execute(request, transport)]);
  const response = await sendRecorded(send, { ...call, headers, signal });

  call.signal?.removeEventListener('abort', abort);
  unregisterRequest(controller);
  return signal.aborted ? canceled() : (response as APIResponse<ResponseBody<Reply>>);
}

async function execute(call: APICall, { waitUntilReady, prepare, send = sendRequest }: Transport) {
  if (!call.moduleId) return withMetadata(handleApiError({ message: 'moduleID is required' }));
  let request: HttpRequest | undefined;
  try {
    await waitUntilReady?.();
    const headers = {
      ...(!isForMaps(call.url) && (await getDeviceHeaders())),
      ...(await resolveHeaders(call.headers)),
      ...mapCustomHeaders(call.customHeaders),
    };
    if (call.signal?.aborted) return canceled();
    requireCredentials(headers);
    request = (await prepare?.({ ...call, headers })) ?? { ...call, headers };
    const response = await send(request);
    return withMetadata(handleApiSuccess(bodyOf(response, call)), { ...response, requestHeaders: request.headers });
  } catch (failure) {
    const response = failure instanceof HttpError ? failure.response : undefined;
    const result = isTimeout(failure) ? timedOut() : handleApiError(failureOf(failure, call));
    return withMetadata(result, { ...response, requestHeaders: request?.headers });
  }
}

export const isTimeout = (failure: unknown) => failure instanceof HttpError && failure.code === 'ERR_TIMEOUT';

/** Texts and event streams stay as they are; everything else becomes an object, a list keyed by position. */
function bodyOf({ headers, data }: HttpResponse, { responseType }: APICall): unknown {
  const isText = responseType === 'text' || headers['content-type']?.toLowerCase().includes('text/event-stream');
  return isText ? data : Object.assign({}, data);
}

/** Keeps the whole response, and of the request only its method: its headers and body hold tokens. */
function failureOf(failure: unknown, { method }: APICall): ApiFailure {
  if (!(failure instanceof HttpError)) return { message: getErrorMessage(failure) };
  const { message, code, response } = failure;
  return {
    message,
    code,
    status: response?.status,
    config: { method },
    response: response && { ...response, ...errorBodyOf(response.data) },
  };
}

function errorBodyOf(body: unknown) {
  if (typeof body === 'object' && body !== null) return { data: body as ApiErrorBody };
  return { data: undefined, text: String(body ?? '') };
}
