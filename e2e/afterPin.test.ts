import assert from 'node:assert/strict';
import { journey } from './journey';
import { MOVED_OVER, NALEDI, WITHOUT_TERMS_AND_CARD } from './people';

journey('a wrong date of birth can be put right, or a consultant helps', async ({ customer }) => {
  await customer.asksForAPin(NALEDI);
  await customer.typesThePinSentTo(NALEDI);
  await customer.types('Date of Birth', '11/11/1980');
  await customer.presses('Continue');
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
  await customer.signsIn(NALEDI);
  await customer.reads('Basket');
});

journey('a customer who was moved over gives an ID and accepts the terms', async ({ customer, backend }) => {
  await backend.fails('/ZA/users$', { method: 'PATCH', status: 500, times: 1 });
  await customer.asksForAPin(MOVED_OVER);
  await customer.typesThePinSentTo(MOVED_OVER);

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
  await customer.soonGivesUpOn('/card/digital');
  await customer.signsIn(WITHOUT_TERMS_AND_CARD);
  await customer.reads('Accept Terms');
  await backend.fails('/consent$', { method: 'POST', status: 500, times: 1 });
  await backend.fails('/card/digital$', { status: 500, delayMs: 2000, times: 1 });
  await customer.presses('Accept Terms');
  await customer.presses('Retry');
  // Now the card is asked for, and no answer comes in time.
  await customer.reads('Cancel');
  await backend.hears('/card/digital');
  await customer.presses('Retry');
  await customer.reads('Basket');
  const cards = await backend.requests('/card/digital');
  assert.equal(cards.filter(({ status }) => status === 200).length, 1);
});
