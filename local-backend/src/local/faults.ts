import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { isServiceCall, pathOf, spellingsOf } from './serviceCalls';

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
      (each) =>
        spellingsOf(path).some((spelling) => each.pattern.test(spelling)) &&
        (!each.method || each.method.toUpperCase() === method),
    );
    if (fault && --fault.left <= 0) this.faults = this.faults.filter((each) => each !== fault);
    return fault;
  }
}

export function playFaults(server: FastifyInstance, faults: Faults) {
  const lateAnswers = new WeakMap<FastifyRequest, number>();

  server.addHook('preValidation', async (request, reply) => {
    const fault = isServiceCall(request.url) && faults.take(request.method, pathOf(request.url));
    if (!fault) return;
    const { status = 200, body, delayMs = 0, drop } = fault;
    const isCarriedOut = !drop && !fault.status && body === undefined;
    // A socket has no answer that could be late: it opens late.
    if (isCarriedOut && !request.ws) lateAnswers.set(request, delayMs);
    else await wait(delayMs);
    if (isCarriedOut) return;
    if (drop) {
      reply.hijack();
      // Without this one letter of an answer a browser would send the call again, and nobody would notice.
      request.raw.socket.end('H');
      return;
    }
    return reply.code(status).send(body ?? (status < 400 ? undefined : { exception: 'The service is not available' }));
  });

  server.addHook('onSend', async (request) => {
    const delayMs = lateAnswers.get(request);
    if (delayMs) await wait(delayMs);
  });
}
