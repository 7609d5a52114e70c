import assert from 'node:assert/strict';
import type { MyList } from 'kad-contracts/lists';
import type { Backend } from '../steps/backend';
import type { Customer } from '../steps/customer';
import { NALEDI } from '../steps/people';

export const FAILURE = "We're having a slight issue.";

export async function opensMyShop(customer: Customer, mobile = NALEDI) {
  await customer.isSignedIn(mobile);
  // Home's pop-ups would come in between.
  if (mobile.endsWith('7')) await customer.declinesThePopUps();
  await customer.presses('My Shop');
}

export const listsOf = async (backend: Backend, mobile = NALEDI) =>
  (await backend.account<{ lists: MyList[] }>(mobile)).lists;

export async function listNamed(backend: Backend, name: string, mobile = NALEDI) {
  const found = (await listsOf(backend, mobile)).filter(({ Name }) => Name === name);
  assert.equal(found.length, 1);
  return found[0] as MyList;
}

/** From the owner's own phone. */
export async function ownerAddsProducts(backend: Backend, mobile: string, listName: string, productIds: string[]) {
  const { id, Owner: userId } = await listNamed(backend, listName, mobile);
  const headers = { authorization: `Bearer ${(await backend.session(mobile)).accessToken}` };
  await backend.send('POST', `/catalogue/api/products/mylists/${id}/add-products`, { userId, productIds }, headers);
}

export async function productNames(backend: Backend, products: { productId: string }[] = []) {
  const catalogue = await backend.products();
  return products.map(({ productId }) => catalogue.find(({ id }) => id === productId)?.name);
}

export async function picksBySearch(customer: Customer, term: string, name: string) {
  await customer.presses({ testId: 'search-input-container' });
  await customer.types('Search Input Field', term);
  await customer.presses(name);
  await customer.presses('Return to List');
}
