/*
 * Serves the cart calls of the app, each under an older version and under version 4. The handlers
 * check that the carts and the address belong to the customer, hand the work to the cart modules,
 * and pass the resulting carts to `cartResponse` or `cartsResponse`. The asker they pass along
 * carries `isV4`, which tells the two versions' answers apart.
 */
import type { CartResponse, CartsResponse } from 'kad-contracts/orders';
import * as v from 'valibot';
import { refuse } from '../core/reply';
import { post } from '../core/route';
import { storeContexts } from '../core/schemas';
import type { Customer } from '../customer/customer';
import { isOpen, openCartsOf, ownCart, ownCarts } from './cart';
import { makeDummies, transferDummies } from './dummies';
import { canBeMerged, merge } from './merge';
import { type Asker, cartResponse, cartsResponse } from './responses';
import { followStores, updateCarts, updateRequest } from './update';

const cartIds = v.array(v.string());
const basket = v.object({ cartIds });

/**
 * The ids may come inside `basket` or beside it. The check asks only that one of them is there, so
 * an empty list passes.
 */
const dummiesRequest = v.pipe(
  v.object({
    storeContexts,
    basket: v.optional(basket),
    cartIds: v.optional(cartIds),
    deliveryAddressId: v.optional(v.string()),
    // Refused here, so that a faulty update is not taken for a request for dummy carts.
    carts: v.optional(v.never()),
  }),
  v.check((request) => !!(request.basket ?? request.cartIds), 'cartIds are missing'),
);

/** The versions differ in their paths, and in the brand groups that version 4 adds. */
export const cartRoutes = [false, true].flatMap((isV4) => {
  // For `user` and the older version 2 this gives `/orders/api/v2/carts/user` in the first round
  // and `/orders/api/v4/carts/user` in the second. The result keeps its literal type.
  const path = <const Tail extends string>(olderVersion: 1 | 2 | 3, tail: Tail) =>
    `/orders/api/v${isV4 ? 4 : olderVersion}/carts/${tail}` as const;
  const asker = ({ shop, customer }: Asker): Asker => ({ shop, customer, isV4 });

  // Shared by the update path and by `update-address`, which takes the same body when an order is
  // being changed.
  const update = (call: Asker, request: v.InferOutput<typeof updateRequest>): CartsResponse => {
    const { carts, requiresAddressChangeFlow } = updateCarts(call.shop, call.customer, request);
    return { ...cartsResponse(asker(call), carts), requiresAddressChangeFlow };
  };

  return [
    post(path(2, 'user'), {
      body: v.object({ storeContexts, targetCart: v.optional(v.string()) }),
    }).answers<CartsResponse>((call) => {
      const { shop, customer, body } = call;
      // Without a target, the customer gets both open carts, and `openCartsOf` makes those that
      // don't exist yet.
      const carts = body.targetCart ? [ownCart(shop, customer, body.targetCart)] : openCartsOf(shop, customer);
      return cartsResponse(asker(call), followStores(customer, carts, body.storeContexts));
    }),

    post(isV4 ? path(3, 'update') : [path(3, 'update'), path(3, 'naive-update')], {
      body: updateRequest,
    }).answers<CartsResponse>((call) => update(call, call.body)),

    post(path(1, ':id/update-promotions'), { body: v.object({ storeContexts }) }).answers<CartResponse>((call) => {
      const cart = ownCart(call.shop, call.customer, call.params.id);
      followStores(call.customer, [cart], call.body.storeContexts);
      return { ...cartResponse(asker(call), cart), failureCode: null };
    }),

    post(path(2, 'merge'), { body: v.object({ basket, storeContexts }) }).answers<CartsResponse>((call) => {
      const { shop, customer, body } = call;
      // The ids are only checked here: an unknown cart gives 404, another customer's 403, and a
      // placed, amending or dummy cart 409. The merge below works on the customer's open carts,
      // whichever ids were sent.
      if (!ownCarts(shop, customer, body.basket.cartIds).every(isOpen)) refuse(409, 'Only open carts can be merged');
      // The stores are followed first, because `canBeMerged` and `merge` work on the carts that
      // this returns.
      const carts = followStores(customer, openCartsOf(shop, customer), body.storeContexts);
      if (!canBeMerged(shop, carts)) refuse(409, 'The carts cannot be merged');
      merge(shop, carts);
      // Both carts are answered, also the one that the merge has emptied.
      return cartsResponse(asker(call), carts);
    }),

    // With `carts` in its body, this path changes the lines of an order's cart.
    post(path(2, 'update-address'), { body: v.union([updateRequest, dummiesRequest]) }).answers<CartsResponse>(
      (call) => {
        const { shop, customer, body } = call;
        // Only an update can have `carts`, since the other schema forbids it. This check therefore
        // tells the two kinds of request apart, for the compiler as well.
        if (body.carts) return update(call, body);
        requireOwnAddress(customer, body.deliveryAddressId);
        // Ids in `basket` win over those beside it. The schema has made sure that one of the two
        // is there.
        const carts = ownCarts(shop, customer, body.basket?.cartIds ?? body.cartIds ?? []);
        return cartsResponse(asker(call), makeDummies(shop, customer, carts, body.storeContexts));
      },
    ),

    post(path(2, 'transfer-dummies'), {
      body: v.object({ fromCartIds: cartIds, toCartIds: cartIds, newDeliveryAddressId: v.optional(v.string()) }),
    }).answers<CartsResponse>((call) => {
      const { shop, customer, body } = call;
      requireOwnAddress(customer, body.newDeliveryAddressId);
      // The carts on both sides are checked before any line moves, so a refusal leaves them all as
      // they were.
      const dummies = ownCarts(shop, customer, body.fromCartIds);
      const targets = ownCarts(shop, customer, body.toCartIds);
      return cartsResponse(asker(call), transferDummies(shop, customer, dummies, targets, body.newDeliveryAddressId));
    }),
  ];
});

/** An address that has not been saved yet has no id. */
function requireOwnAddress({ addresses }: Customer, id?: string) {
  // A missing or empty id passes; only an id that is not among the customer's addresses is
  // refused.
  if (id && !addresses.some(({ identifier }) => identifier === id)) refuse(403, 'The address is not the customer’s');
}
