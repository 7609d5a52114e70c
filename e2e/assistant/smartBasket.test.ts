/*
 * Plays the deck of suggestion cards that the button on Home opens: swiping, undoing, closing,
 * reloading and switching it off. Cards are recognised by the product in their label, and swipes
 * act on the top one, so each journey depends on the order of the suggestions. Results are checked
 * in two places, the basket's quantities and the log of interactions that the backend keeps per
 * account. Faults and held answers show what the deck does while the service fails or is slow.
 */
import assert from 'node:assert/strict';
import { fillsTheBasket } from '../cart/steps';
import { journey } from '../journey';
import type { Backend } from '../steps/backend';
import type { Customer } from '../steps/customer';
import { eventually } from '../steps/eventually';
import { NALEDI, PIETER, REGULAR, WITH_EMPTY_ACCOUNT } from '../steps/people';

const BUTTON = { testId: 'nimbi-button' };
const TOTAL = { testId: 'BasketTab-TotalPrice' };
const LOAF = 'Highveld Mill Seed Loaf 800 g';
const APPLES = 'Little Acre Royal Apples 1.5 kg';
const BEANS = 'Tafel & Thyme Baked Beans 410 g';
const PIZZA = 'Casa Lenzi Pepperoni Pizza 420 g';
const BANANAS = 'Little Acre Bananas Per Kg';
const DAY_MS = 24 * 3_600_000;

/**
 * Down adds the product to the basket and up dismisses it. Sideways only moves through the deck:
 * left goes to the next card, right to the one before.
 */
const travels = { down: { dy: 200 }, up: { dy: -200 }, next: { dx: -160 }, previous: { dx: 160 } };

/** The top card's label names its chip, its product and its price. */
const topCard = (name: string) => new RegExp(`^[A-Z -]+, ${name}, R`);

const swipes = (customer: Customer, name: string, way: keyof typeof travels) =>
  customer.swipes(topCard(name), travels[way]);

interface Held {
  carts: { lineItems: { quantity: number }[] }[];
  assistant: { interactions: { cardId: string; type: string }[] };
}

/**
 * Compares the quantities of all carts in one flat list, without product names, so a journey
 * should know which lines it expects. An empty list means no lines at all.
 */
const basketHolds = (backend: Backend, quantities: number[]) =>
  eventually(async () => {
    const { carts } = await backend.account<Held>();
    assert.deepEqual(
      carts.flatMap(({ lineItems }) => lineItems.map(({ quantity }) => quantity)),
      quantities,
    );
  });

/**
 * Gives entries such as "DISMISS card-2" in the order in which the backend holds them.
 */
const interactions = async (backend: Backend) =>
  (await backend.account<Held>()).assistant.interactions.map(({ cardId, type }) => `${type} ${cardId}`);

/**
 * Dismisses every card from position count on, straight at the service: 1 leaves the first card, 0
 * leaves none. Call it before the app loads its suggestions, or the app may still show the
 * dismissed cards.
 */
async function keepsOnly(count: number, backend: Backend, mobile: string) {
  const { user, accessToken } = await backend.session(mobile);
  const cards = await backend.get<{ cardId: string }[]>(`/local/suggestions?mobile=${encodeURIComponent(mobile)}`);
  const dismissals = cards
    .slice(count)
    .map(({ cardId }) => ({ userId: user.uid, action: { cardId, type: 'DISMISS' } }));
  await backend.send('POST', '/assistant/api/v1/smart-cart/interactions', dismissals, {
    authorization: `Bearer ${accessToken}`,
  });
}

async function opensTheDeck(customer: Customer, mobile = NALEDI) {
  await customer.isSignedIn(mobile);
  await customer.presses(BUTTON);
  await customer.reads('SMART BASKET');
}

journey(
  'a swipe adds one to what the basket holds, and Undo takes out only that one',
  async ({ customer, backend }) => {
    // Starting at 3 tells taking out one from removing the line: the swipe gives 4 and Undo must
    // return to 3.
    await fillsTheBasket(backend, { [LOAF]: 3 });
    await opensTheDeck(customer);
    await customer.sees('Undo', { disabled: true });
    await swipes(customer, LOAF, 'down');
    await basketHolds(backend, [4]);
    await swipes(customer, APPLES, 'up');
    await swipes(customer, BEANS, 'next');
    // This swipe starts on the pizza and brings the beans back to the top.
    await swipes(customer, PIZZA, 'previous');
    await customer.sees(topCard(BEANS));

    // The sideways moves are not undone, so the first Undo goes straight to the dismissed apples
    // and the second to the added loaf.
    await customer.presses('Undo');
    await customer.sees(topCard(APPLES));
    await customer.presses('Undo');
    await customer.sees(topCard(LOAF));
    await basketHolds(backend, [3]);
    assert.deepEqual(await interactions(backend), [
      'ADD_TO_CART card-1',
      'DISMISS card-2',
      'UNDO card-2',
      'UNDO card-1',
    ]);
  },
);

