/*
 * Puts the customer part of the backend together: its slice of the shop's state, its routes, its
 * seed and its share of the account view. It also adds two local routes, one that lists the
 * customers and one that changes feature flags.
 */
import * as v from 'valibot';
import { get, post } from '../core/route';
import { mobile } from '../core/schemas';
import { defineService } from '../core/service';
import { addressRoutes } from './addressRoutes';
import { type Customer, customerWithMobile } from './customer';
import { pictureRoutes } from './pictureRoutes';
import { profileOf, profileRoutes } from './profileRoutes';
import { seedCustomers } from './seed';

/**
 * Merges the `customer` slice into the shared `State` type, so `shop.state.customer` is typed
 * wherever it is used. Its shape has to match what `seed` returns below.
 */
declare module '../core/shop' {
  interface State {
    customer: { customers: Customer[] };
  }
}

/**
 * `idNumber` is filled from `idBookNumber`, which even the seeded customer with a passport has.
 */
type Summary = Pick<Customer, 'mobile' | 'about' | 'birthDate' | 'email'> & { idNumber: string };

/**
 * The flags route merges into the live flags: those named in the body are set, new names are
 * added, the others stay, and the answer is the whole result.
 */
const steering = [
  get('/local/customers').answers<Summary[]>(({ shop }) =>
    shop.state.customer.customers.map(({ mobile, about, birthDate, email, idBookNumber }) => ({
      mobile,
      about,
      birthDate,
      email,
      idNumber: idBookNumber,
    })),
  ),

  post('/local/flags', { body: v.object({ mobile, flags: v.record(v.string(), v.unknown()) }) }).answers<
    Customer['featureFlags']
  >(({ shop, body }) => Object.assign(customerWithMobile(shop, body.mobile).featureFlags, body.flags)),
];

export const customerService = defineService({
  name: 'customer',
  routes: [...profileRoutes, ...pictureRoutes, ...addressRoutes, ...steering],
  seed: (shop) => ({ customers: seedCustomers(shop) }),
  // Reads the customer when asked, so the account view shows changes made since seeding.
  account: (_shop, customer) => ({ customer: profileOf(customer), addresses: customer.addresses }),
});
