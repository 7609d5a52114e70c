import type { IncomingHttpHeaders } from 'node:http';
import { type GatewayKey, headerValueOf } from '../core/applicationKeys';
import { refuse } from '../core/reply';
import type { Access } from '../core/route';
import type { Shop } from '../core/shop';
import type { Customer } from '../customer/customer';
import { isClientToken } from './clientToken';
import { noteDevice, ownerOfDevice, ownerOfSignIn, ownerOfToken } from './sessions';

export const bearerOf = ({ authorization = '' }: IncomingHttpHeaders) => authorization.replace(/^Bearer /, '');

/** Refuses a call without the tokens that the route demands; gives the customer where one of them is a customer's. */
export function identify(shop: Shop, access: Access, headers: IncomingHttpHeaders): Customer | undefined {
  if (access === 'open') return undefined;
  const deviceId = headers['device-id']?.toString();
  if (access === 'customer') {
    const customer = ownerOfToken(shop, bearerOf(headers)) ?? refuse(401, 'The access token is not valid');
    requireOwnId(customer, headers.userid?.toString());
    noteDevice(shop, bearerOf(headers), deviceId);
    return customer;
  }
  if (access !== 'identity' && !isClientToken(shop, bearerOf(headers))) {
    refuse(401, 'The client token is missing or not valid');
  }
  if (access === 'app') return undefined;
  if (access === 'app+device')
    return ownerOfDevice(shop, deviceId) ?? refuse(403, 'Nobody is signed in on this device');
  const token = headers.access_token?.toString() ?? '';
  const customer = identityOf(shop, token);
  noteDevice(shop, token, deviceId);
  return customer;
}

/** The app refreshes an expired token after a 404, never after a 401. */
function identityOf(shop: Shop, token: string): Customer {
  if (!token) return refuse(401, 'The access token is missing');
  const owner = ownerOfToken(shop, token);
  if (owner) return owner;
  return ownerOfSignIn(shop, token)
    ? refuse(404, 'The access token is no longer valid')
    : refuse(401, 'Token used or expired');
}

/** Checked for every route: the header `UserId` and the path's `:customerId`. An id anywhere else is the route's to check. */
export function requireOwnId(customer: Customer, id: string | null | undefined) {
  if (id && id !== customer.identifier && id !== customer.uid) refuse(403, 'This is another customer');
}

export function checkKey({ keys }: Shop, accepted: GatewayKey[], headers: IncomingHttpHeaders): GatewayKey {
  return (
    accepted.find((name) => headers['x-api-key'] === headerValueOf(keys, name)) ??
    refuse(403, `The header x-api-key must hold ${accepted.join(' or ')}`)
  );
}
