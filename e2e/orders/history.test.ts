import assert from 'node:assert/strict';
import type { DeliveryCart } from 'kad-contracts/orders';
import { journey } from '../journey';
import { MILK } from '../search/steps';
import { eventually } from '../steps/eventually';
import { NALEDI } from '../steps/people';
import { opensMyOrders, SOMETHING_WENT_WRONG } from './steps';

const SEARCH = 'Find an ordered product';
/** The first customer's newest order: it holds two of the milk. */
const LAST_ORDER = /^Delivered, .* 5 Items/;

journey(
  'orders are found by a product; a failure never reads as "none", nor does an older answer show',
  async ({ customer, backend }) => {
    await backend.fails('/orders/history', { times: 1 });
    await opensMyOrders(customer);
    await customer.presses('Retry');
    await customer.reads('COMPLETED');

    const answer = await customer.waitsForAnswersFrom('/orders/history');
    await customer.types(SEARCH, 'avocado');
    await backend.hears('/orders/history', 3);
    await customer.types(SEARCH, 'pizza');
    await backend.hears('/orders/history', 4);
    await answer();
    await customer.sees(/^Cancelled, .* 2 Items/);
    await customer.readsNoMore('Delivered');

    await backend.fails('/orders/history', { times: 1 });
    await customer.types(SEARCH, 'caviar');
    await customer.presses('Retry');
    await customer.reads('No orders found');
    await customer.presses('Clear');
    await customer.sees(LAST_ORDER);
  },
);

journey(
  'a past order opens after a failure, and its invoice is sent after a refusal',
  async ({ customer, backend }) => {
    await opensMyOrders(customer);
    await customer.reads('COMPLETED');
    await backend.fails('/orders/groups');
    await customer.presses(LAST_ORDER);
    await customer.reads({ testId: 'could-not-load' });
    await backend.recovers();
    await backend.fails('/driver-tip-amounts');
    await customer.presses('Retry');
    await customer.reads('View your products');

    await backend.fails('/invoice', { status: 400, times: 1 });
    await customer.presses('Request an Invoice');
    await customer.types('Email Address', 'books@example');
    await customer.sees('Send Email', { disabled: true });
    await customer.types('Email Address', 'books@example.com');
    await customer.presses('Send Email');
    await customer.reads(SOMETHING_WENT_WRONG);
    await customer.presses('Request an Invoice');
    await customer.pressesTwice('Send Email');
    await eventually(async () => {
      const { documents } = await backend.account<{ documents: { email: string }[] }>();
      assert.deepEqual(
        documents.map(({ email }) => email),
        ['books@example.com'],
      );
    });
  },
);

journey('"Reorder" adds to what the basket holds, once, after a try that failed', async ({ customer, backend }) => {
  await backend.send('POST', '/local/basket', { mobile: NALEDI, lines: [{ name: MILK, quantity: 3 }] });
  await opensMyOrders(customer);
  await customer.presses(LAST_ORDER);
  await customer.sees('Reorder');
  await backend.fails('/carts/naive-update', { status: 400, times: 1 });
  await customer.presses('Reorder');
  await customer.reads('Failed to update your basket.');

  await customer.pressesTwice('Reorder');
  await customer.reads('Long Grain Rice');
  const { carts } = await backend.account<{ carts: DeliveryCart[] }>();
  const quantities = carts.flatMap(({ lineItems }) => lineItems ?? []).map(({ quantity }) => quantity);
  assert.deepEqual(quantities.sort(), [1, 1, 1, 5]);
});
