/*
 * Drives the product page end to end: picking a quantity, keyboard use, the basket limit, sharing,
 * going back, failed loads, and the picture, leaflet and video. A journey reaches the page from
 * the search list or by a link, acts through customer, and then checks what is shown or what the
 * backend holds. Failures and stock changes are set up before the step that should meet them,
 * because a request already answered would miss them. The inBrowser journeys also take a
 * Playwright page, which they use for focus, mouse moves, the clipboard and measuring.
 */
import assert from 'node:assert/strict';
import { expect, type Locator } from '@playwright/test';
import { fillsTheBasket } from '../cart/steps';
import { basketHolds } from '../catalogue/steps';
import { journey } from '../journey';
import { LIST_CALL, MILK, opensTheList, opensTheSearch, SEARCH_FIELD } from '../search/steps';
import { eventually } from '../steps/eventually';
import { screenLink } from '../steps/links';
import { NALEDI } from '../steps/people';
import { GRANOLA, idOf, opensTheProduct } from './steps';

/**
 * Anchored at the start so that it matches the product's card and not the list's button, whose
 * name begins with "Add, ". MILK goes in unescaped, so a character such as + in it would be read
 * as pattern syntax.
 */
const MILK_CARD = new RegExp(`^${MILK}`);

journey('a quantity picked during the refresh is added, changed and removed', async ({ customer, backend }) => {
  await opensTheSearch(customer);
  await customer.types(SEARCH_FIELD, 'full cream');
  await customer.sees(`Add, ${MILK}`);
  const answer = await customer.waitsForAnswersFrom(LIST_CALL);
  await customer.presses(MILK_CARD);
  await customer.presses('Add one');
  // Awaited only after the quantity has been picked, so the refresh ends on a page that already
  // holds a choice. The basket count of 2 below shows that the choice survived.
  await answer();
  await customer.sees('Choose backup product');
  // Two presses must still give 2, the quantity picked, and not 4.
  await customer.pressesTwice('Add to Basket');
  await basketHolds(backend, { [MILK]: 2 });
  const event = await customer.isTracked('add_to_cart');
  assert.equal(event.add_to_basket_type, 'pdp_add_to_basket');
  assert.equal(event.searchTerm, 'full cream');

  await customer.presses(MILK_CARD);
  await customer.sees('In Basket', { disabled: true });
  await customer.presses('Remove one');
  await customer.sees('Change Qty');
  // The quantity goes from 2 to 1 with the first press and to nothing with this one, which is why
  // the button to press next is Remove Product and no longer Change Qty.
  await customer.presses('Remove one');
  await customer.presses('Remove Product');
  await basketHolds(backend, {});
});

journey.inBrowser('a product is found and added by keyboard alone', async ({ customer, backend, page }) => {
  const tabsTo = async (control: Locator) => {
    // Focus is looked at before each Tab, so a control that already has it costs no key press.
    // After 40 stops the loop simply ends, and the expectation below it makes the journey fail.
    for (let stops = 0; stops < 40 && !(await control.and(page.locator(':focus')).count()); stops++) {
      await page.keyboard.press('Tab');
    }
    await expect(control.and(page.locator(':focus'))).toBeVisible();
  };
  await customer.isSignedIn();
  await customer.sees(SEARCH_FIELD);
  await tabsTo(page.getByRole('searchbox'));
  await page.keyboard.press('Enter');
  await expect(page.locator('input:focus')).toBeEditable();
  await page.keyboard.type('full cream');

  // A locator is resolved anew at each use, so this one also serves for the focus check at the
  // end. Several links may bear the name: last() picks one for the visibility check, which accepts
  // a single element, while tabsTo is content with whichever has the focus.
  const card = page.getByRole('link', { name: MILK });
  await expect(card.last()).toBeVisible();
  await tabsTo(card);
  await page.keyboard.press('Enter');
  await customer.sees('Add to Basket');
  await tabsTo(page.getByRole('button', { name: 'Zoom' }));
  await page.keyboard.press('Enter');
  await customer.seesNoMore('Add to Basket');
  await page.keyboard.press('Escape');
  await tabsTo(page.getByRole('button', { name: 'Add to Basket' }));
  await page.keyboard.press('Enter');
  await basketHolds(backend, { [MILK]: 1 });
  // Once the product is added, the focus must be back on its card and be visible there, or a
  // keyboard user would lose the place in the list.
  await expect(card.and(page.locator(':focus'))).toHaveCSS('outline-style', 'solid');
});

