/*
 * Answers requests for a page of products and for the options that narrow a list. Both first hand
 * the given user id to the ownership check, then join shop, customer and store contexts into the
 * shopper on whom offers and deals depend.
 */
import type { FilterOptionsResponse, ProductListResponse } from 'kad-contracts/catalogue';
import * as v from 'valibot';
import { post } from '../../core/route';
import { storeContexts } from '../../core/schemas';
import { requireOwnId } from '../../gateway/credentials';
import { catalogueItems } from '../productItem';
import { homeStoresOf } from '../stores';
import { filterOptionsOf, productList } from './productList';
import { banner, listRequest, listSource, userId } from './request';

export const listRoutes = [
  post(['/catalogue/api/v3/products/filter', '/catalogue/api/v3/products/product-list-page'], {
    body: listRequest,
  }).answers<ProductListResponse>(({ shop, customer, body: { filter, userContext, includeFilterOptions } }) => {
    requireOwnId(customer, userContext.userId);
    // The voice search asks without stores whether a word finds anything.
    const contexts = userContext.storeContexts ?? homeStoresOf(customer);
    const shopper = { shop, customer, contexts };
    const list = productList(shopper, filter);
    const { page, pageSize } = filter.paginationOptions;
    // Pages count from 0: page 1 of 50 takes the items at 50 to 99. A page past the end is empty,
    // while the total still covers the whole list.
    const { items, bonusBuys } = catalogueItems(shopper, list.slice(page * pageSize, (page + 1) * pageSize));
    const filterOptions = includeFilterOptions ? filterOptionsOf(shopper, filter) : undefined;
    return { products: items, bonusBuys, totalCount: list.length, filterOptions };
  }),

  post('/catalogue/api/v4/products/filter/options', {
    body: v.object({ productListSource: listSource, storeContexts, userId, banner }),
  }).answers<FilterOptionsResponse>(({ shop, customer, body }) => {
    requireOwnId(customer, body.userId);
    const shopper = { shop, customer, contexts: body.storeContexts };
    // The body can stand in for the filter options since only its banner is read.
    return {
      filterOptions: filterOptionsOf(shopper, { productListSource: body.productListSource, filterOptions: body }),
    };
  }),
];