journey('neither a swipe nor an Undo lowers a line when the basket fails', async ({ customer, backend }) => {
  await fillsTheBasket(backend, { [LOAF]: 3 });
  // The basket cannot be loaded now, so the app does not know that it holds three loaves.
  await backend.fails('/carts/user');
  await opensTheDeck(customer);
  await customer.sees(topCard(LOAF));
  await swipes(customer, LOAF, 'down');
  await customer.reads('Failed to update your basket.');
  await backend.recovers();
  // The app loads the basket again by itself.
  const total = await customer.reads(TOTAL);
  // A swipe that could not change the basket must not be logged as an addition either.
  assert.deepEqual(await interactions(backend), []);

  // This time the basket is known, but the one update is refused.
  await backend.fails('/carts/update', { status: 400, times: 1 });
  await swipes(customer, LOAF, 'down');
  await backend.hears('/carts/update');
  // The total returns to what it was before the refused swipe.
  await customer.reads(total);
  await customer.presses('Undo');
  await swipes(customer, LOAF, 'down');
  // Undo after a refused addition must take nothing out: 3 and one more make 4. Had it lowered the
  // line, the result would be 3.
  await basketHolds(backend, [4]);
});

journey('a quality set closes the smart basket, but waits for a page on its way', async ({ customer, backend }) => {
  // With one card left, a single swipe reaches the end of the deck.
  await keepsOnly(1, backend, REGULAR);
  await backend.fails('/recommendations');
  await customer.isSignedIn(REGULAR);
  await customer.declinesThePopUps();
  // The load at the start has failed, so the first opening asks again.
  await backend.hears('/recommendations', 1, 'POST');
  await backend.recovers();
  await customer.presses(BUTTON);
  await swipes(customer, LOAF, 'next');
  await customer.readsNoMore('SMART BASKET');

  // From here the answers are held back until deliver is called, which keeps the next page on its
  // way for as long as the check needs.
  const deliver = await customer.waitsForAnswersFrom('/recommendations');
  await customer.presses(BUTTON);
  await swipes(customer, LOAF, 'up');
  // The last card is gone, but the deck has to stay open while more cards may still come.
  await customer.sees('Loading');
  await deliver();
  await customer.readsNoMore('SMART BASKET');
  await customer.presses(BUTTON);
  await customer.reads('Suggestions done for the day.');
  // The deck closed by itself each time. The event belongs to the Close button, as the journey
  // about keeping its place shows.
  assert.ok(!customer.events().some(({ name }) => name === 'close_nimbi'));
});

journey('a card stays when its product cannot be added at once', async ({ customer, backend }) => {
  await backend.send('POST', '/local/product', { name: LOAF, inStock: false });
  await opensTheDeck(customer);
  await swipes(customer, LOAF, 'down');
  // The loop begins with the loaf again, so it only gets through if the card that could not be
  // added is still on top.
  for (const name of [LOAF, APPLES, BEANS, PIZZA]) await swipes(customer, name, 'next');

  // Its weight must be chosen first.
  await swipes(customer, BANANAS, 'down');
  await customer.sees({ testId: /pdp-(close|back)-button/ });
  await customer.readsNoMore('SMART BASKET');
  await customer.goesBack();
  await customer.sees(topCard(BANANAS));
  // Neither the failed addition, nor the sideways moves, nor the visit to the product page may
  // count as an interaction.
  assert.deepEqual(await interactions(backend), []);
  await basketHolds(backend, []);
});

