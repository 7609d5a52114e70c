/*
 * Defines the service behind the app's front door: each route states the access it needs and the
 * schema of its input, and its handler receives the parsed values with the shop. Most handlers
 * hand over to the gateway's functions and wrap what these return. The only state of its own is
 * the set of feature flags, which the configuration call reads and the local configuration call
 * changes, so a flag set there shows in the next configuration reply.
 */
import type { AppConfiguration, BirthDateCheckResponse, ClientTokenResponse } from 'kad-contracts/bff';
import type { PaidTierProfile, TicketResponse, TokensResponse, Wrapped } from 'kad-contracts/gateway';
import { seal } from 'kad-platform/key-exchange/seal';
import * as v from 'valibot';
import { refuse } from '../core/reply';
import { get, post } from '../core/route';
import { text } from '../core/schemas';
import { defineService } from '../core/service';
import { newClientToken } from '../gateway/clientToken';
import { loyaltyProfileOf } from '../gateway/loyaltyProfile';
import { isoDate } from '../gateway/numbers';
import { ownerOfToken, refresh } from '../gateway/sessions';
import { signInRoutes } from '../gateway/signInRoutes';
import { fileTicket } from '../gateway/ticket';

/**
 * Adds this service's slice to the shared State type, so shop.state.bff is typed wherever the shop
 * is used.
 */
declare module '../core/shop' {
  interface State {
    /** The flags of the app configuration. */
    bff: { flags: Record<string, boolean> };
  }
}

/** The back end for the front end: the app configuration, and twins of the gateway's calls that need no key. */
export const bffService = defineService({
  name: 'bff',
  // The order here is the order of the reply, whatever order the app asks in. Asking for
  // betaTestingMode, enableBff and an unknown name returns enableBff as true, then betaTestingMode
  // as false. The local configuration call merges into this object, so flags it does not name keep
  // their values, and it can also add new ones.
  seed: () => ({
    flags: {
      enableBff: true,
      enableBffServiceTickets: true,
      userProfileEditing: true,
      premiumFeaturesEnabled: false,
      betaTestingMode: false,
    },
  }),
  routes: [
    ...signInRoutes('/bff/api/v1'),

    post('/bff/api/v1/token/dsl', { access: 'open' }).answers<ClientTokenResponse>(({ shop }) => ({
      access_token: newClientToken(shop),
    })),

    post('/bff/api/v1/config/channel/super-app', {
      access: 'open',
      body: v.object({ featureFlags: v.array(text), publicKey: v.optional(text) }),
    }).answers<AppConfiguration>(({ shop, body }) => ({
      featureFlags: Object.entries(shop.state.bff.flags)
        .filter(([name]) => body.featureFlags.includes(name))
        .map(([Key, Value]) => ({ Key, Value })),
      callCenterNumbers: { curavo: '0800 555 010' },
      applicationKeys: body.publicKey && sealFor(body.publicKey, shop.keys),
    })),

    post('/bff/api/v2/token', { access: 'app', body: v.object({ refreshToken: v.string() }) }).answers<TokensResponse>(
      ({ shop, body }) => ({ response: refresh(shop, body.refreshToken) }),
    ),

    get('/bff/api/v1/users/validate/birthdate', {
      access: 'app+identity',
      query: v.object({ birthdate: text }),
    }).answers<BirthDateCheckResponse>(({ customer, query }) => ({
      response: {
        isMatchingBirthdate: isoDate(query.birthdate) === customer.birthDate,
        isMigrationProfile: /^(MIG|DUM)/.test(customer.passportNumber ?? ''),
      },
    })),

    // Help is also asked for before signing in, so there may be no customer's token.
    post('/bff/api/v1/raiseSupportTicket', {
      access: 'app',
      body: v.looseObject({ subject: text, content: v.string() }),
    }).answers<TicketResponse>(({ shop, body, headers }) =>
      fileTicket(shop, body, ownerOfToken(shop, String(headers.access_token))),
    ),

    get('/bff/api/v1/ksplus/profile', { access: 'identity' }).answers<Wrapped<PaidTierProfile>>(
      ({ shop, customer }) => ({
        response: loyaltyProfileOf(shop, customer),
      }),
    ),

    post('/local/configuration', { body: v.pipe(v.record(v.string(), v.boolean()), v.minEntries(1)) }).answers<
      Record<string, boolean>
    >(({ shop, body }) => Object.assign(shop.state.bff.flags, body)),
  ],
});

/**
 * Runs only when the app sent a publicKey; otherwise the configuration goes out without
 * applicationKeys. The try turns any error from seal into a 400 that names the field, so a bad key
 * reads as invalid input and not as a server failure.
 */
function sealFor(publicKey: string, keys: Record<string, string>) {
  try {
    return seal(publicKey, keys);
  } catch {
    return refuse(400, 'body.publicKey: The key is not valid');
  }
}
