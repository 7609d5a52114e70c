/*
 * Turns product names with quantities into cart lines. addNamedLines looks up each product, finds
 * the delivery it gets from the given stores and asks the caller's cartFor for the cart of that
 * delivery. The caller thus decides where lines land: cartsWith hands out newly added carts.
 */
import type { StoreContext } from 'kad-contracts/catalogue';
import type { ServiceOption } from 'kad-contracts/common';
import * as v from 'valibot';
import { serviceOptionFor } from '../catalogue/offer';
import { productNamed } from '../catalogue/products';
import { storeContextsAt } from '../catalogue/stores';
import { integer, text } from '../core/schemas';
import type { Shop } from '../core/shop';
import type { Customer, SavedAddress } from '../customer/customer';
import { addCart, type Cart } from './cart';
import { addToCart } from './lines';
import { MOST_ITEMS } from './update';

/** How steering and seeds write what is bought. */
export interface NamedLine {
  name: string;
  quantity: number;
}

/** Quantities by product name, as lines. */
export const linesOf = (basket: Record<string, number>): NamedLine[] =>
  Object.entries(basket).map(([name, quantity]) => ({ name, quantity }));

export const namedLines = v.array(v.object({ name: text, quantity: integer(1, MOST_ITEMS) }));

/** Each product goes into the cart of its own delivery. */
export function addNamedLines(
  shop: Shop,
  lines: NamedLine[],
  contexts: StoreContext[],
  cartFor: (option: ServiceOption) => Cart,
) {
  for (const { name, quantity } of lines) {
    const product = productNamed(name);
    // Each call points the cart at these stores again and adds to the quantity it already holds,
    // without a stock check.
    addToCart(shop, cartFor(serviceOptionFor(product, contexts)), product, quantity, contexts);
  }
}

/** New carts beside the customer's basket. */
export function cartsWith(shop: Shop, { identifier: userId }: Customer, address: SavedAddress, lines: NamedLine[]) {
  // Keyed by delivery, so that three lines over two deliveries make two carts, not three. Without
  // lines no cart is added.
  const carts = new Map<ServiceOption, Cart>();
  addNamedLines(shop, lines, storeContextsAt(address.coordinates), (serviceOptionId) => {
    const cart =
      carts.get(serviceOptionId) ?? addCart(shop, { userId, serviceOptionId, lineItems: [], tvLicenceVerified: true });
    carts.set(serviceOptionId, cart);
    return cart;
  });
  return [...carts.values()];
}
