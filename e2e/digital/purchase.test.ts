/*
 * Takes digital purchases from Buy Now to the vendor's answer, paid by card, Capitec Pay or wallet
 * credit, and through lost answers and restarts. The customer's presses move the purchase on,
 * while `vendorAnswers` plays the vendor once the order is 'Placed'. The account's charges, in
 * cents, show whether money was taken once. Failures are queued on the back end before the press
 * that runs into them, so the order of those lines matters.
 */
import assert from 'node:assert/strict';
import type { Cast } from '../drivers/driver';
import { journey } from '../journey';
import { ASKS_BANK, PAYS } from '../payments/steps';
import { eventually } from '../steps/eventually';
import { NALEDI, REGULAR } from '../steps/people';
import { accountOf, linkTo, relaunchesToBuy, typesARecipient, vendorAnswers, wantsToBuy } from './steps';

/**
 * Must equal a product's name exactly, since the link to its page is found by that name. The price
 * in it reappears in the charge: R29 is 2900.
 */
const AIRTIME = 'Veldfone Airtime R29';
const VOUCHER = 'Pixel Pier Gift Voucher R50';

/**
 * Stops with the bank's page open and nothing approved, so the caller decides how the payment goes
 * on.
 */
async function reachesTheBank({ customer, backend }: Cast) {
  await wantsToBuy(customer, backend, VOUCHER);
  await customer.presses(PAYS);
  await customer.presses(/Capitec Pay/);
  await customer.presses('Make Payment');
  await customer.sees('Approve');
}

journey(
  "airtime for a new number is paid through the bank's page, declined and then by Capitec Pay",
  async ({ customer, backend }) => {
    await wantsToBuy(customer, backend, AIRTIME);
    await customer.presses('Add a number');
    await typesARecipient(customer, 'Gogo', '083 555 0199');
    // A recipient just added is already chosen, so it can be confirmed without another press.
    await customer.sees(/^Gogo/, { checked: true });
    await customer.presses('Confirm Recipient');
    await customer.reads('For Gogo');

    await customer.presses(PAYS);
    await customer.presses(ASKS_BANK);
    await customer.presses('Confirm');
    await customer.sees('Enter CVV');
    await customer.types(/CVV/, '123');
    // The single order and single charge at the end show that neither the double press nor the
    // retry bought anything more.
    await customer.pressesTwice('Make Payment');
    await customer.presses('Decline');
    await customer.presses('Retry Payment');
    await customer.presses(/Capitec Pay/);
    await customer.presses('Approve');
    await vendorAnswers(backend, 'Completed');

    await customer.reads(`${AIRTIME} has been sent to Gogo.`);
    await customer.presses('View Details');
    // The number typed as 083 555 0199 is kept in its international form.
    await customer.reads('+27835550199');
    await customer.presses('Done');
    await customer.readsNoMore('VIEW DETAILS');
    const { digitalOrders, charges } = await accountOf(backend);
    assert.equal(digitalOrders.length, 1);
    assert.deepEqual(charges, [{ amount: 2900, for: 'digital' }]);
  },
);

journey(
  'a voucher that wallet credit covers asks for no card, and its code can be copied',
  async ({ customer, backend }) => {
    await backend.fails('/pre-checkout', { times: 1 });
    await wantsToBuy(customer, backend, VOUCHER, REGULAR);
    await customer.reads("We're having a slight issue.");
    await customer.presses('Retry');
    await customer.reads('Wallet Applied');
    await customer.readsNoMore('Payment details');
    await customer.presses('Make Payment');
    // The account must be named here, or the wait would watch NALEDI's orders instead.
    await vendorAnswers(backend, 'Completed', REGULAR);
    await customer.presses('View Details');

    const { digitalOrders, charges } = await accountOf(backend, REGULAR);
    await customer.reads(digitalOrders[0]?.voucherCode ?? 'a code');
    await customer.presses('Copy Voucher code');
    await customer.sees('Copied Voucher code');
    assert.deepEqual(charges, []);
    const [purchase] = await backend.requests<object>('/v1/purchase', 'POST');
    // Tests for the key itself, so even a null payment method would fail.
    assert.ok(purchase && !('selectedPaymentMethod' in purchase.body));
  },
);

journey(
  'a purchase that cannot be confirmed is not made twice, nor from a new summary; when it fails it can be tried again',
  async ({ customer, backend }) => {
    await wantsToBuy(customer, backend, VOUCHER);
    // Lets the history read already under way go first, or it would use up one of the answers
    // queued below.
    await backend.hears('/vas/api/v1/users/');
    // The back end makes the purchase and only its answer is lost, which is why a charge exists
    // later.
    await backend.losesAnswer('/v1/purchase$');
    // The history is read before the purchase, and not after it.
    await backend.fails('/vas/api/v1/users/', { delayMs: 1, times: 1 });
    // The 1 ms delay above is spent on the read before the purchase, so this failure meets the one
    // after it, and the app cannot find out what happened.
    await backend.fails('/vas/api/v1/users/', { times: 1 });
    await customer.presses('Make Payment');
    await customer.reads('We could not confirm your purchase.');
    await customer.presses('Okay, got it');
    await customer.presses('Cancel');
    await customer.presses('Cancel Purchase');
    await customer.presses('Buy Now');
    // Pressed from a new summary while the first purchase is still open: it must lead to that one,
    // so the charges below stay at one of 5000.
    await customer.presses('Make Payment');
    await backend.hears('/vas/api/v1/users/', 5);
    await vendorAnswers(backend, 'Failed');

    await customer.reads('Purchase failed');
    assert.deepEqual((await accountOf(backend)).charges, [{ amount: 5000, for: 'digital' }]);
    await customer.presses('Try Again');
    await customer.reads('Wallet Applied');
    await customer.presses('Cancel');
    await customer.presses('Cancel Purchase');
    await customer.readsNoMore('Wallet Applied');
  },
);

