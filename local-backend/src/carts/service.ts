import type { CartsResponse } from 'kad-contracts/orders';
import * as v from 'valibot';
import { serviceOptionFor } from '../catalogue/offer';
import { productNamed } from '../catalogue/products';
import { storeContextsAt } from '../catalogue/stores';
import { refuse } from '../core/reply';
import { post } from '../core/route';
import { integer, mobile, text } from '../core/schemas';
import { defineService } from '../core/service';
import { addressInUse, customerWithMobile } from '../customer/customer';
import { basketRoutes } from './basketRoutes';
import { cartOf, openCartsOf } from './cart';
import { cartRoutes } from './cartRoutes';
import { addToCart } from './lines';
import { pricedCart } from './pricing';
import { cartsResponse } from './responses';
import { MOST_ITEMS } from './update';

const fillBasket = post('/local/basket', {
  body: v.object({ mobile, lines: v.array(v.object({ name: text, quantity: integer(1, MOST_ITEMS) })) }),
}).answers<CartsResponse>(({ shop, body }) => {
  const customer = customerWithMobile(shop, body.mobile);
  const address = addressInUse(customer) ?? refuse(409, 'The customer has no address in use');
  const contexts = storeContextsAt(address.coordinates);
  for (const { name, quantity } of body.lines) {
    const product = productNamed(name);
    addToCart(shop, cartOf(shop, customer, serviceOptionFor(product, contexts)), product, quantity, contexts);
  }
  return cartsResponse({ shop, customer }, openCartsOf(shop, customer));
});

export const cartsService = defineService({
  name: 'carts',
  routes: [...cartRoutes, ...basketRoutes, fillBasket],
  seed: () => ({ carts: [] }),
  account: (shop, customer) => ({ carts: openCartsOf(shop, customer).map((cart) => pricedCart(shop, customer, cart)) }),
});
