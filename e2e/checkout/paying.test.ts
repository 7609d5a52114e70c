/*
 * Checks what a customer still owes and how it is settled, with wallet credit, a Purselet, a card
 * or Capitec Pay. The journeys for REGULAR put a basket on the backend and go through
 * regularChecksOut; the others use the shared checkout steps. Expected amounts are fixed before
 * the change under test, then compared with the page and with the account's charges. The last
 * journey stops short of a payment and looks only at what the app shows afterwards.
 */
import assert from 'node:assert/strict';
import { journey } from '../journey';
import { accountOf } from '../payments/steps';
import type { Customer } from '../steps/customer';
import { eventually } from '../steps/eventually';
import { NALEDI, REGULAR } from '../steps/people';
import { BREAD, BROOM, getsReadyToPay, hasPaidOnce, paymentAmount, reachesTheOrderSummary } from './steps';

/** Her profile asks for the payments pop-up. */
async function regularChecksOut(customer: Customer, { isBelowFreeDelivery = false } = {}) {
  await customer.isSignedIn(REGULAR);
  await customer.declinesThePopUps();
  await customer.presses({ testId: /bottom-tab-Basket$/ });
  await customer.presses('Checkout');
  // A basket below the free-delivery sum brings one more question before the usual Continue, so
  // the caller has to say which kind of basket it made.
  if (isBelowFreeDelivery) await customer.presses('Continue to Checkout');
  await customer.presses('Continue');
  // The pop-up is expected and not optional: this step fails if it stays away. It must be closed
  // before the address can be confirmed.
  await customer.reads('Payments simplified!');
  await customer.presses('Got it');
  await getsReadyToPay(customer);
}

journey('wallet credit that covers the order asks for a card only with a tip', async ({ customer, backend }) => {
  await backend.send('POST', '/local/basket', { mobile: REGULAR, lines: [{ name: BREAD, quantity: 1 }] });
  await regularChecksOut(customer, { isBelowFreeDelivery: true });
  await customer.presses('R20');
  await customer.reads('Payment details');
  // The credit covers the bread and the 3500, so the tip alone is left to pay. A second press on
  // R20 takes the tip off, and with it the need for a card.
  await eventually(async () => assert.equal(await paymentAmount(customer), 2000));
  await customer.presses('R20');
  await customer.readsNoMore('Payment details');
  await customer.presses('Make Payment');

  await customer.sees('Basket Empty');
  await customer.readsNoMore('Change delivery address');
  // hasPaidOnce does not fit here, since it demands one charge. The wallet must have paid 1899 +
  // 3500 = 5399 and the list of charges must be empty.
  const { orderGroups, charges } = await accountOf(backend, REGULAR);
  assert.equal(orderGroups[0]?.financialSummaryPayments?.walletPaymentsTotal, 1899 + 3500);
  assert.deepEqual(charges, []);
});

journey('the Purselet lowers the amount once, although its answer is lost', async ({ customer, backend }) => {
  await backend.send('POST', '/local/basket', {
    mobile: REGULAR,
    lines: [{ name: 'Homely Camping Chair', quantity: 2 }],
  });
  await regularChecksOut(customer);
  // Worked out before redeeming, with 6240 taken off once. A repeat after the lost answer that
  // counted again would lower the sum by 12480 and fail the check below.
  const amount = (await paymentAmount(customer)) - 6240;
  await backend.losesAnswer('/purselet/redeem');
  await customer.presses('Pay with Purselet');
  await customer.reads('Pay with Purselet?');
  await customer.presses('Yes');
  await customer.readsNoMore('Purselet rewards balance');

  await eventually(async () => assert.equal(await paymentAmount(customer), amount));
  await customer.presses('Make Payment');
  await hasPaidOnce({ customer, backend }, amount, { mobile: REGULAR });
});

journey('two deliveries are one charge, and both go to the instructed address', async ({ customer, backend }) => {
  await reachesTheOrderSummary({ customer, backend }, NALEDI, [BREAD, BROOM]);
  await getsReadyToPay(customer);
  // Only the first save is refused. The loop therefore reads the error in its first round and the
  // saved instruction in its second, in that order.
  await backend.fails('/address/', { method: 'PUT', status: 409, times: 1 });
  for (const outcome of ["We couldn't save your note.", 'Green gate']) {
    await customer.presses(/^Change address instruction/);
    await customer.types('Address Instruction', 'Green gate');
    await customer.presses('Update');
    // Waits for the dialog to close, so that the outcome is read from the page and the next round
    // can open the dialog again.
    await customer.seesNoMore('Update');
    await customer.reads(outcome);
  }
  const amount = await paymentAmount(customer);
  await customer.presses('Make Payment');

  // One charge of the full amount has to cover both orders of the group.
  const group = await hasPaidOnce({ customer, backend }, amount);
  assert.equal(group.orders?.length, 2);
  assert.equal(group.address?.addressInstruction, 'Green gate');
});

journey('Capitec Pay stays chosen after a tip, and no card is charged', async ({ customer, backend }) => {
  await reachesTheOrderSummary({ customer, backend });
  await getsReadyToPay(customer);
  // The sum includes the R20 tip, which is pressed only after Capitec Pay is chosen. The new price
  // must not reset that choice, as the payment type checked at the end shows.
  const amount = (await paymentAmount(customer)) + 2000;
  await customer.presses(/^Payment details/);
  await customer.presses('Capitec Pay');
  await customer.presses('R20');
  await eventually(async () => assert.equal(await paymentAmount(customer), amount));
  await customer.presses('Make Payment');
  await customer.presses('Approve');

  const group = await hasPaidOnce({ customer, backend }, amount);
  assert.equal(group.latestPaymentMethod?.method?.type, 'stitch-capitec-pay');
});

journey("a new order whose bank's page goes with the network waits on Home", async ({ customer, backend }) => {
  await reachesTheOrderSummary({ customer, backend });
  await getsReadyToPay(customer);
  await customer.presses(/^Payment details/);
  await customer.presses('Capitec Pay');
  await customer.presses('Make Payment');
  // The bank's page has to be open before the network goes; otherwise the journey would test an
  // order that was never placed.
  await customer.reads('Is this your payment?');
  await customer.losesTheNetwork();
  await customer.reads('It looks like you’re offline.');
  await customer.findsTheNetworkAgain();
  // Nobody approved the payment, so the order is shown as pending and no charge is looked for.
  await customer.reads('Payment pending');
});
