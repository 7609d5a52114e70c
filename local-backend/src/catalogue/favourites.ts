/*
 * Keeps a customer's favourites as a list of product ids, stored in the shop's state under the
 * customer's uid. One route reads the list and the other replaces it, both through the same
 * lookup, while the seeding function builds starting lists for three seeded customers.
 */
import type { FavouritesResponse } from 'kad-contracts/catalogue';
import type { Success } from 'kad-contracts/common';
import * as v from 'valibot';
import { refuse } from '../core/reply';
import { get, post } from '../core/route';
import type { Shop } from '../core/shop';
import { type Customer, seededCustomer } from '../customer/customer';
import { everydayProducts, productNamed, productWithId } from './products';

/**
 * A customer without an entry gets a fresh empty list that is not stored; otherwise this is the
 * state's own array, so build a new one rather than changing it.
 */
export const favouritesOf = ({ state }: Shop, { uid }: Customer) => state.catalogue.favourites[uid] ?? [];

export function seedFavourites(shop: Shop) {
  const idsOf = (...names: string[]) => names.map((name) => productNamed(name).id);
  const few = idsOf(
    'Little Acre Granny Apples 1.5 kg',
    'Little Acre Bananas Per Kg',
    'Little Acre Soft Citrus 2 kg',
    'Little Acre Lemons 1 kg',
    'Little Acre Limes 4 Pack',
  );
  const many = idsOf(
    'Early Ibis Honey & Almond Granola 750 g',
    'Kettle & Clove Rooibos Tea 80 Bags',
    'Kettle & Clove Dark Chocolate 100 g',
    'Oak & Ember Boerewors Per Kg',
    'Vygie Valley Fynbos Honey 500 g',
    'Casa Lenzi Basil Pesto 190 g',
    'Stone Weir Pinotage 750 ml',
    'Tumbleweed Dog Treats 500 g',
  );
  // One more than a page holds.
  const further = everydayProducts.filter((_, index) => index % 4 === 0).map(({ id }) => id);
  const uidOf = (number: number) => seededCustomer(shop, number).uid;
  // The second customer gets a copy, so the two lists are separate arrays. The set drops repeats
  // before the cut, so the 51 places go to different products.
  return { [uidOf(1)]: few, [uidOf(2)]: [...few], [uidOf(7)]: [...new Set([...many, ...further])].slice(0, 51) };
}

export const favouriteRoutes = [
  get('/catalogue/api/v1/products/favourites').answers<FavouritesResponse>(({ shop, customer }) => ({
    favourites: favouritesOf(shop, customer),
  })),

  post('/catalogue/api/v1/products/favourites/:id', { body: v.object({ isFavourite: v.boolean() }) }).answers<Success>(
    ({ shop, customer, params, body }) => {
      // Only adding needs an existing product.
      if (body.isFavourite && !productWithId(params.id)) refuse(404, 'Product not found');
      // Taking the id out first keeps it from appearing twice; marking a favourite again moves it
      // to the end.
      const others = favouritesOf(shop, customer).filter((id) => id !== params.id);
      shop.state.catalogue.favourites[customer.uid] = body.isFavourite ? [...others, params.id] : others;
      return { success: true };
    },
  ),
];
