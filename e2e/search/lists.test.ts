/*
 * Checks product lists from two sides: what the customer reads on the screen, and what the app
 * asked of the back end. Lists are opened by link, then changed by filters, sorting, pills and
 * scrolling. The recorded list requests show whether the choices add up and which page was asked
 * for. The last journey needs a real browser page, as it measures positions.
 */
import assert from 'node:assert/strict';
import { expect } from '@playwright/test';
import { journey } from '../journey';
import { eventually } from '../steps/eventually';
import { LIST_CALL, listRequests, MILK, opensTheList } from './steps';

const PENNE = 'Casa Lenzi Penne Rigate 500 g';

journey("a link's brand, the sheet's filters, a sort and a destination add up", async ({ customer, backend }) => {
  // Compares the newest list request with what is expected and repeats until they agree, since a
  // press may return before its request has gone out. Brands are reduced to their names.
  const isAsked = (expected: object) =>
    eventually(async () => {
      const { filterOptions, sortOptions } = (await listRequests(backend)).at(-1) ?? {};
      const { brandOptions, dealsOnly, filterIds } = filterOptions ?? {};
      assert.deepEqual(
        { brands: brandOptions?.map(({ name }) => name), dealsOnly, filterIds, sort: sortOptions?.field },
        expected,
      );
    });
  await opensTheList(customer, 'Search=milk&brand=Mooi+Meadow');
  await customer.reads(MILK);
  await customer.presses('Sort');
  await customer.presses('Price (Lowest First)');
  await customer.presses('Breakfast');
  await isAsked({ brands: ['Mooi Meadow'], dealsOnly: false, filterIds: ['breakfast'], sort: 'price' });

  await customer.presses('Filter');
  // The two are the brand from the link and the Breakfast destination. The sort is not counted.
  await customer.reads('2 ACTIVE FILTERS');
  await customer.presses('Remove Mooi Meadow');
  await customer.reads('1 ACTIVE FILTERS');
  await customer.presses('DEALS ONLY');
  await customer.presses('Apply Filters');
  await isAsked({ brands: [], dealsOnly: true, filterIds: ['breakfast'], sort: 'price' });
  assert.equal((await customer.isTracked('filter_applied')).filter_name, 'Breakfast');

  await customer.presses('Filter');
  await customer.presses('Clear All');
  // Clear All takes effect without Apply Filters. It drops the destination but keeps the deals
  // switch and the sort.
  await isAsked({ brands: [], dealsOnly: true, filterIds: [], sort: 'price' });
});

journey(
  'a page that fails is asked for again, and a delivery pill starts the list anew',
  async ({ customer, backend }) => {
    const pages = async () => (await listRequests(backend)).map(({ paginationOptions }) => paginationOptions.page);
    await opensTheList(customer, 'pfid=food-cupboard');
    await customer.reads(' Results');
    // No times is given, so the list calls go on failing until recovers() is called. The first
    // results are read beforehand, which lets page 0 through.
    await backend.fails(LIST_CALL);
    await customer.scrollsTo("We couldn't load more.");
    await backend.recovers();
    await customer.presses('Retry');
    // Failed requests are recorded too: page 0, page 1 that failed, and page 1 again after Retry.
    // A list that started over would show another 0 here.
    await eventually(async () => assert.deepEqual(await pages(), [0, 1, 1]));

    await customer.presses(/^Groceries, /);
    // The pill changes what is listed, so paging restarts and a second 0 follows.
    await eventually(async () => assert.deepEqual(await pages(), [0, 1, 1, 0]));
    await customer.presses('Filter');
    await customer.sees('Remove Groceries');
  },
);

journey("a deal's page tells how far the basket is from the deal", async ({ customer, backend }) => {
  await opensTheList(customer, 'Search=Penne+Rigate');
  await customer.reads(PENNE);
  await backend.fails('/retrieve/promotions/', { times: 1 });
  await customer.presses('BUY 2 FOR R40');
  await customer.presses('Retry');
  await customer.reads('Buy 2 for R40. While stocks last.');

  await customer.presses(`Add, ${PENNE}`);
  // One pack is short of the two that the deal asks for; the next press completes it.
  await customer.reads("You're almost there...");
  await customer.presses(`Add one, ${PENNE}`);
  await customer.reads("Nice work! You've got the deal!");
  await customer.readsNoMore("You're almost there...");
});

journey.inBrowser('the values of a filter stay where they are, however many are chosen', async ({ customer, page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await opensTheList(customer, 'Search=chocolate');
  await customer.presses('Filter');
  await customer.presses('Brand');
  // The third chip begins a new row.
  for (const brand of ['Early Ibis', 'Highveld Mill', 'Kettle & Clove']) {
    const value = page.getByRole('checkbox', { name: brand });
    // A bounding box is measured from the viewport. Scrolling first keeps the press from having to
    // scroll, which would move the value and look like a layout shift.
    await value.scrollIntoViewIfNeeded();
    const place = await value.boundingBox();
    await customer.presses(brand);
    await customer.sees(`Remove ${brand}`);
    // The chip for the chosen value takes up room, so the layout may need a moment to settle.
    // Polling allows for that, but the value must end up exactly where it was.
    await expect.poll(() => value.boundingBox()).toEqual(place);
  }
});
