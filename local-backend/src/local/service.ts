import * as v from 'valibot';
import { DAY_MS } from '../core/durations';
import { refuse } from '../core/reply';
import { del, get, post } from '../core/route';
import { integer, mobile, text } from '../core/schemas';
import { type Advancing, defineService } from '../core/service';
import { customerWithMobile } from '../customer/customer';
import type { ReceivedCall } from './receivedCalls';

const fault = v.pipe(
  v.object({
    method: v.optional(text),
    path: v.pipe(v.string(), v.check(isRegularExpression, 'No regular expression')),
    status: v.optional(integer(200, 599)),
    body: v.optional(v.unknown()),
    delayMs: v.optional(integer()),
    drop: v.optional(v.boolean()),
    loseAnswer: v.optional(v.boolean()),
    times: v.optional(integer(1)),
  }),
  v.check(
    ({ status, body, delayMs, drop, loseAnswer }) =>
      Boolean(status || body !== undefined || delayMs || drop || loseAnswer),
    'A fault needs a status, a body, a delay, a dropped connection or a lost answer',
  ),
);

const CENTURY_MS = 100 * 365 * DAY_MS;

/** The steering that belongs to no single service. */
export const localService = defineService({
  name: 'local',
  routes: [
    post('/local/reset').answers<void>(({ shop }) => shop.reset()),

    post('/local/faults', { body: fault }).answers<void>(({ shop, body }) => shop.faults.add(body)),

    del('/local/faults').answers<void>(({ shop }) => shop.faults.clear()),

    get('/local/requests', { query: v.object({ path: v.optional(v.string(), '') }) }).answers<ReceivedCall[]>(
      ({ shop, query }) => shop.received.withPath(query.path),
    ),

    get('/local/account', { query: v.object({ mobile: text }) }).answers<object>(({ shop, query }) => {
      const customer = customerWithMobile(shop, query.mobile);
      return Object.assign({}, ...shop.services.map(({ account }) => account?.(shop, customer)));
    }),

    post('/local/clock', { body: v.object({ advanceMs: integer(0, CENTURY_MS) }) }).answers<{ now: string }>(
      ({ shop, body }) => {
        shop.state.clock.offsetMs += body.advanceMs;
        shop.afterSave(() => shop.runDueJobs());
        return { now: new Date(shop.now()).toISOString() };
      },
    ),

    post('/local/pace', { body: v.object({ auto: v.boolean() }) }).answers<void>(({ shop, body }) => {
      shop.isAuto = body.auto;
    }),

    post('/local/advance', {
      body: v.object({ mobile, what: text, id: v.optional(text), to: v.optional(text) }),
    }).answers<{ status: string }>(({ shop, body: { mobile, what, id, to } }) => {
      const finders = new Map(shop.services.flatMap(({ advance = {} }) => Object.entries(advance)));
      const find = finders.get(what) ?? refuse(400, `body.what: No service advances "${what}"`);
      const record =
        find(shop, customerWithMobile(shop, mobile), id) ?? refuse(404, `The customer has no such ${what}`);
      advance(record, to);
      return { status: record.status() };
    }),
  ],
});

const MOST_STEPS = 50;

function advance(record: Advancing, to?: string) {
  for (let steps = 0; record.status() !== to; steps++) {
    const from = record.status();
    record.step(to);
    if (record.status() === from || steps === MOST_STEPS)
      refuse(409, `No way leads from "${from}" to ${to ?? 'another status'}`);
    if (!to) return;
  }
}

function isRegularExpression(pattern: string) {
  try {
    return Boolean(new RegExp(pattern));
  } catch {
    return false;
  }
}
