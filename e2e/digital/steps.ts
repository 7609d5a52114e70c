/*
 * Shared steps for the digital journeys: links into the app, the way to Buy Now, the recipient
 * form and the vendor's answer. Where a mobile number can be given it picks the account and
 * defaults to NALEDI, so journeys signed in as someone else must pass it.
 */
import assert from 'node:assert/strict';
import type { DigitalSubOrder } from 'kad-contracts/digital';
import type { SavedRecipient } from 'kad-contracts/recipients';
import type { Backend } from '../steps/backend';
import type { Customer } from '../steps/customer';
import { eventually } from '../steps/eventually';
import { screenLink } from '../steps/links';
import { NALEDI } from '../steps/people';

/**
 * The part of an account that these journeys check. The newest order comes first, and amounts are
 * in cents.
 */
interface Account {
  digitalOrders: DigitalSubOrder[];
  recipients: SavedRecipient[];
  charges: { amount: number; for: string }[];
  documents: { kind: string; id: string; email: string }[];
}

export const accountOf = (backend: Backend, mobile = NALEDI) => backend.account<Account>(mobile);

export const linkTo = (screen: string) => screenLink('kad-module-rushko', screen);

/**
 * Ids are looked up on each call, so the journeys need to know only names.
 */
async function linkToProduct(backend: Backend, name: string) {
  const products = await backend.products();
  return `https://shop.example.com/product/${products.find((product) => product.name === name)?.id}`;
}

/** Opens the app on the product's page, and presses its button. */
export async function wantsToBuy(customer: Customer, backend: Backend, name: string, mobile = NALEDI) {
  await customer.isSignedIn(mobile, { link: await linkToProduct(backend, name) });
  await customer.presses('Buy Now');
}

/** The same after the app was closed, in whatever it was doing. */
export async function relaunchesToBuy(customer: Customer, backend: Backend, name: string) {
  await customer.opensTheApp(await linkToProduct(backend, name));
  await customer.presses('Buy Now');
}

/** Once the newest purchase is paid. */
export async function vendorAnswers(backend: Backend, to: 'Completed' | 'Failed', mobile = NALEDI) {
  // Payment settles after the customer's last press, so the vendor must not answer before the
  // order is 'Placed'.
  await eventually(async () => assert.equal((await accountOf(backend, mobile)).digitalOrders[0]?.status, 'Placed'));
  await backend.send('POST', '/local/advance', { mobile, what: 'digital', to });
}

/**
 * Does not wait for the outcome, so it serves accepted and refused entries alike.
 */
export async function typesARecipient(customer: Customer, name: string, number: string) {
  await customer.types('Recipient Name', name);
  await customer.types('Mobile Number', number);
  await customer.presses('Save');
}
