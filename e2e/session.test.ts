/*
 * Lets tokens run out at chosen moments and checks what the customer sees and what stays on the
 * phone. Tokens are expired at the back end, and the app meets this once it is relaunched or left
 * for another app. Signing out must hold even against an answer that is still on its way.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';
import { NALEDI, PIETER } from './people';

journey('a session that has run out is renewed once, and nobody notices', async ({ customer, backend }) => {
  await customer.signsIn(NALEDI);
  await customer.reads('Basket');
  await backend.send('POST', '/local/tokens', { mobile: NALEDI, expire: 'access' });
  await customer.relaunchesTheApp();
  await customer.reads('Basket');
  const renewals = await backend.requests('/api/v2/token');
  // The list of statuses checks the number and the outcome together: one renewal, and it
  // succeeded.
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
  // With 'all' the renewal fails as well, unlike 'access', which leaves the app a way to renew.
  await backend.send('POST', '/local/tokens', { mobile: NALEDI, expire: 'all' });
  await customer.relaunchesTheApp();
  await customer.reads('Your session has timed out');
  await customer.presses('Log in');

  await customer.types('Mobile Number', PIETER);
  await customer.presses("Let's Go!");
  await customer.typesThePinSentTo(PIETER);
  await customer.confirmsTheBirthDateOf(PIETER);
  await customer.presses('My Profile');
  await customer.reads('Hello, Pieter');
  assert.doesNotMatch(await customer.everythingOnThePhone(), /Naledi|Mokoena|Gardens|820000001/);
});

journey('new tokens that arrive after the customer has signed out are dropped', async ({ customer, backend }) => {
  await customer.signsIn(NALEDI);
  await customer.presses('My Profile');
  await backend.send('POST', '/local/tokens', { mobile: NALEDI, expire: 'access' });
  // Answers to the renewal are held back from here. The request must have reached the back end
  // before the customer signs out, and the answer is let through after that; any other order would
  // miss the case.
  const letThrough = await customer.waitsForAnswersFrom('**/api/v2/token');
  await customer.looksAtAnotherApp();
  await backend.hears('/api/v2/token');
  await customer.presses('Log Out');
  await customer.reads('WELCOME TO OUR NEW APP!');
  await letThrough();

  await customer.relaunchesTheApp();
  await customer.reads('WELCOME TO OUR NEW APP!');
  // Looks for an accessToken with a value of at least 20 characters. The quotes may be escaped, as
  // in JSON stored inside JSON.
  assert.doesNotMatch(await customer.everythingOnThePhone(), /accessToken[^,]*:[\\"]+[\w-]{20}/);
});
