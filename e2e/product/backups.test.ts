/*
 * Checks how a customer names a replacement for a product that may be missing: on the product
 * screen, while an order is being picked, and in the review before checkout. The choice is made on
 * the screens and then compared with what the backend saved or was sent. Failed and lost answers
 * are mixed in to show that the screen closes once the choice has arrived or comes too late, and
 * that a double press is not sent twice.
 */
import assert from 'node:assert/strict';
import type { PreOrderRequest } from 'kad-contracts/checkout';
import { fillsTheBasket, opensTheBasket } from '../cart/steps';
import { journey } from '../journey';
import { LIST_CALL, MILK, SEARCH_FIELD } from '../search/steps';
import type { Backend } from '../steps/backend';
import type { Customer } from '../steps/customer';
import { eventually } from '../steps/eventually';
import { NALEDI, PIETER } from '../steps/people';
import { placeOrder } from '../tracking/steps';
import { idOf, opensTheProduct, savedBackupOf } from './steps';

const LOW_FAT = 'Mooi Meadow Low Fat Fresh Milk 2 L';
const BREAD = 'Highveld Mill White Bread 700 g';
const MINCE = 'Oak & Ember Lean Beef Mince Per Kg';
const REPLACE = 'b00000000000000000000001';
const DONT_REPLACE = 'b00000000000000000000002';

journey(
  'a suggested backup is saved once it gets through, and clearing it refuses one',
  async ({ customer, backend }) => {
    await opensTheProduct(customer, backend, MILK);
    await customer.presses('Choose backup product');
    // Nothing is chosen yet, so there is nothing to confirm.
    await customer.sees('Confirm Change', { disabled: true });
    await customer.presses(`Select ${LOW_FAT}`);
    await backend.fails('/alternatives', { times: 1 });
    await customer.presses('Confirm Change');
    await customer.reads("We couldn't send your choice. Please try again.");
    await customer.pressesTwice('Confirm Change');
    await customer.seesNoMore('Confirm Change');
    assert.equal((await savedBackupOf(backend, MILK))?.productId, await idOf(backend, LOW_FAT));
    // Confirm Change was pressed three times: one call failed and one succeeded, so the double
    // press added none of its own.
    assert.equal((await backend.requests('/alternatives')).length, 2);

    // The same milk stands among the related products, and is there before the row.
    const row = { testId: 'backup-selection-button' };
    await eventually(async () => assert.equal(await customer.reads(row), LOW_FAT));
    await customer.presses(row);
    await customer.sees(`Select ${LOW_FAT}`, { checked: true });
    // The saved product is already ticked, and confirming stays disabled until the choice differs
    // from what is saved.
    await customer.sees('Confirm Change', { disabled: true });
    // Pressing the ticked product unticks it. Confirming an empty choice counts as refusing a
    // backup, which is why dontReplace is expected and not a missing record.
    await customer.presses(`Select ${LOW_FAT}`);
    await customer.presses('Confirm Change');
    await customer.sees("I don't want a backup");
    assert.deepEqual(await savedBackupOf(backend, MILK), { dontReplace: true });
  },
);

journey('the screen stays until the picker has the answer', async ({ customer, backend }) => {
  const DECISION = 'replace-item-customer-check-response';
  const advance = await placeOrder(backend);
  await advance('items-missing');
  await customer.isSignedIn();
  await customer.presses('Choose Backup');
  await backend.fails(DECISION, { times: 1 });
  await customer.presses("I Don't Want A Backup");
  await customer.reads("We couldn't send your choice. Please try again.");
  // This time the decision arrives and its answer is lost. The screen must still close, and the
  // count below allows no third call.
  await backend.losesAnswer(DECISION);
  await customer.pressesTwice("I Don't Want A Backup");
  await customer.seesNoMore('Confirm Change');
  assert.equal((await backend.requests(DECISION)).length, 2);
});

