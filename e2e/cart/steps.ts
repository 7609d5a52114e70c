/*
 * Holds the product names, selectors and steps that the cart journeys share. Tests speak in
 * product names: `fillsTheBasket` sends them to the backend, and `cartsHold` turns the product ids
 * in the carts back into names before comparing. Each helper works on NALEDI's account unless
 * given another mobile, so one journey has to pass the same mobile throughout.
 */
import assert from 'node:assert/strict';
import type { DeliveryCart } from 'kad-contracts/orders';
import type { Backend } from '../steps/backend';
import type { Customer } from '../steps/customer';
import { eventually } from '../steps/eventually';
import { NALEDI } from '../steps/people';

export { MILK } from '../search/steps';
export const HONEY = 'Vygie Valley Raw Comb Honey 250 g';
export const TELEVISION = 'Homely LED Television 43 Inch';
export const WINE = 'Stone Weir Chenin Blanc 750 ml';

export const SIXTY_MIN = 'sixty-min-delivery';
export const BASKET_TAB = { testId: /bottom-tab-Basket$/ };
export const REVIEW = /review my backups/i;

/** Quantities by product name. */
type Lines = Record<string, number>;

/**
 * Hands back the request's promise, so callers must await it before they open the basket.
 */
export function fillsTheBasket(backend: Backend, lines: Lines, mobile = NALEDI) {
  const named = Object.entries(lines).map(([name, quantity]) => ({ name, quantity }));
  return backend.send('POST', '/local/basket', { mobile, lines: named });
}

export async function opensTheBasket(customer: Customer, mobile = NALEDI) {
  await customer.isSignedIn(mobile);
  await customer.presses(BASKET_TAB);
  await customer.reads('MY BASKET');
}

/** Waits until the services' 60-minute and one-day carts hold exactly these lines. */
export async function cartsHold(backend: Backend, expected: [sixtyMin: Lines, oneDay: Lines], mobile = NALEDI) {
  // Read once before polling, since names stay put while the carts change.
  const names = new Map((await backend.products()).map(({ id, name }) => [id, name]));
  await eventually(async () => {
    const { carts } = await backend.account<{ carts: DeliveryCart[] }>(mobile);
    // The order of these two flags gives `held` the same order as the `expected` pair.
    const held = [true, false].map((isSixtyMin) => {
      // A cart that does not exist counts as an empty one, so `{}` matches both.
      const lines = carts.find((cart) => (cart.serviceOptionId === SIXTY_MIN) === isSixtyMin)?.lineItems ?? [];
      return Object.fromEntries(lines.map(({ productId, quantity }) => [names.get(productId), quantity]));
    });
    assert.deepEqual(held, expected);
  });
}
