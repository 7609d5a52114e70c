import { randomBytes } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import type { Customer } from '../records/customer';
import { refuse } from '../refuse';
import type { State } from '../state/state';
import { bearerOf } from './clientToken';

const LIFETIME = 12 * 60 * 60;

const newToken = () => randomBytes(24).toString('base64url');

export function signIn({ records }: State, uid: string, signIn: string = newToken()) {
  const accessToken = newToken();
  const refreshToken = newToken();
  records.sessions.push({ uid, signIn, accessToken, refreshToken, endsAt: Date.now() + LIFETIME * 1000 });
  return { accessToken, refreshToken, expiresIn: LIFETIME };
}

/** A refresh token works once. One sign-in road keeps its access token in both places, so that counts too. */
export function refresh(state: State, refreshToken: string | undefined) {
  const session = state.records.sessions.find(
    (each) => each.refreshToken && (each.refreshToken === refreshToken || each.accessToken === refreshToken),
  );
  if (!session) return refuse(400, 'Token used or expired');
  session.refreshToken = null;
  return signIn(state, session.uid, session.signIn);
}

export function signOut({ records }: State, accessToken: string | undefined) {
  const ended = records.sessions.find((session) => session.accessToken === accessToken);
  if (ended) records.sessions = records.sessions.filter((session) => session.signIn !== ended.signIn);
}

export function ownerOfToken({ records }: State, token: string): Customer | undefined {
  const session = records.sessions.find(({ accessToken, endsAt }) => accessToken === token && endsAt > Date.now());
  return session && records.customers.find(({ uid }) => uid === session.uid);
}

/** The customer of an identity call. The app refreshes an ended token after a 404, never after a 401. */
export function accountOf(state: State, { headers }: FastifyRequest): Customer {
  const token = String(headers.access_token ?? '');
  if (!token || token === 'undefined') return refuse(401, 'The access token is missing');
  const owner = ownerOfToken(state, token);
  if (owner) return owner;
  return canBeRenewed(state, token)
    ? refuse(404, 'The access token is no longer valid')
    : refuse(401, 'Token used or expired');
}

function canBeRenewed({ records: { sessions } }: State, token: string) {
  const ended = sessions.find(({ accessToken }) => accessToken === token);
  return sessions.some(({ signIn, refreshToken }) => signIn === ended?.signIn && refreshToken !== null);
}

/** The customer of a delivery call: the token's, whatever ids the rest of the call names. */
export function customerOf(state: State, request: FastifyRequest, claimedId?: string): Customer {
  const customer = ownerOfToken(state, bearerOf(request)) ?? refuse(401, 'The access token is not valid');
  for (const id of [claimedId, request.headers.userid]) {
    if (id && id !== customer.identifier && id !== customer.uid) refuse(403, 'This is another customer');
  }
  return customer;
}
