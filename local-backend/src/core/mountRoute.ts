/*
 * Turns the declaration of a route into Fastify routes that share one handler. The caller and the
 * checked input go to the route's `handle` inside `shop.change`, and what it gives back decides
 * the reply. Failed checks and refusals leave the handler as thrown errors.
 */
import type { FastifyInstance } from 'fastify';
import * as v from 'valibot';
import { onlyThisMachine } from '../access/ownMachine';
import { checkKey, identify, requireOwnId } from '../gateway/credentials';
import { HttpReply, Refusal, refuse } from './reply';
import { isSteering, type Route } from './route';
import type { Shop } from './shop';

/** Checks token, key, query and body, in this order; only then does the route's handler run. */
export function mountRoute(server: FastifyInstance, shop: Shop, route: Route) {
  // The machine check of steering paths sits in `onRequest`, which Fastify runs before it reads
  // the body.
  for (const url of route.paths) {
    server.route<{ Params: Record<string, string> }>({
      method: route.method,
      url,
      onRequest: isSteering(url) ? [onlyThisMachine] : [],
      async handler(request, reply) {
        const { headers, params } = request;
        const customer = identify(shop, route.access, headers);
        const key = route.key && checkKey(shop, [route.key].flat(), headers);
        if (customer) requireOwnId(customer, params.customerId);
        const query = parse('query', route.query, request.query);
        const body = parse('body', route.body, request.body);

        // `change` saves as soon as `handle` returns. For an async handler that is at its first
        // `await`, so a later refusal undoes nothing here.
        const answer = await shop.change(() => route.handle({ shop, customer, key, params, query, body, headers }));
        // A returned refusal is thrown after the save, so its changes stand; one thrown inside
        // `change` undoes them.
        if (answer instanceof Refusal) throw answer;
        if (answer instanceof HttpReply) return reply.code(answer.status).headers(answer.headers).send(answer.body);
        // A handler that returns nothing answers with an empty object.
        return reply.send(answer ?? {});
      },
    });
  }
}

function parse(name: string, schema: v.GenericSchema | undefined, input: unknown) {
  if (!schema) return undefined;
  // The schema library takes an array for an object without fields.
  if (Array.isArray(input) && /object|record/.test(schema.type)) refuse(400, `${name}: Expected an object`);
  const result = v.safeParse(schema, input, { abortEarly: true });
  if (result.success) return result.output;
  const [issue] = result.issues;
  // A wrong field gives a name such as `query.limit`; an issue without a path gives just `query`
  // or `body`.
  const field = [name, v.getDotPath(issue)].filter(Boolean).join('.');
  return refuse(400, `${field}: ${issue.message}`);
}
