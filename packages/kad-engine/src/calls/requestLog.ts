/*
 * Wraps the sending of requests with logs, breadcrumbs and crash reports. `withBreadcrumbs`
 * surrounds a whole call, `sendLogged` records a single attempt, and `giveUp` reports a failure as
 * final. None of them swallows a failure: each throws the same one on, so that the caller can
 * still judge it.
 */
import { addBreadcrumb, captureException, getErrorMessage } from 'kad-platform/crash-reporting';
import { HttpError, type HttpRequest, type HttpResponse, sendRequest } from 'kad-platform/http';
import { logger } from '../diagnostics/logger';
import { scrubSensitiveString } from '../diagnostics/scrub';
import { isRequestCanceled } from './results';
import { isTimeout } from './sendCall';

export const category = 'auth/interceptor';

type Send = (request: HttpRequest) => Promise<HttpResponse>;

/** Marks the start and the end of a whole call, however often it is sent. */
export const withBreadcrumbs =
  (send: Send): Send =>
  async (request) => {
    // Addresses are scrubbed before they are recorded, since they can hold tokens, as the refresh
    // address in `ConfigApi` does.
    const data = { url: scrubSensitiveString(request.url), method: request.method };
    addBreadcrumb('Making API call', 'auth', data);
    try {
      const response = await send(request);
      addBreadcrumb('API call succeeded', 'auth', data);
      return response;
    } catch (failure) {
      // Only a time-out is reported from here; other failures pass through without a closing
      // breadcrumb.
      if (isTimeout(failure)) {
        addBreadcrumb('API call timed out', 'api', data);
        captureException(new Error('Auth API timed out'));
      }
      throw failure;
    }
  };

export const sendLogged: Send = async (request) => {
  try {
    const response = await sendRequest(request);
    logWithBreadcrumb('info', 'Interceptor: API call succeeded', { ...originOf(request), status: response.status });
    return response;
  } catch (failure) {
    // A canceled call is not logged as an error, but is still thrown so that the waiting code
    // ends.
    if (!isRequestCanceled(failure)) {
      const status = statusOf(failure);
      const details = { ...originOf(request), ...(status && { status }), errorMessage: getErrorMessage(failure) };
      logWithBreadcrumb('error', 'Interceptor: API call failed', details);
    }
    throw failure;
  }
};

/**
 * A final failure is logged twice: as an attempt by `sendLogged`, then as not retryable by
 * `giveUp`. As `giveUp` never returns, the result is still a plain response.
 */
export const sendWithoutRetry: Send = (request) => sendLogged(request).catch((failure) => giveUp(request, failure));

/** Reports a failure that no resend follows, and throws it on. */
export function giveUp(request: HttpRequest, failure: unknown): never {
  if (isRequestCanceled(failure)) throw failure;
  const status = statusOf(failure);
  logger.error('Interceptor: Non-retryable auth API error', {
    category,
    errorMessage: getErrorMessage(failure),
    ...(status && { errorCode: status }),
  });
  // Gives texts such as "Auth API failed: GET 401", or "GET network" when no response arrived.
  captureException(new Error(`Auth API failed: ${methodOf(request)} ${status ?? 'network'}`));
  throw failure;
}

export function logWithBreadcrumb(level: 'info' | 'error', message: string, data: Record<string, unknown>) {
  addBreadcrumb(message, category, data);
  logger[level](message, { category, ...data });
}

export const statusOf = (failure: unknown) => (failure instanceof HttpError ? failure.response?.status : undefined);

export const methodOf = (request: HttpRequest) => (request.method ?? 'get').toUpperCase();

export const originOf = (request: HttpRequest) => ({
  originUrl: scrubSensitiveString(request.url),
  originMethod: request.method ?? '',
});
