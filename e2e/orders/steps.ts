import type { OrderGroup } from 'kad-contracts/orders';
import { MILK } from '../search/steps';
import type { Backend } from '../steps/backend';
import type { Customer } from '../steps/customer';
import { NALEDI } from '../steps/people';

export const GROCERIES = [
  { name: MILK, quantity: 3 },
  { name: 'Morning Field Large Eggs 18 Pack', quantity: 1 },
];
/** Comes with a delivery of its own. */
export const PAN = { name: 'Homely Non-Stick Frying Pan 28 cm', quantity: 1 };

export const SOMETHING_WENT_WRONG = 'Something went wrong. Please try again.';

interface Account {
  orderGroups: OrderGroup[];
  charges: { amount: number; for: string }[];
}

/** What the services hold of the customer's newest order. */
export async function newestOrder(backend: Backend, mobile = NALEDI) {
  const { orderGroups, charges } = await backend.account<Account>(mobile);
  const [group] = orderGroups;
  const tipCharges = charges.filter((charge) => charge.for === 'tip').map(({ amount }) => amount);
  return { group, orders: group?.orders ?? [], tipCharges };
}

export async function opensMyOrders(customer: Customer, mobile = NALEDI) {
  await customer.isSignedIn(mobile);
  await customer.presses('My Profile');
  await customer.presses('My Orders');
}

/** An order that was placed on another phone. */
export async function opensNewOrder(customer: Customer, backend: Backend, { mobile = NALEDI, lines = GROCERIES } = {}) {
  await backend.send('POST', '/local/order', { mobile, lines });
  await opensMyOrders(customer, mobile);
  await customer.presses(/Order no\. /);
  await customer.reads('Change delivery address');
}

/** Delivers the newest order while the app is closed; the customer then takes the way from its greeting to the rating. */
export async function opensRating(customer: Customer, backend: Backend, { mobile = NALEDI, lines = GROCERIES } = {}) {
  await backend.send('POST', '/local/order', { mobile, lines });
  for (const { id } of (await newestOrder(backend, mobile)).orders) {
    await backend.send('POST', '/local/advance', { mobile, what: 'order', id, to: 'delivered' });
  }
  await customer.isSignedIn(mobile);
  await customer.presses('Rate and tip your driver');
}
