import type { FastifyInstance, FastifyRequest } from 'fastify';
import { maskAddress } from '../access/maskAddress';
import { pathOf, type ServiceCallTest, spellingsOf } from './serviceCalls';

export interface ReceivedCall {
  method: string;
  path: string;
  query: unknown;
  body: unknown;
  /** 0 while the call has no answer. */
  status: number;
}

/** What the services were asked since the last reset; in memory only, since it holds tokens and PINs. */
export class ReceivedCalls {
  private calls: ReceivedCall[] = [];

  add(call: ReceivedCall) {
    this.calls.push(call);
    if (this.calls.length > 5000) this.calls.shift();
  }

  clear() {
    this.calls = [];
  }

  withPath(text: string) {
    return this.calls.filter(({ path }) => spellingsOf(path).some((spelling) => spelling.includes(text)));
  }
}

const masked = (fields: unknown, name: string) =>
  fields && typeof fields === 'object' && name in fields ? { ...fields, [name]: '***' } : fields;

export function recordCalls(server: FastifyInstance, received: ReceivedCalls, isServiceCall: ServiceCallTest) {
  const open = new WeakMap<FastifyRequest, ReceivedCall>();

  server.addHook('preValidation', async (request) => {
    if (!isServiceCall(request.url)) return;
    const { method, url, query, body = null, ws: isSocket } = request;
    const call = {
      method,
      path: maskAddress(pathOf(url)),
      query: masked(query, 'geopoint'),
      body: masked(body, 'accessToken'),
      status: isSocket ? 101 : 0,
    };
    open.set(request, call);
    received.add(call);
  });

  server.addHook('onResponse', async (request, reply) => {
    const call = open.get(request);
    if (call) call.status = reply.statusCode;
  });
}
