import assert from 'node:assert/strict';
import { journey } from '../journey';
import { NALEDI, PIETER } from '../steps/people';
import { GROCERIES, newestOrder, opensNewOrder, opensRating, PAN, SOMETHING_WENT_WRONG } from './steps';

const TIP_UPDATED = 'Your tip amount has been updated';

journey('a tip is refused, then charged once, then lowered into the wallet', async ({ customer, backend }) => {
  await opensNewOrder(customer, backend);
  await backend.fails('/payments/tip/', {
    status: 402,
    body: { title: 'No luck', message: 'Card is gone.' },
    times: 1,
  });
  await customer.presses('R30');
  await customer.presses('Continue');
  await customer.reads('Card is gone.');
  await customer.presses('Got it');
  await customer.reads('Add Driver Tip');

  await customer.presses('R30');
  await customer.reads('Your tip will be updated from R0.00 to R30.00. You will be charged an extra R30.00.');
  await customer.pressesTwice('Continue');
  await customer.reads(TIP_UPDATED);

  await customer.presses('R10');
  await customer.reads('Your Rushko wallet will be credited R20.00.');
  await customer.presses('Continue');
  await customer.reads('R20.00 credited to your wallet');
  assert.deepEqual((await newestOrder(backend)).tipCharges, [3000]);
  assert.equal((await backend.requests('/payments/tip/', 'POST')).length, 3);
});

journey(
  'in the older way a declined tip is explained, and one without an answer is looked up',
  async ({ customer, backend }) => {
    await opensNewOrder(customer, backend, { mobile: PIETER });
    await backend.fails('/tip$', {
      status: 200,
      body: { message: 'Error processing increased tip payment' },
      times: 1,
    });
    await customer.presses('R20');
    await customer.presses('Continue');
    await customer.reads('We could not process the additional transaction due to insufficient funds.');
    await customer.presses('Got It');

    await backend.losesAnswer('/tip$');
    await customer.presses('R20');
    await customer.presses('Continue');
    await customer.reads(TIP_UPDATED);
    assert.deepEqual((await newestOrder(backend, PIETER)).tipCharges, [2000]);
  },
);

journey('one of two drivers is rated and tipped, and R150 is asked about first', async ({ customer, backend }) => {
  await opensRating(customer, backend, { lines: [...GROCERIES, PAN] });
  await customer.presses('Thumbs down');
  await customer.presses('Late');
  await customer.presses('Thumbs up');
  await customer.presses('Friendly');
  await customer.types('Enter Custom Amount', 'R 5');
  await customer.sees('Done!', { disabled: true });
  await customer.types('Enter Custom Amount', 'R 150');
  await customer.presses('Done!');
  await customer.presses('No, let me try again');
  await customer.presses('Done!');
  await customer.reads('R150.00');
  await customer.presses('Yes, sure!');
  await customer.reads(TIP_UPDATED);
  await customer.seesNoMore('Done!');
  await customer.reads('Remember to rate and tip your driver');

  const { orders, tipCharges } = await newestOrder(backend, NALEDI);
  assert.deepEqual(tipCharges, [15000]);
  assert.deepEqual(
    orders
      .filter(({ driverRating }) => driverRating)
      .map(({ driverRating, driverTip }) => [driverRating, driverTip?.amount]),
    [[{ rating: 1, reasonCodes: ['friendly'] }, 15000]],
  );
});

journey(
  'a refused rating is told, and the next one counts although its answer is lost',
  async ({ customer, backend }) => {
    await backend.fails('/rating$', { status: 409, times: 1 });
    await opensRating(customer, backend, { mobile: PIETER });
    await customer.presses('Thumbs down');
    await customer.presses('Done!');
    await customer.reads(SOMETHING_WENT_WRONG);

    await backend.losesAnswer('/rating$');
    await customer.presses(/Rate & tip your driver/);
    await customer.presses('Thumbs down');
    await customer.presses('Done!');
    await customer.reads('Driver tip and rating updated!');
    await customer.readsNoMore('Rate & tip your driver');
    assert.equal((await newestOrder(backend, PIETER)).orders[0]?.driverRating?.rating, 0);
  },
);
