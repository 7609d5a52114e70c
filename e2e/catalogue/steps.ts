/*
 * Polls the account until the lines of all its carts, taken together and keyed by product name,
 * equal the expected quantities, whichever delivery a product went to.
 */
import assert from 'node:assert/strict';
import type { DeliveryCart } from 'kad-contracts/orders';
import type { Backend } from '../steps/backend';
import { eventually } from '../steps/eventually';

/** Waits until the services hold these quantities, by product name, and nothing else. */
export async function basketHolds(backend: Backend, expected: Record<string, number>) {
  const products = await backend.products();
  await eventually(async () => {
    const { carts } = await backend.account<{ carts: DeliveryCart[] }>();
    // Carts without lines add nothing, so `{}` matches an emptied basket.
    const lines = carts.flatMap(({ lineItems }) => lineItems ?? []);
    const held = lines.map(({ productId, quantity }) => [products.find(({ id }) => id === productId)?.name, quantity]);
    assert.deepEqual(Object.fromEntries(held), expected);
  });
}
