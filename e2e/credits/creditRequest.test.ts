/*
 * Follows a credit request from the choice of products to the wallet, and checks that refusals,
 * lost answers and double presses never pay twice. Customers act as PIETER, whose account claimsOf
 * reads by default. The steps shared with the other credit journeys lead to the products or the
 * summary, and each journey then varies the answers, the age of the delivery or the backend's
 * behaviour. Counting the calls to ISSUES shows whether the app sent a claim again, while the paid
 * list shows what came of it.
 */
import assert from 'node:assert/strict';
import { journey } from '../journey';
import { deliver, HAKE, TEAPOT } from '../steps/delivered';
import { picksFromTheLibrary } from '../steps/files';
import { PIETER } from '../steps/people';
import { claimsOf, ISSUES, ORDER_CARD, opensCredits, opensTheProducts, preparesARequest, RICE, ticks } from './steps';

const NOT_SUBMITTED = "We couldn't submit your request. Please try again.";

journey('two fish are credited once, and the skipped product is not', async ({ customer, backend }) => {
  await deliver(backend, { [HAKE]: 2, [RICE]: 2 }, { mobile: PIETER });
  await opensTheProducts(customer);
  await customer.reads('Valid Until: ');
  // The order of ticking matters to the reader only: the rice is asked about first, gets a reason
  // and is then skipped. That reason must not end up in the claim.
  await ticks(customer, RICE);
  await ticks(customer, HAKE);
  await customer.presses('Continue');
  await customer.presses('Past its date');
  await customer.presses('Skip This Product');
  await customer.reads('Product 2 of 2');
  // The second product starts without a reason, so the one given for the rice has not been carried
  // over.
  await customer.sees('Continue', { disabled: true });
  await customer.presses('Item missing');
  await customer.presses('Continue');

  // Pressing the chosen reason opens it for a change. The claim must hold the later one,
  // issue-backup, and no trace of "Item missing".
  await customer.presses('Item missing');
  await customer.reads(HAKE);
  await customer.presses('Poor backup');
  await customer.presses('Continue');
  await customer.presses("I'll Do This Later");
  await customer.presses('Continue');
  await customer.reads('Total R89.99');
  await customer.presses(/^View or edit your items/);
  // The request starts with one fish at R89.99. Adding the second reaches the two that were
  // delivered, and 2 × 8999 = 17998 cents.
  await customer.presses(`Add one, ${HAKE}`);
  await customer.reads('Qty selected: 2/2');
  await customer.presses('Done');
  await customer.presses('How can we make it right?');
  await customer.presses('Credit my Rushko Wallet');
  // Two quick presses may send only one claim, which the count of calls below confirms.
  await customer.pressesTwice('Submit Request');
  await customer.reads('You will be credited R179.98 shortly');
  // A tap outside must leave the dialog open, as Got It is still to be pressed.
  await customer.tapsBesideTheDialog();
  await customer.presses('Got It');

  const { claims, credit } = await claimsOf(backend);
  assert.equal(credit, 17998);
  assert.deepEqual(
    claims.flatMap(({ issues }) => issues.map(({ issueId, quantity }) => [issueId, quantity])),
    [['issue-backup', 2]],
  );
  assert.equal((await backend.requests(ISSUES)).length, 1);

  await customer.presses('My Profile');
  await customer.presses('Credits');
  await customer.presses('My Credit Requests');
  // "1 item" counts products, not pieces: both fish are one item worth R179.98.
  await customer.presses(/^Credit Issued, .*1 item, R179\.98$/);
  await customer.reads('Previous Orders Credit');
});

journey('a refused claim keeps its answers, and a lost answer is not claimed again', async ({ customer, backend }) => {
  // The list of reasons fails to load once, so the customer meets Retry before any product can be
  // answered.
  await backend.fails('order-issues-v2', { times: 1 });
  await opensTheProducts(customer);
  await ticks(customer, HAKE);
  await customer.presses('Continue');
  await customer.presses('Retry');
  await customer.reads('Item missing');
  await customer.presses('Skip This Product');
  await customer.reads('choose products');
  // preparesARequest presses the fish once more, so these two presses belong together: dropping
  // one would leave it without its tick.
  await ticks(customer, HAKE);
  await preparesARequest(customer, [HAKE]);

  // The first claim is refused outright and the second is taken but its answer lost. The look at
  // the order that follows fails as well, so the app can't yet know that the claim succeeded.
  await backend.fails(ISSUES, { status: 409, times: 1 });
  await customer.presses('Submit Request');
  await customer.reads(NOT_SUBMITTED);
  await backend.losesAnswer(ISSUES, { times: 1 });
  await backend.fails('order-groups-info', { times: 1 });
  await customer.presses('Try again');
  // Waits until that failed look has happened; an earlier press could meet the wrong state.
  await backend.hears('order-groups-info');
  await customer.presses('Try again');
  await customer.reads('You will be credited R89.99 shortly');
  await customer.losesTheNetwork();
  await customer.reads('It looks like you’re offline.');
  await customer.findsTheNetworkAgain();
  await customer.reads('You will be credited R89.99 shortly');
  // Two calls are the refused claim and the one without an answer. The last Try again found the
  // claim already there and sent no third.
  assert.equal((await backend.requests(ISSUES)).length, 2);
  assert.deepEqual((await claimsOf(backend)).paid, [['credit', 8999]]);
});

