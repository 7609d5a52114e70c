import type { SearchTerm } from 'kad-contracts/catalogue';
import { get } from '../core/route';
import { defineService } from '../core/service';
import type { ByUid } from '../core/stored';
import { favouriteRoutes, favouritesOf, seedFavourites } from './favourites';
import { pictureRoute } from './pictures';
import type { Product } from './product';
import { currentPrice } from './productItem';
import { products } from './products';
import { routes } from './routes';
import { searchesOf, searchHistoryRoutes } from './searchHistory';

declare module '../core/shop' {
  interface State {
    /** Stores and products are part of the source. */
    catalogue: { favourites: ByUid<string[]>; searches: ByUid<SearchTerm[]> };
  }
}

const steering = [
  get('/local/products').answers<Pick<Product, 'id' | 'name' | 'barcode' | 'price'>[]>(() =>
    products.map((product) => ({
      id: product.id,
      name: product.name,
      barcode: product.barcode,
      price: currentPrice(product),
    })),
  ),
];

export const catalogueService = defineService({
  name: 'catalogue',
  routes: [...routes, ...favouriteRoutes, ...searchHistoryRoutes, pictureRoute, ...steering],
  seed: (shop) => ({ favourites: seedFavourites(shop), searches: {} }),
  account: (shop, customer) => ({ favourites: favouritesOf(shop, customer), searches: searchesOf(shop, customer) }),
});
