import { setTimeout as wait } from 'node:timers/promises';
import type { WebSocket } from '@fastify/websocket';

/** Stands for a lost connection and cannot be sent. */
const LOST = 1006;

/** The open sockets of all customers, each with its customer's uid. Services speak through `sendEvent`. */
export class CustomerSockets {
  private open = new Map<WebSocket, string>();
  private unacknowledged = new Map<string, { uid: string; text: string }>();
  private silenced = new Set<string>();

  /** What went out to this customer and was never acknowledged comes again. */
  add(uid: string, socket: WebSocket) {
    this.open.set(socket, uid);
    socket.on('close', () => this.open.delete(socket));
    if (this.silenced.has(uid)) return;
    for (const message of this.unacknowledged.values()) if (message.uid === uid) socket.send(message.text);
  }

  /** Without an open socket the event is lost: the app loads what it has missed when it connects. */
  publish(uid: string, event: { messageId?: string }) {
    if (this.silenced.has(uid) || this.socketsOf(uid).length === 0) return;
    const text = JSON.stringify(event);
    if (event.messageId) this.unacknowledged.set(event.messageId, { uid, text });
    this.send(uid, text);
  }

  acknowledge(uid: string, messageId: string) {
    if (this.unacknowledged.get(messageId)?.uid === uid) this.unacknowledged.delete(messageId);
  }

  silence(uid: string, isOn: boolean) {
    if (isOn) this.silenced.add(uid);
    else this.silenced.delete(uid);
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

  reset() {
    this.unacknowledged.clear();
    this.silenced.clear();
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
