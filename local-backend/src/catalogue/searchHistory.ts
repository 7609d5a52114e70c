import type { SearchHistoryResponse, SearchTerm } from 'kad-contracts/catalogue';
import type { Success } from 'kad-contracts/common';
import * as v from 'valibot';
import { get, post } from '../core/route';
import { queryInteger, text } from '../core/schemas';
import type { Shop } from '../core/shop';
import type { Customer } from '../customer/customer';
import { requireOwnId } from '../gateway/credentials';

const HISTORY = '/catalogue/api/v2/search/history';
const MOST_KEPT = 50;

const popular = ['milk', 'bread', 'chicken', 'coffee', 'avocados', 'toilet paper', 'chocolate', 'eggs'];

/** Newest first. */
export const searchesOf = ({ state }: Shop, { uid }: Customer) => state.catalogue.searches[uid] ?? [];

const searchesWithout = (shop: Shop, customer: Customer, term: string) =>
  searchesOf(shop, customer).filter((search) => search.term !== term);

function keep({ state }: Shop, { uid }: Customer, searches: SearchTerm[]): Success {
  state.catalogue.searches[uid] = searches.slice(0, MOST_KEPT);
  return { success: true };
}

export const searchHistoryRoutes = [
  get(HISTORY, {
    query: v.object({ limit: v.optional(queryInteger(1), '15'), userId: v.optional(v.string()) }),
  }).answers<SearchHistoryResponse>(({ shop, customer, query }) => {
    requireOwnId(customer, query.userId);
    const terms = query.userId ? searchesOf(shop, customer) : popular.map((term) => ({ term }));
    return { terms: terms.slice(0, query.limit) };
  }),

  post(HISTORY, { body: v.object({ query: text, productId: v.optional(v.string()) }) }).answers<Success>(
    ({ shop, customer, body: { query: term, productId } }) =>
      keep(shop, customer, [{ term, productId }, ...searchesWithout(shop, customer, term)]),
  ),

  post(`${HISTORY}/delete`, { body: v.object({ query: text }) }).answers<Success>(({ shop, customer, body }) =>
    keep(shop, customer, searchesWithout(shop, customer, body.query)),
  ),

  post(`${HISTORY}/delete/all`).answers<Success>(({ shop, customer }) => keep(shop, customer, [])),
];
