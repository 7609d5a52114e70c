import { PassThrough } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance } from 'fastify';
import { withMobile } from '../gateway/accounts';
import { mobileNumber } from '../gateway/numbers';
import type { OrderEvents } from '../orders/orderEvents';
import { refuse } from '../refuse';
import type { State } from '../state/state';
import { bodies } from './bodies';
import type { Fault, Faults } from './faults';
import { onlyThisMachine } from './onlyThisMachine';
import type { PushMessage, PushMessages } from './pushMessages';
import type { ReceivedCalls } from './receivedCalls';

interface Steering {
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
  // What cannot be done here was asked for wrongly: a pattern that is none, a code that closes no socket.
  server.setErrorHandler<Error & { statusCode?: number }>((error, _request, reply) =>
    reply.code(error.statusCode ?? 400).send({ exception: error.message }),
  );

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
    const wanted = mobileNumber(query.identifier ?? refuse(400, 'An identifier is needed')).toLowerCase();
    const lastPin = () => state.records.pins.findLast(({ identifier }) => identifier.toLowerCase() === wanted);
    // Who asks as soon as the app says that it sends a PIN is faster than the app: a used one is not what they want.
    const patienceEnds = Date.now() + 2000;
    while (!lastPin()?.triesLeft && Date.now() < patienceEnds) await wait(20);
    const pin = lastPin();
    return { otp: pin?.otp ?? refuse(404, `No PIN was sent to ${wanted}`) };
  });

  server.post('/local/reset', async () => {
    faults.clear();
    received.clear();
    pushMessages.clear();
    orderEvents.closeAll();
    state.reset();
    return {};
  });

  server.post<{ Body: Fault }>('/local/faults', bodies.fault, async ({ body }) => {
    const isEmpty = !body.status && body.body === undefined && !body.delayMs && !body.drop;
    if (isEmpty) refuse(400, 'A fault needs a status, a body, a delay or a dropped connection');
    faults.add(body);
    return {};
  });

  server.delete('/local/faults', async () => {
    faults.clear();
    return {};
  });

  server.get<{ Querystring: { path?: string } }>('/local/requests', async ({ query }) =>
    received.withPath(query.path ?? ''),
  );

  server.post<ForCustomer<{ flags: Record<string, unknown> }>>('/local/flags', bodies.flags, async ({ body }) => {
    const customer = customerWith(body.mobile);
    customer.featureFlags = { ...customer.featureFlags, ...body.flags };
    return customer.featureFlags;
  });

  server.post<{ Body: Record<string, boolean> }>('/local/configuration', bodies.configuration, async ({ body }) => {
    state.records.configuration = { ...state.records.configuration, ...body };
    return state.records.configuration;
  });

  server.get('/local/remote-configuration', async () => state.records.remoteConfiguration);

  server.post<{ Body: Record<string, unknown> }>(
    '/local/remote-configuration',
    bodies.remoteConfiguration,
    async ({ body }) => {
      state.records.remoteConfiguration = { ...state.records.remoteConfiguration, ...body };
      return state.records.remoteConfiguration;
    },
  );

  server.post<ForCustomer<{ expire: 'access' | 'all' }>>('/local/tokens', bodies.tokens, async ({ body }) => {
    const { uid } = customerWith(body.mobile);
    for (const session of state.records.sessions.filter((each) => each.uid === uid)) {
      session.endsAt = 0;
      if (body.expire === 'all') session.refreshToken = null;
    }
    return {};
  });

  server.post<ForCustomer<{ message?: unknown; close?: number }>>('/local/socket', bodies.socket, async ({ body }) => {
    const { mobile, message, close } = body;
    if (message === undefined && close === undefined) refuse(400, 'A message or a closing code is needed');
    const { uid } = customerWith(mobile);
    if (!(await orderEvents.isConnected(uid))) refuse(409, 'No socket of this customer is open');
    if (message !== undefined) orderEvents.send(uid, message);
    if (close !== undefined) orderEvents.close(uid, close);
    return {};
  });

  server.post<ForCustomer<PushMessage>>('/local/push', bodies.push, async ({ body: { mobile, ...message } }) => {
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
