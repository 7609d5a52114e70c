import assert from 'node:assert/strict';
import { journey } from '../journey';
import type { Customer } from '../steps/customer';
import { NALEDI, PIETER } from '../steps/people';

const NEW_NUMBER = '+27821234567';

async function beginsTheForm(customer: Customer, email: string) {
  await customer.asksForAPin(NEW_NUMBER);
  await customer.typesThePinSentTo(NEW_NUMBER);
  await customer.types('First Name', 'Thandi');
  await customer.types('Last Name', 'Nkosi');
  await customer.types('Email Address', email);
}

async function sendsTheForm(customer: Customer) {
  await customer.presses(/^By proceeding/);
  await customer.presses('Next');
}

journey('a new customer opens an account with an ID, although the first try fails', async ({ customer, backend }) => {
  await backend.fails('/users/partialuser', { status: 500, times: 1 });
  await beginsTheForm(customer, 'thandi@example.africa');
  // Of a passport that is then not used after all.
  await customer.presses('Use my passport');
  await customer.types('Date of Birth', '31/12/1999');
  await customer.presses('Use my SA ID');
  await customer.types('SA ID Number', '800101 5009 087');
  await sendsTheForm(customer);
  await customer.presses('Retry');
  await customer.typesThePinSentTo(NEW_NUMBER);
  await customer.reads(/Choose your\s+delivery address/i);
  assert.equal((await backend.customer(NEW_NUMBER)).birthDate, '1980-01-01');
});

journey('a new customer opens an account with a passport, in two goes', async ({ customer, backend }) => {
  await beginsTheForm(customer, 'thandi@example.co.za');
  await customer.presses('Use my passport');
  await customer.types('Passport Number', 'A01234567');
  await customer.types('Date of Birth', `31/12/${new Date().getFullYear() - 10}`);
  await customer.types('First Name', 'Thandi Grace');
  await customer.reads('Sorry, you need to be 18 years or older to create an account');
  await customer.types('Date of Birth', '29/02/1996');
  // The account is opened, but its answer gets lost, and then the terms cannot be kept.
  await backend.losesAnswer('/users/partialuser$');
  await backend.fails('/consent$', { method: 'POST', status: 500, times: 1 });
  await sendsTheForm(customer);
  await customer.presses('Cancel');
  // A correction would no longer reach the account.
  await customer.sees('First Name', { value: 'Thandi Grace', disabled: true });
  await customer.sees('Passport Number', { value: 'A01234567', disabled: true });
  await customer.presses('Next');
  await customer.typesThePinSentTo(NEW_NUMBER);
  await customer.reads(/Choose your\s+delivery address/i);
});

journey(
  'an account is opened once, although its answer and the look for it are lost',
  async ({ customer, backend }) => {
    await beginsTheForm(customer, 'thandi@example.co.za');
    await customer.types('SA ID Number', '8001015009087');
    await backend.losesAnswer('/users/partialuser$');
    const letAnswerThrough = await customer.waitsForAnswersFrom('/users/partialuser$');
    await sendsTheForm(customer);
    await backend.customer(NEW_NUMBER);
    await backend.fails('/users/verify$');
    await letAnswerThrough();
    await customer.presses('Cancel');
    await customer.sees('Email Address', { value: 'thandi@example.co.za', disabled: true });

    await backend.recovers();
    await customer.presses('Next');
    await customer.typesThePinSentTo(NEW_NUMBER);
    await customer.reads(/Choose your\s+delivery address/i);
    assert.equal((await backend.requests('/users/partialuser')).length, 1);
  },
);

journey('a customer with a new number comes back to the old account', async ({ customer, backend }) => {
  const { email, idNumber } = await backend.customer(NALEDI);
  await beginsTheForm(customer, email);
  await customer.types('SA ID Number', idNumber);
  await sendsTheForm(customer);
  await backend.fails('/users/login$', { status: 503, times: 1 });
  await customer.presses('Yes, email me an OTP');
  await customer.presses('Retry');
  await customer.typesThePinSentTo(email);
  await customer.confirmsTheBirthDateOf(NEW_NUMBER);
  await customer.reads('Basket');
});

journey('an ID and an e-mail address of two accounts are a case for a consultant', async ({ customer, backend }) => {
  await beginsTheForm(customer, (await backend.customer(NALEDI)).email);
  await customer.types('SA ID Number', (await backend.customer(PIETER)).idNumber);
  await sendsTheForm(customer);
  await customer.reads('Help is on the way!');
  await customer.reads(/Your reference # is BR/);
  await customer.presses('Got it');
  await customer.reads('WELCOME TO OUR NEW APP!');
});
