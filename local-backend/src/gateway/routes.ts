import type { FastifyInstance } from 'fastify';
import type { Consent, ContactPreference } from '../records/customer';
import { refuse } from '../refuse';
import type { State } from '../state/state';
import {
  type AccountChanges,
  changeAccount,
  newCard,
  type Registration,
  register,
  userOf,
  withIdentity,
  withUid,
} from './accounts';
import { requireClientToken } from './clientToken';
import { entitlements, loyaltyProfileOf } from './loyaltyProfile';
import { programmeOf, requireKey } from './programme';
import { accountOf, refresh } from './sessions';
import { signInRoutes } from './signInRoutes';
import { newTicket } from './ticket';

const BRAND = '/gateway/dsl/brands/brindle/countries/ZA';

type OfCustomer = { Querystring: { uid?: string } };

export function gatewayRoutes(server: FastifyInstance, state: State) {
  server.register(async (app) => appCalls(app, state), { prefix: BRAND });
  server.register(async (customer) => customerCalls(customer, state), { prefix: BRAND });
  server.post(
    '/gateway/dsl/customerservices/servicetickets',
    { preHandler: [requireClientToken(state), requireKey(state)] },
    async () => newTicket(),
  );
}

/** Allowed to the app itself; the programme follows from its key. */
function appCalls(server: FastifyInstance, state: State) {
  server.addHook('preHandler', requireClientToken(state));
  server.addHook('preHandler', requireKey(state));
  signInRoutes(server, state);

  server.get<{ Querystring: { refreshToken?: string } }>('/tokens', async ({ query }) => ({
    response: refresh(state, query.refreshToken),
  }));

  server.get('/users/validate', async ({ headers }) => {
    const holder = withIdentity(state, String(headers.identifiernumber ?? ''));
    return { response: { uid: holder?.uid ?? refuse(404, 'Customer not found') } };
  });

  server.post<{ Body: Registration }>('/users/partialuser', async ({ body }) => ({
    response: { uuid: register(state, body).uid },
  }));

  server.post('/users/card/digital', async (request) => {
    const customer = accountOf(state, request);
    if (!customer.cards.some(({ active }) => active)) customer.cards.push(newCard());
    return { response: { cards: customer.cards } };
  });

  server.get<OfCustomer>('/consent', async (request) => ({
    response: { consents: withUid(state, request.query.uid).consents[programmeOf(state, request)] },
  }));

  server.post<OfCustomer & { Body: Consent[] }>('/consent', async (request) => {
    const { consents } = withUid(state, request.query.uid);
    const programme = programmeOf(state, request);
    const isNew = ({ consentTemplateId }: Consent) =>
      !request.body.some((given) => given.consentTemplateId === consentTemplateId);
    consents[programme] = [...consents[programme].filter(isNew), ...request.body];
    return { response: { consents: consents[programme] } };
  });

  server.get<OfCustomer>('/contactPreferences', async (request) => ({
    status: 200,
    response: withUid(state, request.query.uid).contactPreferences[programmeOf(state, request)],
  }));

  server.post<OfCustomer & { Body: ContactPreference[] }>('/contactPreferences', async (request) => {
    withUid(state, request.query.uid).contactPreferences[programmeOf(state, request)] = request.body;
    return { status: 200 };
  });

  server.get<OfCustomer>('/entitlements', async () => ({ response: entitlements }));
}

/** Allowed to a customer who is signed in. */
function customerCalls(server: FastifyInstance, state: State) {
  server.addHook('preHandler', requireKey(state));

  server.get('/users', async (request) => ({ response: { user: userOf(accountOf(state, request)) } }));

  server.patch<{ Body: AccountChanges }>('/users', async (request) => {
    const customer = accountOf(state, request);
    changeAccount(state, customer, request.body);
    return { response: { user: userOf(customer) } };
  });

  server.get('/users/ksplus/profile', async (request) => ({ response: loyaltyProfileOf(accountOf(state, request)) }));

  server.get('/users/lifetimesavings', async (request) => ({
    response: { lifetimeSavingsAmount: accountOf(state, request).lifetimeSavings },
  }));
}
