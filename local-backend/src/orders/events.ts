import type { FastifyInstance, FastifyRequest } from 'fastify';
import * as v from 'valibot';
import { refuse } from '../core/reply';
import { post } from '../core/route';
import { integer, mobile } from '../core/schemas';
import type { Shop } from '../core/shop';
import { type Customer, customerWithMobile } from '../customer/customer';
import { ownerOfSignIn } from '../gateway/sessions';

const EVENTS = '/orders/ws/v3/events';

/** Tells the customer's open apps, once the change is saved. A refused call sends nothing. */
export function sendEvent(shop: Shop, { uid }: Customer, event: object) {
  shop.afterSave(() => shop.sockets.send(uid, event));
}

type Connect = { Querystring: { token?: string; userId?: string } };

export function mountEventSocket(server: FastifyInstance, shop: Shop) {
  // A reconnection uses the address of the first connection, so its token may have expired since.
  const ownerOf = ({ query }: FastifyRequest<Connect>) => {
    const owner = ownerOfSignIn(shop, query.token ?? '');
    return owner?.identifier === query.userId ? owner : undefined;
  };
  const preValidation = async (request: FastifyRequest<Connect>) => {
    if (!ownerOf(request)) refuse(401, 'The access token is not valid');
  };

  server.get<Connect>(EVENTS, { websocket: true, preValidation }, (socket, request) => {
    const owner = ownerOf(request);
    if (!owner) return socket.terminate();
    shop.sockets.add(owner.uid, socket);
    socket.on('message', (data) => {
      shop.received.add({ method: 'MESSAGE', path: EVENTS, query: {}, body: parseMessage(String(data)), status: 200 });
    });
  });
}

function parseMessage(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

const closeCode = v.union([integer(1000, 1003), integer(1006, 1014), integer(3000, 4999)], 'No closing code');

export const socketSteering = post('/local/socket', {
  body: v.object({ mobile, message: v.optional(v.unknown()), close: v.optional(closeCode) }),
}).answers<void>(async ({ shop, body: { mobile, message, close } }) => {
  if (message === undefined && close === undefined) refuse(400, 'body: A message or a closing code is needed');
  const { uid } = customerWithMobile(shop, mobile);
  if (!(await shop.sockets.isConnected(uid))) refuse(409, 'No socket of this customer is open');
  if (message !== undefined) shop.sockets.send(uid, message);
  if (close !== undefined) shop.sockets.close(uid, close);
});
