import assert from 'node:assert/strict';
import { journey } from '../journey';
import { accountOf, opensFromMyProfile } from './steps';

journey('a failed request keeps the customer signed in; a good one files one ticket', async ({ customer, backend }) => {
  await opensFromMyProfile(customer, 'Request Account Deletion');
  await customer.presses('Delete My Accounts');
  await customer.presses('I Changed My Mind');
  await customer.presses('Request Account Deletion');
  await customer.presses('Delete My Accounts');
  await backend.fails('/servicetickets', { times: 1 });
  await customer.presses('Delete & Log Me Out');
  await customer.presses('Got It');

  await customer.pressesTwice('Delete & Log Me Out');
  const toast = await customer.reads('Account Deletion request successfully sent');
  await customer.sees("Let's Go!");
  const { tickets, user } = await accountOf(backend);
  assert.equal(tickets.length, 1);
  assert.ok(toast.endsWith(`Your Reference is: ${tickets[0]?.referenceNumber}`));
  assert.equal(tickets[0]?.domain.referenceTypes[0]?.value, user.loyaltyCards?.cards[0]?.cardNumber);
});