journey('plus stops where the basket is full, and says so', async ({ customer, backend }) => {
  // 20 + 19 + 19 = 58 items, two short of the limit of 60. The page starts at a quantity of 1, so
  // a single press of plus reaches 2 and fills the basket.
  await fillsTheBasket(backend, { [MILK]: 20, [GRANOLA]: 19, 'Highveld Mill White Bread 700 g': 19 });
  await opensTheProduct(customer, backend, 'Oak & Ember Lean Beef Mince Per Kg');
  await customer.presses('Add one');
  await customer.reads('You have reached your 60 item limit.');
  await customer.sees('Add one', { disabled: true });
  await customer.presses('Remove one');
  await customer.sees('Add one', { disabled: false });
});

journey.inBrowser('a shared link opens the product again', async ({ customer, backend, page }) => {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await opensTheProduct(customer, backend, GRANOLA);
  await customer.presses('Share');
  await customer.reads('Copied to the clipboard');
  const message = await page.evaluate<string>('navigator.clipboard.readText()');
  // The link is the run of non-space characters before the blank line. A message of another shape
  // leaves it empty instead of throwing here, and the steps after it then fail.
  const [, link = ''] = /^I found this product .* check it out: (\S+)\n\nPrice and/.exec(message) ?? [];

  await customer.opensTheLink(link);
  await customer.sees('Choose backup product');
  await customer.sees(GRANOLA);
});

journey('back from a related product closes one page, and so does the next', async ({ customer, backend }) => {
  await opensTheList(customer, 'Search=full+cream');
  await customer.presses(MILK_CARD);
  await customer.reads('Related Products');
  await customer.presses(/^Mooi Meadow Low Fat Fresh Milk 2 L/);
  // The id in the pattern tells this request from the one made for the first product, so going
  // back starts from a second page that has really opened.
  await backend.hears(`${await idOf(backend, 'Mooi Meadow Low Fat Fresh Milk 2 L')}/related`);
  await customer.presses({ testId: 'pdp-back-button' });
  await customer.sees(MILK);
  await customer.presses({ testId: 'pdp-back-button' });
  await customer.sees(`Add, ${MILK}`);
});

journey('the refresh finds the product sold out, and it cannot be added', async ({ customer, backend }) => {
  await opensTheList(customer, 'Search=full+cream');
  await customer.sees(`Add, ${MILK}`);
  // Sent after the list has shown the product as available, so the card is out of date and the
  // page has to learn of the change by itself.
  await backend.send('POST', '/local/product', { name: MILK, inStock: false });
  await customer.presses(MILK_CARD);
  await customer.reads('Out of Stock');
  await customer.sees('Add to Basket', { disabled: true });
});

journey('a product that does not load by its id can be tried again', async ({ customer, backend }) => {
  const productId = await idOf(backend, GRANOLA);
  const link = `${screenLink('kad-module-rushko', 'ProductDisplayScreen')}&productId=${productId}`;
  // Must come before signing in, because the link opens the product straight away. No number of
  // times is given; recovers() ends the failure before Retry is pressed.
  await backend.fails(LIST_CALL);
  await customer.isSignedIn(NALEDI, { link });
  await customer.reads('Unable to find product');
  // A tap outside must not take away the way to try again: Retry is pressed afterwards.
  await customer.tapsBesideTheDialog();
  await backend.recovers();
  await customer.presses('Retry');
  await customer.sees(GRANOLA);
});

