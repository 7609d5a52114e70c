/*
 * Connects the shop's events to the customers' web sockets. Events are published after the save,
 * and those with a message id are kept by the sockets until the app acknowledges them. The socket
 * route checks the token, registers the socket and records what the app sends. Two steering routes
 * send a raw message, close the connection or silence a customer.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { OrderEventMessage } from 'kad-contracts/orderEvents';
import * as v from 'valibot';
import { newObjectId } from '../core/objectId';
import { refuse } from '../core/reply';
import { post } from '../core/route';
import { integer, mobile } from '../core/schemas';
import type { Shop } from '../core/shop';
import { type Customer, customerWithMobile } from '../customer/customer';
import { ownerOfToken } from '../gateway/sessions';

const EVENTS = '/orders/ws/v3/events';

/** Tells the customer's open apps, once the change is saved. A refused call sends nothing. */
export function sendEvent(shop: Shop, { uid }: Customer, event: OrderEventMessage) {
  // The id is what makes publish keep the event, so each call needs a new one.
  shop.afterSave(() => shop.sockets.publish(uid, { ...event, messageId: newObjectId() }));
}

/** For what is stale a moment later, such as a driver's position: it is not acknowledged and never comes again. */
export function sendPassingEvent(shop: Shop, { uid }: Customer, event: OrderEventMessage) {
  shop.afterSave(() => shop.sockets.publish(uid, event));
}

const acknowledgement = v.object({ messageId: v.string(), type: v.literal('ack') });

type Connect = { Querystring: { token?: string; userId?: string } };

export function mountEventSocket(server: FastifyInstance, shop: Shop) {
  const ownerOf = ({ query }: FastifyRequest<Connect>) => {
    const owner = ownerOfToken(shop, query.token ?? '');
    // The token alone is not enough: the `userId` in the address must be its owner's identifier.
    return owner?.identifier === query.userId ? owner : undefined;
  };
  // Refusing here comes before the upgrade, so the app gets a plain 401 and never an open socket.
  const preValidation = async (request: FastifyRequest<Connect>) => {
    if (!ownerOf(request)) refuse(401, 'The access token is not valid');
  };

  server.get<Connect>(EVENTS, { websocket: true, preValidation }, (socket, request) => {
    // Looked up again, since preValidation passes no owner on.
    const owner = ownerOf(request);
    if (!owner) return socket.terminate();
    shop.sockets.add(owner.uid, socket);
    socket.on('message', (data) => {
      const body = parseMessage(String(data));
      // Everything received is recorded, acknowledgements and unreadable text included.
      shop.received.add({ method: 'MESSAGE', path: EVENTS, query: {}, body, status: 200 });
      if (v.is(acknowledgement, body)) shop.sockets.acknowledge(owner.uid, body.messageId);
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

/**
 * Leaves out 1004 and 1005, which cannot be sent. 1006 cannot be sent either but is allowed,
 * because the sockets turn it into a cut connection.
 */
const closeCode = v.union([integer(1000, 1003), integer(1006, 1014), integer(3000, 4999)], 'No closing code');

export const socketSteering = post('/local/socket', {
  body: v.object({ mobile, message: v.optional(v.unknown()), close: v.optional(closeCode) }),
}).answers<void>(async ({ shop, body: { mobile, message, close } }) => {
  // Compares with undefined, so null, 0 or false still counts as a message.
  if (message === undefined && close === undefined) refuse(400, 'body: A message or a closing code is needed');
  const { uid } = customerWithMobile(shop, mobile);
  if (!(await shop.sockets.isConnected(uid))) refuse(409, 'No socket of this customer is open');
  // The message goes before the closing, so one call can do both.
  if (message !== undefined) shop.sockets.send(uid, message);
  if (close !== undefined) shop.sockets.close(uid, close);
});

/**
 * Events published during the silence are dropped, not saved up, so they do not follow when it
 * ends.
 */
export const silenceSteering = post('/local/silence', { body: v.object({ mobile, on: v.boolean() }) }).answers<void>(
  ({ shop, body }) => shop.sockets.silence(customerWithMobile(shop, body.mobile).uid, body.on),
);
