/*
 * Makes sure that one purchase leads to one payment, however often the button is pressed and
 * whatever gets lost on the way. Each journey goes to the order summary, notes the amount,
 * disturbs a particular call and presses Make Payment again. `hasPaidOnce` then compares the
 * outcome with the noted amount, which therefore has to be read before the disturbance.
 */
import assert from 'node:assert/strict';
import { journey } from '../journey';
import { accountOf } from '../payments/steps';
import { NALEDI, PIETER } from '../steps/people';
import {
  choosesMissingSlots,
  FLOUR,
  getsReadyToPay,
  hasPaidOnce,
  ORDER_CALL,
  orderCalls,
  PRE_ORDER,
  paymentAmount,
  reachesTheOrderSummary,
} from './steps';

/**
 * The payment flow depends on the account, so each flow is paired with a customer who gets it.
 */
const FLOWS = [
  ['second', NALEDI],
  ['first', PIETER],
] as const;

for (const [flow, mobile] of FLOWS) {
  journey(
    `a tip and two presses before its price has come make one order, in the ${flow} payment flow`,
    async ({ customer, backend }) => {
      await reachesTheOrderSummary({ customer, backend }, mobile);
      await getsReadyToPay(customer);
      const withoutTip = await paymentAmount(customer);

      // Held from before the tip is chosen, so the new price cannot arrive until `answer` is
      // called.
      const answer = await customer.waitsForAnswersFrom(PRE_ORDER);
      await customer.presses('R20');
      await customer.pressesTwice('Make Payment');
      // The second price call is the tip's. Once it is out, both presses have been made and still
      // no order may have been sent.
      await backend.hears(PRE_ORDER, 2);
      assert.equal((await orderCalls(backend)).length, 0);
      await answer();

      // Amounts are in cents, so the R20 tip adds 2000.
      await hasPaidOnce({ customer, backend }, withoutTip + 2000, { mobile });
    },
  );
}

journey(
  'an order whose answer and event are lost is found, once the service can be asked',
  async ({ customer, backend }) => {
    await reachesTheOrderSummary({ customer, backend });
    await getsReadyToPay(customer);
    const amount = await paymentAmount(customer);
    // With events silenced, the answer lost and the lookup failing, the app has no way to learn
    // that its order exists.
    await backend.send('POST', '/local/silence', { mobile: NALEDI, on: true });
    await backend.losesAnswer(ORDER_CALL);
    await backend.fails('/orders/groups');

    // The first press sends an order that succeeds unseen, and the second must look for it instead
    // of ordering again. The strings just name the two presses.
    for (const _press of ['sends the order', 'cannot look for it']) {
      await customer.presses('Make Payment');
      await customer.reads('Please try again.');
      await customer.presses('Got It');
    }
    await backend.recovers();
    // Now the lookup works, so this press finds the earlier order and goes on from it.
    await customer.presses('Make Payment');

    await hasPaidOnce({ customer, backend }, amount);
    await customer.sees('Basket Empty');
  },
);

journey('an order that never arrived is sent again', async ({ customer, backend }) => {
  await reachesTheOrderSummary({ customer, backend });
  await getsReadyToPay(customer);
  const amount = await paymentAmount(customer);
  // This order never reaches the service, unlike one whose answer is lost, so sending it again is
  // right.
  await backend.fails(ORDER_CALL, { times: 1 });
  await customer.presses('Make Payment');
  await customer.reads('Please try again.');
  await customer.presses('Got It');

  // The slot may have to be chosen again after the failure before the button offers payment.
  await choosesMissingSlots(customer);
  await customer.presses('Make Payment');
  // Two order calls are expected, the failed one and its repeat, but still one payment.
  await hasPaidOnce({ customer, backend }, amount, { calls: 2 });
});

journey(
  'in the first payment flow an order whose answer is lost is offered for payment at Home',
  async ({ customer, backend }) => {
    await reachesTheOrderSummary({ customer, backend }, PIETER);
    await getsReadyToPay(customer);
    await backend.losesAnswer(ORDER_CALL);
    await customer.presses('Make Payment');

    await customer.reads('Retry Payment');
    assert.equal((await orderCalls(backend)).length, 1);
    // The order exists but nothing was charged, so offering the payment again cannot charge twice.
    assert.deepEqual((await accountOf(backend, PIETER)).charges, []);
  },
);

journey('after a lost authorisation the next press does not pay again', async ({ customer, backend }) => {
  await reachesTheOrderSummary({ customer, backend }, PIETER);
  await getsReadyToPay(customer);
  const amount = await paymentAmount(customer);
  // The payment goes through and only its answer is lost, while the failing lookup keeps the app
  // from finding that out.
  await backend.losesAnswer('/payments/process/');
  await backend.fails('/orders/groups');
  await customer.presses('Make Payment');
  await customer.reads("We couldn't confirm your payment. Please try again.");

  await backend.recovers();
  await customer.presses('Make Payment');
  // The second press has to discover the payment already made; a second charge would fail this
  // check.
  await hasPaidOnce({ customer, backend }, amount, { mobile: PIETER });
});

journey('a product added on another phone is shown before it is paid for', async ({ customer, backend }) => {
  await reachesTheOrderSummary({ customer, backend });
  await getsReadyToPay(customer);
  const before = await paymentAmount(customer);
  // Changes the basket behind the app's back, after it has shown its price.
  await backend.send('POST', '/local/basket', { mobile: NALEDI, lines: [{ name: FLOUR, quantity: 1 }] });
  await customer.presses('Make Payment');
  await customer.reads('Please check your basket.');
  await customer.presses('Got It');

  await customer.reads('6 Items');
  // One flour adds 4199 cents, or R41.99. The new amount has to be on the screen before the next
  // press pays it.
  assert.equal(await paymentAmount(customer), before + 4199);
  await customer.presses('Make Payment');
  await hasPaidOnce({ customer, backend }, before + 4199);
});
