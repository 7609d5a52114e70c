/*
 * Holds the routes that read and change a customer's carts. An update runs each line through
 * setLine, while the local basket route finds products by name and adds to what is there through
 * addToCart. The routes for all carts answer with cartsResponse, so the caller gets both carts,
 * newly priced, even when only one was changed.
 */
import type { CartResponse, CartsResponse } from 'kad-contracts/orders';
import * as v from 'valibot';
import { products } from '../catalogue/products';
import { storeContextsAt } from '../catalogue/stores';
import { refuse } from '../core/reply';
import { post } from '../core/route';
import { integer, mobile, storeContexts, text } from '../core/schemas';
import { addressInUse, customerWithMobile } from '../customer/customer';
import { addToCart, cartOf, cartOptions, cartResponse, cartsResponse, setLine } from './carts';

/**
 * Limits the quantity of one line in one request. Updates accept 0, which removes a line; the
 * basket route starts at 1, as it only adds.
 */
const MOST_ITEMS = 999;
const optionalText = v.optional(v.string());

/** What the app says of prices and stock is left out here: that is the shop's to say. */
const line = v.object({
  id: text,
  productId: text,
  quantity: integer(0, MOST_ITEMS),
  selectedWeightRange: v.nullish(v.object({ minimumValue: v.number(), maximumValue: v.number() })),
  storeId: optionalText,
  instruction: optionalText,
  specialInstruction: optionalText,
  replacementPreferenceId: optionalText,
  missionName: optionalText,
  missionType: optionalText,
  addToBasketType: optionalText,
  addToBasketJourney: optionalText,
  isSponsoredProduct: v.optional(v.boolean()),
});

/** The versions differ in their paths only. */
export const cartRoutes = [
  post(['/orders/api/v2/carts/user', '/orders/api/v4/carts/user']).answers<CartsResponse>(({ shop, customer }) =>
    cartsResponse(shop, customer),
  ),

  post(['/orders/api/v3/carts/update', '/orders/api/v3/carts/naive-update', '/orders/api/v4/carts/update'], {
    body: v.object({
      carts: v.array(v.object({ serviceOptionId: v.picklist(cartOptions), lineItems: v.array(line) })),
      storeContexts: v.optional(storeContexts, []),
    }),
  }).answers<CartsResponse>(({ shop, customer, body }) => {
    // An update is a set of changes, not a full copy: lines that are not sent stay in the cart.
    // When one product and weight is sent twice, the later line wins.
    for (const { serviceOptionId, lineItems } of body.carts) {
      const cart = cartOf(shop, customer, serviceOptionId);
      for (const changed of lineItems) setLine(shop, cart, changed, body.storeContexts);
    }
    return cartsResponse(shop, customer);
  }),

  post([
    '/orders/api/v1/carts/:id/update-promotions',
    '/orders/api/v4/carts/:id/update-promotions',
  ]).answers<CartResponse>(({ shop, customer, params }) => {
    // The owner is checked together with the id, so a cart of somebody else gets the same 404 as
    // one that doesn't exist.
    const cart = shop.state.orders.carts.find(({ id, userId }) => id === params.id && userId === customer.identifier);
    return { ...cartResponse(shop, customer, cart ?? refuse(404, 'Cart not found')), failureCode: null };
  }),

  post('/local/basket', {
    body: v.object({ mobile, lines: v.array(v.object({ name: text, quantity: integer(1, MOST_ITEMS) })) }),
  }).answers<CartsResponse>(({ shop, body }) => {
    const customer = customerWithMobile(shop, body.mobile);
    // Needed before the lines are handled, because the stores that supply them follow from its
    // coordinates.
    const address = addressInUse(customer) ?? refuse(409, 'The customer has no address in use');
    for (const { name, quantity } of body.lines) {
      // The name must match exactly, capitals included.
      const product = products.find((each) => each.name === name) ?? refuse(404, `No product is called "${name}"`);
      addToCart(
        shop,
        cartOf(shop, customer, product.serviceOptionId),
        product,
        quantity,
        storeContextsAt(address.coordinates),
      );
    }
    return cartsResponse(shop, customer);
  }),
];
