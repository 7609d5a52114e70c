/*
 * Drives the basket screen as a signed-in customer and compares what it shows with the carts the
 * backend holds. Every journey seeds its lines through the backend before the basket is opened,
 * because the screen is meant to find them there. Failures and delays are switched on just before
 * the step they should hit, so that the steps leading up to it run undisturbed. Where a journey
 * ends in `cartsHold`, the screen has already answered and the check polls until the services
 * agree.
 */
import assert from 'node:assert/strict';
import { journey } from '../journey';
import { eventually } from '../steps/eventually';
import { NALEDI, PIETER } from '../steps/people';
import { BASKET_TAB, cartsHold, fillsTheBasket, HONEY, MILK, opensTheBasket, TELEVISION, WINE } from './steps';

const CROISSANTS = 'Highveld Mill Butter Croissants 4 Pack';
const DOUGHNUTS = 'Highveld Mill Ring Doughnuts 6 Pack';
const ICE_CREAM = 'Mooi Meadow Vanilla Ice Cream 2 L';
const RICE = 'Spice Dhow Basmati Rice 1 kg';
/**
 * Also spliced in after a `|` to slow two calls with one pattern, so it has to stay valid inside
 * such an alternation.
 */
const PRODUCTS_CALL = '/products/filter';

journey(
  'plus and minus change lines, deals and totals, and the last minus empties the basket',
  async ({ customer, backend }) => {
    await fillsTheBasket(backend, { [CROISSANTS]: 1, [RICE]: 1 });
    await opensTheBasket(customer);
    // Adding the savings back gives R94.98 here and R139.97 after the plus, so the second pack
    // costs R44.99 before deals while the total rises by just R5.01.
    await customer.reads('Total R84.98');
    await customer.reads("You've saved R10.00");
    await customer.reads('BUNDLE DEAL');

    await customer.presses(`Add one, ${CROISSANTS}`);
    // This is the deal's share alone. The R10.00 saved before comes on top, which makes the R49.98
    // in the title and in the explanation.
    await customer.reads("You've saved R39.98");
    await customer.readsNoMore('Complete your deal');
    await customer.reads('Total R89.99');
    // The new total has been seen by now, so the element's whole text can be compared directly,
    // without polling.
    assert.equal(await customer.reads({ testId: 'BasketTab-TotalPrice' }), 'R89.99');
    assert.equal(await customer.reads({ testId: 'BasketTab-SavingsTitle' }), 'SAVE R49.98');
    await customer.presses('How your savings are calculated');
    await customer.reads('Total Saving R49.98');
    await customer.presses('Got It');

    // Two croissant packs and one rice are left, so these three presses take the basket exactly to
    // zero.
    await customer.pressesTwice(`Remove one, ${CROISSANTS}`);
    await customer.presses(`Remove one, ${RICE}`);
    await customer.reads('Nothing here yet.');
    await customer.sees('Checkout', { disabled: true });
    await cartsHold(backend, [{}, {}]);
  },
);

journey('the basket shows at once what the app holds, and waits for the server to check out', async (story) => {
  const { customer, backend } = story;
  await fillsTheBasket(backend, { [RICE]: 1 });
  await customer.isSignedIn();
  // The slowdown below may begin only once the app has fetched what it needs for the basket.
  // Started earlier, it would hold back the rice that should show at once.
  await eventually(async () => assert.ok((await backend.requests('/update-promotions')).length));
  await customer.reads('Just for you');
  // The calls are late but still answered, which is what lets Checkout become enabled at the end.
  await backend.fails(`/carts/user|${PRODUCTS_CALL}`, { delayMs: 3000 });
  await customer.presses(BASKET_TAB);
  await customer.reads(RICE);
  // Seeing the button disabled first shows that the rice above came from the app's own state and
  // not from the delayed answer.
  await customer.sees('Checkout', { disabled: true });
  await customer.sees('Checkout', { disabled: false });
});

