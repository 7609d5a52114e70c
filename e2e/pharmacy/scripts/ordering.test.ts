/*
 * Takes prescribed medicine from a ready script through the basket, claim and checkout to history.
 * Most journeys place a script on the backend, act on the screens and then compare the basket by
 * product name, repeating the check where the update arrives later. One script allows one pack of
 * AMOXICILLIN and two of CETIRIZINE, and the expected quantities build on that. Cart updates are
 * counted as well where a double press or a needless call could go unnoticed.
 */
import assert from 'node:assert/strict';
import { fillsTheBasket } from '../../cart/steps';
import { BREAD, checksOut, getsReadyToPay } from '../../checkout/steps';
import type { Cast } from '../../drivers/driver';
import { journey } from '../../journey';
import { eventually } from '../../steps/eventually';
import { NALEDI } from '../../steps/people';
import { AMOXICILLIN, accountOf, basketOf, CETIRIZINE, hasAScript, opensMyScripts, pharmacistMoves } from './steps';

const CART_UPDATE = '/carts/naive-update';

/** Gives the id of the script that covers it. */
async function reachesTheOrderSummaryWithMedicine({ customer, backend }: Cast) {
  const id = await hasAScript(backend);
  // The bread needs no script, so it can show later that the rest of the basket survives when the
  // medicine is taken out.
  await fillsTheBasket(backend, { [AMOXICILLIN]: 1, [BREAD]: 5 });
  await customer.isSignedIn();
  await checksOut(customer);
  return id;
}

journey('a script becomes ready, an order, and then history', async ({ customer, backend }) => {
  await hasAScript(backend, 'Processing');
  await customer.isSignedIn();
  await customer.reads('Takes about 30 minutes');
  await pharmacistMoves(backend, 'Ready to order');
  await customer.presses('Add to Basket');

  // Pressed twice on purpose: the quantities must stay at 1 and 2, and the count below expects a
  // single cart update for both medicines.
  await customer.pressesTwice('Add all to basket');
  await eventually(async () => assert.deepEqual(await basketOf(backend), { [AMOXICILLIN]: 1, [CETIRIZINE]: 2 }));
  await customer.goesBack();
  await checksOut(customer);
  assert.equal((await backend.requests(CART_UPDATE)).length, 1);
  await getsReadyToPay(customer);
  await customer.presses('Make Payment');
  await customer.readsNoMore('Change delivery address');
  // The script's state changes as a result of the payment, some time after the screen has gone, so
  // it is polled.
  await eventually(async () => assert.equal((await accountOf(backend)).scripts[0]?.state, 'Order in progress'));

  await opensMyScripts(customer);
  await customer.presses('View order details');
  // Without an order the fallback text is looked for, which makes the step fail in a readable way.
  await customer.reads((await accountOf(backend)).orderGroups[0]?.reference ?? 'no order');

  await customer.isSignedIn();
  await customer.reads('Departments');
  // Moves the order and not the script. The script has to follow by itself, leaving the list and
  // turning up in history as completed.
  await backend.send('POST', '/local/advance', { mobile: NALEDI, what: 'order', to: 'delivered' });
  await customer.presses('Done');
  await customer.presses('My Profile');
  await customer.presses('My Scripts');
  await customer.reads('No scripts yet');
  await customer.presses('Script History');
  await customer.reads('Completed');
});

