import type { FastifyInstance } from 'fastify';
import { customerOf } from '../gateway/sessions';
import type { Point } from '../records/address';
import type { Product } from '../records/product';
import type { StoreContext } from '../records/store';
import { refuse } from '../refuse';
import type { State } from '../state/state';
import { deals } from './deals';
import { displayCategoryTree } from './displayCategories';
import { pictureRoutes } from './pictures';
import { bonusBuysOf, minimalProduct, offersEnd, productItem } from './productItem';
import { filtered, filterOptionsOf, type ListRequest, pageOf, productsOf, sorted } from './productList';
import { products, productWithId } from './products';
import { searchHistoryRoutes } from './searchHistory';
import { storeContextsAt, stores } from './stores';

const idsIn = (text = '') => text.split(',').filter(Boolean);

const answer = (list: Product[], contexts: StoreContext[] = []) => ({
  success: true,
  items: list.map((product) => productItem(product, contexts)),
  bonusBuys: bonusBuysOf(list, contexts),
});

const contextsOf = (storeIds: string | undefined): StoreContext[] =>
  stores.filter(({ storeId }) => idsIn(storeIds).includes(storeId));

export function catalogueRoutes(server: FastifyInstance, state: State) {
  pictureRoutes(server);
  searchHistoryRoutes(server, state);

  server.post<{ Body: Point }>('/catalogue/api/v3/store-contexts', async (request) => {
    customerOf(state, request);
    return { items: storeContextsAt(request.body) };
  });

  server.get('/catalogue/api/v2/display-category-tree', async () => ({ displayCategoryTree }));

  for (const path of ['filter', 'product-list-page']) {
    server.post<{ Body: ListRequest }>(`/catalogue/api/v3/products/${path}`, async ({ body }) => {
      const contexts = body.userContext?.storeContexts;
      const all = productsOf(body.filter?.productListSource);
      const list = sorted(filtered(all, body), body);
      const { items, bonusBuys } = answer(pageOf(list, body), contexts);
      return { products: items, bonusBuys, totalCount: list.length, filterOptions: filterOptionsOf(all) };
    });
  }

  server.post<{ Body: ListRequest['filter'] }>('/catalogue/api/v4/products/filter/options', async ({ body }) => ({
    filterOptions: filterOptionsOf(productsOf(body?.productListSource)),
  }));

  server.post<{ Querystring: { productIds?: string }; Body: { storeContexts?: StoreContext[] } }>(
    '/catalogue/api/v3/search/products',
    async ({ query, body }) => answer(productsOf({ productIds: idsIn(query.productIds) }), body.storeContexts),
  );

  for (const road of ['related', 'replacement']) {
    server.post<{ Params: { id: string }; Body: { storeContexts?: StoreContext[] } }>(
      `/catalogue/api/v2/search/products/:id/${road}`,
      async ({ params, body }) => {
        const product = productWithId(params.id) ?? refuse(404, 'Product not found');
        const alike = products.filter((each) => each.category === product.category && each !== product);
        return answer(alike, body.storeContexts);
      },
    );
  }

  server.get<{ Querystring: { productIds?: string } }>('/catalogue/api/v1/products/min', async ({ query }) => ({
    products: productsOf({ productIds: idsIn(query.productIds) }).map(minimalProduct),
  }));

  server.get('/catalogue/api/v1/products/favourites', async (request) => ({
    favourites: customerOf(state, request).favourites,
  }));

  server.post<{ Params: { id: string }; Body: { isFavourite: boolean } }>(
    '/catalogue/api/v1/products/favourites/:id',
    async (request) => {
      const customer = customerOf(state, request);
      const { id } = request.params;
      const others = customer.favourites.filter((favourite) => favourite !== id);
      customer.favourites = request.body.isFavourite ? [...others, id] : others;
      return { success: true };
    },
  );

  server.post('/catalogue/api/v1/products/offers-for-you', async (request) => {
    customerOf(state, request);
    const forYou = [...deals.values()].filter(({ memberType }) => memberType.code === 'particular_members');
    return { success: true, endDate: offersEnd(), promotions: { forYou: forYou.map(({ id }) => id) } };
  });

  server.get<{ Params: { category: string }; Querystring: { storeIds?: string } }>(
    '/catalogue/api/v1/retrieve/products/promotions/:category',
    async ({ params, query }) => {
      const isWanted = (product: Product) =>
        params.category === 'forYou'
          ? product.dealIds.includes(deals.get('foryou')?.id ?? '')
          : product.dealIds.length > 0;
      return answer(products.filter(isWanted), contextsOf(query.storeIds));
    },
  );

  server.get<{ Params: { id: string }; Querystring: { storeIds?: string } }>(
    '/catalogue/api/v2/retrieve/promotions/:id/products',
    async ({ params, query }) => {
      const list = products.filter(({ dealIds }) => dealIds.includes(params.id));
      const { items, bonusBuys } = answer(list, contextsOf(query.storeIds));
      return { items, bonusBuy: bonusBuys[0] };
    },
  );
}
