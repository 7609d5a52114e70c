import { EventEmitter } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { WebSocket } from '@fastify/websocket';
import type { InjectOptions } from 'fastify';
import type { Service } from './core/service';
import { createServer } from './createServer';
import { isBreakdown, withSignIn } from './signInServices';

interface Call {
  method: string;
  url: string;
  headers?: Record<string, string>;
  data?: unknown;
}

/**
 * The named services and those of `withSignIn`, seeded, inside a test's own process and without a port. They read the
 * test's clock, also a faked one.
 */
export function backendInProcess(...services: Service[]) {
  const stateDir = mkdtempSync(join(tmpdir(), 'backend-'));
  const broken: string[] = [];
  const log = (line: string) => void (isBreakdown(line) && broken.push(line));
  const { server, shop } = createServer(withSignIn(services), { stateDir, log });
  shop.isAuto = false;
  // A call without a port has no socket that a fault could break.
  server.addHook('onRequest', async ({ raw }, reply) => {
    const end = (_text: string, then: () => void) => {
      reply.raw.destroy();
      setImmediate(then);
    };
    Object.assign(raw.socket, { end, destroy() {} });
  });
  server.addHook('onResponse', async ({ is404, method, url }) => {
    if (is404) broken.push(`None of the named services answers ${method} ${url}`);
  });
  return {
    keys: shop.keys,

    async answer({ method, url, headers, data }: Call) {
      const { host, pathname, search } = new URL(url, 'http://localhost');
      const request = {
        method,
        authority: host,
        url: pathname + search,
        headers,
        payload: data ?? undefined,
      } as InjectOptions;
      const response = await server.inject(request).catch(() => undefined);
      return response ? { status: response.statusCode, data: response.body } : ('lost' as const);
    },

    /** The events for a customer, as a socket would bring them. */
    listen(uid: string, send: (text: string) => void) {
      const socket = Object.assign(new EventEmitter(), { send });
      shop.sockets.add(uid, socket as unknown as WebSocket);
      return {
        acknowledge: (messageId: string) => shop.sockets.acknowledge(uid, messageId),
        close: () => socket.emit('close'),
      };
    },

    async close() {
      await server.close();
      rmSync(stateDir, { recursive: true });
      if (broken.length) throw new Error(broken.join('\n'));
    },
  };
}
