import assert from 'node:assert/strict';
import { journey } from '../journey';
import type { Backend } from '../steps/backend';
import { eventually } from '../steps/eventually';
import { NALEDI, PIETER } from '../steps/people';
import { BANNER_ROW, placeOrder } from './steps';

const openedSockets = async (backend: Backend) =>
  (await backend.requests('/ws/v3/events', 'GET')).filter(({ status }) => status === 101).length;

for (const [socket, mobile] of [
  ["the engine's socket", NALEDI],
  ["the package's socket", PIETER],
] as const) {
  journey(`${socket} drops and its token has ended: events come again`, async ({ customer, backend }) => {
    const advance = await placeOrder(backend, { mobile });
    await customer.isSignedIn(mobile);
    await customer.sees(BANNER_ROW);
    await eventually(async () => assert.ok(await openedSockets(backend)));
    await advance('accepted');
    await backend.hears('/ws/v3/events', 1, 'MESSAGE');
    const before = await openedSockets(backend);

    await backend.send('POST', '/local/tokens', { mobile, expire: 'access' });
    await backend.send('POST', '/local/socket', { mobile, close: 1006 });
    await backend.hears('/api/v2/token');
    await eventually(async () => assert.ok((await openedSockets(backend)) > before));
    await advance('departed');
    await customer.reads('Your driver has left the store');
  });
}
