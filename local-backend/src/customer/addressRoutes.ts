import type { Success } from 'kad-contracts/common';
import type { AddressesResponse, AddressResponse } from 'kad-contracts/customer';
import * as v from 'valibot';
import { newObjectId } from '../core/objectId';
import { refuse } from '../core/reply';
import { del, get, post, put } from '../core/route';
import { coordinates } from '../core/schemas';
import type { Customer } from './customer';
import { CUSTOMER } from './profileRoutes';

const optionalText = v.optional(v.string());

const address = v.object({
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

const addressOf = ({ addresses }: Customer, id: string) =>
  addresses.find(({ identifier }) => identifier === id) ?? refuse(404, 'Address not found');

/** The service spells the path "address" for create, change and delete, and "addresses" for the rest. */
export const addressRoutes = [
  get(`${CUSTOMER}/addresses`).answers<AddressesResponse>(({ customer }) => ({ items: customer.addresses })),

  post(`${CUSTOMER}/address`, { body: address }).answers<AddressResponse>(({ customer, body }) => {
    const saved = { ...body, identifier: newObjectId() };
    customer.addresses.push(saved);
    return { address: saved };
  }),

  put(`${CUSTOMER}/address/:id`, { body: v.partial(address) }).answers<AddressResponse>(
    ({ customer, params, body }) => ({
      address: Object.assign(addressOf(customer, params.id), body),
    }),
  ),

  del(`${CUSTOMER}/address/:id`).answers<Success>(({ customer, params }) => {
    const deleted = addressOf(customer, params.id);
    customer.addresses = customer.addresses.filter((each) => each !== deleted);
    return { success: true };
  }),

  post(`${CUSTOMER}/addresses/:id/use`).answers<Success>(({ customer, params }) => {
    customer.lastUsedAddressId = addressOf(customer, params.id).identifier;
    return { success: true };
  }),

  post(`${CUSTOMER}/addresses/:id/notify-when-address-serviced`).answers<Success>(({ customer, params }) => {
    addressOf(customer, params.id).notifyWhenAddressServiced = true;
    return { success: true };
  }),
];
