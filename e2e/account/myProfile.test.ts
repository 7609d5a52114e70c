import assert from 'node:assert/strict';
import { journey } from '../journey';
import { PIETER } from '../steps/people';

journey('My Profile follows the flags and waits for no call; logging out is reported', async ({ customer }) => {
  await customer.isSignedIn(PIETER);
  await customer.reads('Departments');
  await customer.waitsForAnswersFrom('/ksplus/profile|/customer-profile/');
  await customer.presses('My Profile');
  await customer.sees('Hi Pieter');
  const rows = await customer.readsAll({ testId: /nav_item_/ });
  assert.deepEqual(rows, [
    ...['Bank Cards', 'Wallet Balance', 'Credits', 'Help Me'],
    ...['Edit My Details', 'Saved Addresses', 'Communication Preferences', 'Request Account Deletion'],
    'Store Directory & Leaflets',
    ...['Rate Us', 'Terms & Conditions', 'Campaigns & Competitions Terms', 'Privacy Policy'],
  ]);
  await customer.presses('Campaigns & Competitions Terms');
  await customer.isSentTo(/campaign-terms$/);

  await customer.presses('Log Out');
  await customer.sees("Let's Go!");
  assert.ok((await customer.isTracked('logout')).uuid);
});
