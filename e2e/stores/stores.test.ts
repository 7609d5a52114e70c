import assert from 'node:assert/strict';
import { opensFromMyProfile } from '../account/steps';
import { journey } from '../journey';

const DIRECTORY = 'Store Directory & Leaflets';

journey('the stores near home, then one search for each address that is chosen', async ({ customer, backend }) => {
  await opensFromMyProfile(customer, DIRECTORY);
  await customer.reads('5 Nearest Stores');
  await customer.presses(/Keurboom Street, Gardens/);
  await customer.sees('Back to Stores & Leaflets');
  await customer.types('Address', 'Lantern Road, Durbanville');
  await customer.presses(/Lantern Road, Durbanville, Cape Town/);
  await customer.reads('1 Nearest Store');

  await customer.presses(/Lantern Road, Durbanville/);
  await customer.types('Address', 'Lantern Road, Upington');
  await customer.presses(/Lantern Road, Upington Central/);
  await customer.reads('No Stores Found');
  assert.equal((await backend.requests('/ZA/stores')).length, 3);
});

journey.inBrowser('a browser that keeps the position to itself can be told otherwise', async ({ customer }) => {
  await opensFromMyProfile(customer, DIRECTORY);
  await customer.presses(/Keurboom Street, Gardens/);
  await customer.presses('Use my current location');
  await customer.presses('Device Settings');
  await customer.reads("Allow access in your browser's site settings.");
});

journey('a directory that fails is told as a failure, and asked again', async ({ customer, backend }) => {
  await backend.fails('/ZA/stores', { times: 2 });
  await opensFromMyProfile(customer, DIRECTORY);
  await customer.presses('Try Again');
  await backend.hears('/ZA/stores', 2);
  await customer.presses('Cancel');
  await customer.reads('Something went wrong');
  await customer.readsNoMore('No Stores Found');
  await customer.presses('Retry');
  await customer.reads('5 Nearest Stores');
});

journey("a store's page tells its counters and opens a map at its place", async ({ customer }) => {
  await opensFromMyProfile(customer, DIRECTORY);
  await customer.presses('View Store Details', { nth: 0 });
  await customer.presses(/Available at Store/);
  await customer.reads('Halal Bakery');
  await customer.presses('Directions');
  await customer.presses(/^(Web map|Maps|Apple Maps)$/);
  await customer.isSentTo(/-33\.92824,18\.41799/);

  await customer.goesBack();
  await customer.presses('View Store Leaflets', { nth: 2 });
  await customer.reads('No Leaflets Found');
});

journey.inBrowser(
  'a leaflet is saved under its name at the second try, and read',
  async ({ customer, backend, page }) => {
    await backend.fails('\\.pdf', { times: 1 });
    await opensFromMyProfile(customer, DIRECTORY);
    await customer.presses('View Store Leaflets', { nth: 0 });
    await customer.presses('Download', { nth: 0 });
    await customer.reads("We couldn't download this leaflet. Please try again.");
    const download = page.waitForEvent('download');
    await customer.presses('Download', { nth: 0 });
    assert.equal((await download).suggestedFilename(), 'Weekly Specials.pdf');

    await customer.presses('View Braai Season');
    await backend.hears('/braai-season/pages/3');
  },
);

journey.inBrowser("a card's status follows the clock", async ({ customer, page }) => {
  await opensFromMyProfile(customer, DIRECTORY);
  await customer.reads('5 Nearest Stores');
  await customer.goesBack();
  await page.clock.install({ time: await page.evaluate(() => new Date().setHours(19, 29, 0) - 86_400_000) });
  await customer.presses(DIRECTORY);
  const card = page.getByTestId(/store-info-0$/);
  await card.getByText('Open • Closing 20:00').waitFor();
  await page.clock.fastForward('01:00');
  await card.getByText('Closing Soon • Closing 20:00').waitFor();
  await page.clock.fastForward('31:00');
  await card.getByText('Closed • Opens 08:00').waitFor();
});
