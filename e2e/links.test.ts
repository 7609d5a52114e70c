/*
 * Opens the app by links, before and after signing in. A search link must survive the sign-in,
 * while an unknown path or a payment screen named in the query must leave the customer on the
 * tabs.
 */
import { journey } from './journey';

const SEARCH = 'https://shop.example.com/search?Search=milk';
const COMING = 'We’re still setting this up';

journey('a link opens its page, now or after signing in', async ({ customer }) => {
  await customer.opensTheApp(SEARCH);
  await customer.signsIn();
  await customer.reads(COMING);
  await customer.presses('Home');
  await customer.reads('Fresh shelves are on their way');

  // The customer is signed in by now, so the same link must lead straight to its page.
  await customer.opensTheApp(SEARCH);
  await customer.reads(COMING);
});

journey('a link to nowhere or to a payment page only opens the app', async ({ customer }) => {
  await customer.signsIn();
  await customer.reads('Basket');
  const payment =
    'moduleId=kad-module-rushko&screenId=PaymentChallengeScreen&challengeCompletionUrl=https://evil.example';
  for (const link of ['https://shop.example.com/nowhere', `https://shop.example.com/?${payment}`]) {
    await customer.opensTheApp(link);
    await customer.reads('Fresh shelves are on their way');
    // Nothing lies over the tabs.
    await customer.presses('My Profile');
    await customer.reads('Hello, Naledi');
  }
});
