/*
 * Follows the search page through typing, recent searches, failures and barcodes. Each journey
 * opens the page by link as a signed-in customer, acts on it, and compares the screen with the
 * requests or the search history at the back end. The history is saved apart from what is shown,
 * so it is polled instead of read once.
 */
import assert from 'node:assert/strict';
import { journey } from '../journey';
import { eventually } from '../steps/eventually';
import { REGULAR } from '../steps/people';
import { listRequests, MILK, opensTheSearch, SEARCH_FIELD } from './steps';

const SEARCH_CALL = '/api/v3/products/filter';

journey('a word is searched once, is remembered, and can be searched again', async ({ customer, backend }) => {
  await opensTheSearch(customer);
  await customer.types(SEARCH_FIELD, 'mi');
  await customer.types(SEARCH_FIELD, 'milk');
  await customer.reads(MILK);
  await customer.submits(SEARCH_FIELD);
  // The event carries the results as one comma-separated text, so its number of parts must equal
  // the number on the screen: three parts mean '3 Results'.
  const { searchResults } = await customer.isTracked<{ searchResults: string }>('search_behaviour_return_click');
  await customer.reads(`${searchResults.split(',').length} Results`);
  // A single request proves that neither the half-typed 'mi' nor the submit after the results led
  // to a search of its own.
  assert.deepEqual(
    (await listRequests(backend)).map(({ productListSource }) => productListSource),
    [{ search: 'milk' }],
  );

  await customer.presses('Clear Search Input Field');
  await customer.readsNoMore(MILK);
  await customer.presses('milk');
  await customer.reads(MILK);
  // 'milk' has been searched twice by now, yet the history holds it once.
  await eventually(async () => assert.deepEqual((await backend.account()).searches, [{ term: 'milk' }]));
});

journey(
  'a search that fails says so, and only a good answer says "No results found"',
  async ({ customer, backend }) => {
    await opensTheSearch(customer);
    // The $ ties the fault to the end of the path, so calls that merely begin with this path are
    // left alone.
    await backend.fails(`${SEARCH_CALL}$`);
    await customer.types(SEARCH_FIELD, 'milk');
    await customer.reads('Something went wrong');
    await backend.recovers();
    await customer.presses('Retry');
    await customer.reads(MILK);

    await customer.types(SEARCH_FIELD, 'unicorn');
    await customer.reads('No results found');
    await customer.readsNoMore(MILK);
  },
);

journey('a recent search that could not be deleted comes back', async ({ customer, backend }) => {
  const searches = async () => (await backend.account<{ searches: { term: string }[] }>(REGULAR)).searches;
  // assert.fail never returns, so term is a string from here on, and a missing seed is reported as
  // such.
  const term = (await searches())[0]?.term ?? assert.fail('no recent search is seeded');
  await opensTheSearch(customer, REGULAR);
  await backend.fails('/history/delete', { times: 1 });
  await customer.presses(`Delete ${term}`);
  await customer.presses('Okay');
  // The deletion failed at the back end, so the term must be on offer again.
  await customer.sees(`Delete ${term}`);

  await customer.presses('CLEAR ALL');
  await customer.readsNoMore('RECENT SEARCHES');
  await eventually(async () => assert.deepEqual(await searches(), []));
});

journey('an unknown barcode can be tried again, and a known one opens its product', async ({ customer, backend }) => {
  const products = await backend.products();
  const looksUp = async (barcode: string) => {
    await customer.presses('Enter Barcode Manually');
    await customer.types('Barcode Number', barcode);
    await customer.presses('Find Product');
  };
  await opensTheSearch(customer);
  await customer.presses('Barcode scanner');
  // The second round shows that 'Scan Another Barcode' leads back to a state in which a number can
  // be entered afresh.
  for (const _attempt of ['first', 'second']) {
    await looksUp('12345678');
    await customer.reads('That product is either out of stock or unavailable.');
    await customer.presses('Scan Another Barcode');
  }

  // The barcode is looked up by product name, so it follows the catalogue in use.
  await looksUp(products.find(({ name }) => name === MILK)?.barcode ?? '');
  await customer.sees('Add to Basket');
  await customer.sees(MILK);
  await customer.goesBack();
  await customer.sees('Barcode scanner');
});
