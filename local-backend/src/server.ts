import { parse } from 'node:querystring';
import websocket from '@fastify/websocket';
import fastify, { type FastifyInstance } from 'fastify';
import { accessLog } from './access/accessLog';
import { allowApp } from './access/allowApp';
import { readBodies } from './access/readBodies';
import { adRoutes } from './ads/routes';
import { bffRoutes } from './bff/routes';
import { capacityRoutes } from './capacity/routes';
import { catalogueRoutes } from './catalogue/routes';
import { contentRoutes } from './content/routes';
import { customerRoutes } from './customer/routes';
import { gatewayRoutes } from './gateway/routes';
import { Faults, playFaults } from './local/faults';
import { PushMessages } from './local/pushMessages';
import { ReceivedCalls, recordCalls } from './local/receivedCalls';
import { localRoutes } from './local/routes';
import { mapsRoutes } from './maps-service/routes';
import { OrderEvents, orderEventRoutes } from './orders/orderEvents';
import { orderRoutes } from './orders/routes';
import { pageRoutes } from './pages/routes';
import { paymentRoutes } from './payments/routes';
import { refuse } from './refuse';
import { State } from './state/state';
import { serveApp } from './web/serveApp';

interface BackendOptions {
  port: number;
  /** Where the state and the access log lie. */
  stateDir: string;
  /** The built app, to be served from the same port. */
  webRoot?: string;
  log?: (line: string) => void;
}

export async function startBackend({ port, ...options }: BackendOptions) {
  const server = createServer(options);
  const address = await server.listen({ port, host: 'localhost' });
  return { url: `http://localhost:${new URL(address).port}`, close: () => server.close() };
}

export function createServer({ stateDir, webRoot, log = () => {} }: Omit<BackendOptions, 'port'>): FastifyInstance {
  const state = new State(stateDir, log);
  const faults = new Faults();
  const received = new ReceivedCalls();
  const pushMessages = new PushMessages(() => state.records.customers);
  const orderEvents = new OrderEvents();

  const server = fastify({
    forceCloseConnections: true,
    bodyLimit: 20 * 1024 * 1024,
    routerOptions: {
      // Some addresses of the app carry a doubled slash, some end in one.
      ignoreDuplicateSlashes: true,
      ignoreTrailingSlash: true,
      maxParamLength: 500,
      // Mobile numbers come with their plus sign as it is, and it stands for no blank.
      querystringParser: (text) => parse(text.replaceAll('+', '%2B')),
    },
  });
  readBodies(server);
  allowApp(server);
  accessLog(server, stateDir);
  recordCalls(server, received);
  // Before the answer goes out: what a caller was told holds after a restart too.
  server.addHook('onSend', async () => state.keep());
  playFaults(server, faults);
  server.setErrorHandler<Error & { statusCode?: number }>((error, _request, reply) => {
    if (!error.statusCode) log(`A call failed: ${error.stack}`);
    return reply.code(error.statusCode ?? 500).send({ exception: error.message });
  });
  if (webRoot) serveApp(server, webRoot);
  else server.setNotFoundHandler(() => refuse(404, 'Not found'));

  server.register(websocket);
  const services: ((service: FastifyInstance) => void)[] = [
    (service) => localRoutes(service, state, { faults, received, pushMessages, orderEvents }),
    (service) => gatewayRoutes(service, state),
    (service) => bffRoutes(service, state),
    (service) => customerRoutes(service, state, pushMessages),
    (service) => catalogueRoutes(service, state),
    (service) => orderRoutes(service, state),
    (service) => orderEventRoutes(service, state, orderEvents, received),
    (service) => capacityRoutes(service, state),
    (service) => paymentRoutes(service, state),
    (service) => mapsRoutes(service, state),
    pageRoutes,
    contentRoutes,
    adRoutes,
  ];
  for (const routes of services) server.register(async (service) => routes(service));
  return server;
}
