import { getErrorMessage } from 'kad-platform/crash-reporting';
import { HttpError, type HttpResponse } from 'kad-platform/http';
import { getDefaultHeaders, mapCustomHeaders } from './headers';
import { sendRecorded, withMetadata } from './inspector';
import { handleApiError, handleApiSuccess, timedOut } from './results';
import type { APICall, APIResponse, ApiErrorBody, ApiFailure } from './types';

interface Way {
  withCustomerId: boolean;
  send: (request: APICall) => Promise<HttpResponse>;
}

/** What all service calls share: the headers that go out with them, and one form for whatever comes back. */
export function sendCall<Result>(request: APICall, way: Way): Promise<APIResponse<Result>> {
  return sendRecorded((call) => answerTo(call, way), request) as Promise<APIResponse<Result>>;
}

async function answerTo(request: APICall, { withCustomerId, send }: Way): Promise<APIResponse> {
  if (!request.moduleId) return withMetadata(handleApiError({ message: 'moduleID is required' }));
  try {
    request.headers = {
      ...(await getDefaultHeaders(request.url, withCustomerId)),
      ...request.headers,
      ...mapCustomHeaders(request.customHeaders),
    };
    const response = await send(request);
    return withMetadata(handleApiSuccess(bodyOf(response, request)), response);
  } catch (failure) {
    if (isTimeout(failure)) return withMetadata(timedOut());
    return withMetadata(handleApiError(failureOf(failure, request)), responseOf(failure));
  }
}

export const isTimeout = (failure: unknown) => failure instanceof HttpError && failure.code === 'ERR_TIMEOUT';

const responseOf = (failure: unknown) => (failure instanceof HttpError ? failure.response : undefined);

/** Texts and event streams come as they are; of everything else callers get a record, a list keyed by position. */
function bodyOf({ headers, data }: HttpResponse, { responseType }: APICall): unknown {
  const isText = responseType === 'text' || headers['content-type']?.toLowerCase().includes('text/event-stream');
  return isText ? data : Object.assign({}, data);
}

/** Cut down on purpose: the request's own headers and body hold tokens. */
function failureOf(failure: unknown, { method }: APICall): ApiFailure {
  if (!(failure instanceof HttpError)) return { message: getErrorMessage(failure) };
  const { message, code, response } = failure;
  return {
    message,
    code,
    status: response?.status,
    config: { method },
    response: response && { ...response, data: errorBodyOf(response) },
  };
}

const TEXTS = ['exception', 'message', 'error', 'detail'];

/** Callers search and show these fields, so one that is no text is left out. */
function errorBodyOf({ data }: HttpResponse): ApiErrorBody | undefined {
  if (typeof data !== 'object' || data === null) return undefined;
  return Object.fromEntries(
    Object.entries(data).filter(([name, value]) => !TEXTS.includes(name) || typeof value === 'string'),
  );
}
