/*
 * Holds the steps and product names that the checkout journeys share. The usual path is
 * reachesTheOrderSummary, then getsReadyToPay, which also picks missing slots, and after Make
 * Payment hasPaidOnce. The steps wait on the page between presses, and the last one asks the
 * backend what was really ordered and charged.
 */
import assert from 'node:assert/strict';
import type { Cast } from '../drivers/driver';
import { accountOf } from '../payments/steps';
import type { Backend } from '../steps/backend';
import type { Customer } from '../steps/customer';
import { eventually } from '../steps/eventually';
import { NALEDI } from '../steps/people';

export const BREAD = 'Highveld Mill White Bread 700 g';
export const FLOUR = 'Highveld Mill White Bread Flour 2.5 kg';
export const BROOM = 'Homely Broom';
/**
 * Source of a regular expression: it matches v2 and v3, and the closing $ keeps out longer paths
 * such as the pre-order call.
 */
export const ORDER_CALL = '/api/v[23]/orders$';
export const PRE_ORDER = '/orders/pre-order';

/**
 * Found by its id because its text changes: it may read "Choose Timeslot" while a slot is missing.
 */
export const ACTION_BUTTON = { testId: /order-summary-make-payment-btn$/ };

export async function checksOut(customer: Customer, button = 'Checkout') {
  await customer.presses({ testId: /bottom-tab-Basket$/ });
  await customer.presses(button);
  await customer.presses('Continue');
  await customer.reads('Change delivery address');
}

export async function reachesTheOrderSummary({ customer, backend }: Cast, mobile = NALEDI, names = [BREAD]) {
  // The basket is filled before signing in, with five of each product. Five loaves make 5 × 1899 =
  // 9495 cents.
  await backend.send('POST', '/local/basket', { mobile, lines: names.map((name) => ({ name, quantity: 5 })) });
  await customer.isSignedIn(mobile);
  await checksOut(customer, names.includes(BROOM) ? 'Checkout 2 Deliveries' : 'Checkout');
}

/** One of the coming hours, never "Now". */
export async function choosesASlot(customer: Customer, nth = 1) {
  // Matches labels that end in hours, such as ", 9-10am". "Now" has no hours and so never counts
  // towards nth.
  await customer.presses(/, \d+-\d+[ap]m$/, { nth });
  await customer.presses({ testId: 'confirm-timeslot-button' });
}

export async function getsReadyToPay(customer: Customer) {
  await customer.presses('Confirm Delivery Address');
  await customer.readsNoMore('Confirm Delivery Address');
  await choosesMissingSlots(customer);
}

/** Outside opening hours the groceries need a slot too. */
export async function choosesMissingSlots(customer: Customer) {
  // Runs once for each slot still missing, and not at all if there is none.
  while ((await customer.reads(ACTION_BUTTON)) === 'Choose Timeslot') {
    await customer.presses(ACTION_BUTTON);
    await choosesASlot(customer);
    // The button is read again only when the slot sheet is gone, or the loop could act on its old
    // text.
    await customer.seesNoMore({ testId: 'confirm-timeslot-button' });
  }
}

/** In cents. */
export const paymentAmount = async (customer: Customer) =>
  Math.round(Number((await customer.reads({ testId: 'payment-amount' })).slice(1)) * 100);

/**
 * The first filter also lets pre-order calls through, as their path contains /orders too; the
 * pattern then leaves only real orders.
 */
export const orderCalls = async (backend: Backend) =>
  (await backend.requests('/orders', 'POST')).filter(({ path }) => new RegExp(ORDER_CALL).test(path));

/** The customer is Home, after so many order calls and one charge of the amount. Gives the new order. */
export async function hasPaidOnce({ customer, backend }: Cast, amount: number, { mobile = NALEDI, calls = 1 } = {}) {
  await customer.readsNoMore('Change delivery address');
  // Compares the whole list, so a second charge fails as surely as a wrong amount. The charge may
  // arrive after the page has changed, hence the repeated look.
  await eventually(async () =>
    assert.deepEqual((await accountOf(backend, mobile)).charges, [{ amount, for: 'order' }]),
  );
  assert.equal((await orderCalls(backend)).length, calls);
  const [group] = (await accountOf(backend, mobile)).orderGroups;
  assert.ok(group);
  return group;
}
