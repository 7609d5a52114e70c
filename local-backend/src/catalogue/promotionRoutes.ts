/*
 * Answers requests about deals: the ids of a customer's personal offers, the products on
 * promotion, and the products of one deal. The two product routes turn the store ids of the query
 * into contexts and give `rangedWhere` a test for the products they want, which `catalogueItems`
 * then builds into the answer.
 */
import type { DealProductsResponse, PersonalOffersResponse, ProductsResponse } from 'kad-contracts/catalogue';
import * as v from 'valibot';
import { refuse } from '../core/reply';
import { get, post } from '../core/route';
import { queryList, text } from '../core/schemas';
import { requireOwnId } from '../gateway/credentials';
import { bonusBuy, dealFor, dealWithId, isPersonal, offersEnd, personalOffersOf, spendDeals } from './deals';
import { userId } from './lists/request';
import { serviceOptionFor } from './offer';
import type { Product } from './product';
import { catalogueItems, offerFor, type Shopper } from './productItem';
import { shelvedProducts } from './products';
import { storesWithIds } from './stores';

const API = '/catalogue/api';

/**
 * Starts from `shelvedProducts`, so bulk products and those behind the counter stay out, and keeps
 * only what is ranged at the shopper's store.
 */
const rangedWhere = (shopper: Shopper, isWanted: (product: Product) => boolean) =>
  catalogueItems(
    shopper,
    shelvedProducts.filter((product) => isWanted(product) && offerFor(shopper, product).isRanged),
  );

export const promotionRoutes = [
  post(`${API}/v1/products/offers-for-you`, {
    body: v.object({ userId, storeIds: v.array(text) }),
  }).answers<PersonalOffersResponse>(({ shop, customer, body }) => {
    requireOwnId(customer, body.userId);
    const forYou = personalOffersOf(customer).map(({ id }) => id);
    return { success: true, endDate: offersEnd(shop), promotions: { forYou } };
  }),

  get([`${API}/v1/retrieve/products/promotions`, `${API}/v1/retrieve/products/promotions/:category`], {
    query: v.object({ storeIds: queryList, userId }),
  }).answers<ProductsResponse>(({ shop, customer, params, query }) => {
    requireOwnId(customer, query.userId);
    return rangedWhere({ shop, customer, contexts: storesWithIds(query.storeIds) }, (product) => {
      const deal = dealFor(customer, product);
      // Only the category `forYou` narrows the answer, to personal deals; without it, or with
      // another, any product with a deal for this customer passes.
      return deal !== undefined && (params.category !== 'forYou' || isPersonal(deal));
    });
  }),

  get(`${API}/v2/retrieve/promotions/:id/products`, {
    query: v.object({ storeIds: queryList, serviceOptionId: v.optional(v.string()) }),
  }).answers<DealProductsResponse>(({ shop, customer, params, query }) => {
    const deal = dealWithId(params.id) ?? refuse(404, 'Deal not found');
    const spend = spendDeals.find((each) => each.deal === deal);
    // A spend deal takes the products of its category, or every product if it names none. Any
    // other deal takes a product only if `dealFor` picks the very same deal object for this
    // customer.
    const takesPart = (product: Product) =>
      spend ? !spend.categoryId || product.categoryIds.includes(spend.categoryId) : dealFor(customer, product) === deal;
    const contexts = storesWithIds(query.storeIds);
    const { items } = rangedWhere(
      { shop, customer, contexts },
      (product) =>
        takesPart(product) && (!query.serviceOptionId || serviceOptionFor(product, contexts) === query.serviceOptionId),
    );
    return { items, bonusBuy: bonusBuy(shop, deal, query.storeIds) };
  }),
];
