/*
 * Shared steps for the credit journeys, all on behalf of PIETER unless a mobile number is given to
 * claimsOf. Opening the credits signs him in, opening the products builds on that, and
 * preparesARequest continues from there to the last button. claimsOf goes round the app and reads
 * the result from the backend.
 */
import type { CreditIssue } from 'kad-contracts/claims';
import type { Backend } from '../steps/backend';
import type { Customer } from '../steps/customer';
import { PIETER } from '../steps/people';

export const RICE = 'Highveld Mill Long Grain Rice 2 kg';
export const ORDER_CARD = { testId: /delivered-order-group-summary-card$/ };
export const ISSUES = '/issues';

/**
 * Only the parts of the account that these journeys use. Amounts and balance are in cents.
 */
interface Account {
  claims: { kind: string; orderId: string; amount: number; issues: Partial<CreditIssue>[]; photos: number }[];
  wallet: { balanceAmount: number };
}

export async function claimsOf(backend: Backend, mobile = PIETER) {
  const { claims, wallet } = await backend.account<Account>(mobile);
  // Reduces the claims to pairs that are easy to compare: one fish credited gives [['credit',
  // 8999]].
  return { claims, paid: claims.map(({ kind, amount }) => [kind, amount]), credit: wallet.balanceAmount };
}

export async function opensCredits(customer: Customer) {
  await customer.isSignedIn(PIETER);
  await customer.presses('My Profile');
  await customer.presses('Credits');
}

/** As the customer without return collections, for the latest delivery. */
export async function opensTheProducts(customer: Customer) {
  await opensCredits(customer);
  await customer.presses('Request Credit');
  await customer.presses(ORDER_CARD, { nth: 0 });
}

/**
 * The label only has to begin with the product's name, so more text may follow it.
 */
export const ticks = (customer: Customer, product: string) => customer.presses(new RegExp(`^${product}`));

/** From the products to the summary, with every product reported as missing. */
export async function preparesARequest(customer: Customer, products: string[], resolution = 'Credit my Rushko Wallet') {
  for (const product of products) await ticks(customer, product);
  await customer.presses('Continue');
  // Positions count from 0 but the page counts from 1. With two products, position 0 reads
  // "Product 1 of 2" and goes on with Next, and position 1 ends with Continue.
  for (const position of products.keys()) {
    await customer.reads(`Product ${position + 1} of ${products.length}`);
    await customer.presses('Item missing');
    await customer.presses(position === products.length - 1 ? 'Continue' : 'Next');
  }
  await customer.reads('Product Review');
  await customer.presses('Continue');
  await customer.presses('How can we make it right?');
  // Stops before submitting, because the button's name depends on the resolution and the journeys
  // set up failures first.
  await customer.presses(resolution);
}
