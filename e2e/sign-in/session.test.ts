import assert from 'node:assert/strict';
import { journey } from '../journey';
import type { Customer } from '../steps/customer';
import { eventually } from '../steps/eventually';
import { NALEDI, PIETER } from '../steps/people';

/** The tokens of the customer who is signed in. They lie in the keychain, and nowhere else. */
async function storedTokens(customer: Customer) {
  const { plain, secure } = await customer.storage();
  const tokens = secure.match(/(?<="(access|refresh)Token":")[^"]+/g) ?? [];
  for (const token of tokens) assert.ok(!plain.includes(token), 'A token lies in plain storage');
  return tokens;
}

journey('a session that has run out is renewed once, and nobody notices', async ({ customer, backend }) => {
  await customer.isSignedIn(NALEDI);
  await customer.reads('Basket');
  // With a later call, the app would renew the session while it is being closed.
  await backend.hearsTheWholeStart();
  await backend.send('POST', '/local/tokens', { mobile: NALEDI, expire: 'access' });
  await customer.relaunchesTheApp();
  await customer.reads('Basket');
  const renewals = await backend.requests('/api/v2/token');
  assert.deepEqual(
    renewals.map(({ status }) => status),
    [200],
  );
});

journey('a session that cannot be renewed ends, and the next customer meets nothing of it', async (people) => {
  const { customer, backend } = people;
  await backend.send('POST', '/local/configuration', { enableBff: false });
  await customer.signsIn(NALEDI);
  await customer.reads('Basket');
  const { user } = await backend.account<{ user: { uid: string } }>(NALEDI);
  const traces = [user.uid, ...(await storedTokens(customer))];
  const tracesLeft = async () => {
    const stored = await customer.everythingOnThePhone();
    return traces.filter((trace) => stored.includes(trace));
  };
  assert.equal((await tracesLeft()).length, 3);
  // One of the last calls of a start: with a later one, the app would find out before it is closed.
  await backend.hears('/lifetimesavings');
  await backend.send('POST', '/local/tokens', { mobile: NALEDI, expire: 'all' });
  await customer.relaunchesTheApp();
  await customer.reads('Your session has timed out');
  await customer.presses('Log in');
  await eventually(async () => assert.deepEqual(await tracesLeft(), []));

  await customer.types('Mobile Number', PIETER);
  await customer.presses("Let's Go!");
  await customer.typesThePinSentTo(PIETER);
  await customer.confirmsTheBirthDateOf(PIETER);
  await customer.presses('My Profile');
  await customer.sees('Hi Pieter');
  assert.deepEqual(await tracesLeft(), []);
});

journey('new tokens that arrive after the customer has signed out are dropped', async ({ customer, backend }) => {
  await customer.isSignedIn(NALEDI);
  await customer.presses('My Profile');
  assert.equal((await storedTokens(customer)).length, 2);
  await backend.send('POST', '/local/tokens', { mobile: NALEDI, expire: 'access' });
  const letThrough = await customer.waitsForAnswersFrom('/api/v2/token');
  await customer.looksAtAnotherApp();
  await backend.hears('/api/v2/token');
  await customer.presses('Log Out');
  await customer.reads('WELCOME TO OUR NEW APP!');
  await letThrough();

  await customer.relaunchesTheApp();
  await customer.reads('WELCOME TO OUR NEW APP!');
  assert.deepEqual(await storedTokens(customer), []);
});

journey('a session that ends while the app is open is told, not called a failure', async ({ customer, backend }) => {
  await customer.isSignedIn(NALEDI);
  await customer.sees({ testId: /on-quick-add-press/ }, { nth: 0 });
  // A late call of the start would end the session before the press.
  await backend.hearsTheWholeStart();
  await backend.send('POST', '/local/tokens', { mobile: NALEDI, expire: 'all' });
  await customer.presses({ testId: /on-quick-add-press/ }, { nth: 0 });
  await customer.reads('Your session has timed out');
  await customer.presses('Log in');
  await customer.reads('WELCOME TO OUR NEW APP!');
});

journey.inBrowser('a log-out in one tab is one in every tab', async ({ customer, page }) => {
  await customer.isSignedIn(NALEDI);
  await customer.reads('Basket');
  const other = await page.context().newPage();
  await other.goto(page.url());
  await other.getByText('Departments').first().waitFor();
  await customer.presses('My Profile');
  await customer.presses('Log Out');
  await other.getByText('Welcome to our new app!').waitFor();
});
