import { createHmac, randomBytes } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import { refuse } from '../refuse';
import type { State } from '../state/state';

const sign = (secret: string, id: string) => createHmac('sha256', secret).update(id).digest('base64url');

/** The app's own token, before anyone has signed in. It is signed, not kept: the app asks for one before each call. */
export function newClientToken({ secret }: State): string {
  const id = randomBytes(9).toString('base64url');
  return `${id}.${sign(secret, id)}`;
}

export const requireClientToken = (state: State) => async (request: FastifyRequest) => {
  const token = bearerOf(request);
  const [id = '', signature] = token.split('.');
  if (signature !== sign(state.secret, id)) refuse(401, 'The client token is missing or not valid');
};

/** Nothing when the app had no token to send. */
export function bearerOf({ headers }: FastifyRequest): string {
  const token = headers.authorization?.replace(/^Bearer /, '') ?? '';
  return token === 'undefined' || token === 'null' ? '' : token;
}
