/*
 * Registers the customer endpoints on a Fastify server, all working on one shared `state`. A
 * handler first finds the customer, by the request's credentials or by an access token, and only
 * then writes to that object and answers with its record. A refusal ends the handler at once, so
 * nothing is changed before the checks have passed. Device registration also sets off the delivery
 * of push messages.
 */
import type { FastifyInstance } from 'fastify';
import { bearerOf } from '../gateway/clientToken';
import { customerOf, ownerOfToken, signOut } from '../gateway/sessions';
import type { PushMessages } from '../local/pushMessages';
import { refuse } from '../refuse';
import type { State } from '../state/state';
import { addressRoutes } from './addressRoutes';
import { customerRecord, profileAnswer } from './profile';

type OfCustomer = { Params: { id: string } };

export function customerRoutes(server: FastifyInstance, state: State, pushMessages: PushMessages) {
  addressRoutes(server, state);

  server.get<{ Params: { uid: string; token: string } }>(
    '/customer/customers/:uid/customer-profile/v2/:token',
    async (request) => {
      // The Bearer here is an application key and not the customer's token, which stands in the
      // path. It is compared first, so the token is not looked up for a caller without the key.
      if (bearerOf(request) !== state.keys.PROFILE_TOKEN) refuse(401, 'The profile token is missing or not valid');
      const { uid, token } = request.params;
      const customer = ownerOfToken(state, token) ?? refuse(404, 'The access token is no longer valid');
      // The path may name the customer by either of two ids, `uid` or `identifier`; it is refused
      // only if neither matches the token's owner.
      if (uid !== customer.uid && uid !== customer.identifier) refuse(403, 'This is another customer');
      if (customer.isMislinked) refuse(409, 'UID does not match OnDemand externalMemberId');
      return profileAnswer(customer);
    },
  );

  server.get<OfCustomer>('/customer/customers/:id', async (request) =>
    customerRecord(customerOf(state, request, request.params.id)),
  );

  server.put<OfCustomer & { Body: { whatsappMobile?: string } }>('/customer/customers/:id', async (request) => {
    const customer = customerOf(state, request, request.params.id);
    // A body without a number keeps the present one, and the answer is then the unchanged record.
    customer.whatsAppMobile = request.body.whatsappMobile ?? customer.whatsAppMobile;
    return customerRecord(customer);
  });

  server.put<OfCustomer & { Querystring: { optIn?: string } }>(
    '/customer/customers/:id/communication/whatsapp',
    async (request) => {
      const customer = customerOf(state, request, request.params.id);
      // Query values arrive as text, so only the exact word `true` opts in. A missing value or
      // `TRUE` opts out.
      customer.whatsAppOptIn = request.query.optIn === 'true';
      return customerRecord(customer);
    },
  );

  server.put<OfCustomer & { Querystring: { phoneNotificationPermission?: string } }>(
    '/customer/customers/:id/communication/phone-notification-permission',
    async (request) => {
      const customer = customerOf(state, request, request.params.id);
      // The same reading as for the WhatsApp opt-in: everything but the exact text `true`
      // withdraws the permission.
      customer.phoneNotificationPermission = request.query.phoneNotificationPermission === 'true';
      return customerRecord(customer);
    },
  );

  server.post<OfCustomer>('/customer/customers/:id/dont-pop-up-cvv', async (request) => {
    const customer = customerOf(state, request, request.params.id);
    customer.dontPopUpCvv = true;
    return customerRecord(customer);
  });

  server.post<{ Body: { DeviceToken?: string; DeviceId: string } }>(
    '/customer/session/super-app/device-notifications',
    async (request) => {
      const customer = customerOf(state, request);
      const { DeviceId: deviceId, DeviceToken: pushToken = '' } = request.body;
      // Has to run before the push below. The other way round it would remove the new entry too,
      // and the phone would be registered to nobody.
      forgetDevice(state, deviceId);
      customer.devices.push({ deviceId, pushToken });
      // Called once the device is on the customer's list, so the delivery can find it.
      pushMessages.deliver();
      return { success: true };
    },
  );

  // The body's access token is the only thing that says who signs out.
  server.post<{ Body: { deviceId: string; accessToken: string } }>(
    '/customer/session/super-app/logout',
    async ({ body }) => {
      // An unknown token is refused before the device list or the session is touched.
      const customer = ownerOfToken(state, body.accessToken) ?? refuse(401, 'The access token is not valid');
      customer.devices = customer.devices.filter(({ deviceId }) => deviceId !== body.deviceId);
      // The owner was found by this token, so the session is ended only after the device has been
      // removed.
      signOut(state, body.accessToken);
      return { success: true };
    },
  );
}

/** One phone gets the messages of one customer: the last who signed in on it. */
function forgetDevice({ records }: State, id: string) {
  // Goes through all customers, since the phone may still be listed under someone who used it
  // earlier.
  for (const customer of records.customers)
    customer.devices = customer.devices.filter(({ deviceId }) => deviceId !== id);
}
