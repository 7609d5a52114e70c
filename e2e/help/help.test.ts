import assert from 'node:assert/strict';
import { opensFromMyProfile } from '../account/steps';
import { journey } from '../journey';
import type { Customer } from '../steps/customer';
import { screenLink } from '../steps/links';
import { NALEDI } from '../steps/people';

const HELP = { link: screenLink('module-profile', 'HelpAndSupport') };

/** Home shows for a moment before the link's page, and has a "Voice search" too. */
async function isInTheHelpCentre(customer: Customer) {
  await customer.isSignedIn(NALEDI, HELP);
  await customer.reads('Search our Help Centre');
}

journey('a customer finds an answer by its category, follows its link and calls us', async ({ customer }) => {
  await customer.isSignedIn(NALEDI, HELP);
  await customer.presses('Operating hours');
  await customer.presses('When can I call you?');
  await customer.reads('the call is free');
  await customer.presses('0800 123 456');
  // The number is shown with spaces, but the anchored pattern accepts a `tel:` address without
  // them and with nothing after it.
  await customer.isSentTo(/^tel:0800123456$/);

  await customer.presses('Talk to us');
  await customer.reads('Brindle Rushko Support Centre');
  await customer.reads('Curavo Pharmacy Support');
});

journey('the search tells that its index did not come, then finds questions', async ({ customer, backend }) => {
  await backend.fails('search-index', { times: 1 });
  await customer.isSignedIn(NALEDI, HELP);
  await customer.presses('Search our Help Centre');
  await customer.reads('Something went wrong');
  // The words are typed while the index is still absent, so the two results after "Retry" also
  // show that the typed text was kept.
  await customer.types('Search our Help Centre', 'my ORDER');
  await customer.presses('Retry');
  await customer.reads('2 RESULTS');
  await customer.presses('Where is my order?');
  await customer.reads('Home shows every order on its way');

  await customer.goesBack();
  await customer.presses({ testId: /^clear-button$/ });
  await customer.reads('0 RESULTS');
  // One call failed and one came from "Retry". Typing and clearing the field asked for nothing
  // more.
  assert.equal((await backend.requests('search-index')).length, 2);
});

journey.onPhones('without a recogniser the voice search does not invite to speak', async ({ customer }) => {
  await isInTheHelpCentre(customer);
  await customer.presses('Voice search');
  await customer.reads("WE DIDN'T QUITE HEAR THAT");
  await customer.presses('Close');
  await customer.readsNoMore("WE DIDN'T QUITE HEAR THAT");
});

journey.inBrowser('the same spoken phrase is searched twice in a row', async ({ customer, page }) => {
  // An init script runs before the page's own scripts, so the app finds this class when it looks
  // for a recogniser. The result comes from a timer, after `start()` has returned, and is marked
  // final. `abort()` reports the end at once.
  await page.addInitScript(`window.SpeechRecognition = class {
    start() { setTimeout(() => this.onresult({ results: [Object.assign([{ transcript: 'wallet' }], { isFinal: true })] })); }
    abort() { this.onend(); }
  }`);
  await isInTheHelpCentre(customer);
  // The second round is the point: a search that reacts only to a changed phrase would not show "1
  // RESULTS" again.
  for (const _time of ['first', 'second']) {
    await customer.presses('Voice search');
    await customer.reads('1 RESULTS');
    await customer.presses({ testId: /^back-button$/ });
    // Its own "Voice search" would be pressed while it closes.
    await customer.readsNoMore('1 RESULTS');
  }
});

journey('the privacy policy fails twice and says so, then opens its inner pages', async ({ customer, backend }) => {
  await backend.fails('legal-privacy-policy', { times: 2 });
  await opensFromMyProfile(customer, 'Privacy Policy');
  await customer.reads("Sorry, we couldn't fetch Privacy Policy content");
  await customer.readsNoMore('Please try again in a few moments.');
  await customer.presses('Retry');
  // Two failures are set: the first load uses up one and this "Retry" the other. The second call
  // must have come in before the story goes on to "Cancel" and the text that was absent after the
  // first failure.
  await backend.hears('legal-privacy-policy', 2);
  await customer.presses('Cancel');
  await customer.reads('Please try again in a few moments.');
  await customer.presses('Retry');

  await customer.presses('Why we ask for your ID number');
  await customer.presses('What we accept instead of an ID');
  await customer.reads('You can use a passport of any country');
  await customer.goesBack();
  await customer.reads('nobody else can open an account in your name');
});
