/*
 * Covers the list of scripts, its history and the details of a single script, chiefly when loading
 * or cancelling goes wrong. Failures set without a count last until the backend recovers, while
 * those with a count wear off by themselves. The journeys check that a failure is not shown as an
 * empty list, that a cancelled script takes its medicine out of the basket, and that links and
 * documents open for the right customer.
 */
import assert from 'node:assert/strict';
import { fillsTheBasket } from '../../cart/steps';
import { journey } from '../../journey';
import { eventually } from '../../steps/eventually';
import { REGULAR, WITH_EMPTY_ACCOUNT } from '../../steps/people';
import { AMOXICILLIN, accountOf, basketOf, hasAScript, linkTo, opensMyScripts, pharmacistMoves } from './steps';

journey('a failed load is never "No scripts yet", and keeps what is shown', async ({ customer, backend }) => {
  await hasAScript(backend, 'Submitted');
  await backend.fails('/scripts/current');
  await opensMyScripts(customer);
  await customer.reads("We couldn't load your scripts. Please try again.");
  await customer.presses('Got It');
  await customer.sees('Retry');
  await customer.readsNoMore('No scripts yet');
  await backend.recovers();
  await customer.presses('Retry');
  await customer.sees('View script');

  // Now the list is already on screen. The pharmacist's move makes the app load again, and that
  // failure may show a message but must leave the list standing.
  await backend.fails('/scripts/current');
  await pharmacistMoves(backend, 'Processing');
  await customer.presses('Got It');
  await customer.sees('View script');
  await backend.recovers();
  await pharmacistMoves(backend, 'Ready to order');
  // The medicine's name appears once the script is ready, which proves that the list was loaded
  // again after the recovery.
  await customer.reads(AMOXICILLIN);

  await backend.fails('/scripts/history', { times: 1 });
  await customer.presses('Script History');
  await customer.presses('Got It');
  await customer.presses('Retry');
  await customer.reads('No completed scripts yet');
});

journey('the only script is cancelled at the second try, and leaves the basket too', async ({ customer, backend }) => {
  await hasAScript(backend);
  await fillsTheBasket(backend, { [AMOXICILLIN]: 1 });
  // The basket cannot be loaded at this point, yet the script and its reference must still be
  // shown.
  await backend.fails('/carts/user');
  await opensMyScripts(customer);
  await customer.presses('View script');
  await customer.reads('ES10002000');
  await backend.recovers();
  await backend.fails('/scripts/update', { times: 1 });
  // The basket tells of what was removed in the same place.
  const answer = await customer.waitsForAnswersFrom('/carts/naive-update');
  // The first pass meets the refusal and closes its message; the second repeats the same two
  // presses and succeeds.
  for (const isRefused of [true, false]) {
    await customer.presses({ testId: 'script-details-secondary-cta' });
    await customer.presses({ testId: 'modal-primary-action' });
    if (isRefused) await customer.presses('Got It');
  }
  await customer.reads('Script cancelled');
  // Released after the cancellation message has been read, so the basket's message cannot take its
  // place too early.
  await answer();
  await customer.reads('No scripts yet');
  assert.equal((await accountOf(backend)).scripts[0]?.state, 'Cancelled');
  // The basket is emptied by a separate call after the cancellation, so the check has to be
  // repeated until it holds.
  await eventually(async () => assert.deepEqual(await basketOf(backend), {}));

  await customer.goesBack();
  await customer.reads('No scripts yet');
  await customer.presses('Script History');
  await customer.presses(/Script no: RX/);
  await customer.reads('Uploaded Script');
  // The script has moved to history as cancelled, and there it must not be possible to cancel it
  // again.
  await customer.seesNoMore('Cancel Script');
});

journey('a link opens a declined script, and not another customer’s', async ({ customer, backend }) => {
  // Belongs to NALEDI, the fixed owner in hasAScript, while REGULAR signs in below. That makes it
  // another customer's script.
  const foreign = await hasAScript(backend);
  const declined = (await accountOf(backend, REGULAR)).scripts.find(({ state }) => state === 'Declined');
  await customer.isSignedIn(REGULAR, { link: `${linkTo('Script Details')}&scriptId=${declined?.id}` });
  await customer.reads('The script is older than six months');
  await customer.sees('View submitted document');
  await customer.sees('Move To History');

  // The same kind of link as before, so the difference in outcome comes from who owns the script.
  await customer.opensTheLink(`${linkTo('Script Details')}&scriptId=${foreign}`);
  await customer.presses('Got It');
  await customer.reads('Script Details Unavailable');
});

journey.inBrowser('a PDF that did not load is fetched again, and shared', async ({ customer, backend, page }) => {
  await opensMyScripts(customer, REGULAR);
  await customer.presses('View script', { near: 'Declined' });
  await backend.fails('/pharmacy/documents/');
  await customer.presses('View submitted document');
  await customer.sees('Retry');
  await backend.recovers();
  await customer.presses('Retry');
  // Accepts either an embedded frame or a link as the loaded document.
  await page.getByTestId('uploaded-document-pdf').locator('iframe, a').waitFor();

  // Listening has to start before Share is pressed, because a download that begins earlier would
  // be missed. The promise is awaited afterwards.
  const download = page.waitForEvent('download');
  await customer.presses('Share');
  assert.equal((await download).suggestedFilename(), 'Script for Nomsa.pdf');
  await customer.readsNoMore('Uploaded document');
});

journey('a customer without a profile is invited to create one', async ({ customer }) => {
  await opensMyScripts(customer, WITH_EMPTY_ACCOUNT);
  await customer.presses('Skip For Now');
  await customer.reads('No scripts yet');
  await customer.presses('Call pharmacy');
  await customer.isSentTo(/^tel:/);
});
