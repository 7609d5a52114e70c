import { once } from 'node:events';
import { WebSocket } from 'ws';
import { products } from '../catalogue/products';
import { testBackend } from '../testing';

const backend = testBackend();
const mobile = '+27820000001';

const MILK = 'Mooi Meadow Full Cream Fresh Milk 2 L';
const lineOf = (name: string) => ({
  id: name,
  productId: products.find((each) => each.name === name)?.id,
  quantity: 2,
});
const milk = lineOf(MILK);
const steak = lineOf('Oak & Ember Rump Steak Per Kg');

const update = (...lineItems: object[]) =>
  backend.call('POST', '/orders/api/v3/carts/update', {
    headers: backend.asCustomer(),
    body: { carts: [{ serviceOptionId: 'sixty-min-delivery', lineItems }] },
  });

test('prices are the shop’s own', async () => {
  const { item } = (await update({ ...milk, price: 1, priceFactor: 100 })).body.carts[0];
  expect(item.lineItems[0].price).toBe(3699);
  expect(item.lineItemTotals).toEqual({ productTotal: 7398, discountTotal: 400, cartTotalAfterDiscounts: 6998 });
});

test.each([
  ['quantity', { ...steak, quantity: 0.37 }],
  ['quantity', { ...steak, quantity: -1 }],
  ['selectedWeightRange', { ...steak, selectedWeightRange: { minimumValue: 1, maximumValue: 1 } }],
  ['productId', { ...steak, productId: 'unknown' }],
])('a line with a made-up %s is refused, and so is the good line before it', async (field, line) => {
  const { status, body } = await update(milk, line);
  expect([status, body.exception]).toEqual([400, expect.stringContaining(field)]);
  expect((await backend.account()).carts[0].lineItems).toEqual([]);
});

test('/local/basket adds to each product’s own cart', async () => {
  await update(milk);
  const lines = [MILK, 'Homely Camping Chair'].map((name) => ({ name, quantity: 1 }));
  await backend.steer('basket', { mobile, lines });
  expect((await backend.account()).carts).toMatchObject([
    { serviceOptionId: 'sixty-min-delivery', lineItems: [{ quantity: 3, storeId: '1101' }] },
    { serviceOptionId: 'one-day-delivery', lineItems: [{ quantity: 1, storeId: '2101' }] },
  ]);
});

test('an expired token still opens the socket, an ended sign-in does not', async () => {
  const address = await backend.server.listen({ port: 0, host: '127.0.0.1' });
  const query = `token=${backend.asCustomer().access_token}&userId=${(await backend.account()).customer.identifier}`;
  const connect = () => new WebSocket(`${address.replace('http', 'ws')}/orders/ws/v3/events?${query}`);

  await backend.steer('tokens', { mobile, expire: 'access' });
  const socket = connect();
  const heard = once(socket, 'message');
  await backend.steer('socket', { mobile, message: 'hello', close: 1000 });
  expect(String((await heard)[0])).toBe('hello');

  await backend.steer('tokens', { mobile, expire: 'all' });
  await expect(once(connect(), 'open')).rejects.toThrow('401');
});