journey.inBrowser(
  'description, table, leaflet and video open, with the button at hand',
  async ({ customer, backend, page }) => {
    await opensTheProduct(customer, backend, GRANOLA, NALEDI);
    await customer.presses('Read more');
    await customer.sees('Read Less');
    await customer.presses('Nutritional Information');
    await customer.reads('Typical values');
    const table = page.getByTestId(/html-table-container$/);
    // Polled, since the text can be there before the table has taken its final height.
    await eventually(async () => assert.notEqual((await table.boundingBox())?.height, 240));
    await customer.presses('Honey & Almond Granola.pdf');
    await customer.isSentTo(/granola\.pdf$/);

    const buttons = page.getByTestId(/handle-add-to-basket-pdp-btn$/).and(page.getByRole('button'));
    // Both buttons have to be present before last() is measured, or it could stand for the first
    // one.
    await eventually(async () => assert.equal(await buttons.count(), 2));
    // A button without a box counts as 0 and fails the check.
    assert.ok(((await buttons.last().boundingBox())?.y ?? 0) > 700);

    await customer.presses('Play video');
    await backend.hears('/videos/granola');
    await customer.presses({ testId: 'full-video-close-button' });
    await customer.sees(GRANOLA);
  },
);

journey.inBrowser('a double click zooms the picture, and a drag moves it', async ({ customer, backend, page }) => {
  await opensTheProduct(customer, backend, GRANOLA);
  await customer.presses('Zoom');
  const picture = page.getByRole('img', { name: 'Product picture', exact: true }).first();
  // assert.fail never returns, so callers get a box that is not null, and a picture that is
  // missing for a moment is just another failed try inside eventually.
  const box = async () => (await picture.boundingBox()) ?? assert.fail('No picture');
  const width = 360;
  await eventually(async () => assert.equal((await box()).width, width));

  await page.mouse.dblclick(195, 422);
  // 360 × 2.5 = 900, rounded because a scaled width may come out fractional.
  await eventually(async () => assert.equal(Math.round((await box()).width), width * 2.5));
  // Taken once the width has settled, as the starting point for the drag. The double click has
  // left the pointer at 195, so pressing and moving to 95 drags 100 pixels to the left, of which
  // the picture must follow more than 70.
  const zoomed = await box();
  await page.mouse.down();
  await page.mouse.move(95, 422, { steps: 10 });
  await page.mouse.up();
  await eventually(async () => assert.ok((await box()).x < zoomed.x - 70));

  await page.mouse.dblclick(195, 422);
  await eventually(async () => assert.equal((await box()).width, width));
});

journey.onPhones('the gallery opens from the page and leads to the video', async ({ customer, backend }) => {
  await opensTheProduct(customer, backend, GRANOLA);
  await customer.presses('Zoom');
  await customer.presses({ testId: 'zoom-youtube-video-thumbnail' });
  await customer.sees({ testId: 'full-video-close-button' });
});

for (const [outcome, status] of [
  ['come late', 200],
  ['never come', 500],
] as const) {
  journey.inBrowser(`related products that ${outcome} move nothing under them`, async ({ customer, backend, page }) => {
    // Status 200 leaves the backend alone and tests a late answer; 500 makes the call fail. Both
    // are arranged before the page opens and asks for related products.
    if (status !== 200) await backend.fails('/related', { status });
    const answer = await customer.waitsForAnswersFrom('/related');
    await opensTheProduct(customer, backend, MILK);
    const information = page.getByRole('heading', { name: 'Product Information' });
    await information.scrollIntoViewIfNeeded();
    await customer.sees('Choose backup product');
    // Measured while the answer is still awaited and compared exactly at the end, so a shift of a
    // single pixel fails.
    const place = await information.boundingBox();

    await answer();
    // Without this wait the second measurement could be taken before the page has dealt with the
    // answer.
    await expect(page.getByRole('progressbar')).toHaveCount(0);
    assert.deepEqual(await information.boundingBox(), place);
  });
}
