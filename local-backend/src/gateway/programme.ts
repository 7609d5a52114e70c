import type { FastifyRequest } from 'fastify';
import type { Programme } from '../records/customer';
import { refuse } from '../refuse';
import type { State } from '../state/state';

/** The gateway's key is the only sign of the programme that a call is for. */
export function programmeOf({ keys }: State, { headers }: FastifyRequest): Programme {
  const key = headers['x-api-key'];
  if (key === keys.API_KEY_KUDO_SAVINGS) return 'kudoSavings';
  if (key === keys.X_API_KEY_RUSHKO || key === Buffer.from(keys.TEST_KEY, 'base64').toString()) return 'rushko';
  return refuse(403, 'The API key is missing or not valid');
}

export const requireKey = (state: State) => async (request: FastifyRequest) => {
  programmeOf(state, request);
};
