import assert from 'node:assert/strict';
import { journey } from '../journey';
import type { Backend } from '../steps/backend';
import { eventually } from '../steps/eventually';
import { NALEDI, PIETER } from '../steps/people';
import { BANNER_ROW, placeOrder } from './steps';

const opensASocket = (backend: Backend) =>
  eventually(async () => assert.equal((await backend.requests('/ws/v3/events', 'GET')).at(-1)?.status, 101));

for (const [socket, mobile] of [
  ["the engine's socket", NALEDI],
  ["the package's socket", PIETER],
] as const) {
  journey(`${socket} drops and its token has ended: events come again`, async ({ customer, backend }) => {
    const advance = await placeOrder(backend, { mobile });
    await customer.isSignedIn(mobile);
    await customer.sees(BANNER_ROW);
    await opensASocket(backend);
    await advance('accepted');
    await backend.hears('/ws/v3/events', 1, 'MESSAGE');

    await backend.send('POST', '/local/tokens', { mobile, expire: 'access' });
    await backend.send('POST', '/local/socket', { mobile, close: 1006 });
    await backend.hears('/api/v2/token');
    await opensASocket(backend);
    await advance('departed');
    await customer.reads('Your driver has left the store');
  });
}
