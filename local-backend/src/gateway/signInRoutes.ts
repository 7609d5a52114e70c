/*
 * Builds the routes that lead up to a signed-in customer, under whichever base path the caller
 * gives. A client can ask whether a customer exists, have a PIN sent and then send it back
 * together with the reference it got. Both verify routes redeem the PIN through redeemPin, but
 * only the one for login goes on to open a session and answer tokens. PINs and sessions live in
 * the shop's state, so the calls of one sign-in are linked by the reference alone.
 */
import type {
  PinCheckResponse,
  PinReference,
  TokensResponse,
  UserExistsResponse,
  Wrapped,
} from 'kad-contracts/gateway';
import * as v from 'valibot';
import type { GatewayKey } from '../core/applicationKeys';
import { refuse } from '../core/reply';
import { get, post } from '../core/route';
import { internationalNumber, mobile, text } from '../core/schemas';
import { findByEmail, findByIdentity, findByMobile } from '../customer/customer';
import { holderOf, redeemPin, sendPin } from './pins';
import { signIn } from './sessions';

const target = v.object({ type: v.picklist(['SMS', 'EMAIL']), identifier: text });
/**
 * Spreads the entries of target, so a check has to repeat the type and identifier that the PIN was
 * sent with; redeemPin compares both.
 */
const pinCheck = v.object({ target: v.object({ ...target.entries, reference: text }), otp: text });

/** The calls before a customer is signed in. The gateway wants a key for each; its twin, the BFF, wants none. */
export function signInRoutes(base: string, { needsKeys = false } = {}) {
  // Without needsKeys the key is undefined, whatever keys a route lists, while the access stays
  // 'app'.
  const app = (...key: GatewayKey[]) => ({ access: 'app' as const, key: needsKeys ? key : undefined });
  // A change of number in the profile goes through the same two calls as a registration, with the other key.
  const newNumber = app('TEST_KEY', 'API_KEY_KUDO_SAVINGS');

  return [
    get(`${base}/users/verify`, app('API_KEY_KUDO_SAVINGS')).answers<UserExistsResponse>(({ shop, headers }) => {
      const { mobilenumber, idnumber, email } = headers;
      // Registration asks for an ID or an e-mail address, and leaves the other one empty.
      const asked = idnumber === undefined ? undefined : String(idnumber || email || '');
      // The idnumber header decides by its presence, not its content. If it is absent, the mobile
      // number is looked up. If it is there but empty, the e-mail address takes its place, finds
      // no one as an ID and is then tried as an address.
      const customer =
        asked === undefined
          ? findByMobile(shop, internationalNumber(String(mobilenumber ?? '')))
          : (findByIdentity(shop, asked) ?? findByEmail(shop, asked));
      // An unknown customer is a normal answer with result false, not a 404, because registration
      // needs to hear that the details are still free.
      return { response: { result: Boolean(customer), uid: customer?.uid } };
    }),

    get(`${base}/users/loginbymobile`, { ...app('TEST_KEY'), query: v.object({ mobileNumber: mobile }) }).answers<
      Wrapped<PinReference>
    >(({ shop, query }) => {
      // Checked before sendPin, so that no PIN is made for a number without a customer. The
      // generate route below has no such check, since someone who registers is not a customer yet.
      if (!findByMobile(shop, query.mobileNumber)) refuse(404, 'Customer not found');
      return { response: { reference: sendPin(shop, { type: 'SMS', identifier: query.mobileNumber }) } };
    }),

    get(`${base}/users/login`, { ...app('API_KEY_KUDO_SAVINGS'), query: v.object({ query: text }) }).answers<
      Wrapped<PinReference>
    >(({ shop, query: { query: identifier } }) => {
      if (!findByEmail(shop, identifier)) refuse(404, 'Customer not found');
      return { response: { reference: sendPin(shop, { type: 'EMAIL', identifier }) } };
    }),

    post(`${base}/otp/generate`, { ...newNumber, body: v.object({ target }) }).answers<PinReference>(
      ({ shop, body }) => ({ reference: sendPin(shop, body.target) }),
    ),

    post(`${base}/otp/verify`, { ...newNumber, body: pinCheck }).answers<PinCheckResponse>(
      ({ shop, body }) => redeemPin(shop, body) ?? { response: { verified: true } },
    ),

    post(`${base}/otp/loginbymobile/verify`, { ...app('TEST_KEY'), body: pinCheck }).answers<TokensResponse>(
      ({ shop, body }) => {
        const refusal = redeemPin(shop, body);
        if (refusal) return refusal;
        // The target can be relied on here because redeemPin has matched it to the PIN, so the
        // tokens go to the holder of the address that received it. The PIN is already spent at
        // this point, even if the lookup ends in a 404.
        const customer = holderOf(shop, body.target) ?? refuse(404, 'Customer not found');
        return { response: signIn(shop, customer.uid) };
      },
    ),
  ];
}
