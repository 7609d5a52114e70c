import { Readable } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';
import type { ChatEvent } from 'kad-contracts/assistant';
import { content } from '../core/reply';

/** Lets what was written reach the caller before the connection breaks. */
const FLUSH_MS = 100;

export interface Delivery {
  /** Without it each event is a packet. */
  packetBytes?: number;
  /** Between two packets. */
  pauseMs?: number;
  /** The connection breaks after so many events. */
  breakAfter?: number;
}

/** A few words at a time, and digits in groups of three, as a language model writes them. */
export const textEvents = (text: string): ChatEvent[] =>
  (text.match(/\d{1,3}|(?:\s*[^\s\d]+){1,3}|\s+/g) ?? []).map((piece) => ({ event: 'stream', data: { text: piece } }));

export function eventStream(events: { event: string; data?: unknown }[], delivery: Delivery = {}) {
  const { packetBytes, breakAfter } = delivery;
  // Without any pause the network would join the packets again.
  const pauseMs = delivery.pauseMs ?? (packetBytes ? 1 : 0);
  const written = events
    .slice(0, breakAfter)
    .map(({ event, data = {} }) => Buffer.from(`event: ${event}\ndata: ${JSON.stringify(data)}\n\n`));

  async function* send() {
    for (const packet of packetBytes ? cut(Buffer.concat(written), packetBytes) : written) {
      yield packet;
      if (pauseMs) await wait(pauseMs);
    }
    if (breakAfter === undefined) return;
    await wait(FLUSH_MS);
    throw new Error('The answer was broken off on purpose');
  }

  // The server drops the connection on an error; a lost answer has no other listener for it.
  const stream = Readable.from(send()).on('error', () => {});
  return content('text/event-stream; charset=utf-8', stream, { 'cache-control': 'no-cache, no-transform' });
}

const cut = (bytes: Buffer, size: number) =>
  Array.from({ length: Math.ceil(bytes.length / size) }, (_, index) =>
    bytes.subarray(index * size, (index + 1) * size),
  );
