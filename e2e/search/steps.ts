import type { ProductsFilterRequest } from 'kad-contracts/catalogue';
import type { Backend } from '../steps/backend';
import type { Customer } from '../steps/customer';
import { screenLink } from '../steps/links';
import { NALEDI } from '../steps/people';

export const SEARCH_FIELD = 'Search Input Field';
export const LIST_CALL = '/api/v3/products/';
export const MILK = 'Mooi Meadow Full Cream Fresh Milk 2 L';

export async function opensTheSearch(customer: Customer, mobile = NALEDI) {
  await customer.isSignedIn(mobile, { link: screenLink('kad-module-rushko', 'ProductSearchScreen') });
  await customer.sees('Barcode scanner');
}

export async function opensTheList(customer: Customer, query: string) {
  await customer.isSignedIn(NALEDI, { link: `https://shop.example.com/search?${query}` });
  // Home shows first, and many of the same products.
  await customer.sees('Sort');
}

/** What was asked of the product list so far, without the calls of Home's rails. */
export async function listRequests(backend: Backend) {
  const calls = await backend.requests<ProductsFilterRequest>(LIST_CALL, 'POST');
  return calls.filter(({ query }) => query.isCarousel === 'false').map(({ body }) => body.filter);
}