journey(
  'a stepper counts at once, the last press holds, and a failure takes it back',
  async ({ customer, backend }) => {
    await hasAScript(backend);
    await opensMyScripts(customer);
    await customer.reads(CETIRIZINE);
    // With the product lookup held back, the presses have to count on screen by themselves: Add
    // gives 1, Add one gives 2, and the limit then disables the button. After the release the
    // basket must settle on 2, not on the 1 of the first press.
    const answer = await customer.waitsForAnswersFrom('/products/filter');
    await customer.presses(`Add, ${CETIRIZINE}`);
    await customer.presses(`Add one, ${CETIRIZINE}`);
    await customer.sees(`Add one, ${CETIRIZINE}`, { disabled: true });
    await answer();
    await eventually(async () => assert.deepEqual(await basketOf(backend), { [CETIRIZINE]: 2 }));

    // A change needs both calls, so each is failed in turn. The quantity drops from 2 to 1 and has
    // to return to 2, which shows in Add one being disabled again.
    for (const failing of ['/products/filter', CART_UPDATE]) {
      await backend.fails(failing, { times: 1 });
      await customer.presses(`Remove one, ${CETIRIZINE}`);
      await customer.reads('Failed to update your basket.');
      await customer.sees(`Add one, ${CETIRIZINE}`, { disabled: true });
      // Waits for the message to leave, otherwise the next round could read the old one and pass
      // too early.
      await customer.readsNoMore('Failed to update your basket.');
    }
    await customer.presses(`Remove one, ${CETIRIZINE}`);
    await eventually(async () => assert.deepEqual(await basketOf(backend), { [CETIRIZINE]: 1 }));
  },
);

journey(
  '"Add all" refuses a blocked patient, skips what is sold out, and lowers nothing',
  async ({ customer, backend }) => {
    await hasAScript(backend);
    // The first patient is also the one hasAScript writes its script for, so blocking it affects
    // this script.
    const patientId = (await accountOf(backend)).patients[0]?.id;
    await backend.send('POST', '/local/pharmacist', { mobile: NALEDI, patientId, blocked: true });
    await opensMyScripts(customer);
    await customer.presses('Add all to basket');
    await customer.presses('Call Pharmacy Support');
    await customer.isSentTo(/^tel:/);

    await backend.send('POST', '/local/pharmacist', { mobile: NALEDI, patientId, blocked: false });
    await backend.send('POST', '/local/product', { name: AMOXICILLIN, inStock: false });
    // Three packs are more than the two on the script. Adding everything must not bring the
    // quantity down to 2, and the other medicine is out of stock, so nothing is left to send.
    await backend.send('POST', '/local/basket', { mobile: NALEDI, lines: [{ name: CETIRIZINE, quantity: 3 }] });
    await opensMyScripts(customer);
    await customer.reads('OUT OF STOCK');
    await customer.sees(`Quantity 3, change, ${CETIRIZINE}`);
    await customer.presses('Add all to basket');
    await customer.presses('Script History');
    await customer.reads('No completed scripts yet');
    // Counts over the whole journey, so the attempt for the blocked patient must not have sent an
    // update either.
    assert.deepEqual(await backend.requests(CART_UPDATE), []);
  },
);

journey('"Add all" lowers nothing in a basket that is slow to load', async ({ customer, backend }) => {
  await hasAScript(backend);
  const lines = { [AMOXICILLIN]: 1, [CETIRIZINE]: 3 };
  await fillsTheBasket(backend, lines);
  // While the basket is unknown, adding everything has to be refused. Treating it as empty would
  // set CETIRIZINE to 2 and lose the third pack.
  await backend.fails('/carts/user');
  await opensMyScripts(customer);
  await customer.presses('Add all to basket');
  await customer.reads('Failed to update your basket.');
  await backend.recovers();
  await customer.presses('Add all to basket');
  await customer.sees(`Quantity 3, change, ${CETIRIZINE}`);
  assert.deepEqual(await basketOf(backend), lines);
});

journey('without a profile the first addition invites to one, and is still made', async ({ customer, backend }) => {
  await hasAScript(backend);
  // Used here to replace an answer and not to break it: status 200 with a body saying there is no
  // profile, for one call.
  await backend.fails('/profiles/state', { body: { state: 'none' }, status: 200, times: 1 });
  await customer.isSignedIn();
  await customer.presses('Add to Basket');
  await customer.presses(`Add, ${CETIRIZINE}`);
  await customer.reads('Want to use your medical aid cover?');
  await customer.presses('Skip For Now');
  await customer.presses('Add all to basket');
  await eventually(async () => assert.deepEqual(await basketOf(backend), { [AMOXICILLIN]: 1, [CETIRIZINE]: 2 }));
  // Adding everything is the second addition, and it must not bring the invitation back.
  await customer.readsNoMore('Want to use your medical aid cover?');
});

