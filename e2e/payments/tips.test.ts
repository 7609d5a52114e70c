import assert from 'node:assert/strict';
import { journey } from '../journey';
import { GROCERIES, newestOrder, opensMyOrders, opensNewOrder } from '../orders/steps';
import { NALEDI, PIETER } from '../steps/people';

journey(
  "a tip declined on the bank's page is told without its event, and one that is left there is taken up again",
  async ({ customer, backend }) => {
    const tipsAtTheBank = async () => {
      await customer.presses('R30');
      await customer.presses('Continue');
      await customer.reads('Is this your payment?');
    };
    await backend.send('POST', '/local/order', { mobile: NALEDI, lines: GROCERIES, card: '3220' });
    await opensMyOrders(customer);
    await customer.presses(/Order no\. /);

    await tipsAtTheBank();
    await backend.send('POST', '/local/silence', { mobile: NALEDI, on: true });
    await customer.presses('Decline');
    await customer.reads('Payment for driver tip failed');
    await customer.presses('Got it');

    await backend.send('POST', '/local/silence', { mobile: NALEDI, on: false });
    await tipsAtTheBank();
    await customer.goesBack();
    await tipsAtTheBank();
    await customer.presses('Approve');
    await customer.reads('Your tip amount has been updated');
    await customer.reads('Change delivery address');
    assert.deepEqual((await newestOrder(backend)).tipCharges, [3000]);
  },
);

journey('after a tip in doubt, the next one is reckoned from what was charged', async ({ customer, backend }) => {
  await opensNewOrder(customer, backend, { mobile: PIETER });
  await backend.losesAnswer('/tip$');
  await backend.fails('/orders/', { method: 'GET' });
  await customer.presses('R30');
  await customer.presses('Continue');
  await customer.reads("We couldn't confirm this.");

  await backend.recovers();
  await customer.presses('R10');
  await customer.reads('Your Rushko wallet will be credited R20.00.');
  assert.deepEqual((await newestOrder(backend, PIETER)).tipCharges, [3000]);
});

journey(
  "a tip that was charged is told although its event and the bank's last page are lost",
  async ({ customer, backend }) => {
    await backend.send('POST', '/local/order', { mobile: NALEDI, lines: GROCERIES, card: '3220' });
    await opensMyOrders(customer);
    await customer.presses(/Order no\. /);
    await customer.presses('R30');
    await customer.presses('Continue');
    await customer.reads('Is this your payment?');
    await backend.send('POST', '/local/silence', { mobile: NALEDI, on: true });
    await backend.losesAnswer('/payments/bank', { method: 'POST' });
    await customer.presses('Approve');
    await customer.reads('Your tip amount has been updated');
    assert.deepEqual((await newestOrder(backend)).tipCharges, [3000]);
  },
);
