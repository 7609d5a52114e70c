import assert from 'node:assert/strict';
import { journey } from '../journey';

const SEARCH = 'https://shop.example.com/search?Search=milk';
const COMING = 'We’re still setting this up';

journey('a link opens its page, now or after signing in', async ({ customer }) => {
  await customer.opensTheApp(SEARCH);
  await customer.signsIn();
  await customer.reads(COMING);
  await customer.presses('Home');
  await customer.reads('Fresh shelves are on their way');

  await customer.opensTheApp(SEARCH);
  await customer.reads(COMING);
});

journey(
  'a link to nowhere, to a payment page or to the account-error page only opens the app',
  async ({ customer }) => {
    await customer.signsIn();
    await customer.reads('Basket');
    const payment =
      'moduleId=kad-module-rushko&screenId=PaymentChallengeScreen&challengeCompletionUrl=https://evil.example';
    const accountError = 'moduleId=kad-module-rushko&screenId=OnboardingError&ticketReference=Call+0800+123';
    for (const path of ['nowhere', `?${payment}`, `?${accountError}`]) {
      await customer.opensTheApp(`https://shop.example.com/${path}`);
      await customer.reads('Fresh shelves are on their way');
      // Nothing lies over the tabs.
      await customer.presses('My Profile');
      await customer.reads('Hello, Naledi');
    }
  },
);

journey.inBrowser(
  "a link opens a screen by its name, and leaves nothing in the browser's address",
  async ({ customer, page }) => {
    await customer.signsIn();
    await customer.reads('Basket');
    await customer.opensTheApp(
      'https://shop.example.com/?moduleId=kad-module-rushko&screenId=OrderDetail&orderGroupId=7',
    );
    await customer.reads(COMING);
    assert.equal(page.url(), new URL('/', page.url()).href);

    await customer.presses('Go Back');
    await customer.reads('Fresh shelves are on their way');
  },
);
