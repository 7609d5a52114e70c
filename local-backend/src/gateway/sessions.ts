import { randomBytes } from 'node:crypto';
import { refuse } from '../core/reply';
import type { Shop } from '../core/shop';
import { type Customer, findByUid } from '../customer/customer';

/** One pair of a customer's tokens. A refresh adds a pair; the old access token works until it expires. */
export interface Session {
  uid: string;
  /** Shared by all pairs that grew out of one sign-in. */
  signInId: string;
  accessToken: string;
  /** Null once it has been used. */
  refreshToken: string | null;
  /** By the machine's clock. */
  expiresAt: number;
  /** The phone that sent this access token, until it sends another. */
  deviceId?: string;
}

const LIFETIME_SECONDS = 12 * 60 * 60;

const newToken = () => randomBytes(24).toString('base64url');

export function signIn({ state }: Shop, uid: string, signInId: string = newToken()) {
  const accessToken = newToken();
  const refreshToken = newToken();
  const expiresAt = Date.now() + LIFETIME_SECONDS * 1000;
  state.gateway.sessions.push({ uid, signInId, accessToken, refreshToken, expiresAt });
  return { accessToken, refreshToken, expiresIn: LIFETIME_SECONDS };
}

/** A refresh token works once. After one kind of sign-in the app sends its access token in that place. */
export function refresh(shop: Shop, token: string) {
  const session = shop.state.gateway.sessions.find(
    ({ refreshToken, accessToken }) => refreshToken && (refreshToken === token || accessToken === token),
  );
  if (!session) return refuse(400, 'Token used or expired');
  session.refreshToken = null;
  return signIn(shop, session.uid, session.signInId);
}

const sessionOf = ({ state }: Shop, token: string) =>
  state.gateway.sessions.find(({ accessToken }) => accessToken === token);

export function signOut(shop: Shop, accessToken: string) {
  const { gateway } = shop.state;
  const ended = sessionOf(shop, accessToken);
  gateway.sessions = gateway.sessions.filter(({ signInId }) => signInId !== ended?.signInId);
}

export function ownerOfToken(shop: Shop, token: string): Customer | undefined {
  const session = sessionOf(shop, token);
  return session && session.expiresAt > Date.now() ? findByUid(shop, session.uid) : undefined;
}

/** Also for an expired token, as long as its sign-in can still be refreshed. */
export function ownerOfSignIn(shop: Shop, token: string): Customer | undefined {
  const signInId = sessionOf(shop, token)?.signInId;
  const newest = shop.state.gateway.sessions.find((each) => each.signInId === signInId && each.refreshToken !== null);
  return newest && findByUid(shop, newest.uid);
}

export function noteDevice({ state }: Shop, token: string, deviceId: string | undefined) {
  if (!deviceId) return;
  for (const session of state.gateway.sessions) {
    if (session.accessToken === token) session.deviceId = deviceId;
    else if (session.deviceId === deviceId) session.deviceId = undefined;
  }
}

export function ownerOfDevice(shop: Shop, deviceId: string | undefined): Customer | undefined {
  const session = deviceId ? shop.state.gateway.sessions.find((each) => each.deviceId === deviceId) : undefined;
  return session && findByUid(shop, session.uid);
}
