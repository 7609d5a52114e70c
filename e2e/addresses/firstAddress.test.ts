import assert from 'node:assert/strict';
import { journey } from '../journey';
import type { Backend } from '../steps/backend';
import type { Customer } from '../steps/customer';
import { eventually } from '../steps/eventually';
import { WITHOUT_ADDRESS } from '../steps/people';
import { addressesOf, findsAddress } from './steps';

journey('an address that nobody knows is told, until the letters fit one', async ({ customer }) => {
  await customer.isSignedIn(WITHOUT_ADDRESS);
  await customer.presses('Let Me Enter My Address');
  await customer.types('Search', 'Zzqq');
  await customer.reads('We found no such address.');
  await customer.types('Search', 'Keurboom Clare');
  await customer.reads('31 Keurboom Street');
  await customer.readsNoMore('We found no such address.');
});

journey('a first address is saved once and used, although the first answer is lost', async ({ customer, backend }) => {
  await customer.isSignedIn(WITHOUT_ADDRESS);
  await findsAddress(customer, 'Keurboom Clare', '31 Keurboom Street');
  await customer.presses('Use This Address');
  await customer.sees('House Number', { value: '31' });
  await customer.presses('Office');
  await customer.types('Suite/Floor', '4');
  await customer.sees('Save Delivery Address', { disabled: true });
  await customer.types('Business Name', 'Fynbos Press');

  await backend.losesAnswer('/address$', { method: 'POST' });
  await backend.fails('/addresses$', { times: 2 });
  await customer.presses('Save Delivery Address');
  await customer.reads("We couldn't confirm this.");
  await customer.presses('Okay');
  await customer.types('Address Instructions', 'Second door');
  await customer.presses('Save Delivery Address');

  await customer.reads('Basket');
  const { saved, inUse } = await addressesOf(backend, WITHOUT_ADDRESS);
  assert.deepEqual(saved, [inUse]);
  assert.deepEqual(
    [inUse?.type, inUse?.suburb, inUse?.unitNumber, inUse?.complexName, inUse?.addressInstruction],
    ['office', 'Claremont', '4', 'Fynbos Press', 'Second door'],
  );
});

/** The address is in the account, but not in use. */
async function savesWithoutStores({ customer, backend }: { customer: Customer; backend: Backend }) {
  await customer.isSignedIn(WITHOUT_ADDRESS);
  await findsAddress(customer, 'Keurboom Clare', '31 Keurboom Street');
  await customer.presses('Use This Address');
  await customer.sees('House Number', { value: '31' });
  await backend.fails('/store-contexts', { times: 1 });
  await customer.presses('Save Delivery Address');
  await customer.reads('Could not update delivery address');
}

journey(
  'an address whose stores were not found is saved once, also from the map again',
  async ({ customer, backend }) => {
    await savesWithoutStores({ customer, backend });
    await customer.presses('Okay');
    await customer.presses('Update Pin');
    await customer.presses('Use This Address');
    await customer.presses('Save Delivery Address');
    await customer.reads('Basket');
    const { saved, inUse } = await addressesOf(backend, WITHOUT_ADDRESS);
    assert.deepEqual(saved, [inUse]);
  },
);

journey(
  'an address whose stores were not found is saved once, also from a new search',
  async ({ customer, backend }) => {
    await savesWithoutStores({ customer, backend });
    await customer.presses('Okay');
    for (const _page of ['details', 'map', 'search']) await customer.goesBack();
    await findsAddress(customer, 'Keurboom Clare', '31 Keurboom Street');
    await customer.presses('Use This Address');
    await customer.presses('Save Delivery Address');
    await customer.reads('Basket');
    const { saved, inUse } = await addressesOf(backend, WITHOUT_ADDRESS);
    assert.deepEqual(saved, [inUse]);
  },
);

journey('a first address whose stores were not found is in use after a restart', async ({ customer, backend }) => {
  await savesWithoutStores({ customer, backend });
  await customer.relaunchesTheApp();
  await customer.reads('Basket');
  await eventually(async () => {
    const { saved, inUse } = await addressesOf(backend, WITHOUT_ADDRESS);
    assert.deepEqual(saved, [inUse]);
  });
});

journey('Upington is not covered, which no failed lookup claims', async ({ customer, backend }) => {
  await customer.isSignedIn(WITHOUT_ADDRESS);
  await backend.fails('/geocode/', { times: 1 });
  await findsAddress(customer, 'Keurboom Upington', '81 Keurboom Street');
  await customer.reads("We couldn't find this address. Please try again.");
  await customer.presses('Okay');
  await customer.presses('81 Keurboom Street');
  await backend.fails('/store-contexts', { times: 1 });
  await customer.presses('Use This Address');
  await customer.presses('Retry');
  await customer.reads('we don’t have you covered,yet');
  await customer.pressesTwice('Update Me');

  await customer.reads('we’ll update you when deliveries are available in your area');
  await customer.readsNoMore('Continue Shopping');
  const { saved } = await addressesOf(backend, WITHOUT_ADDRESS);
  assert.deepEqual(
    saved.map((address) => [address.city, address.notifyWhenAddressServiced]),
    [['Upington', true]],
  );
});

journey('in Worcester the customer goes on to shop for digital products', async ({ customer, backend }) => {
  await customer.isSignedIn(WITHOUT_ADDRESS);
  await findsAddress(customer, 'Keurboom Worcester', '12 Keurboom Street');
  await customer.presses('Use This Address');
  await customer.presses('Update Me');
  await customer.presses('Continue Shopping');

  await customer.reads('Basket');
  const [carts] = await backend.hears<{ storeContexts: { serviceOptionIds: string[] }[] }>('/carts/user');
  assert.deepEqual(
    carts?.body.storeContexts.flatMap((store) => store.serviceOptionIds),
    ['digital'],
  );
});

journey.inBrowser(
  'a moved pin that cannot be looked up never goes on as the former one',
  async ({ customer, backend, page }) => {
    await page.context().grantPermissions(['geolocation']);
    await page.context().setGeolocation({ latitude: -33.9806, longitude: 18.4653 });
    await customer.isSignedIn(WITHOUT_ADDRESS);
    await customer.presses('Use My Current Location');
    await customer.reads('31 Keurboom Street, Claremont');

    await backend.fails('/geocode/', { times: 2 });
    await page.mouse.move(120, 200);
    await page.mouse.down();
    await page.mouse.move(120, 350, { steps: 3 });
    await page.mouse.up();
    await customer.presses('Use This Address');
    await customer.reads("We couldn't find this address. Please try again.");
    await customer.presses('Okay');

    await customer.presses('Use This Address');
    await customer.sees('Street Name', { value: 'Sunbird Avenue' });
  },
);
