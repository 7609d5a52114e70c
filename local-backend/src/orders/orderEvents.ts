import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance } from 'fastify';
import type { ReceivedCalls } from '../local/receivedCalls';
import type { State } from '../state/state';

interface Socket {
  send(text: string): void;
  close(code: number): void;
  terminate(): void;
  on(event: 'message' | 'close', listener: (data: unknown) => void): void;
}

/** The open sockets of all customers, each under the customer's uid. */
export class OrderEvents {
  private open = new Map<Socket, string>();

  add(uid: string, socket: Socket) {
    this.open.set(socket, uid);
    socket.on('close', () => this.open.delete(socket));
  }

  /** A text goes out as it is, readable or not. */
  send(uid: string, message: unknown) {
    const text = typeof message === 'string' ? message : JSON.stringify(message);
    for (const socket of this.socketsOf(uid)) socket.send(text);
  }

  close(uid: string, code: number) {
    for (const socket of this.socketsOf(uid)) {
      // 1006 stands for a lost connection and cannot be sent.
      if (code === 1006) socket.terminate();
      else socket.close(code);
    }
  }

  closeAll() {
    for (const socket of this.open.keys()) socket.terminate();
  }

  /** Whether the customer's app is connected, now or within five seconds: it may be about to reconnect. */
  async isConnected(uid: string) {
    for (let tries = 0; tries < 50 && !this.socketsOf(uid).length; tries++) await wait(100);
    return this.socketsOf(uid).length > 0;
  }

  private socketsOf(uid: string) {
    return [...this.open].filter(([, owner]) => owner === uid).map(([socket]) => socket);
  }
}

export function orderEventRoutes(server: FastifyInstance, state: State, events: OrderEvents, received: ReceivedCalls) {
  server.get<{ Querystring: { token?: string; userId?: string } }>(
    '/orders/ws/v3/events',
    {
      websocket: true,
      preValidation: async (request, reply) => {
        const owner = ownerOf(state, request.query.token);
        if (!owner || owner.identifier !== request.query.userId) return reply.code(401).send();
      },
    },
    (socket: Socket, request) => {
      const owner = ownerOf(state, request.query.token);
      if (!owner) return socket.terminate();
      events.add(owner.uid, socket);
      socket.on('message', (data) => {
        received.add({ method: 'MESSAGE', path: '/orders/ws/v3/events', query: {}, body: read(data), status: 200 });
      });
    },
  );
}

/** A reconnection uses the address, and so the token, of the first connection: it need not be the newest one. */
function ownerOf({ records }: State, token: string | undefined) {
  const session = records.sessions.find(({ accessToken }) => accessToken === token);
  return session && records.customers.find(({ uid }) => uid === session.uid);
}

function read(data: unknown): unknown {
  try {
    return JSON.parse(String(data));
  } catch {
    return String(data);
  }
}