journey('the twenty-first milk moves to the Hyper delivery only after a question', async ({ customer, backend }) => {
  // Twenty is the most that stays in the 60-minute cart, so the next plus is the one that raises
  // the question.
  await fillsTheBasket(backend, { [MILK]: 20 });
  await opensTheBasket(customer);
  await customer.presses(`Add one, ${MILK}`);
  await customer.reads('DELIVERY UPDATED');
  await customer.presses('Undo Quantity Change');
  // Undoing has to bring back the old quantity as well as the old delivery.
  await customer.reads('20 items (Max 60)');

  await customer.presses(`Add one, ${MILK}`);
  await customer.presses('Got it');
  await customer.sees('Remove hyper delivery.');
  // The whole line moves, not just the extra carton: 21 in the one-day cart and nothing in the
  // other.
  await cartsHold(backend, [{}, { [MILK]: 21 }]);
  // Counted after the carts have settled. The undone plus must not have reached the server, so the
  // accepted one is the single update.
  assert.equal((await backend.requests('/carts/update')).length, 1);
});

journey('after a failure the basket shows what it holds, and the next plus buys one', async ({ customer, backend }) => {
  await fillsTheBasket(backend, { [RICE]: 2 });
  await opensTheBasket(customer);
  // Without `times` the failure lasts until `recovers`, so a repeat by the app cannot slip through
  // in between.
  await backend.fails('/carts/update');
  await customer.presses(`Add one, ${RICE}`);
  // The basket shows 3 before the server has answered and falls back to 2 after the refusal; both
  // states have to be seen, in this order.
  await customer.reads('3 items (Max 60)');
  await customer.reads('Failed to update your basket.');
  await customer.reads('2 items (Max 60)');

  await backend.recovers();
  await customer.presses(`Add one, ${RICE}`);
  // 2 + 1 = 3. A total of 4 would mean that the refused plus had been sent again along with the
  // new one.
  await cartsHold(backend, [{ [RICE]: 3 }, {}]);
});

journey('two deliveries are combined, and a failed merge says so', async ({ customer, backend }) => {
  await fillsTheBasket(backend, { [MILK]: 1, [TELEVISION]: 1 });
  await opensTheBasket(customer);
  await customer.reads('Delivery 2 (of 2)');
  const combine = async () => {
    await customer.presses('Combine Deliveries');
    // The dialog's button has the same label as the one that opened it, so its neighbour tells
    // them apart.
    await customer.presses('Combine Deliveries', { near: 'No, Thanks' });
  };
  // Just one merge fails, so the second `combine` runs the same steps against a working service.
  await backend.fails('/carts/merge', { times: 1 });
  await combine();
  await customer.reads('There was an error merging your baskets');
  await combine();
  await customer.readsNoMore('Delivery 2 (of 2)');
  // The milk joins the television in the one-day cart, and the 60-minute cart ends up empty.
  await cartsHold(backend, [{}, { [MILK]: 1, [TELEVISION]: 1 }]);
});

journey('a removed delivery stays gone, and comes back when the removal fails', async ({ customer, backend }) => {
  // The mobile goes to all three helpers here, since each falls back to NALEDI and would otherwise
  // look at another account.
  await fillsTheBasket(backend, { [MILK]: 1, [TELEVISION]: 1 }, PIETER);
  await opensTheBasket(customer, PIETER);
  const remove = async () => {
    await customer.presses('Remove hyper delivery.');
    await customer.presses('Remove Hyper Delivery');
  };
  await backend.fails('/carts/update', { times: 1 });
  await remove();
  await customer.reads('Failed to update your basket.');
  // The television has to be back before the second try, which needs the delivery's remove button
  // again.
  await customer.reads(TELEVISION);
  await remove();
  await customer.readsNoMore(TELEVISION);
  await cartsHold(backend, [{ [MILK]: 1 }, {}], PIETER);
});

