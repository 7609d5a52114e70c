/*
 * Keeps each customer's recent search terms, newest first, in `state.catalogue.searches` under the
 * customer's uid. Reads go through `searchesOf`, which gives an empty list for a customer without
 * an entry. The routes that change a history build a new list and hand it to `keep`, which cuts it
 * to size and stores it.
 */
import type { SearchHistoryResponse, SearchTerm } from 'kad-contracts/catalogue';
import type { Success } from 'kad-contracts/common';
import * as v from 'valibot';
import { get, post } from '../core/route';
import { queryInteger, text } from '../core/schemas';
import type { Shop } from '../core/shop';
import { type Customer, seededCustomer } from '../customer/customer';
import { requireOwnId } from '../gateway/credentials';
import { userId } from './lists/request';

const HISTORY = '/catalogue/api/v2/search/history';
const MOST_KEPT = 50;

const popular = ['milk', 'bread', 'chicken', 'coffee', 'avocados', 'toilet paper', 'chocolate', 'eggs'];

/** Newest first. */
export const searchesOf = ({ state }: Shop, { uid }: Customer) => state.catalogue.searches[uid] ?? [];

export const seedSearches = (shop: Shop) => ({
  [seededCustomer(shop, 7).uid]: ['granola', 'rooibos', 'boerewors', 'dog food', 'lemons'].map((term) => ({ term })),
});

/**
 * Case is ignored, so searching for "Milk" removes an earlier "milk".
 */
const searchesWithout = (shop: Shop, customer: Customer, term: string) =>
  searchesOf(shop, customer).filter((search) => search.term.toLowerCase() !== term.toLowerCase());

function keep({ state }: Shop, { uid }: Customer, searches: SearchTerm[]): Success {
  // Cuts from the end, where the oldest are: a 51st term pushes out the one searched longest ago.
  state.catalogue.searches[uid] = searches.slice(0, MOST_KEPT);
  return { success: true };
}

/**
 * The default limit is a string because valibot passes it through `queryInteger`, like a value
 * from the query.
 */
export const searchHistoryRoutes = [
  get(HISTORY, {
    query: v.object({ limit: v.optional(queryInteger(1), '15'), userId }),
  }).answers<SearchHistoryResponse>(({ shop, customer, query }) => {
    requireOwnId(customer, query.userId);
    // A request without a user id gets the popular terms instead of a history.
    const terms = query.userId ? searchesOf(shop, customer) : popular.map((term) => ({ term }));
    return { terms: terms.slice(0, query.limit) };
  }),

  post(HISTORY, { body: v.object({ userId, query: text, productId: v.nullish(v.string()) }) }).answers<Success>(
    ({ shop, customer, body }) => {
      requireOwnId(customer, body.userId);
      const search = { term: body.query, productId: body.productId || undefined };
      // Removing the term before putting it in front moves a repeated search up instead of listing
      // it twice.
      return keep(shop, customer, [search, ...searchesWithout(shop, customer, search.term)]);
    },
  ),

  post(`${HISTORY}/delete`, { body: v.object({ userId, query: text }) }).answers<Success>(
    ({ shop, customer, body }) => {
      requireOwnId(customer, body.userId);
      return keep(shop, customer, searchesWithout(shop, customer, body.query));
    },
  ),

  post(`${HISTORY}/delete/all`, { body: v.object({ userId }) }).answers<Success>(({ shop, customer, body }) => {
    requireOwnId(customer, body.userId);
    return keep(shop, customer, []);
  }),
];
