/*
 * Lets a caller list the products with their current prices and alter one product while the server
 * runs. Changes go into `state.catalogue.changes` by product id, and the source products stay as
 * they are.
 */
import type { Success } from 'kad-contracts/common';
import * as v from 'valibot';
import { get, post } from '../core/route';
import { integer, text } from '../core/schemas';
import { priceAt } from './offer';
import type { Product } from './product';
import { productNamed, products } from './products';

const flag = v.optional(v.boolean());

export const steering = [
  get('/local/products').answers<Pick<Product, 'id' | 'name' | 'barcode' | 'price'>[]>(({ shop }) =>
    products
      .map((product) => ({
        id: product.id,
        name: product.name,
        barcode: product.barcode,
        price: priceAt(shop, product),
      }))
      .sort((one, other) => one.id.localeCompare(other.id)),
  ),

  post('/local/product', {
    body: v.object({
      name: text,
      price: v.optional(integer(1)),
      inStock: flag,
      ranged: flag,
      deliverable: flag,
      listed: flag,
    }),
  }).answers<Success>(({ shop, body: { name, ...change } }) => {
    const { id } = productNamed(name);
    const { changes } = shop.state.catalogue;
    // Fields left out of the request keep their earlier change: a price of 500 followed by
    // `inStock` false leaves both recorded.
    changes[id] = { ...changes[id], ...change };
    return { success: true };
  }),
];