journey('a choice that comes too late is told, and the screen closes', async ({ customer, backend }) => {
  const advance = await placeOrder(backend);
  await advance('items-missing');
  await customer.isSignedIn();
  await customer.presses('Choose Backup');
  await customer.sees('Confirm Change');
  // The order moves on while the screen is open, so the choice is made on something that is
  // already out of date.
  await advance('shopping-complete');
  await customer.presses("I Don't Want A Backup");
  await customer.reads('Your picker has already moved on from this product.');
  await customer.seesNoMore('Confirm Change');
});

/** The first customer's review comes from the cart service, the second's from the catalogue. */
async function reviewsMilkAndBread(customer: Customer, backend: Backend, mobile: string) {
  // The flag decides where the review comes from, and it is set before signing in so that the app
  // starts with it.
  await backend.send('POST', '/local/flags', { mobile, flags: { 'super-app-enable-v4-cart': mobile === NALEDI } });
  await fillsTheBasket(backend, { [MILK]: 4, [BREAD]: 4 }, mobile);
  await opensTheBasket(customer, mobile);
  await customer.presses(/^Checkout/);
}

async function searchesForABackup(customer: Customer, term: string) {
  // The pattern fixes just the end of the test id. The header is used twice: to wait until the
  // search screen is there, and to pick the search field that belongs to it.
  const searchHeader = { testId: /search-header-back-button$/ };
  await customer.presses('Search for other backups');
  await customer.sees(searchHeader);
  await customer.types(SEARCH_FIELD, term, { near: searchHeader });
}

/** The backup preference of each line, as the Order Summary sends it. */
async function preferencesSent(backend: Backend) {
  // The call has to be waited for, as reading the requests at once could find none and give
  // undefined.
  await backend.hears('pre-order');
  const [call] = await backend.requests<PreOrderRequest>('pre-order');
  return call?.body.cartsInfo.flatMap(({ cart }) => cart.lineItems ?? []).map((line) => line.replacementPreferenceId);
}

// Runs the same journey once for each source, because both have to lead to the same preferences.
for (const [source, mobile] of [
  ['the cart service', NALEDI],
  ['the catalogue', PIETER],
] as const) {
  journey(`backups reviewed through ${source} go along to the Order Summary`, async ({ customer, backend }) => {
    await reviewsMilkAndBread(customer, backend, mobile);
    await customer.presses('Choose backup selection', { near: MILK });
    await searchesForABackup(customer, 'lean beef mince');
    // This product is sold by weight, so a further step follows and the saved backup must include
    // a weight range.
    await customer.presses(/^Select Oak & Ember Lean Beef Mince/);
    await customer.presses('Choose Backup');
    await customer.presses('Confirm Change');
    await customer.reads("Products where you've made a backup decision");
    await customer.reads('Oak & Ember Lean Beef Mince (');
    const backup = await savedBackupOf(backend, MILK, mobile);
    assert.equal(backup?.productId, await idOf(backend, MINCE));
    assert.ok(backup?.selectedWeightRange);

    // Needs no hint about the product: the milk has been decided, so the bread's button is the one
    // left.
    await customer.presses('Choose backup selection');
    await customer.presses("I Don't Want A Backup");
    await customer.seesNoMore('Confirm Change');
    await customer.seesNoMore('Choose backup selection');
    await customer.presses('Continue');
    // The order follows the lines of the basket: the milk with its replacement first, then the
    // bread with none.
    assert.deepEqual(await preferencesSent(backend), [REPLACE, DONT_REPLACE]);
  });
}

journey('a review that fails says so and loads on "Retry"', async ({ customer, backend }) => {
  // Fails the first load of the review, so Retry is what brings up the list with the bread in it.
  await backend.fails('review-backups', { times: 1 });
  await reviewsMilkAndBread(customer, backend, NALEDI);
  await customer.presses('Retry');
  await customer.presses('Choose backup selection', { near: BREAD });

  await backend.fails(LIST_CALL);
  await searchesForABackup(customer, 'highveld mill bread');
  await customer.reads('Something went wrong');
  await backend.recovers();
  await customer.presses('Retry');
  await customer.sees('Select Highveld Mill Brown Bread 700 g');
  // The search words fit the white bread too, but a product must not be offered as its own backup.
  await customer.seesNoMore(`Select ${BREAD}`);
});
