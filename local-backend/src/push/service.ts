import { PassThrough } from 'node:stream';
import * as v from 'valibot';
import { content, type HttpReply } from '../core/reply';
import { get, post } from '../core/route';
import { mobile, text } from '../core/schemas';
import { defineService } from '../core/service';
import type { Shop } from '../core/shop';
import { customerWithMobile } from '../customer/customer';
import type { Recipient } from './pushMessages';

/** Plays the push service for the app in a browser. */
export const pushService = defineService({
  name: 'push',
  isExternal: true,
  routes: [
    get('/push/stream', { access: 'open', query: v.object({ deviceId: text }) }).answers<HttpReply>(({ shop, query }) =>
      streamFor(shop, query),
    ),

    // Listening in by a customer's number is steering.
    get('/local/push/stream', {
      query: v.union([v.object({ mobile }), v.object({ deviceId: text })], 'A mobile or a deviceId is needed'),
    }).answers<HttpReply>(({ shop, query }) => streamFor(shop, query)),

    post('/local/push', {
      body: v.object({
        mobile,
        title: v.optional(v.string()),
        message: v.optional(v.string()),
        data: v.optional(v.unknown()),
      }),
    }).answers<void>(({ shop, body: { mobile, ...message } }) =>
      shop.push.send(customerWithMobile(shop, mobile).mobile, message),
    ),
  ],
});

function streamFor(shop: Shop, recipient: Recipient) {
  const events = new PassThrough();
  events.write(': listening\n\n');
  const stop = shop.push.listen({
    ...recipient,
    send: (message) => events.write(`data: ${JSON.stringify(message)}\n\n`),
  });
  events.on('close', stop);
  return content('text/event-stream', events, { 'cache-control': 'no-store' });
}
