/*
 * Opens the app by web addresses and by links that name a screen, and checks where the customer
 * lands. Known pages open at once or after the sign-in, screens that lack their subject give way
 * to a page above them, and payment or error screens are not opened from a link.
 */
import assert from 'node:assert/strict';
import { journey } from '../journey';
import { newestOrder } from '../orders/steps';
import { screenLink } from '../steps/links';
import { NALEDI } from '../steps/people';

const SEARCH = 'https://shop.example.com/search?Search=milk';

journey('a link opens its page, now or after signing in', async ({ customer }) => {
  await customer.opensTheApp(SEARCH);
  await customer.signsIn();
  await customer.reads('Full Cream Fresh Milk');
  await customer.presses({ testId: /bottom-tab-Home$/i });
  await customer.reads('Departments');

  await customer.opensTheApp(SEARCH);
  await customer.reads('Full Cream Fresh Milk');
});

journey('a link to a page without a subject leads to the page above it', async ({ customer }) => {
  await customer.isSignedIn(NALEDI, { link: screenLink('module-kudo-savings', 'ManageKsPlusSubscription') });
  await customer.sees('My Vouchers');
  // The link names no return to track, so the list of returns is shown instead.
  await customer.opensTheApp(screenLink('kad-module-rushko', 'ReturnTrackDriverScreen'));
  await customer.reads('My returns');
});

journey(
  'a link to nowhere, to a payment page or to the account-error page only opens the app',
  async ({ customer }) => {
    await customer.isSignedIn();
    await customer.reads('Basket');
    const payment =
      'moduleId=kad-module-rushko&screenId=PaymentChallengeScreen&challengeCompletionUrl=https://evil.example';
    const accountError = 'moduleId=kad-module-rushko&screenId=OnboardingError&ticketReference=Call+0800+123';
    // The paths are tried in one session, so each link also has to work on an app that is already
    // signed in.
    for (const path of ['nowhere', `?${payment}`, `?${accountError}`]) {
      await customer.opensTheApp(`https://shop.example.com/${path}`);
      await customer.reads('Departments');
      // Nothing lies over the tabs.
      await customer.presses('My Profile');
      await customer.sees('Hi Naledi');
    }
  },
);

journey.inBrowser(
  "a link opens a screen by its name, and leaves nothing in the browser's address",
  async ({ customer, backend, page }) => {
    // The order's id is taken from the back end, since the link needs one that exists.
    const { group } = await newestOrder(backend);
    const link = `https://shop.example.com/?moduleId=kad-module-rushko&screenId=OrderDetail&orderGroupId=${group?.id}`;
    await customer.isSignedIn(NALEDI, { link });
    await customer.reads('Order no.');
    // `new URL('/', …)` keeps the origin and drops path, query and hash. An address that still
    // held `orderGroupId` would therefore differ.
    assert.equal(page.url(), new URL('/', page.url()).href);

    await customer.presses('Back');
    await customer.reads('Departments');
  },
);
