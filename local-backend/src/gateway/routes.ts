/*
 * Builds the gateway's route table: sign-in calls first, then token refresh, accounts, consents,
 * contact preferences, savings and service tickets. Each entry names its access, the keys it
 * accepts and the schemas for its input, and its handler turns the parsed input into a response.
 * Routes with identity access work on the customer they are handed, while the consent and
 * preference routes look one up by the uid in the query. Changes go straight into the customer's
 * own object, and an answer that shows them is read from it afterwards. The two list schemas are
 * exported because the local routes in service.ts take the same shapes.
 */
import type {
  ConsentsResponse,
  ContactPreferencesResponse,
  IdentityHolderResponse,
  LifetimeSavingsResponse,
  LoyaltyCardsResponse,
  PaidTierProfile,
  RegistrationResponse,
  TicketResponse,
  TokensResponse,
  UserResponse,
  Wrapped,
} from 'kad-contracts/gateway';
import * as v from 'valibot';
import type { GatewayKey } from '../core/applicationKeys';
import { refuse } from '../core/reply';
import { get, patch, post } from '../core/route';
import { internationalNumber, text } from '../core/schemas';
import type { Shop } from '../core/shop';
import { findByIdentity, findByMobile, findByUid, type Programme } from '../customer/customer';
import { changeUser, newCard, register, registration, userChanges, userOf } from './accounts';
import { loyaltyProfileOf } from './loyaltyProfile';
import { BRAND } from './paths';
import { refresh } from './sessions';
import { signInRoutes } from './signInRoutes';
import { fileTicket } from './ticket';

const LOYALTY_KEY = 'API_KEY_KUDO_SAVINGS';
const IDENTITY_KEY = 'TEST_KEY';

const byUid = v.object({ uid: text });
/**
 * An unknown uid ends in a 404 here, so the consent and preference handlers can read the result
 * without a check for undefined.
 */
const withUid = (shop: Shop, uid: string) => findByUid(shop, uid) ?? refuse(404, 'Customer not found');

/** One address serves both programmes, and the key says which is meant. Onboarding sends the identity key for deliveries. */
const perProgramme = {
  access: 'app' as const,
  key: [LOYALTY_KEY, IDENTITY_KEY, 'X_API_KEY_RUSHKO'] satisfies GatewayKey[],
  query: byUid,
};
/**
 * Only the loyalty key means 'kudoSavings'. The identity key, the remaining key and a missing one
 * all fall to 'rushko', so a new key added to perProgramme would land there too.
 */
const programmeOf = (key?: GatewayKey): Programme => (key === LOYALTY_KEY ? 'kudoSavings' : 'rushko');

export const consentList = v.array(
  v.object({ consentTemplateId: text, consentTemplateVersion: text, granted: v.boolean() }),
);
export const channelList = v.array(v.object({ active: v.boolean(), code: text }));

/**
 * The value may be null or absent, so that an unfilled contact field does not get the whole ticket
 * rejected. The loose objects here and in the ticket keep fields that the schema does not name; a
 * plain v.object would strip them before the ticket is filed.
 */
const contactDetail = v.looseObject({ type: text, value: v.nullish(v.string()) });
const ticket = v.looseObject({
  message: v.looseObject({ subject: text, content: v.string() }),
  contact: v.optional(v.array(v.looseObject({ contactDetails: v.array(contactDetail) }))),
});

