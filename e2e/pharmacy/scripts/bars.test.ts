/*
 * Follows the bars that track a script's progress through dismissal, time spent in another app, a
 * change of customer and use by keyboard. Two further journeys check the look of the search and a
 * customer without the pharmacy. Scripts are placed on the backend before sign-in, and the ids
 * that come back are used to find a bar or to recognise its dismiss call.
 */
import assert from 'node:assert/strict';
import { journey } from '../../journey';
import { NALEDI, PIETER, WITH_EMPTY_ACCOUNT } from '../../steps/people';
import { hasAScript, linkTo, pharmacistMoves } from './steps';

const SEARCH = { testId: 'search-input-container' };
/**
 * The anchors make the id match as a whole, so longer test ids that merely begin this way are left
 * out.
 */
const bar = (scriptId: string) => ({ testId: new RegExp(`^script-tracking-bar-${scriptId}$`) });

journey('a bar that is swiped away makes room for the third, unless that is refused', async ({ customer, backend }) => {
  // Three scripts compete for two places. Processing and Submitted are shown, and Declined has to
  // wait until one of them goes.
  await hasAScript(backend, 'Declined');
  const processing = await hasAScript(backend, 'Processing');
  const submitted = await hasAScript(backend, 'Submitted');
  await customer.isSignedIn();
  await customer.presses('Curavo Pharmacy');
  await customer.sees('My Curavo Profiles');
  await customer.reads('Waiting for the pharmacist');
  await customer.readsNoMore('Declined');

  await backend.fails('/tracking/dismiss', { times: 1 });
  // A short swipe of 100 uncovers a Dismiss button that still has to be pressed. The swipe of 260
  // further down dismisses the bar by itself.
  await customer.swipes(bar(processing), { dx: -100 });
  await customer.presses('Dismiss', { near: 'Processing' });
  await customer.reads("Couldn't dismiss the script. Please try again.");
  await customer.reads('Processing');

  await customer.swipes(bar(submitted), { dx: -260 });
  await customer.reads('Declined');
  await customer.readsNoMore('Waiting for the pharmacist');
  await backend.hears(`${submitted}/tracking/dismiss`);
  // The bars must manage without loading the full list of scripts.
  assert.deepEqual(await backend.requests('/scripts/current'), []);
});

journey('the bars catch up after an absence, and never reach the next customer', async ({ customer, backend }) => {
  await hasAScript(backend, 'Submitted');
  await backend.send('POST', '/local/silence', { mobile: NALEDI, on: true });
  await customer.isSignedIn();
  await customer.reads('Waiting for the pharmacist');
  // The script moves while the customer is away, and the new text has to appear on return without
  // a press.
  await customer.looksAtAnotherApp(() => pharmacistMoves(backend, 'Processing'));
  await customer.reads('Takes about 30 minutes');

  // Holds back a tracking answer meant for the first customer. It is let go after the log out,
  // when it must no longer fill the bars.
  const answer = await customer.waitsForAnswersFrom('/scripts/tracking');
  await customer.looksAtAnotherApp();
  await backend.hears('/scripts/tracking', 3);
  await customer.presses('My Profile');
  await customer.presses('Log Out');
  await customer.types('Mobile Number', WITH_EMPTY_ACCOUNT.replace('+27', '0'));
  // The next customer's own tracking calls fail, so no fresh answer can cover up bars left over
  // from the first.
  await backend.fails('/scripts/tracking');
  await answer();
  await customer.presses("Let's Go!");
  await customer.typesThePinSentTo(WITH_EMPTY_ACCOUNT);
  await customer.confirmsTheBirthDateOf(WITH_EMPTY_ACCOUNT);
  await customer.sees('Curavo Pharmacy');
  await customer.readsNoMore('Takes about 30 minutes');
});

journey('the search wears the pharmacy’s look until the shop’s home is back', async ({ customer }) => {
  await customer.isSignedIn(NALEDI, { link: linkTo('Home') });
  await customer.reads('Search Curavo');
  await customer.presses(SEARCH);
  await customer.reads(/^Curavo$/);
  await customer.presses('Home');
  await customer.reads('Departments');
  await customer.presses(SEARCH);
  await customer.readsNoMore('Departments');
  // The anchors look for the bare heading; without them, longer texts containing the word would
  // count too.
  await customer.readsNoMore(/^Curavo$/);
});

journey('without the flag there is no pharmacy, and no call to it', async ({ customer, backend }) => {
  await customer.isSignedIn(PIETER);
  await customer.presses('My Profile');
  await customer.reads('Edit My Details');
  await customer.readsNoMore('My Scripts');
  assert.deepEqual(await backend.requests('/pharmacy/'), []);
});

journey.inBrowser('the keyboard reaches a bar’s Dismiss', async ({ customer, backend, page }) => {
  const id = await hasAScript(backend, 'Submitted');
  await customer.isSignedIn(NALEDI, { link: linkTo('Home') });
  // Focus starts on the bar itself, so a single Tab has to land on its Dismiss.
  await page.getByRole('button', { name: /Waiting for the pharmacist/ }).focus();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await backend.hears(`${id}/tracking/dismiss`);
});
