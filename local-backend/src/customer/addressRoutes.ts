import type { Success } from 'kad-contracts/common';
import type { AddressesResponse, AddressResponse } from 'kad-contracts/customer';
import * as v from 'valibot';
import { newObjectId } from '../core/objectId';
import { refuse } from '../core/reply';
import { del, get, post, put } from '../core/route';
import { coordinates, mobile, text } from '../core/schemas';
import type { Shop } from '../core/shop';
import { sendEvent } from '../orders/events';
import { type Customer, customerWithMobile, type SavedAddress } from './customer';
import { CUSTOMER } from './paths';

const optionalText = v.optional(v.string());

/** Keys that the service does not know are kept, and come back. */
const address = v.looseObject({
  identifier: optionalText,
  coordinates,
  name: optionalText,
  type: v.optional(v.picklist(['house', 'office', 'townhouse', 'flat'])),
  fullAddress: optionalText,
  streetNumber: optionalText,
  street: optionalText,
  suburb: optionalText,
  city: optionalText,
  postalCode: optionalText,
  complexName: optionalText,
  unitNumber: optionalText,
  deliveryNotes: optionalText,
  addressInstruction: optionalText,
  notifyWhenAddressServiced: v.optional(v.boolean()),
});

function addressOf(shop: Shop, customer: Customer, id: string) {
  const isIt = ({ identifier }: SavedAddress) => identifier === id;
  const own = customer.addresses.find(isIt);
  if (own) return own;
  const isAnothers = shop.state.customer.customers.some(({ addresses }) => addresses.some(isIt));
  return isAnothers ? refuse(403, 'This address belongs to another customer') : refuse(404, 'Address not found');
}

/** The service spells the path "address" for create, change and delete, and "addresses" for the rest. */
export const addressRoutes = [
  get(`${CUSTOMER}/addresses`).answers<AddressesResponse>(({ customer }) => ({ items: customer.addresses })),

  post(`${CUSTOMER}/address`, { body: address }).answers<AddressResponse>(({ shop, customer, body }) => {
    if (body.identifier) return { address: Object.assign(addressOf(shop, customer, body.identifier), body) };
    const saved = { ...body, identifier: newObjectId() };
    customer.addresses.push(saved);
    return { address: saved };
  }),

  put(`${CUSTOMER}/address/:id`, { body: v.partial(address) }).answers<AddressResponse>(
    ({ shop, customer, params, body }) => ({
      address: Object.assign(addressOf(shop, customer, params.id), body, { identifier: params.id }),
    }),
  ),

  del(`${CUSTOMER}/address/:id`).answers<Success>(({ shop, customer, params }) => {
    const deleted = addressOf(shop, customer, params.id);
    customer.addresses = customer.addresses.filter((each) => each !== deleted);
    return { success: true };
  }),

  post(`${CUSTOMER}/addresses/:id/use`).answers<Success>(({ shop, customer, params }) => {
    customer.lastUsedAddressId = addressOf(shop, customer, params.id).identifier;
    return { success: true };
  }),

  post('/local/address', { body: v.object({ mobile, name: text }) }).answers<AddressResponse>(({ shop, body }) => {
    const customer = customerWithMobile(shop, body.mobile);
    const used =
      customer.addresses.find(({ name }) => name === body.name) ?? refuse(404, `No address is called ${body.name}`);
    customer.lastUsedAddressId = used.identifier;
    sendEvent(shop, customer, { code: 'delivery-address-changed', customerId: customer.identifier });
    return { address: used };
  }),
];