journey('the deck keeps its place over a product page, a closing and a relaunch', async ({ customer }) => {
  await opensTheDeck(customer);
  await swipes(customer, LOAF, 'up');
  await swipes(customer, APPLES, 'next');
  await customer.sees(topCard(BEANS));
  await customer.presses(BEANS, { near: topCard(BEANS) });
  await customer.presses({ testId: /pdp-(close|back)-button/ });
  await customer.sees(topCard(BEANS));

  await customer.presses('Close');
  // Positions count from 0: the loaf is 0, the apples 1 and the beans 2, so the dismissed loaf
  // still counts.
  assert.equal((await customer.isTracked('close_nimbi')).position, '2');
  await customer.readsNoMore('SMART BASKET');
  await customer.presses(BUTTON);
  await customer.sees(topCard(BEANS));

  await customer.relaunchesTheApp();
  await customer.presses(BUTTON);
  await customer.sees(topCard(BEANS));
});

journey('a product page that goes with the network does not bring the deck back', async ({ customer }) => {
  await opensTheDeck(customer);
  await customer.sees(topCard(LOAF));
  await customer.presses(LOAF, { near: topCard(LOAF) });
  await customer.sees({ testId: /pdp-(close|back)-button/ });
  await customer.losesTheNetwork();
  await customer.seesNoMore({ testId: /pdp-(close|back)-button/ });
  await customer.findsTheNetworkAgain();
  // Home is showing, so the deck did not reopen when the product page disappeared.
  await customer.sees(BUTTON);
});

journey('a failed load is not the end of the day, and the next opening asks again', async ({ customer, backend }) => {
  await backend.fails('/recommendations');
  // This account has no suggestions, so the two messages tell a failed load from a day that is
  // really over.
  await opensTheDeck(customer, WITH_EMPTY_ACCOUNT);
  await customer.reads('Suggestions could not be loaded.');
  await backend.recovers();
  await customer.goesBack();
  await customer.readsNoMore('SMART BASKET');
  await customer.presses(BUTTON);
  await customer.reads('Suggestions done for the day.');
});

journey.inBrowser('a smart basket that stays open overnight has new cards', async ({ customer, backend, page }) => {
  // Starts with an empty deck, so any card seen later must come from the new day.
  await keepsOnly(0, backend, NALEDI);
  await opensTheDeck(customer);
  await customer.reads('Suggestions done for the day.');
  // The day passes while another app is in front, and the return is what makes the open deck look
  // again.
  await customer.looksAtAnotherApp(async () => {
    await backend.send('POST', '/local/clock', { advanceMs: DAY_MS });
    // The browser's clock has to move along with the service's, or the app would still count the
    // same day.
    await page.clock.setSystemTime(Date.now() + DAY_MS);
  });
  await customer.sees(topCard(LOAF));
});

journey("the regular's smart basket opens by itself after the pop-up, once a day", async ({ customer }) => {
  await customer.signsIn(REGULAR);
  await customer.declinesThePopUps();
  // No button was pressed: the deck has opened by itself.
  await customer.sees(topCard(LOAF));
  await customer.relaunchesTheApp();
  // After a relaunch on the same day the button is needed, because the deck has had its one
  // opening by itself.
  await customer.presses(BUTTON);
  await customer.sees(topCard(LOAF));
});

journey(
  'the button leaves Home when the service agrees, and returns by the preferences',
  async ({ customer, backend }) => {
    // Only the first change of the preferences fails. The second round of the loop can long-press
    // the button only because it stayed on Home after the failure.
    await backend.fails('/preferences', { method: 'PATCH', times: 1 });
    await customer.isSignedIn();
    for (const toast of ['Failed to disable Nimbi Smart Cart', 'Disabled Nimbi Smart Cart']) {
      await customer.longPresses(BUTTON);
      await customer.presses('Remove From Home');
      await customer.reads(toast);
    }
    await customer.seesNoMore(BUTTON);

    await customer.presses('My Profile');
    await customer.presses('Nimbi');
    await customer.presses('How does Nimbi work?');
    await customer.presses('Got It, Thanks');
    await customer.presses({ testId: /nimbi-smart-cart-switch/ });
    await customer.reads('Enabled Nimbi Smart Cart');
    await customer.goesBack();
    await customer.presses('Home');
    await customer.sees(BUTTON);
  },
);

journey('without the flag there is no button, and nothing is asked of the assistant', async ({ customer, backend }) => {
  await customer.isSignedIn(PIETER);
  // Waits until Home has content, since a missing button proves nothing on a screen that is still
  // loading.
  await customer.reads('Destinations');
  await customer.seesNoMore(BUTTON);
  assert.deepEqual(await backend.requests('/assistant'), []);
});
