import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance, FastifyRequest } from 'fastify';

export interface Fault {
  method?: string;
  /** A regular expression, tried anywhere in the path. */
  path: string;
  status?: number;
  body?: unknown;
  delayMs?: number;
  drop?: boolean;
  times?: number;
}

/** Calls that go wrong on purpose. */
export class Faults {
  private faults: (Fault & { pattern: RegExp; left: number })[] = [];

  add(fault: Fault) {
    this.faults.push({ ...fault, pattern: new RegExp(fault.path), left: fault.times ?? Number.POSITIVE_INFINITY });
  }

  clear() {
    this.faults = [];
  }

  take(method: string, path: string): Fault | undefined {
    const fault = this.faults.find(
      (each) => each.pattern.test(path) && (!each.method || each.method.toUpperCase() === method),
    );
    if (fault && --fault.left <= 0) this.faults = this.faults.filter((each) => each !== fault);
    return fault;
  }
}

export function playFaults(server: FastifyInstance, faults: Faults) {
  const lateAnswers = new WeakMap<FastifyRequest, number>();

  server.addHook('preHandler', async (request, reply) => {
    const path = request.url.split('?')[0] ?? '';
    if (path.startsWith('/local/')) return;
    const fault = faults.take(request.method, path);
    if (!fault) return;
    const { status, body, delayMs = 0, drop } = fault;
    if (!drop && !status && body === undefined) {
      lateAnswers.set(request, delayMs);
      return;
    }
    await wait(delayMs);
    if (drop) {
      reply.hijack();
      request.raw.socket.destroy();
      return;
    }
    return reply.code(status ?? 200).send(body ?? { exception: 'The service is not available' });
  });

  server.addHook('onSend', async (request) => {
    const delayMs = lateAnswers.get(request);
    if (delayMs) await wait(delayMs);
  });
}
