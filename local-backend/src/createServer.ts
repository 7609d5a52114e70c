import { parse } from 'node:querystring';
import websocket from '@fastify/websocket';
import fastify from 'fastify';
import { accessLog } from './access/accessLog';
import { allowOwnPages } from './access/ownMachine';
import { readBodies } from './access/readBodies';
import { mountRoute } from './core/mountRoute';
import { Refusal, refuse } from './core/reply';
import type { Service } from './core/service';
import { Shop } from './core/shop';
import { redirectInvitations } from './invitations';
import { playFaults } from './local/faults';
import { recordCalls } from './local/receivedCalls';
import { serviceCallTest } from './local/serviceCalls';
import { serveApp } from './serveApp';

const JOB_INTERVAL_MS = 100;

export interface ServerOptions {
  /** Where the state, the uploads and the access log lie. */
  stateDir: string;
  /** The built app, to be served from the same port. */
  webRoot?: string;
  /** Where a development server serves the app instead. */
  appUrl?: string;
  /** Gets the PINs, and what went wrong. */
  log?: (line: string) => void;
}

export function createServer(services: Service[], { stateDir, webRoot, appUrl, log = () => {} }: ServerOptions) {
  const shop = new Shop(services, stateDir, log);
  const isServiceCall = serviceCallTest(services);

  const server = fastify({
    forceCloseConnections: true,
    // A journey's thread can stand still for minutes, and would then send on a connection that has been closed.
    keepAliveTimeout: 600_000,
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
  // First, so that its hooks also close a socket that one of ours refuses.
  server.register(websocket);
  readBodies(server);
  allowOwnPages(server);
  accessLog(server, stateDir);
  recordCalls(server, shop.received, isServiceCall);
  playFaults(server, shop.faults, isServiceCall);
  server.setErrorHandler<Error & { statusCode?: number }>((error, _request, reply) => {
    if (error instanceof Refusal) return reply.code(error.status).send(error.body);
    if (!error.statusCode) log(`A call failed: ${error.stack}`);
    return reply.code(error.statusCode ?? 500).send({ exception: error.message });
  });
  redirectInvitations(server, appUrl);
  if (webRoot) serveApp(server, webRoot, isServiceCall);
  else server.setNotFoundHandler(() => refuse(404, 'Not found'));

  server.register(async (scope) => {
    for (const { routes = [], mount } of services) {
      for (const route of routes) mountRoute(scope, shop, route);
      mount?.(scope, shop);
    }
  });

  const timer = setInterval(() => shop.runDueJobs(), JOB_INTERVAL_MS).unref();
  server.addHook('onClose', async () => clearInterval(timer));
  return { server, shop };
}
