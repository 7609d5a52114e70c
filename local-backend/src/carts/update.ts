/*
 * Checks and applies the changes that the app sends to carts. updateCarts first finds all the
 * carts, then settles which stores supply them, and only then changes lines, because both the
 * stock check and the store of a line depend on the cart's stores.
 */
import type { StoreContext } from 'kad-contracts/catalogue';
import * as v from 'valibot';
import { homeStoresOf } from '../catalogue/stores';
import { refuse } from '../core/reply';
import { integer, storeContexts, text } from '../core/schemas';
import type { Shop } from '../core/shop';
import type { Customer } from '../customer/customer';
import { type Cart, cartOf, cartOptions, isOpen, openCartsOf, ownCart } from './cart';
import { changeLine, serveFrom } from './lines';

export const MOST_ITEMS = 999;
const CART_BELONGS_TO_ORDER = 499;

const optionalText = v.optional(v.string());

/** What the app says of prices, stores and stock is left out here: that is the shop's to say. */
const line = v.object({
  id: text,
  productId: text,
  quantity: integer(0, MOST_ITEMS),
  selectedWeightRange: v.nullish(v.object({ minimumValue: v.number(), maximumValue: v.number() })),
  instruction: optionalText,
  specialInstruction: optionalText,
  replacementPreferenceId: optionalText,
  missionName: optionalText,
  missionType: optionalText,
  addToBasketType: optionalText,
  addToBasketJourney: optionalText,
  isSponsoredProduct: v.optional(v.boolean()),
});

export const updateRequest = v.object({
  carts: v.array(
    v.object({ id: v.optional(v.string(), ''), serviceOptionId: v.picklist(cartOptions), lineItems: v.array(line) }),
  ),
  deliveryAddressId: optionalText,
  storeContexts: v.optional(storeContexts, []),
});

/** Carts follow the stores that a call names or, without any, the address in use. An order's carts keep their own. */
export function followStores(customer: Customer, carts: Cart[], contexts: StoreContext[]): Cart[] {
  const stores = contexts.length ? contexts : homeStoresOf(customer);
  for (const cart of carts) {
    if (!cart.order) serveFrom(cart, stores);
    else cart.storeIds ??= stores.map(({ storeId }) => storeId);
  }
  return carts;
}

/** Applies the changed lines in their order. Gives the carts that the answer holds. */
export function updateCarts(shop: Shop, customer: Customer, request: v.InferOutput<typeof updateRequest>) {
  // All carts are found before any line changes, so a refusal here leaves the lines of the other
  // carts as they were.
  const changes = request.carts.map(({ id, serviceOptionId, lineItems }) => {
    const cart = id ? ownCart(shop, customer, id) : cartOf(shop, customer, serviceOptionId);
    if (cart.order?.role === 'placed') refuse(CART_BELONGS_TO_ORDER, 'The cart is related to an order');
    return { cart, lineItems };
  });
  const named = changes.map(({ cart }) => cart);
  // If every named cart is open, the answer covers all open carts, also those not named. A request
  // without carts counts as this case too, and so still refreshes the stores.
  const isBasket = named.every(isOpen);
  const carts = isBasket ? openCartsOf(shop, customer) : named;
  // Returns before any store or line is touched, so the requested changes are not applied.
  if (isBasket && isOutdatedAddress(customer, request.deliveryAddressId))
    return { carts, requiresAddressChangeFlow: true };

  followStores(customer, carts, request.storeContexts);
  for (const { cart, lineItems } of changes) {
    // A line with a quantity above 0 is taken out of these. If one request puts 2 of an item into
    // one cart and then 3 into another, only the 3 remain.
    const otherCarts = carts.filter((other) => other !== cart);
    for (const changed of lineItems) changeLine(shop, customer, cart, changed, otherCarts);
  }
  return { carts, requiresAddressChangeFlow: false };
}

/**
 * A call that names no address is never outdated, nor is any call while the customer's flag is
 * off.
 */
const isOutdatedAddress = ({ featureFlags, lastUsedAddressId }: Customer, addressId?: string) =>
  !!featureFlags['super-app-enable-address-synchronization'] && !!addressId && addressId !== lastUsedAddressId;
