import assert from 'node:assert/strict';
import { journey } from '../journey';
import { GROCERIES, newestOrder, opensMyOrders } from '../orders/steps';
import { NALEDI } from '../steps/people';

journey(
  "a tip declined on the bank's page is told without its event, and the next is charged once",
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
    await customer.presses('Approve');
    await customer.reads('Your tip amount has been updated');
    await customer.reads('Change delivery address');
    assert.deepEqual((await newestOrder(backend)).tipCharges, [3000]);
  },
);