journey(
  'all of 55 products show after a failed load, also one that is no longer listed',
  async ({ customer, backend }) => {
    // MILK must be among these first 55 names, because the journey later unlists it and expects it
    // in the basket.
    const names = (await backend.products()).slice(0, 55).map(({ name }) => name);
    await fillsTheBasket(backend, Object.fromEntries(names.map((name) => [name, 1])));
    // Unlisted after seeding but before sign-in, so the basket holds a product that the app's
    // catalogue call no longer brings.
    await backend.send('POST', '/local/product', { name: MILK, listed: false });
    await customer.isSignedIn();
    await backend.fails(PRODUCTS_CALL);
    await customer.presses(BASKET_TAB);
    await customer.reads('Something went wrong', { near: 'MY BASKET' });
    await backend.recovers();
    await customer.presses('Retry', { near: 'MY BASKET' });
    // 55 lines less the unlisted milk, which is shown apart under its own message, leaves 54.
    await eventually(async () => assert.equal((await customer.readsAll({ testId: 'basket-line' })).length, 54));

    await customer.reads(MILK, { near: 'This product is no longer available' });
    await customer.presses('Checkout');
    await customer.reads('Sorry, some products are currently out of stock');
    await customer.presses('Got it');
    await customer.presses('Remove item from basket', { near: 'This product is no longer available' });
    // Removing the milk takes the count from 55 to 54, one for each remaining product.
    await customer.reads('54 items');
    await backend.hears('/carts/update');
  },
);

journey('a basket that could not be loaded is not called empty', async ({ customer, backend }) => {
  await fillsTheBasket(backend, { [HONEY]: 2 });
  await backend.fails('/carts/user');
  // The heading this step waits for appears even when the carts could not be loaded.
  await opensTheBasket(customer);
  await customer.reads('Something went wrong', { near: 'MY BASKET' });
  // The app's own repeat would bring the basket before the press.
  const answer = await customer.waitsForAnswersFrom('/carts/user');
  // The answer stays held although the service works again, so Retry is still on the screen when
  // it is pressed; `answer` then lets it through.
  await backend.recovers();
  await customer.presses('Retry', { near: 'MY BASKET' });
  await answer();
  // Two jars are this product's limit, so the message and the disabled plus prove that the real
  // quantity arrived.
  await customer.reads('Max quantity reached');
  await customer.sees(`Add one, ${HONEY}`, { disabled: true });
});

journey('what is added while the basket loads shows with the rest of it', async ({ customer, backend }) => {
  await fillsTheBasket(backend, { [HONEY]: 2 });
  // Eight seconds leave room to sign in, add the ice cream and open the basket before the stored
  // lines arrive.
  await backend.fails('/carts/user', { delayMs: 8000 });
  await customer.isSignedIn();
  await customer.presses(`Add, ${ICE_CREAM}`);
  await customer.presses(BASKET_TAB);
  await customer.reads('MY BASKET');
  // A count of 1 would be the ice cream alone, passed off as the whole basket. Two jars and one
  // tub make the 3 expected next.
  await customer.readsNoMore('1 item');
  await customer.reads('3 items');
  await cartsHold(backend, [{ [HONEY]: 2, [ICE_CREAM]: 1 }, {}]);
});

journey('a recommendation is added once', async ({ customer, backend }) => {
  await fillsTheBasket(backend, { [HONEY]: 1 });
  await opensTheBasket(customer);
  const heading = 'Naledi, you might have left these out!';
  // Several cards carry this button, so the heading narrows the search to the recommendations and
  // `nth` takes the first.
  await customer.presses({ testId: /quick-add-press-quantity-btn$/ }, { near: heading, nth: 0 });
  await customer.reads({ testId: 'recommendation-in-basket' });
  await customer.reads('2 items (Max 60)');
  await backend.hears('/carts/update');
});

journey('version-4 carts show a card for each brand, which goes as a whole', async ({ customer, backend }) => {
  // The flag is stored for this account before sign-in, so the app starts with version-4 carts.
  await backend.send('POST', '/local/flags', { mobile: NALEDI, flags: { 'super-app-enable-v4-cart': true } });
  await fillsTheBasket(backend, { [CROISSANTS]: 1, [WINE]: 1, [DOUGHNUTS]: 1 });
  await opensTheBasket(customer);
  // The croissants and doughnuts share one card and one sub-total; the wine is not counted in it.
  await customer.reads('2 items Sub-total R50.00');
  await customer.presses('Remove Brindle items.');
  await customer.readsNoMore(CROISSANTS);
  // The doughnuts must go too, though the screen was checked for the croissants alone. Only the
  // wine may remain.
  await cartsHold(backend, [{ [WINE]: 1 }, {}]);
});
