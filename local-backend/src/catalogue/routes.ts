import type {
  DealProductsResponse,
  DisplayCategoryTreeResponse,
  FilterOptionsResponse,
  MinimalProductsResponse,
  PersonalOffersResponse,
  ProductListResponse,
  ProductsResponse,
  StoreContext,
  StoreContextsResponse,
} from 'kad-contracts/catalogue';
import * as v from 'valibot';
import { refuse } from '../core/reply';
import { get, post } from '../core/route';
import { coordinates, queryList, storeContexts } from '../core/schemas';
import type { Shop } from '../core/shop';
import { deals } from './deals';
import { displayCategoryTree } from './displayCategories';
import type { Product } from './product';
import { bonusBuysOf, minimalProduct, offersEnd, productItem } from './productItem';
import { filtered, filterOptionsOf, listFilter, listRequest, pageOf, productsOf, sorted } from './productList';
import { products, productWithId } from './products';
import { storeContextsAt, storesWithIds } from './stores';

const API = '/catalogue/api';

const atStores = v.object({ storeContexts });
const byStoreIds = v.object({ storeIds: queryList });
const byProductIds = v.object({ productIds: queryList });

const personalDealIds = [...deals.values()]
  .filter(({ memberType }) => memberType.code === 'particular_members')
  .map(({ id }) => id);

const offered = (shop: Shop, list: Product[], contexts: StoreContext[]) => ({
  success: true,
  items: list.map((product) => productItem(product, contexts)),
  bonusBuys: bonusBuysOf(shop, list, contexts),
});

export const routes = [
  post(`${API}/v3/store-contexts`, { body: coordinates }).answers<StoreContextsResponse>(({ body }) => ({
    items: storeContextsAt(body),
  })),

  get(`${API}/v2/display-category-tree`).answers<DisplayCategoryTreeResponse>(() => ({ displayCategoryTree })),

  post([`${API}/v3/products/filter`, `${API}/v3/products/product-list-page`], {
    body: listRequest,
  }).answers<ProductListResponse>(({ shop, body: { filter, userContext } }) => {
    const all = productsOf(filter.productListSource);
    const list = sorted(filtered(all, filter), filter);
    const { items, bonusBuys } = offered(shop, pageOf(list, filter), userContext?.storeContexts ?? []);
    return { products: items, bonusBuys, totalCount: list.length, filterOptions: filterOptionsOf(all) };
  }),

  post(`${API}/v4/products/filter/options`, { body: listFilter }).answers<FilterOptionsResponse>(({ body }) => ({
    filterOptions: filterOptionsOf(productsOf(body.productListSource)),
  })),

  post(`${API}/v3/search/products`, { query: byProductIds, body: atStores }).answers<ProductsResponse>(
    ({ shop, query, body }) => offered(shop, productsOf(query), body.storeContexts),
  ),

  post([`${API}/v2/search/products/:id/related`, `${API}/v2/search/products/:id/replacement`], {
    body: atStores,
  }).answers<ProductsResponse>(({ shop, params, body }) => {
    const product = productWithId(params.id) ?? refuse(404, 'Product not found');
    const alike = products.filter((each) => each.category === product.category && each !== product);
    return offered(shop, alike, body.storeContexts);
  }),

  get(`${API}/v1/products/min`, { query: byProductIds }).answers<MinimalProductsResponse>(({ query }) => ({
    products: productsOf(query).map(minimalProduct),
  })),

  post(`${API}/v1/products/offers-for-you`).answers<PersonalOffersResponse>(({ shop }) => ({
    success: true,
    endDate: offersEnd(shop),
    promotions: { forYou: personalDealIds },
  })),

  get(`${API}/v1/retrieve/products/promotions/:category`, { query: byStoreIds }).answers<ProductsResponse>(
    ({ shop, params, query }) => {
      const isWanted = (dealId: string) => params.category !== 'forYou' || personalDealIds.includes(dealId);
      const list = products.filter(({ dealIds }) => dealIds.some(isWanted));
      return offered(shop, list, storesWithIds(query.storeIds));
    },
  ),

  get(`${API}/v2/retrieve/promotions/:id/products`, { query: byStoreIds }).answers<DealProductsResponse>(
    ({ shop, params, query }) => {
      const list = products.filter(({ dealIds }) => dealIds.includes(params.id));
      const { items, bonusBuys } = offered(shop, list, storesWithIds(query.storeIds));
      return { items, bonusBuy: bonusBuys[0] };
    },
  ),
];
