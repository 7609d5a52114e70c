import { Readable } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { pathOf, type ServiceCallTest, spellingsOf } from './serviceCalls';

interface Fault {
  method?: string;
  /** A regular expression, tried anywhere in the path. */
  path: string;
  status?: number;
  body?: unknown;
  delayMs?: number;
  /** The connection breaks before the call is carried out. */
  drop?: boolean;
  /** The connection breaks after the call is carried out. */
  loseAnswer?: boolean;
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

export function playFaults(server: FastifyInstance, faults: Faults, isServiceCall: ServiceCallTest) {
  const onTheWayBack = new WeakMap<FastifyRequest, Fault>();

  server.addHook('preValidation', async (request, reply) => {
    const fault = isServiceCall(request.url) && faults.take(request.method, pathOf(request.url));
    if (!fault) return;
    const { status = 200, body, delayMs = 0, drop, loseAnswer } = fault;
    const isCarriedOut = loseAnswer || (!drop && !fault.status && body === undefined);
    // A socket has no answer that could be late: it opens late.
    if (isCarriedOut && !request.ws) onTheWayBack.set(request, fault);
    else if (delayMs) await wait(delayMs);
    if (isCarriedOut) return;
    if (drop) {
      reply.hijack();
      return breakConnection(request);
    }
    return reply.code(status).send(body ?? (status < 400 ? undefined : { exception: 'The service is not available' }));
  });

  server.addHook('onSend', async (request, _reply, payload) => {
    const { delayMs, loseAnswer } = onTheWayBack.get(request) ?? {};
    if (delayMs) await wait(delayMs);
    if (!loseAnswer) return payload;
    // A streamed answer runs to its end unheard: its producer may still have work to do.
    if (payload instanceof Readable) payload.resume();
    await breakConnection(request);
    return null;
  });
}

/** Sends one byte first: a browser that got nothing at all would send the call again by itself. */
function breakConnection({ raw: { socket } }: FastifyRequest) {
  return new Promise<void>((resolve) => {
    socket.end('H', () => {
      socket.destroy();
      resolve();
    });
  });
}