journey('feedback is thanked only when it was taken, and pays nothing', async ({ customer, backend }) => {
  await opensTheProducts(customer);
  // Another resolution also changes the button at the end, from Submit Request to Submit Feedback.
  await preparesARequest(customer, [HAKE], 'I’m just providing feedback');
  await backend.fails('/feedback', { status: 409, times: 1 });
  await customer.presses('Submit Feedback');
  await customer.reads(NOT_SUBMITTED);
  await customer.presses('Try again');
  await customer.presses('Thanks, Got It');
  await customer.sees('My Profile');
  const { paid, credit } = await claimsOf(backend);
  // The refused attempt leaves no entry. The accepted one is stored with an amount of 0, and the
  // wallet stays at 0.
  assert.deepEqual([paid, credit], [[['feedback', 0]], 0]);
});

journey('a request that is cancelled leaves no ticks for the next, and no way back', async ({ customer }) => {
  await opensTheProducts(customer);
  await preparesARequest(customer, [HAKE]);
  await customer.presses('Cancel request');
  await customer.presses('Yes');
  await customer.presses('Request Credit', { nth: 0 });
  await customer.reads('choose products');
  // With nothing ticked Continue is disabled, which shows that the fish from the cancelled request
  // was forgotten.
  await customer.sees('Continue', { disabled: true });
  // Going back twice must lead out through the credits page to the choice of an order, not into
  // the cancelled request.
  await customer.goesBack();
  await customer.sees('Request Credit');
  await customer.goesBack();
  await customer.reads('Choose An Order');
});

journey('after 48 hours only a damaged item still pays, once', async ({ customer, backend }) => {
  // 49 × 60 = 2940 minutes is one hour past the limit of 48 hours.
  await deliver(backend, { [RICE]: 2, [TEAPOT]: 2, 'Homely Bucket 10 L': 2 }, { mobile: PIETER, minutesAgo: 49 * 60 });
  await opensCredits(customer);
  await customer.presses('Request Credit');
  await customer.types('Search Input Field', 'bucket');
  // The card is pressed only after the search has reached the backend, so as not to open one from
  // the unfiltered list.
  await backend.hears('/history');
  await customer.presses(ORDER_CARD);
  await customer.reads('This order is no longer eligible for a credit request');
  await customer.presses('Got It');
  await customer.reads('Expired On: ');

  // The first try is refused and may be repeated. The second loses its answer, but the app must
  // still report the R35.00 and disable the button.
  await backend.fails(ISSUES, { status: 409, times: 1 });
  await customer.presses('Item Damaged?');
  await customer.presses('Credit my wallet');
  await customer.reads('Something went wrong. Please try again.');
  await backend.losesAnswer(ISSUES, { times: 1 });
  await customer.presses('Item Damaged?');
  await customer.presses('Credit my wallet');
  await customer.reads('Your wallet has been credited with R35.00.');
  await customer.sees('Item Damaged?', { disabled: true });

  await customer.goesBack();
  // Waits for the list to be loaded a second time. The reopened order must show from the backend's
  // data, not from what the page remembered, that the item was claimed.
  await backend.hears('request-credit-delivered-orders', 2);
  await customer.presses(ORDER_CARD);
  await customer.presses('Got It');
  await customer.sees('Item Damaged?', { disabled: true });
  assert.deepEqual((await claimsOf(backend)).paid, [['damaged', 3500]]);
});

journey('a customer who is barred is told so, and offered nothing', async ({ customer, backend }) => {
  // Set before signing in, so the app learns of it on the way to the products. They can still be
  // read, but without a button to claim.
  await backend.send('POST', '/local/claims', { mobile: PIETER, allowed: false });
  await opensTheProducts(customer);
  await customer.reads('Your profile has been disabled from submitting credit requests');
  await customer.presses('Got It');
  await customer.reads(TEAPOT);
  await customer.seesNoMore('Item Damaged?');
});

journey.inBrowser(
  'photos go ahead of their claim, less the one that was removed',
  async ({ customer, backend, page }) => {
    // Choosing a file needs the browser page itself, which is why this journey runs with
    // inBrowser.
    async function addsAPhoto(button: string) {
      await customer.presses(button);
      await picksFromTheLibrary(customer, page);
    }
    await opensTheProducts(customer);
    await ticks(customer, HAKE);
    await customer.presses('Continue');
    await customer.presses('Damaged or spoilt');
    // The button has another name once there is a photo. After the third it disappears, as three
    // is the limit.
    for (const button of ['Add', 'Add another photo', 'Add another photo']) await addsAPhoto(button);
    await customer.sees('Remove photo 3');
    await customer.seesNoMore('Add another photo');
    await customer.presses('Remove photo 2');
    await customer.presses('Continue');
    await customer.reads('Product Review');
    await customer.presses('Continue');
    await customer.presses('How can we make it right?');
    await customer.presses('Credit my Rushko Wallet');
    await customer.presses('Submit Request');
    await customer.presses('Got It');
    // Three were added and one removed, so the stored claim must have two.
    assert.equal((await claimsOf(backend)).claims[0]?.photos, 2);
  },
);
