/*
 * Exchanges the customer's refresh token for new tokens, by way of the gateway or the BFF.
 * `refreshTokens` chooses the way; the chosen function remembers the current tokens, asks
 * `ConfigApi`, drops the answer if the access token has changed meanwhile, and otherwise lets
 * `storeTokens` write the result. Callers get the new access token, or null when there is none.
 * Because runs are shared, whoever joins a running refresh gets its outcome, even after asking for
 * the other issuer.
 */
import { withSpan } from 'kad-platform/crash-reporting';
import { endExpiredSession } from '../customer/endExpiredSession';
import { logger } from '../diagnostics/logger';
import { getStore } from '../store/holder';
import type { Tokens } from '../store/tokens';
import { AppConfigApi } from './AppConfigApi';
import type { TokenAnswer } from './AuthAPI';
import { ConfigApi } from './ConfigApi';
import { shareRunning } from './shareRunning';

const category = 'auth/kad-engine';
const SESSION_ENDED = 'Token used or expired';

/** Where new tokens come from; the app configuration decides. */
type Issuer = 'gateway' | 'bff';

/**
 * Fetches new tokens and gives the new access token, or null. One refresh runs at a time, since a refresh token works
 * only once. With `isIssuerKnown` the caller has just asked the app configuration itself.
 */
export const refreshTokens = shareRunning(async (issuer: Issuer, isIssuerKnown = false): Promise<string | null> => {
  // Serves the log message only; the way taken depends on `isBFFEnabled`.
  const operation = issuer === 'bff' ? 'refreshBFFToken' : 'refreshTokens';
  if (!currentTokens().accessToken) {
    const reason = 'no access token in store';
    logger.warn(`${operation}: skipping refresh, missing credentials`, { category, reason });
    return null;
  }
  // Unless the issuer is known, the configuration overrules the caller: asked for "gateway" while
  // the BFF is enabled, the refresh goes through the BFF. The two checks below only log such a
  // switch.
  const isBFFEnabled = isIssuerKnown ? issuer === 'bff' : await AppConfigApi.isBFFEnabled();
  if (isBFFEnabled && issuer === 'gateway') {
    logger.info('refreshTokens: DSL refresh skipped to BFF', { ...about(), reason: 'BFF is enabled', isBFFEnabled });
  }
  if (!isBFFEnabled && issuer === 'bff') {
    const reason = 'BFF is not enabled';
    logger.warn('refreshBFFToken: BFF refresh skipped to legacy', { ...about(), reason, isBFFEnabled });
  }
  return isBFFEnabled ? refreshThroughBff() : refreshThroughGateway();
});

async function refreshThroughGateway(): Promise<string | null> {
  logger.info('refreshTokens: Token refresh starting', about());
  // Taken before the wait, because `hasChanged` needs the tokens that the request was made with.
  const before = currentTokens();
  const answer = await withSpan('refreshToken', () => ConfigApi.getNewRefreshAndAccessToken(before.refreshToken));
  // Must come before both outcomes: a late success would overwrite the next customer's tokens, and
  // a late refusal would end their session.
  if (hasChanged(before)) return null;
  if (answer.ok) {
    const accessToken = storeTokens(answer.result.response);
    if (accessToken) logger.info('refreshTokens: Token refresh successful', about());
    else logger.warn('refreshTokens: Token refresh returned no access token', about());
    return accessToken;
  }
  const errorMessage = answer.error?.response?.data?.exception;
  logger.error('refreshTokens: Token refresh failed', { ...about(), errorMessage, errorCode: answer.error?.status });
  // Only this text ends the session. A lost connection or a time-out brings no `exception`, so the
  // customer stays signed in and a later call can try again.
  if (errorMessage?.includes(SESSION_ENDED)) {
    logger.warn('refreshTokens: Session expired, forcing logout', { ...about(), errorMessage: SESSION_ENDED });
    endExpiredSession();
  }
  return null;
}

/**
 * Works like the gateway refresh, but sends both tokens, and a failure leaves the session alone
 * whatever its text says.
 */
async function refreshThroughBff(): Promise<string | null> {
  logger.info('refreshBFFToken: BFF token refresh starting', about());
  const before = currentTokens();
  const answer = await withSpan('refreshBFFToken', () =>
    ConfigApi.getBFFRefreshAndAccessToken(before.accessToken, before.refreshToken),
  );
  if (hasChanged(before)) return null;
  if (!answer.ok) {
    const errorMessage = answer.error?.response?.data?.exception;
    logger.error('refreshBFFToken: BFF token refresh failed', {
      ...about(),
      errorMessage,
      errorCode: answer.error?.status,
    });
    return null;
  }
  const accessToken = storeTokens(answer.result.response);
  if (accessToken) logger.info('refreshBFFToken: BFF token refresh successful', about());
  else logger.warn('refreshBFFToken: BFF refresh returned no access token', about());
  return accessToken;
}

function storeTokens(issued: TokenAnswer['response'] = {}): string | null {
  // An answer without a refresh token keeps the one in the store; without an access token nothing
  // is stored.
  const { accessToken, refreshToken = currentTokens().refreshToken, expiresIn } = issued;
  if (!accessToken) return null;
  // Turns a lifetime in seconds into a point in time in milliseconds: 1800 becomes now +
  // 1,800,000. A missing or zero lifetime is stored as 0, which `getLiveAccessToken` does not
  // count as still good.
  const expiry = expiresIn ? Date.now() + expiresIn * 1000 : 0;
  getStore()?.getActions().tokens.updateTokens({ accessToken, refreshToken, expiresIn: expiry });
  return accessToken;
}

/**
 * Without a store the tokens are empty, so `refreshTokens` stops at its first check.
 */
const currentTokens = (): Tokens =>
  getStore()?.getState().tokens ?? { accessToken: '', refreshToken: '', expiresIn: 0 };

/** The customer has signed out meanwhile, or another one has signed in: the answer is not theirs. */
const hasChanged = (before: Tokens) => currentTokens().accessToken !== before.accessToken;

/** What a log record may say about tokens: their last five characters. */
function about() {
  const { accessToken, refreshToken, expiresIn } = currentTokens();
  return { category, accessToken: accessToken.slice(-5), refreshToken: refreshToken.slice(-5), expiresIn };
}
