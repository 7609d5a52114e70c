/*
 * Keeps an event stream open for a device and lets a local call send a message to a customer's
 * mobile number. Both meet in shop.push, which matches messages to streams.
 */
import { PassThrough } from 'node:stream';
import * as v from 'valibot';
import { content, type HttpReply } from '../core/reply';
import { get, post } from '../core/route';
import { mobile, text } from '../core/schemas';
import { defineService } from '../core/service';
import type { Shop } from '../core/shop';
import { customerWithMobile } from '../customer/customer';

/** Plays the push service for the app in a browser. */
export const pushService = defineService({
  name: 'push',
  isExternal: true,
  routes: [
    get('/push/stream', { access: 'open', query: v.object({ deviceId: text }) }).answers<HttpReply>(({ shop, query }) =>
      streamFor(shop, query.deviceId),
    ),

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

function streamFor(shop: Shop, deviceId: string) {
  const events = new PassThrough();
  // A line that starts with a colon is a comment in an event stream, so the client ignores it.
  events.write(': listening\n\n');
  const stop = shop.push.listen({
    deviceId,
    // JSON escapes line breaks, so the message stays on one data line; the blank line ends the
    // event.
    send: (message) => events.write(`data: ${JSON.stringify(message)}\n\n`),
  });
  // Without this, a closed stream would still count as reached and its messages would be lost.
  events.on('close', stop);
  return content('text/event-stream', events, { 'cache-control': 'no-store' });
}
