/*
 * Registers the app's front door on a Fastify server, in three groups by the token that a call
 * needs. The client token and the configuration are open, since the app has no token yet when it
 * asks for them. The other two groups are scopes of their own, one guarded by a client token hook
 * and one that looks up the customer's account in each handler. The handlers mostly pass the work
 * on to the gateway's functions and wrap the result in a response field.
 */
import type { FastifyInstance } from 'fastify';
import { seal } from 'kad-platform/key-exchange/seal';
import { newClientToken, requireClientToken } from '../gateway/clientToken';
import { entitlements, loyaltyProfileOf } from '../gateway/loyaltyProfile';
import { isoDate } from '../gateway/numbers';
import { accountOf, refresh } from '../gateway/sessions';
import { signInRoutes } from '../gateway/signInRoutes';
import { newTicket } from '../gateway/ticket';
import { refuse } from '../refuse';
import type { State } from '../state/state';

/** The back end for the front end: one door for the app, before the services behind it. */
export function bffRoutes(server: FastifyInstance, state: State) {
  server.post('/bff/api/v1/token/dsl', async () => ({ access_token: newClientToken(state) }));
  server.post<{ Body: ConfigurationRequest }>('/bff/api/v1/config/channel/super-app', async ({ body }) =>
    configurationFor(state, body),
  );
  // A registered scope keeps its hooks to itself, so the client token check inside appCalls
  // touches neither customerCalls nor the two open calls above. The prefix stops before the
  // version because this group has both v1 and v2 paths.
  server.register(async (app) => appCalls(app, state), { prefix: '/bff/api' });
  server.register(async (customer) => customerCalls(customer, state), { prefix: '/bff/api/v1' });
}

interface ConfigurationRequest {
  featureFlags?: string[];
  publicKey?: string;
}

/**
 * Flags that the configuration does not hold are left out of the reply. The own-property check
 * keeps inherited names such as "toString" from passing as flags. Without a publicKey,
 * applicationKeys is undefined and JSON omits it.
 */
function configurationFor({ records, keys }: State, { featureFlags = [], publicKey }: ConfigurationRequest = {}) {
  return {
    featureFlags: featureFlags
      .filter((name) => Object.hasOwn(records.configuration, name))
      .map((name) => ({ Key: name, Value: records.configuration[name] })),
    callCenterNumbers: { curavo: '0800 555 010' },
    applicationKeys: publicKey && sealFor(publicKey, keys),
  };
}

function sealFor(publicKey: string, keys: Record<string, string>) {
  // Whatever seal throws becomes a 400, so a malformed key counts as the caller's mistake and not
  // as a server error.
  try {
    return seal(publicKey, keys);
  } catch {
    return refuse(400, 'The public key is not valid');
  }
}

function appCalls(server: FastifyInstance, state: State) {
  // Holds for every route of this scope, including the sign-in routes nested below.
  server.addHook('preHandler', requireClientToken(state));
  server.register(async (twins) => signInRoutes(twins, state), { prefix: '/v1' });

  server.post<{ Body: { refreshToken?: string } }>('/v2/token', async ({ body }) => ({
    response: refresh(state, body?.refreshToken),
  }));

  server.get<{ Querystring: { birthdate?: string } }>('/v1/users/validate/birthdate', async (request) => {
    const { birthDate, passportNumber = '' } = accountOf(state, request);
    // The comparison is of text, so isoDate has to yield the same format as the stored birthDate.
    const isMatchingBirthdate = isoDate(request.query.birthdate) === birthDate;
    return { response: { isMatchingBirthdate, isMigrationProfile: /^(MIG|DUM)/.test(passportNumber) } };
  });

  // Help is also asked for before signing in, so there may be no customer's token.
  server.post('/v1/raiseSupportTicket', async () => newTicket());
}

/** These carry the customer's token where the others carry the app's. */
function customerCalls(server: FastifyInstance, state: State) {
  server.get('/ksplus/profile', async (request) => ({ response: loyaltyProfileOf(accountOf(state, request)) }));

  server.get('/ksplus/entitlements', async (request) => {
    // The result is dropped because the entitlements are one constant for all accounts. The call
    // stays so that an error from accountOf prevents the reply.
    accountOf(state, request);
    return { response: entitlements };
  });
}
