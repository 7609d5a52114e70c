import { setTimeout as wait } from 'node:timers/promises';
import type { WebSocket } from '@fastify/websocket';

/** Stands for a lost connection and cannot be sent. */
const LOST = 1006;

/** The open sockets of all customers, each with its customer's uid. Services speak through `sendEvent`. */
export class CustomerSockets {
  private open = new Map<WebSocket, string>();

  add(uid: string, socket: WebSocket) {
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
      if (code === LOST) socket.terminate();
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
