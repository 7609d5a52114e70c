import { getStore } from '../store/holder';
import { isTokenExpiredOrExpiringSoon } from './tokenExpiry';

/** The customer's access token, refreshed when it is about to expire. Nothing when signed out or refused. */
export async function getLiveAccessToken(): Promise<string | undefined> {
  const store = getStore();
  const { accessToken, expiresIn } = store?.getState().tokens ?? {};
  if (!store || !accessToken || !isTokenExpiredOrExpiringSoon(accessToken, expiresIn)) return accessToken || undefined;
  const refreshed = await store.getActions().tokens.refreshTokens();
  // Without an answer the old token serves to its last minute.
  const isStillGood = Number(expiresIn) > Date.now() && store.getState().tokens.accessToken === accessToken;
  return refreshed ?? (isStillGood ? accessToken : undefined);
}
