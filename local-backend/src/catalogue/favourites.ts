import type { FavouritesResponse } from 'kad-contracts/catalogue';
import type { Success } from 'kad-contracts/common';
import * as v from 'valibot';
import { refuse } from '../core/reply';
import { get, post } from '../core/route';
import type { Shop } from '../core/shop';
import { type Customer, seededCustomer } from '../customer/customer';
import { products, productWithId } from './products';

export const favouritesOf = ({ state }: Shop, { uid }: Customer) => state.catalogue.favourites[uid] ?? [];

export const seedFavourites = (shop: Shop) =>
  Object.fromEntries(
    [1, 2, 3, 4, 5, 6, 7].map((number) => [
      seededCustomer(shop, number).uid,
      products.slice(number, number + 5).map(({ id }) => id),
    ]),
  );

export const favouriteRoutes = [
  get('/catalogue/api/v1/products/favourites').answers<FavouritesResponse>(({ shop, customer }) => ({
    favourites: favouritesOf(shop, customer),
  })),

  post('/catalogue/api/v1/products/favourites/:id', { body: v.object({ isFavourite: v.boolean() }) }).answers<Success>(
    ({ shop, customer, params, body }) => {
      if (body.isFavourite && !productWithId(params.id)) refuse(404, 'Product not found');
      const others = favouritesOf(shop, customer).filter((id) => id !== params.id);
      shop.state.catalogue.favourites[customer.uid] = body.isFavourite ? [...others, params.id] : others;
      return { success: true };
    },
  ),
];
