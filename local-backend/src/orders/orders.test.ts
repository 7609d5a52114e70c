/*
 * Tests the order history search and the event socket against a running backend. The search test
 * compares counts of active and past groups. The socket tests connect with a real client, one with
 * an expired token and one that drops the connection and returns, to see which events come again.
 */
import { on, once } from 'node:events';
import { WebSocket } from 'ws';
import { digitalService } from '../digital/service';
import { orderingServices } from '../orderingServices';
import { testBackend } from '../testing';
import { RICE, shopper } from './testing';

const backend = testBackend(...orderingServices, digitalService);
const mobile = '+27820000001';

test('My Orders is searched by the words of one product', async () => {
  const thandi = shopper(backend, 7);
  const found = async (words: string) => {
    const { body } = await thandi.call(
      'GET',
      `/orders/api/v3/orders/history?productSearch=${encodeURIComponent(words)}`,
    );
    return [body.activeOrderGroupSummaries.length, body.inactiveOrderGroupSummaries.length];
  };
  // Each pair is active, then past groups. The first search shows that case and word order do not
  // matter; the last finds nothing because no single product has both words.
  expect(await Promise.all(['EGGS large', 'pizza', 'pizza cola'].map(found))).toEqual([
    [1, 2],
    [0, 1],
    [0, 0],
  ]);
});

describe('the socket', () => {
  // The address is built once, so each connection made by the returned function uses the same
  // token, as a reconnecting app does. Port 0 lets the system pick a free one.
  async function connector() {
    const address = await backend.server.listen({ port: 0, host: '127.0.0.1' });
    const query = `token=${backend.asCustomer().access_token}&userId=${(await backend.account()).customer.identifier}`;
    return async () => {
      const socket = new WebSocket(`${address.replace('http', 'ws')}/orders/ws/v3/events?${query}`);
      // Listens before the socket opens, since repeated events are sent at once on connecting and
      // would otherwise be missed.
      const messages = on(socket, 'message');
      await once(socket, 'open');
      return { socket, next: async () => JSON.parse(String((await messages.next()).value[0])) };
    };
  }

  test('refuses an expired token', async () => {
    const connect = await connector();
    // Must come after connector, which has already put the token into the address.
    await backend.steer('tokens', { mobile, expire: 'access' });
    await expect(connect()).rejects.toThrow('401');
  });

  test('repeats what was not acknowledged, and never what was silenced', async () => {
    const naledi = shopper(backend);
    const connect = await connector();
    // Has to be open before the order is placed: events without a socket are not kept.
    const first = await connect();
    await naledi.hasOrdered({ [RICE]: 1 });
    await backend.steer('silence', { mobile, on: true });
    await naledi.advance('accepted');
    await backend.steer('silence', { mobile, on: false });
    await naledi.advance('in-progress');

    // The accepted status fell into the silence, so picking follows directly on placed.
    const [placed, picking] = [await first.next(), await first.next()];
    expect([placed.code, picking.code]).toEqual(['ORDER.STATUS.placed', 'ORDER.STATUS.in-progress']);
    first.socket.send(JSON.stringify({ messageId: placed.messageId, type: 'ack' }));
    first.socket.close();
    await once(first.socket, 'close');
    // The same message with the same id: placed was acknowledged and accepted was never kept.
    expect(await (await connect()).next()).toEqual(picking);
  });
});
