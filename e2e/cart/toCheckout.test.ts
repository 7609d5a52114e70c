/*
 * Follows the customer from a filled basket to the review of the order, through the dialogs that
 * may stand in between. Each journey first bends the backend (stock, minimum, clock, delays), then
 * presses Checkout and expects either an explanation or the next screen. Stock, capacity and clock
 * are set before sign-in, so the app meets them from the start.
 */
import assert from 'node:assert/strict';
import { journey } from '../journey';
import { PIETER, REGULAR } from '../steps/people';
import {
  BASKET_TAB,
  cartsHold,
  fillsTheBasket,
  HONEY,
  MILK,
  opensTheBasket,
  REVIEW,
  SIXTY_MIN,
  TELEVISION,
  WINE,
} from './steps';

const DAY_MS = 86_400_000;

journey('the checkout explains stock, then the minimum, and waits for the last tap', async ({ customer, backend }) => {
  await fillsTheBasket(backend, { [MILK]: 1, [HONEY]: 1 });
  await backend.send('POST', '/local/product', { name: HONEY, inStock: false });
  // One milk stays below R50 and two reach it, so the journey is refused once and passes after a
  // single plus.
  await backend.send('POST', '/local/capacity', { serviceOptionId: SIXTY_MIN, minimum: 50 });
  await opensTheBasket(customer);
  await customer.presses('Checkout');
  await customer.reads('Sorry, some products are currently out of stock');
  await customer.presses('Got it');
  // The stock message comes first, so the honey has to go before the minimum is mentioned at all.
  await customer.presses('Remove item from basket');
  await customer.presses('Checkout');
  await customer.reads('Please increase your basket to a minimum total of R50 to checkout.');
  await customer.presses('Got It');

  await customer.presses(`Add one, ${MILK}`);
  // Pressed right after the plus, while its update may still be on the way; the checkout has to
  // wait for it and treat both presses as one.
  await customer.pressesTwice('Checkout');
  await customer.reads(REVIEW);
  // One update removes the honey and one adds the second milk. The presses on Checkout add none.
  assert.equal((await backend.requests('/carts/update')).length, 2);
  await cartsHold(backend, [{ [MILK]: 2 }, {}]);
  await customer.isTracked('revenue_initiated_checkout');
  // Counted only after the event has been tracked, as a count taken too early could miss it or a
  // duplicate.
  assert.equal(customer.events().filter(({ name }) => name === 'revenue_initiated_checkout').length, 1);
});

journey('a product that is no longer listed stops the checkout, also when the catalogue is slow', async (story) => {
  const { customer, backend } = story;
  await fillsTheBasket(backend, { [MILK]: 1, [HONEY]: 1 });
  await backend.send('POST', '/local/product', { name: HONEY, listed: false });
  await customer.isSignedIn();
  // Waiting for the home screen lets its own product calls finish before the catalogue is slowed.
  await customer.reads('Just for you');
  await backend.fails('/products/filter', { delayMs: 3000 });
  await customer.presses(BASKET_TAB);
  await customer.reads("We're still checking your basket.");
  // Pressed while the check is still running. The refusal has to come once the late catalogue
  // shows that the honey is missing.
  await customer.presses('Checkout');
  await customer.reads('Sorry, some products are currently out of stock');
});

journey('a member hears of the free delivery that is missed, and goes on', async ({ customer, backend }) => {
  await fillsTheBasket(backend, { [HONEY]: 2 }, REGULAR);
  await customer.isSignedIn(REGULAR);
  // The pop-ups have to go between sign-in and the press on the tab, so the steps of
  // `opensTheBasket` are taken singly here.
  await customer.declinesThePopUps();
  await customer.presses(BASKET_TAB);
  await customer.reads('Spend R350 or more on this delivery');
  await customer.presses('Checkout');
  await customer.reads('Heads up, you’re missing out on FREE delivery!');
  await customer.presses('Continue to Checkout');
  await customer.reads(REVIEW);
});

journey('the liquor store delays the classic delivery, and the customer goes on', async ({ customer, backend }) => {
  // At night both stores' first slot is the same one, next morning.
  const untilMidMorning = (new Date().setUTCHours(8, 0, 0, 0) - Date.now() + DAY_MS) % DAY_MS;
  // Moves the clock forward to the next 08:00 UTC, never back. At 06:00 the sum gives 26 hours,
  // and the remainder is 2; at 09:00 it gives 23 hours; at 08:00 exactly it gives 0.
  await backend.send('POST', '/local/clock', { advanceMs: untilMidMorning });
  await fillsTheBasket(backend, { [MILK]: 1, [WINE]: 1 }, PIETER);
  await opensTheBasket(customer, PIETER);
  await customer.reads('This product delays your delivery', { near: WINE });
  await customer.presses('Checkout');
  await customer.reads('Some products in your Grocery delivery are delaying your order to');
  // The basket behind the dialog has a Checkout button as well, so the neighbour picks the
  // dialog's.
  await customer.presses('Checkout', { near: 'Update Basket' });
  await customer.reads(REVIEW);
});

journey(
  'undeliverable groceries stop the joint checkout, but not the television and its licence',
  async ({ customer, backend }) => {
    await fillsTheBasket(backend, { [MILK]: 1, [TELEVISION]: 1 });
    await backend.send('POST', '/local/product', { name: MILK, deliverable: false });
    await opensTheBasket(customer);
    await customer.reads('Not available for delivery');
    // The joint checkout includes the milk, so it has to stop. The hyper delivery below holds just
    // the television and may go on.
    await customer.presses('Checkout 2 Deliveries');
    await customer.reads('Unable to proceed with checkout');
    await customer.presses('Got It');
    await customer.presses('Checkout hyper delivery.');
    await customer.presses('Continue');

    await customer.sees('Verify Licence', { disabled: true });
    await customer.presses('Business');
    await customer.types('Account Number', '1230000');
    await customer.presses('Verify Licence');
    await customer.reads('The TV licence linked to (1230000) could not be verified.');
    await customer.reads('Error Code: TV104');
    // The failure is used up by the press on Try Again, so the domestic check afterwards reaches
    // the service.
    await backend.fails('/tvlicence/', { times: 1 });
    await customer.presses('Try Again');
    await customer.reads('Something went wrong');
    await customer.presses('Close', { near: 'Try Again' });

    await customer.presses('Domestic');
    // The second press must not send a second check, which the list of requests below proves.
    await customer.pressesTwice('Verify Licence');
    await customer.reads('TV licence verified');
    await customer.reads('Order Summary');
    const sent = await backend.requests<{ productCode: number }>('/tvlicence/');
    // The business try and its repeat both send 1, and the domestic one sends 7. A fourth entry
    // would mean that the double press went out twice.
    assert.deepEqual(
      sent.map(({ body }) => body.productCode),
      [1, 1, 7],
    );

    // Until the browser has left the licence's page, "back" is lost.
    await customer.reads('Product Costs');
    // With the carts slowed, going back and on again has to reach the summary without a new
    // licence check being asked for.
    await backend.fails('/carts/', { delayMs: 3000 });
    await customer.goesBack();
    await customer.presses('Continue');
    await customer.reads('Order Summary');
  },
);
