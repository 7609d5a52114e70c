import { HttpError, type HttpRequest, type HttpResponse, sendRequest } from 'kad-platform/http';
import { currentTokens, isCustomerToken } from './customerTokens';
import { refreshTokens } from './refreshTokens';
import { isTokenExpiredOrExpiringSoon } from './tokenExpiry';

/** The customer's access token, refreshed when it is about to expire. Undefined when signed out or refused. */
export async function getLiveAccessToken(): Promise<string | undefined> {
  const { accessToken, expiresIn } = currentTokens();
  if (!accessToken || !isTokenExpiredOrExpiringSoon(accessToken, expiresIn)) return accessToken || undefined;
  const refreshed = await refreshTokens();
  // When the refresh fails, the old token serves until it expires.
  const isStillValid = expiresIn > Date.now() && currentTokens().accessToken === accessToken;
  return refreshed ?? (isStillValid ? accessToken : undefined);
}

/** Refreshes the customer's token first, if the request carries it and it is about to expire. */
export async function withLiveToken(request: HttpRequest): Promise<HttpRequest> {
  const { Authorization, access_token } = request.headers ?? {};
  const carriesToken = [bearerTokenOf(Authorization), access_token, tokenInPath(request.url)].some(isCustomerToken);
  // A token without a known expiry would be refreshed before every call.
  if (carriesToken && currentTokens().expiresIn && !(await getLiveAccessToken())) {
    throw new HttpError('The access token has expired and could not be refreshed', 'ERR_NOT_SENT');
  }
  return withCurrentToken(request);
}

/** A service may end the customer's token before its date. It has done nothing then: a new token gets the request through. */
export async function sendWithRenewal(request: HttpRequest): Promise<HttpResponse> {
  try {
    return await sendRequest(request);
  } catch (failure) {
    const { Authorization, access_token } = request.headers ?? {};
    const token = [bearerTokenOf(Authorization), access_token].find(isCustomerToken);
    const isRefused = failure instanceof HttpError && failure.response?.status === 401 && token !== undefined;
    // Another call may have renewed it meanwhile.
    if (!isRefused || (token === currentTokens().accessToken && !(await refreshTokens()))) throw failure;
    return sendRequest(withCurrentToken(request));
  }
}

/** Replaces earlier tokens of this sign-in. Client tokens, keys and another sign-in's tokens stay as they are. */
export function withCurrentToken(request: HttpRequest): HttpRequest {
  const { accessToken } = currentTokens();
  const headers = { ...request.headers };
  if (isCustomerToken(bearerTokenOf(headers.Authorization))) headers.Authorization = `Bearer ${accessToken}`;
  if (isCustomerToken(headers.access_token)) headers.access_token = accessToken;
  const url = isCustomerToken(tokenInPath(request.url))
    ? request.url.replace(PROFILE_PATH, `/customer-profile/v2/${encodeURIComponent(accessToken)}`)
    : request.url;
  return { ...request, url, headers };
}

const PROFILE_PATH = /\/customer-profile\/v2\/([^?#]*).*$/s;

const tokenInPath = (url: string) => decodeURIComponent(PROFILE_PATH.exec(url)?.[1] ?? '');

const bearerTokenOf = (header: unknown) => /^Bearer (.+)$/.exec(String(header))?.[1];
