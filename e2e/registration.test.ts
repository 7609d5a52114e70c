/*
 * Walks through registration by mobile number: a new account, the return to an old one, and
 * details that belong to two accounts. The journeys share fillsInTheForm, which goes from asking
 * for a PIN to pressing Next, and differ in the e-mail address and ID number they give it.
 */
import { setTimeout as wait } from 'node:timers/promises';
import type { Backend } from './backend';
import type { Customer } from './customer';
import { journey } from './journey';

interface SeededCustomer {
  email: string;
  idNumber: string;
  birthDate: string;
}

const NEW_NUMBER = '+27821234567';

async function fillsInTheForm(customer: Customer, backend: Backend, email: string, idNumber: string) {
  await customer.asksForAPin(NEW_NUMBER);
  // The PIN is fetched after it has been asked for, as the backend has none to give for this
  // number before.
  await customer.typesThePin(await backend.pinFor(NEW_NUMBER));
  await customer.types('First Name', 'Thandi');
  await customer.types('Last Name', 'Nkosi');
  await customer.types('Email Address', email);
  await customer.types('SA ID Number', idNumber);
  await customer.presses(/By proceeding/);
  await customer.presses('Next');
}

journey('a new customer opens an account, although the first try fails', async ({ customer, backend }) => {
  // Fails once, so that Retry gets through with the form as it was filled in.
  await backend.fails('partialuser', { status: 500, times: 1 });
  await fillsInTheForm(customer, backend, 'thandi@example.co.za', '8001015009087');
  await customer.presses('Retry');
  // The number has had a PIN before; the one that signs in is new.
  while (!(await backend.requests('/users/loginbymobile')).length) await wait(100);
  await customer.typesThePin(await backend.pinFor(NEW_NUMBER));
  await customer.reads(/Choose your\s+delivery address/i);
});

journey('a customer with a new number comes back to the old account', async ({ customer, backend }) => {
  const [known] = await backend.get<SeededCustomer[]>('/local/customers');
  if (!known) throw new Error('Nobody is known');
  await fillsInTheForm(customer, backend, known.email, known.idNumber);
  await customer.presses('Yes, email me an OTP');
  await customer.typesThePin(await backend.pinFor(known.email));
  // A wrong date comes first: it must be refused and leave the field open for another try.
  await customer.types('Date of Birth', '11/11/1980');
  await customer.presses('Continue');
  await customer.reads(/unable to verify your date of birth/);
  // Turns the backend's order of year, month and day into the form's: 1975-03-09 is typed as
  // 09/03/1975.
  await customer.types('Date of Birth', known.birthDate.split('-').reverse().join('/'));
  await customer.presses('Continue');
  await customer.reads('Basket');
});

journey('an ID and an e-mail address of two accounts are a case for a consultant', async ({ customer, backend }) => {
  const [one, other] = await backend.get<SeededCustomer[]>('/local/customers');
  // The address of one customer with the ID number of another, so neither account can be picked.
  await fillsInTheForm(customer, backend, one?.email ?? '', other?.idNumber ?? '');
  await customer.reads('Help is on the way!');
  await customer.reads(/Your reference # is BR/);
  await customer.presses('Got it');
  await customer.reads('WELCOME TO OUR NEW APP!');
});
