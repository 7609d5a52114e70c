import type { Backend } from '../steps/backend';
import type { Customer } from '../steps/customer';
import { NALEDI } from '../steps/people';

export const BANNER_ROW = { testId: 'order-tracking-button' };

/** Orders the shop's first products from another phone. Gives the way to move that order on. */
export async function placeOrder(backend: Backend, { mobile = NALEDI, lines = 3, card = '6789' } = {}) {
  const products = await backend.products();
  const ordered = products.slice(0, lines).map(({ name }) => ({ name, quantity: 2 }));
  for (const { name } of ordered) await backend.send('POST', '/local/product', { name, inStock: true });
  await backend.send('POST', '/local/order', { mobile, card, lines: ordered });
  return (to: string) => backend.send('POST', '/local/advance', { mobile, what: 'order', to });
}

export async function opensTheTrackingSheet(customer: Customer) {
  await customer.presses(BANNER_ROW);
  await customer.reads('TRACK MY DELIVERY');
}
