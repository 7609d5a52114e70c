/*
 * Assembles the catalogue's service from the routes, seeds and readers of its modules, and
 * declares the part of the shop's state that they share. What `seed` returns has to match the
 * declared `catalogue` state.
 */
import type { SearchTerm } from 'kad-contracts/catalogue';
import { defineService } from '../core/service';
import type { ByUid } from '../core/stored';
import { type Backups, backupRoutes, backupsOf, seedBackups } from './backups';
import { favouriteRoutes, favouritesOf, seedFavourites } from './favourites';
import { listRoutes } from './lists/routes';
import { mediaRoutes } from './media';
import type { ProductChange } from './offer';
import { pictureRoute } from './pictures/route';
import { promotionRoutes } from './promotionRoutes';
import { routes } from './routes';
import { searchesOf, searchHistoryRoutes, seedSearches } from './searchHistory';
import { steering } from './steering';

/**
 * Merges into the `State` interface of the shop module, so that `state.catalogue` is typed
 * wherever a shop is used.
 */
declare module '../core/shop' {
  interface State {
    /** Stores and products are part of the source. */
    catalogue: {
      favourites: ByUid<string[]>;
      searches: ByUid<SearchTerm[]>;
      backups: ByUid<Backups>;
      /** By product id. */
      changes: Partial<Record<string, ProductChange>>;
    };
  }
}

export const catalogueService = defineService({
  name: 'catalogue',
  routes: [
    ...routes,
    ...listRoutes,
    ...promotionRoutes,
    ...favouriteRoutes,
    ...backupRoutes,
    ...searchHistoryRoutes,
    pictureRoute,
    ...mediaRoutes,
    ...steering,
  ],
  // Changes start empty, so products stand as the source has them until a steering route alters
  // one.
  seed: (shop) => ({
    favourites: seedFavourites(shop),
    searches: seedSearches(shop),
    backups: seedBackups(shop),
    changes: {},
  }),
  // Gives one customer's own part of the state; `changes` is left out because it belongs to the
  // whole shop.
  account: (shop, customer) => ({
    favourites: favouritesOf(shop, customer),
    searches: searchesOf(shop, customer),
    backups: backupsOf(shop, customer),
  }),
});
