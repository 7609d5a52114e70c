import { PassThrough } from 'node:stream';
import type { FastifyInstance } from 'fastify';
import { withMobile } from '../gateway/accounts';
import { mobileNumber, plusSigns } from '../gateway/numbers';
import type { OrderEvents } from '../orders/orderEvents';
import { refuse } from '../refuse';
import type { State } from '../state/state';
import type { Fault, Faults } from './faults';
import { onlyThisMachine } from './onlyThisMachine';
import type { PushMessage, PushMessages } from './pushMessages';
import type { ReceivedCalls } from './receivedCalls';

export interface Steering {
  faults: Faults;
  received: ReceivedCalls;
  pushMessages: PushMessages;
  orderEvents: OrderEvents;
}

type ForCustomer<Body> = { Body: { mobile: string } & Body };

/** What no retailer has: the routes by which a person or a journey steers the services. */
export function localRoutes(server: FastifyInstance, state: State, steering: Steering) {
  const { faults, received, pushMessages, orderEvents } = steering;
  const customerWith = (mobile: string) =>
    withMobile(state, mobileNumber(mobile)) ?? refuse(404, `No customer has the number ${mobile}`);

  server.addHook('onRequest', onlyThisMachine);

  server.get('/local/customers', async () =>
    state.records.customers.map(({ mobile, about, birthDate, email, idBookNumber }) => ({
      mobile,
      about,
      birthDate,
      email,
      idNumber: idBookNumber,
    })),
  );

  server.get<{ Querystring: { identifier?: string } }>('/local/otp', async ({ query }) => {
    const identifier = plusSigns(query.identifier);
    const pin = state.records.pins.findLast((each) => each.identifier === identifier);
    return { otp: pin?.otp ?? refuse(404, `No PIN was sent to ${identifier}`) };
  });

  server.post('/local/reset', async () => {
    faults.clear();
    received.clear();
    pushMessages.clear();
    orderEvents.closeAll();
    state.reset();
    return {};
  });

  server.post<{ Body: Fault }>('/local/faults', async ({ body }) => {
    try {
      faults.add(body);
    } catch {
      refuse(400, 'The path is not a regular expression');
    }
    return {};
  });

  server.delete('/local/faults', async () => {
    faults.clear();
    return {};
  });

  server.get<{ Querystring: { path?: string } }>('/local/requests', async ({ query }) =>
    received.withPath(query.path ?? ''),
  );

  server.post<ForCustomer<{ flags: Record<string, unknown> }>>('/local/flags', async ({ body }) => {
    const customer = customerWith(body.mobile);
    customer.featureFlags = { ...customer.featureFlags, ...body.flags };
    return customer.featureFlags;
  });

  server.post<{ Body: Record<string, boolean> }>('/local/configuration', async ({ body }) => {
    state.records.configuration = { ...state.records.configuration, ...body };
    return state.records.configuration;
  });

  server.get('/local/remote-configuration', async () => state.records.remoteConfiguration);

  server.post<{ Body: Record<string, unknown> }>('/local/remote-configuration', async ({ body }) => {
    state.records.remoteConfiguration = { ...state.records.remoteConfiguration, ...body };
    return state.records.remoteConfiguration;
  });

  server.post<ForCustomer<{ expire: 'access' | 'all' }>>('/local/tokens', async ({ body }) => {
    const { uid } = customerWith(body.mobile);
    for (const session of state.records.sessions.filter((each) => each.uid === uid)) {
      session.endsAt = 0;
      if (body.expire === 'all') session.refreshToken = null;
    }
    return {};
  });

  server.post<ForCustomer<{ message?: unknown; close?: number }>>('/local/socket', async ({ body }) => {
    const { uid } = customerWith(body.mobile);
    if (!(await orderEvents.isConnected(uid))) refuse(409, 'No socket of this customer is open');
    if (body.message !== undefined) orderEvents.send(uid, body.message);
    if (body.close !== undefined) orderEvents.close(uid, body.close);
    return {};
  });

  server.post<ForCustomer<PushMessage>>('/local/push', async ({ body: { mobile, ...message } }) => {
    pushMessages.send(customerWith(mobile).mobile, message);
    return {};
  });

  server.get<{ Querystring: { deviceId?: string; mobile?: string } }>('/local/push/stream', (request, reply) => {
    const { deviceId = '', mobile } = request.query;
    const events = new PassThrough();
    events.write(': listening\n\n');
    const stop = pushMessages.listen({
      deviceId,
      mobile: mobile ? mobileNumber(mobile) : undefined,
      send: (message) => events.write(`data: ${JSON.stringify(message)}\n\n`),
    });
    events.on('close', stop);
    return reply.type('text/event-stream').header('cache-control', 'no-cache').send(events);
  });
}
