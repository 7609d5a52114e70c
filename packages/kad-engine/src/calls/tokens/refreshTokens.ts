import type { TokensResponse } from 'kad-contracts/gateway';
import { withSpan } from 'kad-platform/crash-reporting';
import { endExpiredSession } from '../../customer/endExpiredSession';
import { logger } from '../../diagnostics/logger';
import type { Tokens } from '../../store/tokens';
import { AppConfigApi } from '../config/AppConfigApi';
import type { ApiFailed } from '../types';
import { ConfigApi } from './ConfigApi';
import { currentTokens, storeRefreshedTokens } from './customerTokens';
import { isSessionOver } from './isSessionOver';

const category = 'auth/kad-engine';
const SESSION_ENDED = 'Token used or expired';

type Issuer = 'gateway' | 'bff';

/** By the access token that they replace, so that the next customer never joins the refresh of the last. */
const running = new Map<string, Promise<string | null>>();

/**
 * Fetches new tokens and resolves to the new access token, or null. Callers share one refresh, since a refresh token
 * works only once. Without an `issuer` the app configuration is asked for it.
 */
export async function refreshTokens(issuer?: Issuer): Promise<string | null> {
  const tokens = currentTokens();
  const { accessToken } = tokens;
  if (!accessToken) {
    const operation = issuer === 'bff' ? 'refreshBFFToken' : 'refreshTokens';
    logger.warn(`${operation}: skipping refresh, missing credentials`, {
      category,
      reason: 'no access token in store',
    });
    return null;
  }
  const refresh = running.get(accessToken) ?? startRefresh(tokens, issuer).finally(() => running.delete(accessToken));
  running.set(accessToken, refresh);
  return refresh;
}

async function startRefresh(tokens: Tokens, issuer?: Issuer) {
  const isBFFEnabled = issuer ? issuer === 'bff' : await AppConfigApi.isBFFEnabled();
  if (isOutdated(tokens)) return null;
  if (isBFFEnabled && !issuer) {
    const reason = 'BFF is enabled';
    logger.info('refreshTokens: DSL refresh skipped to BFF', { ...logAttributes(), reason, isBFFEnabled });
  }
  return isBFFEnabled ? refreshThroughBff(tokens) : refreshThroughGateway(tokens);
}

async function refreshThroughGateway(tokens: Tokens): Promise<string | null> {
  logger.info('refreshTokens: Token refresh starting', logAttributes());
  const response = await withSpan('refreshToken', () => ConfigApi.getNewRefreshAndAccessToken(tokens.refreshToken));
  if (isOutdated(tokens)) return null;
  if (response.ok) {
    const accessToken = storeTokens(response.result);
    if (accessToken) logger.info('refreshTokens: Token refresh successful', logAttributes());
    else logger.warn('refreshTokens: Token refresh returned no access token', logAttributes());
    return accessToken;
  }
  logger.error('refreshTokens: Token refresh failed', failureAttributes(response));
  if (isRefusedForGood(response)) {
    logger.warn('refreshTokens: Session expired, forcing logout', { ...logAttributes(), errorMessage: SESSION_ENDED });
    endExpiredSession();
  }
  return null;
}

async function refreshThroughBff(tokens: Tokens): Promise<string | null> {
  logger.info('refreshBFFToken: BFF token refresh starting', logAttributes());
  const response = await withSpan('refreshBFFToken', () =>
    ConfigApi.getBFFRefreshAndAccessToken(tokens.accessToken, tokens.refreshToken),
  );
  if (isOutdated(tokens)) return null;
  if (!response.ok) {
    logger.error('refreshBFFToken: BFF token refresh failed', failureAttributes(response));
    // A refresh token is used up too when the answer that brought the new ones was lost: the session may still last.
    if (isRefusedForGood(response) && (await isSessionOver(tokens)) && !isOutdated(tokens)) endExpiredSession();
    return null;
  }
  const accessToken = storeTokens(response.result);
  if (accessToken) logger.info('refreshBFFToken: BFF token refresh successful', logAttributes());
  else logger.warn('refreshBFFToken: BFF refresh returned no access token', logAttributes());
  return accessToken;
}

function storeTokens({ response: issued }: TokensResponse): string | null {
  if (!issued?.accessToken) return null;
  storeRefreshedTokens({
    accessToken: issued.accessToken,
    refreshToken: issued.refreshToken ?? currentTokens().refreshToken,
    expiresIn: issued.expiresIn ? Date.now() + issued.expiresIn * 1000 : 0,
  });
  return issued.accessToken;
}

const isRefusedForGood = ({ error }: ApiFailed) => String(error?.response?.data?.exception).includes(SESSION_ENDED);

/** The customer has signed out during the refresh, or another one has signed in. */
const isOutdated = ({ accessToken }: Tokens) => currentTokens().accessToken !== accessToken;

/** A log record holds only the last five characters of a token. */
function logAttributes() {
  const { accessToken, refreshToken, expiresIn } = currentTokens();
  return { category, accessToken: accessToken.slice(-5), refreshToken: refreshToken.slice(-5), expiresIn };
}

const failureAttributes = ({ error }: ApiFailed) => ({
  ...logAttributes(),
  errorMessage: error?.response?.data?.exception,
  errorCode: error?.status,
});
