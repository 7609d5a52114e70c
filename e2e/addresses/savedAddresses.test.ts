import assert from 'node:assert/strict';
import type { DeliveryCart } from 'kad-contracts/orders';
import { journey } from '../journey';
import { accountOf, CHAIR, choosesATime, opensTheSummary } from '../returns/steps';
import { MILK } from '../search/steps';
import type { Backend } from '../steps/backend';
import { eventually } from '../steps/eventually';
import { NALEDI } from '../steps/people';
import { addressesOf, findsAddress, opensSavedAddresses } from './steps';

async function priceInBasket(backend: Backend) {
  const { carts } = await backend.account<{ carts: DeliveryCart[] }>();
  return carts.flatMap(({ lineItems }) => lineItems ?? [])[0]?.price ?? 0;
}

journey(
  'an address is renamed, then the one in use is removed and the next takes its place',
  async ({ customer, backend }) => {
    await backend.fails('/addresses$', { times: 1 });
    await opensSavedAddresses(customer);
    await customer.reads('Your addresses could not be loaded');
    await customer.presses('Retry');

    await customer.presses('Work');
    await customer.presses('Close', { nth: 1 });
    await customer.sees('Save Delivery Address', { disabled: true });
    await customer.types('Address Name', '*Studio*');
    await customer.presses('Save Delivery Address');
    await customer.reads('*Studio*');

    await customer.presses('10 Keurboom Street');
    await customer.presses('Close', { nth: 1 });
    await backend.fails('/address/', { method: 'DELETE', times: 1 });
    await customer.presses('Remove Address');
    await customer.presses('Okay');
    await customer.presses('Remove Address');
    await customer.reads('Home has been removed and *Studio* has been selected as your delivery address.');
    await customer.presses('Confirm');
    await customer.readsNoMore('has been removed');

    await eventually(async () => {
      const { names, inUse } = await addressesOf(backend);
      assert.deepEqual([names, inUse?.name], [['*Studio*', 'Mom'], '*Studio*']);
    });
  },
);

journey('an address with other prices is taken only when the customer has agreed', async ({ customer, backend }) => {
  await backend.send('POST', '/local/basket', { mobile: NALEDI, lines: [{ name: MILK, quantity: 2 }] });
  const priceAtHome = await priceInBasket(backend);
  await opensSavedAddresses(customer);
  await customer.presses('10 Keurboom Street');
  await customer.presses('Close', { nth: 1 });
  await backend.losesAnswer('/address/', { method: 'DELETE' });
  await backend.fails('/addresses$');
  await customer.presses('Remove Address');
  await customer.reads("We couldn't confirm this");
  await backend.recovers();
  await customer.presses('Okay');
  await customer.goesBack();

  // Home has been removed all the same, and cannot be gone back to.
  await customer.presses('Confirm');
  await customer.reads('Your order total will change');
  await customer.presses('Cancel');
  await customer.presses('Choose a Different address');

  await backend.fails('/transfer-dummies', { status: 400, times: 1 });
  await customer.presses('Work');
  await customer.reads('Your order total will change');
  await customer.presses('View changes');
  await customer.reads('failed to transfer carts');
  await customer.presses('Got it');
  assert.notEqual((await addressesOf(backend)).inUse?.name, 'Work');

  await customer.presses('Work');
  await customer.presses('View changes');
  await eventually(async () => assert.equal((await addressesOf(backend)).inUse?.name, 'Work'));
  assert.equal(await priceInBasket(backend), Math.round(priceAtHome * 1.05));
});

journey('the app follows an address that was chosen on another channel', async ({ customer, backend }) => {
  await backend.send('POST', '/local/flags', {
    mobile: NALEDI,
    flags: { 'super-app-enable-address-synchronization': true },
  });
  await opensSavedAddresses(customer);
  await customer.reads('Mom');
  // Answers once the socket is open.
  await backend.send('POST', '/local/socket', { mobile: NALEDI, message: {} });
  await backend.send('POST', '/local/address', { mobile: NALEDI, name: 'Work' });
  await customer.reads('Your delivery address has changed');
  await customer.presses('Got It');

  await customer.readsNoMore('Add a new address');
  const carts = await backend.requests<{ storeContexts: { storeId: string }[] }>('/carts/user');
  assert.equal(carts.at(-1)?.body.storeContexts[0]?.storeId, '1102');
});

journey(
  'an address added for a return leads back to its summary, and is collected at',
  async ({ customer, backend }) => {
    await opensTheSummary(customer, [CHAIR]);
    await customer.presses(/^Change collection address/);
    await customer.presses('Add a new address');
    await findsAddress(customer, 'Keurboom Wood', '17 Keurboom Street');
    await customer.presses('Use This Address');
    await customer.presses('Save Delivery Address');

    await choosesATime(customer);
    await customer.presses('Submit Return');
    await customer.presses('Got It, Thanks');
    assert.match((await accountOf(backend)).returns[0]?.address?.fullAddress ?? '', /^17 Keurboom Street, Woodstock/);
  },
);
