/*
 * Covers what a customer meets between the PIN and the basket: proving a date of birth or ID,
 * accepting terms and getting a card. Faults are placed so that a particular step fails once or
 * until recovery, and the customer then retries. The back end's calls and accounts are examined at
 * the end, because a retry that repeats a finished step, or leftovers of another customer, would
 * not show on the screen.
 */
import assert from 'node:assert/strict';
import type { User } from 'kad-contracts/gateway';
import { journey } from '../journey';
import { eventually } from '../steps/eventually';
import { MOVED_OVER, NALEDI, WITHOUT_TERMS_AND_CARD } from '../steps/people';

journey('a wrong date of birth can be put right, or a consultant helps', async ({ customer, backend }) => {
  await customer.asksForAPin(NALEDI);
  await customer.typesThePinSentTo(NALEDI);
  await customer.types('Date of Birth', '11/11/1980');
  // The wrong date first meets a 503, which offers Retry. The second attempt gets through and is
  // refused for the date itself, so the two kinds of failure are told apart.
  await backend.fails('/users/validate/birthdate', { status: 503, times: 1 });
  await customer.presses('Continue');
  await customer.presses('Retry');
  await customer.reads(/unable to verify your date of birth/);
  await customer.presses('Help Me');
  await customer.presses('Log A Ticket With A Consultant');
  await customer.reads(/Your ticket reference # is BR/);
  await customer.presses('Got It!');

  await customer.types('Mobile Number', NALEDI);
  await customer.presses("Let's Go!");
  await customer.typesThePinSentTo(NALEDI);
  await customer.confirmsTheBirthDateOf(NALEDI);
  await customer.reads('Basket');
});

journey('without the back end for the front end the phone compares the date of birth', async (people) => {
  const { customer, backend } = people;
  await backend.send('POST', '/local/configuration', { enableBff: false });
  await customer.asksForAPin(NALEDI);
  await customer.typesThePinSentTo(NALEDI);
  await customer.types('Date of Birth', '11/11/1980');
  await customer.presses('Continue');
  await customer.reads(/unable to verify your date of birth/);
  await customer.confirmsTheBirthDateOf(NALEDI);
  await customer.reads('Basket');

  const calls = await backend.requests();
  // The path of the PIN check confirms that the configuration took effect and the calls went
  // through the gateway.
  assert.match(calls.find(({ path }) => path.includes('/otp/loginbymobile/verify'))?.path ?? '', /^\/gateway\//);
  // The year is part of the wrong date typed above. Searching the bodies and queries of all calls
  // for it catches the date in whatever order its parts are written.
  assert.doesNotMatch(JSON.stringify(calls.map(({ body, query }) => [body, query])), /1980/);
});

journey('a customer who was moved over gives an ID and accepts the terms', async ({ customer, backend }) => {
  // Limited to PATCH, so that reading the profile still works. The fault must last until the right
  // ID is given: had the wrong one already sent the PATCH, Retry would not appear after the second
  // attempt.
  await backend.fails('/ZA/users$', { method: 'PATCH', status: 500, times: 1 });
  await customer.asksForAPin(MOVED_OVER);
  await customer.typesThePinSentTo(MOVED_OVER);

  // This number belongs to another customer, so it does not match the account.
  await customer.types('SA ID Number', (await backend.customer(NALEDI)).idNumber);
  await customer.presses('Continue');
  await customer.reads(/unable to verify your SA ID Number/);
  await customer.types('SA ID Number', (await backend.customer(MOVED_OVER)).idNumber);
  await customer.presses('Continue');
  await customer.presses('Retry');
  await customer.presses('Accept Terms');
  await customer.reads('Basket');
});

journey('a customer without terms and card gets one card, whatever goes wrong', async ({ customer, backend }) => {
  await customer.signsIn(WITHOUT_TERMS_AND_CARD);
  // The page first aligns the marketing consents by itself, and these calls must not use up the fault.
  await backend.hears('/consent', 2, 'POST');
  await backend.fails('/consent$', { method: 'POST', times: 1 });
  await customer.presses('Accept Terms');
  // The card is added, but its answer gets lost, and the profile that lists it cannot be read.
  await backend.losesAnswer('/card/digital$');
  await backend.fails('/ZA/users$');
  await customer.presses('Retry');
  await customer.reads("We couldn't confirm this.");
  // The reads of the profile fail until this point, so the app could not know whether the card
  // exists. Now Retry can find it in the profile.
  await backend.recovers();
  await customer.presses('Retry');

  await customer.reads('Basket');
  // One request and one card on the account together show that the lost answer did not lead to a
  // second card.
  assert.equal((await backend.requests('/card/digital')).length, 1);
  const { user } = await backend.account<{ user: User }>(WITHOUT_TERMS_AND_CARD);
  assert.equal(user.loyaltyCards?.cards.length, 1);
});

journey('a customer who turns back leaves nothing to the next one on that phone', async ({ customer, backend }) => {
  // Kept to compare with at the end: the abandoned sign-in of the other customer must leave this
  // account unchanged.
  const before = await backend.account<{ user: User }>(NALEDI);
  await customer.asksForAPin(MOVED_OVER);
  await customer.typesThePinSentTo(MOVED_OVER);
  await customer.reads('Never miss a deal!');
  // Each pattern wants at least one character inside the quotes, so a field that was emptied does
  // not match. They are first seen to match, since their absence after turning back would
  // otherwise prove nothing.
  const stored = [/"uid":"[^"]/, /"accessToken":"[^"]/];
  await eventually(async () => {
    for (const trace of stored) assert.match(await customer.everythingOnThePhone(), trace);
  });

  await customer.goesBack();
  await customer.reads('WELCOME TO OUR NEW APP!');
  await eventually(async () => {
    for (const trace of stored) assert.doesNotMatch(await customer.everythingOnThePhone(), trace);
  });

  await customer.types('Mobile Number', NALEDI);
  await customer.presses("Let's Go!");
  await customer.typesThePinSentTo(NALEDI);
  await customer.reads('Almost there...');
  await customer.confirmsTheBirthDateOf(NALEDI);
  await customer.reads('Basket');
  assert.deepEqual((await backend.account<{ user: User }>(NALEDI)).user, before.user);
});
