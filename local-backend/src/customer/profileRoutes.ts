/*
 * Answers the app's requests about a customer's own profile, settings, devices and sign-out. Most
 * handlers receive the customer already resolved by the route, change the stored object in place
 * and answer with the full profile built from it. Two routes are open and find the customer
 * themselves from an access token, one in the path and one in the body. Device registration works
 * across all customers, because a phone may belong to just one of them.
 */
import type { Success } from 'kad-contracts/common';
import type { CustomerProfile, CustomerProfileResponse, WhatsAppOptInResponse } from 'kad-contracts/customer';
import * as v from 'valibot';
import { refuse } from '../core/reply';
import { get, patch, post, put } from '../core/route';
import { mobile, queryBoolean, text } from '../core/schemas';
import { bearerOf, requireOwnId } from '../gateway/credentials';
import { ownerOfSignIn, ownerOfToken, signOut } from '../gateway/sessions';
import { walletOf } from '../payments/wallet';
import { addressInUse, type Customer } from './customer';
import { CUSTOMER } from './paths';

/**
 * Builds the answer afresh from the stored customer. The savings card is the first active one in
 * the list, so the order of `cards` matters; with no active card the field is null, as are a
 * missing picture and address. `allow_claims` is the stored bar turned round.
 */
export const profileOf = (customer: Customer): CustomerProfile => ({
  identifier: customer.identifier,
  uuid: customer.uid,
  externalMemberId: customer.customerId,
  active: true,
  firstName: customer.firstName,
  lastName: customer.lastName,
  mobile: customer.mobile,
  email: customer.email,
  whatsAppMobile: customer.whatsAppMobile,
  profilePicture: customer.picture?.uploadId ?? null,
  kudoSavingsCardNumber: customer.cards.find(({ active }) => active)?.cardNumber ?? null,
  lastUsedAddress: addressInUse(customer) ?? null,
  userSegment: customer.featureFlags,
  generalPreferences: customer.generalPreferences,
  communicationPreferences: {
    whatsAppOptIn: { optIn: customer.whatsAppOptIn },
    phoneNotificationPermission: customer.phoneNotificationPermission,
  },
  configValues: { searchKeystrokes: 3, debounceSearchMs: 300 },
  dontPopUpCVV: customer.dontPopUpCvv,
  allow_claims: !customer.isBarredFromClaims,
});

/**
 * Writes into the stored customer itself, then answers with the profile that results. The merge is
 * shallow: a nested object in `changes` replaces the old one whole, which is why the preferences
 * route spreads the current preferences first.
 */
const changed = (customer: Customer, changes: Partial<Customer>) => profileOf(Object.assign(customer, changes));

export const profileRoutes = [
  // The customer's token stands in the path; the Bearer is an application key.
  get(`${CUSTOMER}/customer-profile/v2/:token`, { access: 'open' }).answers<CustomerProfileResponse>(
    ({ shop, params, headers }) => {
      // The application key is checked before the token is looked up, so a caller without it gets
      // 401 whether or not the token exists.
      if (bearerOf(headers) !== shop.keys.PROFILE_TOKEN) refuse(401, 'The profile token is missing or not valid');
      const customer = ownerOfToken(shop, params.token) ?? refuse(404, 'The access token is no longer valid');
      // A token that works is not enough: the id in the path has to belong to the same customer.
      requireOwnId(customer, params.customerId);
      // Comes after the ownership check, so only a request for the customer's own id can learn of
      // the mismatch.
      if (customer.isMislinked) refuse(409, 'UID does not match OnDemand externalMemberId');
      return {
        userProfile: { ...profileOf(customer), account: walletOf(shop, customer), addresses: customer.addresses },
        paymentPopUpAtCheckoutCounter: customer.paymentPopUpAtCheckoutCounter ?? 0,
      };
    },
  ),

  get(CUSTOMER).answers<CustomerProfile>(({ customer }) => profileOf(customer)),

  put(CUSTOMER, { body: v.object({ whatsappMobile: mobile }) }).answers<CustomerProfile>(({ customer, body }) =>
    changed(customer, { whatsAppMobile: body.whatsappMobile }),
  ),

  put(`${CUSTOMER}/communication/whatsapp`, { query: v.object({ optIn: queryBoolean }) }).answers<CustomerProfile>(
    ({ customer, query }) => changed(customer, { whatsAppOptIn: query.optIn }),
  ),

  put(`${CUSTOMER}/communication/whatsapp-v2`, {
    body: v.object({ optIn: v.boolean(), whatsAppMobile: mobile }),
  }).answers<WhatsAppOptInResponse>(({ customer, body }) => ({
    item: changed(customer, { whatsAppOptIn: body.optIn, whatsAppMobile: body.whatsAppMobile }),
  })),

  put(`${CUSTOMER}/communication/phone-notification-permission`, {
    query: v.object({ phoneNotificationPermission: queryBoolean }),
  }).answers<CustomerProfile>(({ customer, query }) => changed(customer, query)),

  patch(`${CUSTOMER}/preferences`, {
    key: 'API_KEY_KUDO_SAVINGS',
    body: v.object({
      preference: v.picklist(['nimbiSmartCart', 'nimbiAutoLaunch', 'nimbiHaptics']),
      enabled: v.boolean(),
    }),
  }).answers<CustomerProfile>(({ customer, body }) =>
    changed(customer, { generalPreferences: { ...customer.generalPreferences, [body.preference]: body.enabled } }),
  ),

  post(`${CUSTOMER}/dont-pop-up-cvv`).answers<CustomerProfile>(({ customer }) =>
    changed(customer, { dontPopUpCvv: true }),
  ),

  post('/customer/session/super-app/device-notifications', {
    body: v.object({ DeviceId: text, DeviceToken: v.nullish(v.string(), '') }),
  }).answers<Success>(({ shop, customer, body }) => {
    // One phone gets the messages of one customer: the last who signed in on it.
    for (const each of shop.state.customer.customers) forgetDevice(each, body.DeviceId);
    // The loop above has taken this id from every customer, this one included, so registering the
    // same phone again replaces its entry and does not double it.
    customer.devices.push({ deviceId: body.DeviceId, pushToken: body.DeviceToken });
    // Only the phone just registered is named for delivery, and the answer does not depend on how
    // that goes.
    shop.afterSave(() => shop.push.deliverAfterRegistration(body.DeviceId));
    return { success: true };
  }),

  // Only the body's access token says who signs out; it may have expired meanwhile.
  post('/customer/session/super-app/logout', {
    access: 'open',
    body: v.object({ deviceId: v.string(), accessToken: text }),
  }).answers<Success>(({ shop, body }) => {
    // The refusal is raised while the arguments are worked out, so an unknown token changes no
    // device list.
    forgetDevice(ownerOfSignIn(shop, body.accessToken) ?? refuse(401, 'The access token is not valid'), body.deviceId);
    // Comes last because the lookup above goes by the same token.
    signOut(shop, body.accessToken);
    return { success: true };
  }),
];

/**
 * Drops every entry with this device id and puts a new array on the customer. An id that is not
 * there leaves the entries as they were.
 */
function forgetDevice(customer: Customer, id: string) {
  customer.devices = customer.devices.filter(({ deviceId }) => deviceId !== id);
}
