import { addBreadcrumb, captureException, getErrorMessage } from 'kad-platform/crash-reporting';
import { HttpError, type HttpRequest, type HttpResponse } from 'kad-platform/http';
import { logger } from '../diagnostics/logger';
import { AppConfigApi } from './config/AppConfigApi';
import {
  category,
  giveUp,
  logWithBreadcrumb,
  methodOf,
  originOf,
  sendLogged,
  sendWithoutRetry,
  statusOf,
} from './requestLog';
import { withCurrentToken } from './tokens/liveToken';
import { refreshTokens } from './tokens/refreshTokens';

const NETWORK_RETRY_DELAY_MS = 1500;

/**
 * Sends a request at most twice: again after a token refresh when the server no longer knows the token (it then answers
 * 400 or 404, and a write also 401), or when a GET got no response at all.
 */
export async function authInstance(request: HttpRequest): Promise<HttpResponse> {
  try {
    return await sendLogged(request);
  } catch (failure) {
    const status = statusOf(failure);
    const isWriteRefused = status === 401 && methodOf(request) !== 'GET';
    if (status === 400 || status === 404 || isWriteRefused) return refreshAndResend(request, status);
    if (!isLostGet(request, failure)) giveUp(request, failure);
    await new Promise((resolve) => setTimeout(resolve, NETWORK_RETRY_DELAY_MS));
    return sendWithoutRetry(withCurrentToken(request));
  }
}

async function refreshAndResend(request: HttpRequest, status: number) {
  try {
    const useBFF = await AppConfigApi.isBFFEnabled();
    // After a sign-out the tokens in the store may be the next customer's.
    throwIfAborted(request);
    logger.info('Interceptor: triggering token refresh', { category, ...originOf(request), errorCode: status, status });
    addBreadcrumb('Interceptor: Token refresh starting', category, { useBFF });
    await (useBFF ? refreshViaBff() : refreshViaLegacy());
    return await sendWithoutRetry(withCurrentToken(request));
  } catch (failure) {
    throwIfAborted(request);
    const errorMessage = getErrorMessage(failure, 'unknown');
    logWithBreadcrumb('error', 'Interceptor: Token refresh failed', { errorMessage });
    captureException(new Error(`Auth token refresh failed: ${errorMessage}`));
    throw failure;
  }
}

async function refreshViaBff() {
  logger.info('refreshViaBff: Attempting BFF token refresh', { category });
  if (await refreshTokens('bff')) {
    logger.info('refreshViaBff: BFF token refresh succeeded, retrying request', { category, willRetry: true });
  } else {
    logger.error('refreshViaBff: BFF token refresh failed, rejecting request', { category });
    throw new Error('BFF token refresh failed');
  }
}

async function refreshViaLegacy() {
  logger.info('refreshViaLegacy: Attempting legacy token refresh', { category });
  if (await refreshTokens('gateway')) {
    logger.info('refreshViaLegacy: Legacy token refresh succeeded, retrying request', { category });
  } else {
    logger.error('refreshViaLegacy: Legacy token refresh failed, rejecting request', { category });
    throw new Error('Legacy token refresh failed');
  }
}

function throwIfAborted({ signal }: HttpRequest) {
  if (signal?.aborted) throw new HttpError('canceled', 'ERR_CANCELED');
}

const isLostGet = (request: HttpRequest, failure: unknown) =>
  failure instanceof HttpError && failure.code === 'ERR_NETWORK' && methodOf(request) === 'GET';
