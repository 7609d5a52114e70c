import assert from 'node:assert/strict';
import { journey } from '../journey';
import { newestOrder } from '../orders/steps';
import type { Backend } from '../steps/backend';
import { NALEDI } from '../steps/people';

async function dataThatOpensAnOrder(backend: Backend) {
  const { group } = await newestOrder(backend);
  return { moduleId: 'kad-module-rushko', screenId: 'OrderDetail', params: { orderGroupId: group?.id } };
}

journey('messages show one after another, and a press opens their page', async ({ customer, backend }) => {
  await customer.signsIn();
  await customer.reads('Departments');
  const [registration] = await backend.hears<{ AppId: string }>('/device-notifications', 1, 'POST');
  assert.equal(registration?.body.AppId, 'rushko');
  const data = await dataThatOpensAnOrder(backend);
  await backend.send('POST', '/local/push', { mobile: NALEDI, title: 'Packed', message: 'Your order is on its way' });
  await backend.send('POST', '/local/push', { mobile: NALEDI, title: 'Here', message: 'Open the gate', data });

  await customer.reads('Your order is on its way');
  await customer.readsNoMore('Open the gate');
  await customer.presses('Close');
  await customer.presses('Open the gate');
  await customer.reads('Order no.');
  await customer.readsNoMore('Open the gate');
  await customer.presses('Back');
  await customer.reads('Departments');
});

journey('messages come although the answer to the registration was lost', async ({ customer, backend }) => {
  await backend.losesAnswer('/device-notifications');
  await customer.signsIn();
  await backend.hears('/device-notifications', 2);
  await backend.send('POST', '/local/push', { mobile: NALEDI, title: 'Packed', message: 'Your order is on its way' });
  await customer.reads('Your order is on its way');
});

journey.onPhones('a message that launches the app opens its page, over Home', async ({ customer, backend }) => {
  await customer.isSignedIn();
  await customer.reads('Departments');

  await customer.opensTheAppByMessage(await dataThatOpensAnOrder(backend));
  await customer.reads('Order no.');
  await customer.presses('Back');
  await customer.reads('Departments');
});
