import assert from 'node:assert/strict';
import { journey } from '../journey';
import { NALEDI } from '../steps/people';
import { accountOf, opensFromMyProfile } from './steps';

const SAVE = 'Save My Preferences';

journey('choices reach both programmes, and the terms stay accepted', async ({ customer, backend }) => {
  await opensFromMyProfile(customer, 'Communication Preferences');
  await customer.sees('SMS', { checked: true });
  await customer.sees(SAVE, { disabled: true });
  const before = await accountOf(backend);
  await customer.presses('SMS');
  await customer.presses({ testId: /whatapp$/ });
  await backend.fails('/contactPreferences', { method: 'POST', times: 1 });
  await customer.presses(SAVE);
  await customer.reads("We're having a slight issue.");
  await customer.presses('Retry');
  await customer.reads('Preferences updated successfully');

  const { consents, contactPreferences, customer: record } = await accountOf(backend);
  assert.deepEqual(consents, before.consents);
  assert.equal(record.communicationPreferences?.whatsAppOptIn?.optIn, false);
  for (const channels of Object.values(contactPreferences)) {
    assert.deepEqual(
      channels.filter(({ active }) => !active),
      [{ active: false, code: 'SMS' }],
    );
  }

  await customer.goesBack();
  await customer.presses('Communication Preferences');
  await customer.sees('SMS', { checked: false });
});

journey('what did not load is not saved over, and no consent is made up', async ({ customer, backend }) => {
  await backend.send('POST', '/local/preferences', { mobile: NALEDI, programme: 'kudoSavings', consents: [] });
  await backend.fails('/contactPreferences', { method: 'GET', times: 1 });
  await opensFromMyProfile(customer, 'Communication Preferences');
  await customer.presses('Cancel');
  await customer.readsNoMore('Order Updates');
  await customer.sees(SAVE, { disabled: true });
  await customer.presses('Retry');

  await customer.presses('Email');
  await customer.presses(SAVE);
  await customer.reads('Preferences updated successfully');
  assert.deepEqual((await accountOf(backend)).consents.kudoSavings, []);
});

journey.inBrowser('blocked notifications are explained until they are allowed', async ({ customer, page }) => {
  const permits = (state: string) =>
    `Object.defineProperty(Notification, 'permission', { value: '${state}', configurable: true }); 0`;
  await page.addInitScript(permits('denied'));
  await opensFromMyProfile(customer, 'Communication Preferences');
  await customer.reads('Notifications are disabled on your device.');
  await customer.presses({ testId: /push-notification$/ });
  await customer.reads('Allow notifications to receive real-time delivery updates.');
  await customer.presses('Go To Settings');
  await customer.reads("Allow notifications in your browser's site settings.");

  await customer.looksAtAnotherApp(() => page.evaluate(permits('granted')));
  await customer.readsNoMore('Notifications are disabled on your device.');
  await customer.sees({ testId: /push-notification$/ }, { checked: true, disabled: true });
});
