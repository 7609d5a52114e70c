/*
 * Assembles the gateway service from the public routes and a set of local ones that steer it:
 * reading a PIN, signing a customer in directly, setting preferences and expiring tokens.
 * Everything shares the shop.state.gateway object, which seed fills and which the PIN, session and
 * ticket functions read and change. The local routes go through the same signIn and the same
 * stored records as the public ones, so their effects show in the next ordinary call. The account
 * view gathers what the gateway holds about one customer.
 */
import { setTimeout as wait } from 'node:timers/promises';
import type { SignInTokens, User } from 'kad-contracts/gateway';
import * as v from 'valibot';
import { refuse } from '../core/reply';
import { get, post } from '../core/route';
import { internationalNumber, mobile, text } from '../core/schemas';
import { defineService } from '../core/service';
import { customerWithMobile, findByUid } from '../customer/customer';
import { userOf } from './accounts';
import type { Pin, WrongPin } from './pins';
import { channelList, consentList, routes } from './routes';
import { type Session, signIn } from './sessions';
import type { FiledTicket } from './ticket';

/**
 * Merges the gateway's part into the shared State interface, which is what gives
 * shop.state.gateway its type in the other gateway files. A new field here also needs a starting
 * value in seed.
 */
declare module '../core/shop' {
  interface State {
    gateway: { sessions: Session[]; pins: Pin[]; wrongPins: WrongPin[]; tickets: FiledTicket[] };
  }
}

const PIN_WAIT_MS = 2000;

const steering = [
  get('/local/otp', { query: v.object({ identifier: text }) }).answers<{ otp: string }>(async ({ shop, query }) => {
    const wanted = internationalNumber(query.identifier).toLowerCase();
    // A function, because sendPin replaces the pins array and each poll has to read the current
    // one. New PINs are appended, so findLast gives the newest.
    const lastPin = () => shop.state.gateway.pins.findLast(({ identifier }) => identifier.toLowerCase() === wanted);
    // A journey may ask before the app's request for the PIN has arrived.
    const deadline = Date.now() + PIN_WAIT_MS;
    // Waits while there is no PIN or the newest has no tries left, as after it was redeemed.
    // Otherwise a second sign-in could be given the spent PIN of the first. After two seconds the
    // newest PIN is answered even if spent, and only having none gives a 404.
    while (!lastPin()?.triesLeft && Date.now() < deadline) await wait(20);
    return { otp: lastPin()?.otp ?? refuse(404, `No PIN was sent to ${wanted}`) };
  }),

  post('/local/session', { body: v.object({ mobile }) }).answers<SignInTokens & { user: User }>(({ shop, body }) => {
    const customer = customerWithMobile(shop, body.mobile);
    return { ...signIn(shop, customer.uid), user: userOf(customer) };
  }),

  post('/local/preferences', {
    body: v.object({
      mobile,
      programme: v.picklist(['rushko', 'kudoSavings']),
      consents: v.optional(consentList),
      contactPreferences: v.optional(channelList),
    }),
  }).answers<void>(({ shop, body }) => {
    const { consents, contactPreferences } = customerWithMobile(shop, body.mobile);
    // Replaces the whole list for the programme, where the public consent route merges. A list
    // missing from the body stays as it was, while an empty one clears it.
    if (body.consents) consents[body.programme] = body.consents;
    if (body.contactPreferences) contactPreferences[body.programme] = body.contactPreferences;
  }),

  post('/local/tokens', { body: v.object({ mobile, expire: v.picklist(['access', 'all']) }) }).answers<void>(
    ({ shop, body }) => {
      const { uid } = customerWithMobile(shop, body.mobile);
      for (const session of shop.state.gateway.sessions.filter((each) => each.uid === uid)) {
        // Zero lies before any current time, so ownerOfToken turns the access token down at once.
        // The session stays in the list, so its refresh token can still be exchanged.
        session.expiresAt = 0;
        // Without a refresh token, refresh passes the session over and ownerOfSignIn no longer
        // counts it, so the customer has to sign in again.
        if (body.expire === 'all') session.refreshToken = null;
      }
    },
  ),
];

/** The identity gateway: PINs, tokens, accounts and consents. */
export const gatewayService = defineService({
  name: 'gateway',
  routes: [...routes, ...steering],
  // Sessions are checked against the customers in the shop, so those must be in place before this
  // runs. A session that has expired is dropped even if its refresh token is unused. On a first
  // start there is no earlier state, and the list begins empty.
  seed: (shop, beforeReset) => ({
    // Seeded customers stay signed in over a reset, so that an open app goes on working.
    sessions:
      beforeReset?.gateway.sessions.filter(({ uid, expiresAt }) => expiresAt > Date.now() && findByUid(shop, uid)) ??
      [],
    pins: [],
    wrongPins: [],
    tickets: [],
  }),
  // Shows of each PIN only whether it was verified, not its code.
  account: (shop, customer) => ({
    user: userOf(customer),
    consents: customer.consents,
    contactPreferences: customer.contactPreferences,
    pins: shop.state.gateway.pins
      .filter(({ identifier }) => identifier === customer.mobile || identifier === customer.email)
      .map(({ verifiedAt }) => ({ isVerified: verifiedAt !== undefined })),
    tickets: shop.state.gateway.tickets.filter(({ uid }) => uid === customer.uid).map(({ ticket }) => ticket),
  }),
});
