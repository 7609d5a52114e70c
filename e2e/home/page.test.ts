/*
 * Covers how Home loads, reloads and leads on to other pages. Many stories count or inspect the
 * calls the back end received, because a needless second load or a wrong filter would not show on
 * the screen. The order matters there: a story first waits for a text or for a call to arrive, and
 * counts after that. Failures with `times` use themselves up, and those without last until
 * `recovers`.
 */
import assert from 'node:assert/strict';
import type { ProductsFilterRequest, StoreContext } from 'kad-contracts/catalogue';
import { journey } from '../journey';
import { eventually } from '../steps/eventually';
import { NALEDI, REGULAR } from '../steps/people';

const HOME_CALL = 'app-home-screen-view';

journey('Home gets over a failed first load and a failed second batch', async ({ customer, backend }) => {
  await backend.fails(HOME_CALL, { times: 1 });
  await customer.isSignedIn();
  await customer.presses('Retry');
  await customer.reads('Just for you');

  await backend.fails(HOME_CALL, { times: 1 });
  await customer.scrollsTo("We couldn't load more.");
  await customer.presses('Retry');
  await customer.scrollsTo('Fresh from the bakery');
  const pages = (await backend.requests(HOME_CALL)).map(({ query }) => query.pageNumber);
  // Each batch was asked for twice, once in vain and once by "Retry". A failed batch is asked for
  // again under its own number, so no page is skipped. The numbers are strings because they come
  // from the query.
  assert.deepEqual(pages, ['1', '1', '2', '2']);
});

journey('rails that could not be loaded say so, and one Retry brings them all', async ({ customer, backend }) => {
  await backend.fails('promotions/forYou');
  await backend.fails('product-list-page');
  await customer.isSignedIn();
  await customer.reads('Just for you');
  await customer.reads("We couldn't load these products.");

  await backend.recovers();
  // Several rails failed and each can have its own "Retry". Pressing the first must be enough for
  // the message to go from all of them.
  await customer.presses('Retry', { nth: 0 });
  await customer.readsNoMore("We couldn't load these products.");
  await customer.reads('Mooi Meadow Vanilla Ice Cream 2 L');
});

journey('a pill narrows the rails, and a return to the app clears it', async ({ customer, backend }) => {
  // Reads the filter of the newest rail request, as the back end keeps earlier ones too. With no
  // request yet the result is undefined.
  const optionsOfLastRail = async () => {
    const rails = await backend.requests<ProductsFilterRequest>('product-list-page', 'POST');
    return rails.at(-1)?.body.filter.filterOptions?.serviceOptions;
  };
  await customer.isSignedIn();
  await customer.reads('Just for you');

  await customer.presses(/^Hyper, /);
  await customer.readsNoMore('Just for you');
  await customer.reads('Departments');
  assert.deepEqual(await optionsOfLastRail(), [{ serviceOptionId: 'one-day-delivery' }]);

  await customer.looksAtAnotherApp();
  await customer.reads('Just for you');
  // Nothing is selected now, so the next return has nothing to load again.
  await customer.looksAtAnotherApp();
  await backend.hears('latest-delivered', 3);
  // The third `latest-delivered` call shows that the last return to the app was noticed. Home's
  // own count is read only after that, and it has stayed at three, so this return did not load the
  // page again.
  assert.equal((await backend.requests(HOME_CALL)).length, 3);
});

journey('a tile behind "View All" opens over Home, and is reported', async ({ customer }) => {
  await customer.isSignedIn();
  await customer.scrollsTo('Brands you love');
  await customer.presses('View All', { near: 'Brands you love' });
  await customer.presses('Fizzwick');
  await customer.reads('Fizzwick Lemonade 2 L');
  const { content_id, content_type } = await customer.isTracked('content_view');
  assert.deepEqual([content_id, content_type], ['circular', 'Fizzwick']);

  await customer.presses('Back');
  await customer.reads('10 Keurboom Street');
});

journey('an advert pressed twice opens its search once', async ({ customer }) => {
  await customer.isSignedIn();
  await customer.reads('Just for you');
  await customer.scrollsTo({ testId: 'gam-ad-container' });
  await customer.pressesTwice({ testId: 'test-creative' });
  await customer.reads('Fizzwick Lemonade 2 L');
  // A single "Back" must uncover Home. If the double press had opened two searches, the second
  // would still lie over it.
  await customer.presses('Back');
  await customer.reads('10 Keurboom Street');
});

journey("another address brings its own store's page", async ({ customer, backend }) => {
  await customer.isSignedIn();
  await customer.reads('Just for you');
  await customer.presses('10 Keurboom Street');
  await customer.presses('Work');
  await customer.reads('Just for you');

  const pages = await backend.hears<{ storeContexts: StoreContext[] }>(HOME_CALL, 2);
  // Index 1 is the load after the change of address; index 0 belongs to the first address.
  assert.equal(pages[1]?.body.storeContexts[0]?.storeId, '1102');
  await customer.readsNoMore('10 Keurboom Street');
});

journey.inBrowser('Home loads no further batch while another page covers it', async ({ customer, backend }) => {
  await customer.isSignedIn(NALEDI, { link: 'https://shop.example.com/merchandised-page/braai' });
  await customer.reads('Oak & Ember Charcoal 4 kg');
  await customer.presses('Back');
  await customer.reads('Departments');
  // The list was opened by the link and lay over Home. One call means that Home had loaded its
  // first batch and no more, even after it was uncovered.
  assert.equal((await backend.requests(HOME_CALL)).length, 1);
});

journey('a pop-up shows once a day, and its button leads to its page', async ({ customer, backend }) => {
  await customer.isSignedIn(REGULAR);
  await customer.presses('Shop the Braai');
  await customer.reads('Oak & Ember Charcoal 4 kg');
  // The back end must have noted the pop-up as seen before the app is closed, or the relaunch
  // could rightly show it again.
  await backend.hears('viewed-save');

  await customer.relaunchesTheApp();
  // The second `/active` call belongs to the relaunched app. Without this wait the story could go
  // on before the app had asked which pop-up to show.
  await backend.hears('/active', 2);
  await customer.presses('Weekend braai');
  await customer.reads('Oak & Ember Charcoal 4 kg');
  // Still one save after the relaunch: the pop-up was not shown a second time.
  await eventually(async () => assert.equal((await backend.requests('viewed-save')).length, 1));
});

journey(
  'the ribbon about a full delivery stays closed until the app is opened again',
  async ({ customer, backend }) => {
    await backend.send('POST', '/local/capacity', { serviceOptionId: 'one-day-delivery', full: true });
    await customer.isSignedIn();
    await customer.reads('Delivery option maxed out for today');
    await customer.presses({ testId: 'capacity-ribbon-close-button' });
    await customer.readsNoMore('maxed out');
    // Coming back from another app counts as opening the app again here, so the closed ribbon
    // returns.
    await customer.looksAtAnotherApp();
    await customer.reads('Delivery option maxed out for today');
  },
);