journey(
  'after a restart, a purchase that was never made is made, and one that was made unseen is not made again',
  async ({ customer, backend }) => {
    await wantsToBuy(customer, backend, VOUCHER);
    await backend.hears('/vas/api/v1/users/');
    // Dropped before the back end acts on it, unlike a lost answer, so nothing is charged and the
    // next attempt must really buy.
    await backend.fails('/v1/purchase$', { drop: true, times: 1 });
    await backend.fails('/vas/api/v1/users/', { times: 2 });
    await customer.presses('Make Payment');
    await customer.reads('We could not confirm your purchase.');

    await relaunchesToBuy(customer, backend, VOUCHER);
    // The purchase goes through at once but its answer is held for a minute, so the app is closed
    // before hearing of it.
    await backend.fails('/v1/purchase$', { delayMs: 60_000 });
    await customer.presses('Make Payment');
    // Waits for the charge and not for the screen, as relaunching any earlier could stop the
    // purchase from being made.
    await eventually(async () => assert.equal((await accountOf(backend)).charges.length, 1));

    await relaunchesToBuy(customer, backend, VOUCHER);
    await customer.presses('Make Payment');
    await vendorAnswers(backend, 'Completed');
    await customer.reads('Purchase successful');
    // Still one charge after the third press, so the app took up the unseen purchase.
    assert.equal((await accountOf(backend)).charges.length, 1);
  },
);

journey(
  'a payment that failed while the app was closed can be made again from the history',
  async ({ customer, backend }) => {
    await wantsToBuy(customer, backend, VOUCHER);
    await customer.presses(PAYS);
    await customer.presses(ASKS_BANK);
    await customer.presses('Confirm');
    await customer.types(/CVV/, '123');
    await customer.presses('Make Payment');
    await customer.sees('Approve');
    // Silence comes before the clock moves, so the payment lapses after five minutes without the
    // running app being told.
    await backend.send('POST', '/local/silence', { mobile: NALEDI, on: true });
    await backend.send('POST', '/local/clock', { advanceMs: 5 * 60_000 });
    await backend.send('POST', '/local/silence', { mobile: NALEDI, on: false });

    await customer.opensTheApp(linkTo('DigitalDeliveriesHistory'));
    await customer.presses(new RegExp(VOUCHER));
    await customer.presses('Retry Payment');
    await customer.presses(/Capitec Pay/);
    await customer.presses('Approve');
    await vendorAnswers(backend, 'Completed');
    await customer.reads('Purchase successful');
  },
);

journey(
  "a payment whose bank's page was closed with the app goes on from the history, where the newest code shows",
  async ({ customer, backend }) => {
    await reachesTheBank({ customer, backend });

    await customer.opensTheApp(linkTo('DigitalDeliveriesHistory'));
    await customer.presses(new RegExp(VOUCHER));
    await customer.presses('Continue Payment');
    await customer.presses('Approve');
    // The approval must be recorded before the app is reopened, or the history could load without
    // 'Placed'.
    await eventually(async () => assert.equal((await accountOf(backend)).digitalOrders[0]?.status, 'Placed'));

    await customer.opensTheApp(linkTo('DigitalDeliveriesHistory'));
    await customer.reads('Placed');
    // Keeps the open list at its old status, so the code can show only if pressing the row brings
    // the newer order.
    await backend.send('POST', '/local/silence', { mobile: NALEDI, on: true });
    await vendorAnswers(backend, 'Completed');
    await customer.presses(new RegExp(VOUCHER));
    const { digitalOrders, charges } = await accountOf(backend);
    await customer.reads(digitalOrders[0]?.voucherCode ?? 'a code');
    assert.deepEqual(charges, [{ amount: 5000, for: 'digital' }]);
  },
);

journey(
  "a payment is not called a failure when the bank's page fails after the approval",
  async ({ customer, backend }) => {
    await reachesTheBank({ customer, backend });
    // The approval itself arrives and only the bank page's answer is lost, so the app must wait
    // for the outcome.
    await backend.losesAnswer('/payments/bank', { method: 'POST' });
    await customer.presses('Approve');
    await customer.reads('Your purchase is being processed.');
    await vendorAnswers(backend, 'Completed');
    await customer.reads('Purchase successful');
    assert.equal((await accountOf(backend)).charges.length, 1);
  },
);

journey('Capitec Pay stays chosen in place of a card, although it has never paid', async ({ customer, backend }) => {
  await wantsToBuy(customer, backend, VOUCHER);
  await customer.presses(PAYS);
  await customer.reads('Available payment methods');
  await customer.presses(/Capitec Pay/);
  // Choosing a method asks for the summary again. Paying before that second answer would not show
  // whether it puts the card back.
  await backend.hears('/pre-checkout', 2);
  await customer.presses('Make Payment');
  await customer.sees('Approve');
  const [order] = (await accountOf(backend)).digitalOrders;
  assert.equal(order?.paymentDetails?.paymentMethodType, 'stitch-capitec-pay');
});
