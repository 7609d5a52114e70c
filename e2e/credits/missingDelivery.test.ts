/*
 * Covers deliveries that never came, from the report to the credit, and the lists in which they
 * are found. The journeys enter through the credits hub, which opensTheHub reaches once the
 * customer has signed in. They make the backend refuse, lose an answer or fail a list once, and
 * then expect the app to recover by a retry. Where money is involved, the account is read at the
 * end to prove a single credit.
 */
import assert from 'node:assert/strict';
import { journey } from '../journey';
import type { Customer } from '../steps/customer';
import { deliver, HAKE, TEAPOT } from '../steps/delivered';
import { NALEDI, REGULAR, WITH_EMPTY_ACCOUNT } from '../steps/people';
import { claimsOf, ORDER_CARD } from './steps';

const REPORT = '/delivery-not-received';

async function opensTheHub(customer: Customer) {
  await customer.presses('My Profile');
  await customer.presses('Credits & Returns');
}

journey('one of two deliveries is reported missing once, and then credited', async ({ customer, backend }) => {
  // Hake and a teapot make two orders in one group. Only the first is reported, so its total alone
  // is the credit to expect.
  const { orders: [groceries] = [] } = await deliver(backend, { [HAKE]: 2, [TEAPOT]: 2 });
  const total = groceries?.total?.totalOwing ?? 0;
  await customer.isSignedIn();
  await opensTheHub(customer);
  await customer.presses('I Didn’t Receive My Delivery');
  await customer.presses(ORDER_CARD);
  await customer.presses("I didn't receive any of my items");
  // The question comes up because the group has more than one delivery.
  await customer.reads('Which delivery was not received?');

  await backend.fails(REPORT, { status: 409, times: 1 });
  await customer.presses(/Delivered /, { nth: 0 });
  await customer.reads("Something's gone wrong");
  // The second report gets through without its answer, and the app must show the promise all the
  // same. Two calls in total mean that it did not report a third time.
  await backend.losesAnswer(REPORT, { times: 1 });
  await customer.presses('Try Again');
  // The total is in cents: 17998 would be read as R179.98.
  await customer.reads(`within the next 30 minutes, we’ll credit your wallet with R${(total / 100).toFixed(2)}.`);
  await customer.presses('Thanks, Got It');
  assert.equal((await backend.requests(REPORT)).length, 2);

  await opensTheHub(customer);
  await customer.presses('My Credit Requests');
  await customer.reads('IN PROGRESS (1)');
  await customer.reads('Delivery Not Received');
  await customer.goesBack();
  // Moves the report on at the backend while the list is closed, so that opening it again loads
  // the new state.
  await backend.send('POST', '/local/advance', { mobile: NALEDI, what: 'order' });
  await customer.presses('My Credit Requests');
  await customer.sees(new RegExp(`^Credit Issued, .*R${(total / 100).toFixed(2)}$`));
  const { paid, credit } = await claimsOf(backend, NALEDI);
  assert.deepEqual([paid, credit], [[['not-received', total]], total]);
});

journey.inBrowser('the hour runs out while the list is open', async ({ customer, backend, page }) => {
  // Fifty minutes leave the delivery within the hour. The clock is moved by 11 further minutes,
  // which makes 61.
  await deliver(backend, { [HAKE]: 2 }, { minutesAgo: 50 });
  await customer.isSignedIn();
  await opensTheHub(customer);
  await customer.presses('I Didn’t Receive My Delivery');
  await customer.sees(ORDER_CARD);
  // Changes the time in the page only, after the card is on screen. The old function is kept in a
  // constant, since calling Date.now inside its own replacement would never end.
  await page.evaluate('{ const now = Date.now; Date.now = () => now() + 11 * 60_000; }');
  await customer.presses(ORDER_CARD);
  await customer.reads('This order can no longer be logged as a missing delivery');
  await customer.presses('Got It');
  await customer.reads('No recent deliveries');
});

journey(
  'a search of the history finds the missing delivery, although the first try fails',
  async ({ customer, backend }) => {
    await customer.isSignedIn(REGULAR);
    await customer.declinesThePopUps();
    await opensTheHub(customer);
    await customer.presses('My Credit Requests');
    await customer.reads('R89.99');
    // Only the first search fails. Retry must repeat it with the word still in place, and the
    // unrelated credit of R89.99 has to leave the list.
    await backend.fails('products/credit-request', { times: 1 });
    await customer.types('Search Input Field', 'cola');
    await customer.presses('Retry');
    await customer.reads('R146.36');
    await customer.readsNoMore('R89.99');
    // An empty search brings the whole history back.
    await customer.types('Search Input Field', '');
    await customer.reads('R89.99');
  },
);

journey('"you have none" needs a good answer', async ({ customer, backend }) => {
  await customer.isSignedIn(WITH_EMPTY_ACCOUNT);
  await opensTheHub(customer);
  for (const [link, none] of [
    ['I Didn’t Receive My Delivery', 'No recent deliveries'],
    ['My Credit Requests', 'You haven’t submitted any credits requests yet.'],
  ] as const) {
    // Arranged anew in each round, as the failure is used up by one call. An error must offer
    // Retry, and the text for an empty list may follow only from a good answer.
    await backend.fails('request-credit-delivered-orders', { times: 1 });
    await customer.presses(link);
    await customer.presses('Retry');
    await customer.reads(none);
    await customer.goesBack();
  }
});
