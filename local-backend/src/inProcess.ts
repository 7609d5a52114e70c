import { EventEmitter } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { WebSocket } from '@fastify/websocket';
import type { InjectOptions } from 'fastify';
import { createServer } from './server';

interface Call {
  method: string;
  url: string;
  headers?: Record<string, string>;
  data?: unknown;
}

/** The seeded services inside a test's own process, without a port. They read the test's clock, also a faked one. */
export function backendInProcess() {
  const stateDir = mkdtempSync(join(tmpdir(), 'backend-'));
  const { server, shop } = createServer({ stateDir });
  shop.isAuto = false;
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
    },
  };
}