export const routes = [
  ...signInRoutes(BRAND, { needsKeys: true }),

  get(`${BRAND}/tokens`, {
    access: 'app',
    key: IDENTITY_KEY,
    query: v.object({ refreshToken: v.string() }),
  }).answers<TokensResponse>(({ shop, query }) => ({ response: refresh(shop, query.refreshToken) })),

  get(`${BRAND}/users`, { access: 'identity', key: [IDENTITY_KEY, LOYALTY_KEY] }).answers<UserResponse>(
    ({ customer }) => ({
      response: { user: userOf(customer) },
    }),
  ),

  // Onboarding sends the identity key, the profile the loyalty key.
  patch(`${BRAND}/users`, {
    access: 'identity',
    key: [IDENTITY_KEY, LOYALTY_KEY],
    body: userChanges,
  }).answers<UserResponse>(({ shop, customer, body }) => {
    changeUser(shop, customer, body);
    return { response: { user: userOf(customer) } };
  }),

  get(`${BRAND}/users/validate`, { access: 'app', key: LOYALTY_KEY }).answers<IdentityHolderResponse>(
    ({ shop, headers }) => {
      // Uses || and not ??, so that an empty header is refused with 400 as well, before any search
      // for a customer.
      const number = headers.identifiernumber?.toString() || refuse(400, 'The header identifierNumber is missing');
      return { response: { uid: findByIdentity(shop, number)?.uid ?? refuse(404, 'Customer not found') } };
    },
  ),

  post(`${BRAND}/users/partialuser`, {
    access: 'app',
    key: LOYALTY_KEY,
    body: registration,
  }).answers<RegistrationResponse>(({ shop, body }) => ({ response: { uuid: register(shop, body).uid } })),

  post(`${BRAND}/users/card/digital`, {
    access: 'app+identity',
    key: LOYALTY_KEY,
    body: v.object({ digitalCard: v.literal(true) }),
  }).answers<LoyaltyCardsResponse>(({ customer }) => {
    // There is no look at the cards already held: a repeated call adds one more, and the answer
    // lists them all.
    customer.cards.push(newCard());
    return { response: { cards: customer.cards } };
  }),

  get(`${BRAND}/consent`, perProgramme).answers<ConsentsResponse>(({ shop, query, key }) => ({
    response: { consents: withUid(shop, query.uid).consents[programmeOf(key)] },
  })),

  post(`${BRAND}/consent`, {
    ...perProgramme,
    body: consentList,
  }).answers<ConsentsResponse>(({ shop, query, key, body }) => {
    const { consents } = withUid(shop, query.uid);
    const programme = programmeOf(key);
    const given = body.map(({ consentTemplateId }) => consentTemplateId);
    // Merges by template: old consents that the body names again are dropped, and the body goes to
    // the end. With A and B stored and B and C sent, the result is A, new B, new C. The assignment
    // must go through the customer's consents object, since changing only a local variable would
    // store nothing.
    consents[programme] = [...consents[programme].filter((old) => !given.includes(old.consentTemplateId)), ...body];
    return { response: { consents: consents[programme] } };
  }),

  get(`${BRAND}/contactPreferences`, perProgramme).answers<ContactPreferencesResponse>(({ shop, query, key }) => ({
    status: 200,
    response: { contactPreferences: withUid(shop, query.uid).contactPreferences[programmeOf(key)] },
  })),

  post(`${BRAND}/contactPreferences`, {
    ...perProgramme,
    body: v.pipe(channelList, v.nonEmpty()),
  }).answers<ContactPreferencesResponse>(({ shop, query, key, body }) => {
    // Unlike consents, the preferences are replaced as a whole, so a channel left out of the body
    // is gone. The route's nonEmpty check keeps an empty list from wiping them.
    withUid(shop, query.uid).contactPreferences[programmeOf(key)] = body;
    return { status: 200 };
  }),

  get(`${BRAND}/users/ksplus/profile`, { access: 'identity', key: IDENTITY_KEY }).answers<Wrapped<PaidTierProfile>>(
    ({ shop, customer }) => ({ response: loyaltyProfileOf(shop, customer) }),
  ),

  get(`${BRAND}/users/lifetimesavings`, { access: 'identity', key: LOYALTY_KEY }).answers<LifetimeSavingsResponse>(
    ({ customer }) => ({ response: { lifetimeSavingsAmount: customer.lifetimeSavings } }),
  ),

  post('/gateway/dsl/customerservices/servicetickets', {
    access: 'app',
    key: LOYALTY_KEY,
    body: ticket,
  }).answers<TicketResponse>(({ shop, body }) => {
    // Only the first contact is searched, for its first detail of type 'mobile'. A ticket without
    // contacts gives undefined here.
    const number = body.contact?.[0]?.contactDetails.find(({ type }) => type === 'mobile')?.value;
    // The customer is optional: when no one is found for the number, the ticket is still filed,
    // just without a uid.
    return fileTicket(shop, body, findByMobile(shop, internationalNumber(number ?? '')));
  }),
];
