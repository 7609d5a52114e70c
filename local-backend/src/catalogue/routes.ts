/*
 * Serves the catalogue's store contexts, its category tree, and products by id with their related
 * ones and replacements. Where an answer depends on stores, the request carries their contexts in
 * its body, and these form a `Shopper` together with the shop and the customer. Related products
 * and replacements both take their candidates and ranking from `neighboursOf`, then filter further
 * and cut the list to a limit.
 */
import type {
  DisplayCategoryTreeResponse,
  MinimalProductsResponse,
  ProductsResponse,
  StoreContextsResponse,
} from 'kad-contracts/catalogue';
import * as v from 'valibot';
import { refuse } from '../core/reply';
import { get, post } from '../core/route';
import { coordinates, queryList, storeContexts } from '../core/schemas';
import { requireOwnId } from '../gateway/credentials';
import { displayCategoryTree } from './displayCategories';
import { isUnderBanner } from './lists/productList';
import { banner, userId } from './lists/request';
import { isListed, serviceOptionFor } from './offer';
import type { Product } from './product';
import { catalogueItems, minimalProduct, offerFor, type Shopper } from './productItem';
import { productsWithIds, productWithId, shelvedProducts } from './products';
import { storeContextsAt } from './stores';
import { isOnSameShelf, standsInFor } from './substitutes';

const API = '/catalogue/api';
const MOST_RELATED = 20;
const MOST_BACKUPS = 12;

/**
 * An unknown id is refused with a 404, so the callers below can count on having a product.
 */
const productOf = (id: string) => productWithId(id) ?? refuse(404, 'Product not found');

/** What can be had from the same department, the nearest on the shelves first, and there another ice cream before cones. */
function neighboursOf(shopper: Shopper, product: Product): Product[] {
  const nearness = (each: Product) =>
    each.categoryIds.filter((id) => product.categoryIds.includes(id)).length + (standsInFor(each, product) ? 0.5 : 0);
  // `filter` makes a new array, so sorting in place leaves `shelvedProducts` as it was. The sort
  // is stable, so equally near products keep the order of the shelves.
  return shelvedProducts
    .filter((each) => {
      // These cheap checks come first, so offers are worked out for one department only.
      if (each === product || each.department !== product.department) return false;
      const { isRanged, isInStock } = offerFor(shopper, each);
      return isRanged && isInStock;
    })
    .sort((one, other) => nearness(other) - nearness(one));
}

export const routes = [
  post(`${API}/v3/store-contexts`, { body: coordinates }).answers<StoreContextsResponse>(({ body }) => ({
    items: storeContextsAt(body),
  })),

  get(`${API}/v2/display-category-tree`).answers<DisplayCategoryTreeResponse>(() => ({ displayCategoryTree })),

  post(`${API}/v3/search/products`, {
    query: v.object({ productIds: queryList, userId }),
    body: v.object({ storeContexts }),
  }).answers<ProductsResponse>(({ shop, customer, query, body }) => {
    requireOwnId(customer, query.userId);
    // `productsWithIds` drops repeated and unknown ids, so the answer can hold fewer items than
    // were asked for.
    return catalogueItems({ shop, customer, contexts: body.storeContexts }, productsWithIds(query.productIds));
  }),

  post(`${API}/v2/search/products/:id/related`, {
    body: v.object({ storeContexts, banner }),
  }).answers<ProductsResponse>(({ shop, customer, params, body }) => {
    const shopper = { shop, customer, contexts: body.storeContexts };
    const product = productOf(params.id);
    // The product's own family has a place of its own on its page.
    const related = neighboursOf(shopper, product).filter(
      (each) => isUnderBanner(each, body.banner) && !(product.family && each.family === product.family),
    );
    // Cut only after the filtering, so that dropped products don't use up places.
    return catalogueItems(shopper, related.slice(0, MOST_RELATED));
  }),

  post(`${API}/v2/search/products/:id/replacement`, {
    body: v.object({ storeContexts, userId, productServiceOptionId: v.nullish(v.string()), banner }),
  }).answers<ProductsResponse>(({ shop, customer, params, body }) => {
    requireOwnId(customer, body.userId);
    const shopper = { shop, customer, contexts: body.storeContexts };
    const product = productOf(params.id);
    // A missing or null option falls back to the service option of the product itself, so a
    // replacement can come the same way.
    const option = body.productServiceOptionId ?? serviceOptionFor(product, shopper.contexts);
    const backups = neighboursOf(shopper, product).filter(
      (each) =>
        isOnSameShelf(each, product) &&
        serviceOptionFor(each, shopper.contexts) === option &&
        isUnderBanner(each, body.banner),
    );
    return catalogueItems(shopper, backups.slice(0, MOST_BACKUPS));
  }),

  get(`${API}/v1/products/min`, { query: v.object({ productIds: queryList }) }).answers<MinimalProductsResponse>(
    ({ shop, query }) => ({
      products: productsWithIds(query.productIds)
        .filter((product) => isListed(shop, product))
        .map(minimalProduct),
    }),
  ),
];
