/*
 * Drives a customer to the screen where a placed order can be changed, and reads back the result
 * from the screen and from the services. The order is placed straight through the backend, then
 * opened and paused by hand in the app. Screen and service amounts can then be compared.
 */
import type { Cast } from '../drivers/driver';
import { GROCERIES, newestOrder, opensMyOrders } from '../orders/steps';
import { accountOf } from '../payments/steps';
import { MILK } from '../search/steps';
import type { Backend } from '../steps/backend';
import type { Customer } from '../steps/customer';
import { NALEDI } from '../steps/people';

export const PAUSED = 'We have paused the delivery of your order';
export const ONE_MORE_MILK = `Add one, ${MILK}`;

/** Of an order that was placed on another phone, with the card that ends in these digits. */
export async function viewsTheProducts({ customer, backend }: Cast, card?: string) {
  await backend.send('POST', '/local/order', { mobile: NALEDI, lines: GROCERIES, card });
  await opensMyOrders(customer);
  await customer.presses(/Order no\. /);
  await customer.presses(/View or edit your products/);
}

export async function editsTheProducts(shop: Cast, card?: string) {
  await viewsTheProducts(shop, card);
  await shop.customer.presses('Edit Products');
  await shop.customer.reads(PAUSED);
  await shop.customer.presses('Got It');
}

/** The difference that the screen shows, in cents. */
export async function readsTheDifference(customer: Customer, label: string) {
  await customer.reads(label);
  // Everything but digits is dropped, so "R 12.50" becomes 1250. A minus sign is dropped too,
  // which leaves the label as the only sign of direction.
  return Number((await customer.reads({ testId: 'edit-products-financials' })).replace(/\D/g, ''));
}

/** What the services hold. */
export async function theOrder(backend: Backend) {
  // Without an order, isPaused is false and quantities is undefined, so a comparison fails instead
  // of this line throwing.
  const [order] = (await newestOrder(backend)).orders;
  const { charges, wallet } = await accountOf(backend);
  return {
    isPaused: order?.status?.code === 'amend',
    quantities: order?.orderItems?.map(({ quantity }) => quantity),
    charges: charges.filter((charge) => charge.for === 'change').map(({ amount }) => amount),
    credit: wallet.balanceAmount ?? 0,
  };
}
