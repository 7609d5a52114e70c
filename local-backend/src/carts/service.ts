/*
 * Puts the carts service together from its routes, its empty starting state and its part of a
 * customer's account. It also defines the route that fills a customer's basket from product names.
 */
import type { CartsResponse } from 'kad-contracts/orders';
import * as v from 'valibot';
import { storeContextsAt } from '../catalogue/stores';
import { post } from '../core/route';
import { mobile } from '../core/schemas';
import { defineService } from '../core/service';
import { customerWithMobile, requireAddressInUse } from '../customer/customer';
import { basketRoutes } from './basketRoutes';
import { cartOf, openCartsOf } from './cart';
import { cartRoutes } from './cartRoutes';
import { addNamedLines, namedLines } from './namedLines';
import { pricedCart } from './pricing';
import { cartsResponse } from './responses';

const fillBasket = post('/local/basket', {
  body: v.object({ mobile, lines: namedLines }),
}).answers<CartsResponse>(({ shop, body }) => {
  const customer = customerWithMobile(shop, body.mobile);
  const contexts = storeContextsAt(requireAddressInUse(customer).coordinates);
  // The lines come on top of what the basket holds, so sending the same request twice doubles the
  // quantities.
  addNamedLines(shop, body.lines, contexts, (option) => cartOf(shop, customer, option));
  return cartsResponse({ shop, customer }, openCartsOf(shop, customer));
});

export const cartsService = defineService({
  name: 'carts',
  routes: [...cartRoutes, ...basketRoutes, fillBasket],
  seed: () => ({ carts: [] }),
  // Prices are worked out on each call, since stored carts hold none.
  account: (shop, customer) => ({ carts: openCartsOf(shop, customer).map((cart) => pricedCart(shop, customer, cart)) }),
});
