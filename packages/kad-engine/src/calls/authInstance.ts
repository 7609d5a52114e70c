import { addBreadcrumb, captureException, getErrorMessage } from 'kad-platform/crash-reporting';
import { HttpError, type HttpRequest, type HttpResponse, sendRequest } from 'kad-platform/http';
import { logger } from '../diagnostics/logger';
import { scrubSensitiveString } from '../diagnostics/scrub';
import { getStore } from '../store/holder';
import { AppConfigApi } from './AppConfigApi';
import { CLIENT_TOKEN_URL } from './endpoints';
import { registerRequest, unregisterRequest } from './requestRegistry';

const category = 'auth/interceptor';
const NETWORK_RETRY_DELAY_MS = 1500;

/**
 * Sends a request with the customer's current token. Each request is sent at most twice: after a refresh of the tokens
 * when the server no longer knows them (it then answers 400 or 404), or when a GET got no answer at all.
 */
export async function authInstance(request: HttpRequest): Promise<HttpResponse> {
  try {
    return await sendOnce(request);
  } catch (failure) {
    const status = statusOf(failure);
    if (isLostGet(request, failure)) {
      await new Promise((resolve) => setTimeout(resolve, NETWORK_RETRY_DELAY_MS));
    } else if ((status === 400 || status === 404) && request.url !== CLIENT_TOKEN_URL) {
      // The client token is what a refresh itself waits for.
      return refreshAndResend(request, status);
    } else {
      throw reported(request, failure);
    }
  }
  return sendLastTime(request);
}

async function sendOnce(request: HttpRequest): Promise<HttpResponse> {
  // A caller that brought its own signal cancels by itself.
  const controller = request.signal ? undefined : new AbortController();
  if (controller) registerRequest(controller);
  try {
    const response = await sendRequest({ ...withCurrentToken(request), signal: controller?.signal ?? request.signal });
    note('info', 'Interceptor: API call succeeded', { ...origin(request), status: response.status });
    return response;
  } catch (failure) {
    if (!isCancel(failure)) {
      const status = statusOf(failure);
      const details = { ...origin(request), ...(status && { status }), errorMessage: getErrorMessage(failure) };
      note('error', 'Interceptor: API call failed', details);
    }
    throw failure;
  } finally {
    unregisterRequest(controller);
  }
}

async function sendLastTime(request: HttpRequest) {
  try {
    return await sendOnce(request);
  } catch (failure) {
    throw reported(request, failure);
  }
}

async function refreshAndResend(request: HttpRequest, status: number) {
  try {
    const useBFF = await AppConfigApi.isBFFEnabled();
    logger.info('Interceptor: triggering token refresh', { category, ...origin(request), errorCode: status, status });
    addBreadcrumb('Interceptor: Token refresh starting', category, { useBFF });
    await (useBFF ? refreshViaBff() : refreshViaLegacy());
    return await sendLastTime(request);
  } catch (failure) {
    if (!isCancel(failure)) {
      const errorMessage = getErrorMessage(failure, 'unknown');
      note('error', 'Interceptor: Token refresh failed', { errorMessage });
      captureException(new Error(`Auth token refresh failed: ${errorMessage}`));
    }
    throw failure;
  }
}

async function refreshViaBff() {
  logger.info('refreshViaBff: Attempting BFF token refresh', { category });
  if (await getStore()?.getActions().tokens.refreshBFFToken({ isIssuerKnown: true })) {
    logger.info('refreshViaBff: BFF token refresh succeeded, retrying request', { category, willRetry: true });
  } else {
    logger.error('refreshViaBff: BFF token refresh failed, rejecting request', { category });
    throw new Error('BFF token refresh failed');
  }
}

async function refreshViaLegacy() {
  logger.info('refreshViaLegacy: Attempting legacy token refresh', { category });
  if (await getStore()?.getActions().tokens.refreshTokens({ isIssuerKnown: true })) {
    logger.info('refreshViaLegacy: Legacy token refresh succeeded, retrying request', { category });
  } else {
    logger.error('refreshViaLegacy: Legacy token refresh failed, rejecting request', { category });
    throw new Error('Legacy token refresh failed');
  }
}

function withCurrentToken(request: HttpRequest): HttpRequest {
  const token = getStore()?.getState().tokens.accessToken;
  if (!token) return request;
  const headers = request.headers?.access_token ? { ...request.headers, access_token: token } : request.headers;
  const url = request.url.replace(/\/customer-profile\/v2\/.*$/s, `/customer-profile/v2/${encodeURIComponent(token)}`);
  return { ...request, headers, url };
}

const statusOf = (failure: unknown) => (failure instanceof HttpError ? failure.response?.status : undefined);

const isCancel = (failure: unknown) => failure instanceof HttpError && failure.code === 'ERR_CANCELED';

const methodOf = (request: HttpRequest) => (request.method ?? 'get').toUpperCase();

const isLostGet = (request: HttpRequest, failure: unknown) =>
  failure instanceof HttpError && failure.code === 'ERR_NETWORK' && methodOf(request) === 'GET';

function reported(request: HttpRequest, failure: unknown) {
  if (isCancel(failure)) return failure;
  const status = statusOf(failure);
  logger.error('Interceptor: Non-retryable auth API error', {
    category,
    errorMessage: getErrorMessage(failure),
    ...(status && { errorCode: status }),
  });
  captureException(new Error(`Auth API failed: ${methodOf(request)} ${status ?? 'network'}`));
  return failure;
}

const origin = (request: HttpRequest) => ({
  originUrl: scrubSensitiveString(request.url),
  originMethod: request.method ?? '',
});

function note(level: 'info' | 'error', message: string, data: Record<string, unknown>) {
  addBreadcrumb(message, category, data);
  logger[level](message, { category, ...data });
}