journey('the example claim keeps its ticks, and ends at the order summary', async ({ customer, backend }) => {
  await reachesTheOrderSummaryWithMedicine({ customer, backend });
  await customer.presses('Confirm Delivery Address');
  await customer.presses('Submit Claim');
  await customer.reads('Example, no claim is sent');
  // Nothing has been ticked yet, so there is nothing to claim for.
  await customer.sees('Process Claim', { disabled: true });
  await customer.presses(`Select ${CETIRIZINE} for medical aid claim`);
  await customer.presses('Process Claim');
  await customer.reads('Results for Claim #');
  await customer.presses('Cancel Claim');
  // Cancelling leads back to the selection with the tick kept, so Process Claim can be pressed
  // again straight away.
  await customer.sees(`Select ${CETIRIZINE} for medical aid claim`, { checked: true });
  await customer.presses('Process Claim');
  await customer.presses('Done');
  await customer.readsNoMore('Example, no claim is sent');
  await customer.reads('Change delivery address');
});

journey('medicine goes with its script, and the basket takes what all scripts allow', async ({ customer, backend }) => {
  // Two scripts double the limits to 2 and 4. AMOXICILLIN is therefore full from the start, while
  // CETIRIZINE has room for one more on top of its 3.
  await hasAScript(backend);
  await hasAScript(backend);
  await fillsTheBasket(backend, { [AMOXICILLIN]: 2, [CETIRIZINE]: 3 });
  await customer.isSignedIn();
  await customer.presses({ testId: /bottom-tab-Basket$/ });
  await customer.sees(`Add one, ${AMOXICILLIN}`, { disabled: true });
  await customer.presses(`Add one, ${CETIRIZINE}`);
  await customer.sees(`Add one, ${CETIRIZINE}`, { disabled: true });
  const holds = (lines: Record<string, number>) =>
    eventually(async () => assert.deepEqual(await basketOf(backend), lines));
  await holds({ [AMOXICILLIN]: 2, [CETIRIZINE]: 4 });

  await opensMyScripts(customer);
  const cancelsAScript = async () => {
    // Two scripts can be listed, so the first is taken. Both cover the same medicine, so it makes
    // no difference which one goes.
    await customer.presses('View script', { nth: 0 });
    await customer.presses({ testId: 'script-details-secondary-cta' });
    await customer.presses({ testId: 'modal-primary-action' });
  };
  await cancelsAScript();
  await customer.reads('Script cancelled');
  // One script is left, so the basket is cut from 2 and 4 to what that script covers, 1 and 2.
  // Cancelling the last one empties it.
  await holds({ [AMOXICILLIN]: 1, [CETIRIZINE]: 2 });
  await customer.readsNoMore('Script cancelled');
  await cancelsAScript();
  await holds({});
});

journey('medicine whose script has ended elsewhere is taken out, and the rest is bought', async (shop) => {
  const { customer, backend } = shop;
  const id = await reachesTheOrderSummaryWithMedicine(shop);
  await getsReadyToPay(customer);
  // Posts directly because pharmacistMoves passes no script id. The script ends after the customer
  // is ready to pay, so the payment attempt is where the app has to find out.
  await backend.send('POST', '/local/advance', { mobile: NALEDI, what: 'script', id, to: 'Declined' });
  await customer.presses('Make Payment');
  await customer.presses('Got it');
  await customer.presses('Remove item from basket');
  await eventually(async () => assert.deepEqual(await basketOf(backend), { [BREAD]: 5 }));
  // With the bread alone in the basket, checking out has to work again.
  await checksOut(customer);
});
