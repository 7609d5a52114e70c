import assert from 'node:assert/strict';
import { journey } from '../journey';
import { GROCERIES, opensNewOrder, PAN } from '../orders/steps';
import { MILK, SEARCH_FIELD } from '../search/steps';
import { eventually } from '../steps/eventually';
import { NALEDI } from '../steps/people';
import { editsTheProducts, ONE_MORE_MILK, PAUSED, readsTheDifference, theOrder, viewsTheProducts } from './steps';

const CART_UPDATE = '/carts/update(\\?|$)';

journey('the order becomes what the screen shows, and its difference is seen and then charged once', async (shop) => {
  const { customer, backend } = shop;
  const { credit } = await theOrder(backend);
  await editsTheProducts(shop);
  await customer.sees('Update Order', { disabled: true });

  await backend.fails(CART_UPDATE);
  await customer.presses(ONE_MORE_MILK);
  await customer.reads('Something went wrong while updating your cart.');
  await customer.reads('4 items');
  await backend.recovers();
  await customer.presses(ONE_MORE_MILK);
  await customer.reads('5 items');
  await customer.presses('Update Order');
  await customer.reads('Please check your new total');
  const due = await readsTheDifference(customer, 'Additional Amount Due');
  assert.deepEqual(await backend.requests('/amend/checkout'), []);

  await backend.losesAnswer('/amend/checkout');
  await customer.pressesTwice('Update Order');
  await customer.reads('Order updated successfully');
  assert.deepEqual(await theOrder(backend), { isPaused: false, quantities: [4, 1], charges: [due], credit });
});

journey('an order of two deliveries is updated only once one of them has changed', async ({ customer, backend }) => {
  await opensNewOrder(customer, backend, { lines: [...GROCERIES, PAN] });
  await customer.presses(/View or edit your products/, { nth: 0 });
  await customer.presses('Edit Products');
  await customer.presses('Got It');
  await customer.sees('Update Order', { disabled: true });
  await customer.presses(ONE_MORE_MILK);
  await customer.sees('Update Order', { disabled: false });
});

journey('a change whose result was lost with the network is not begun again', async (shop) => {
  const { customer, backend } = shop;
  await editsTheProducts(shop);
  await customer.presses(ONE_MORE_MILK);
  const due = await readsTheDifference(customer, 'Additional Amount Due');
  await backend.send('POST', '/local/silence', { mobile: NALEDI, on: true });
  await customer.presses('Update Order');
  await eventually(async () => assert.deepEqual((await theOrder(backend)).charges, [due]));
  await customer.losesTheNetwork();
  await customer.reads('It looks like you’re offline.');
  await customer.findsTheNetworkAgain();
  await customer.reads('Change delivery address');
  const { isPaused, quantities } = await theOrder(backend);
  assert.deepEqual({ isPaused, quantities }, { isPaused: false, quantities: [4, 1] });
});

journey('a change that the start could not find opens later, but not over an open form', async (shop) => {
  const { customer, backend } = shop;
  await editsTheProducts(shop);
  await backend.fails('/orders/groups');
  await customer.relaunchesTheApp();
  await customer.presses('My Profile');
  await customer.presses('Edit My Details');
  await customer.types('First Name', 'Lindiwe');
  await backend.recovers();
  await eventually(async () => {
    const loads = await backend.requests('/orders/groups');
    assert.equal(loads.at(-1)?.status, 200);
  });
  await customer.sees('Update My Details');
  await customer.goesBack();
  await customer.reads(PAUSED);
});

journey('a change that comes after its half hour is told, although no event was', async (shop) => {
  const { customer, backend } = shop;
  await editsTheProducts(shop);
  await customer.presses(ONE_MORE_MILK);
  await customer.reads('Additional Amount Due');
  await backend.send('POST', '/local/silence', { mobile: NALEDI, on: true });
  await backend.send('POST', '/local/clock', { advanceMs: 31 * 60_000 });
  await customer.presses('Update Order');
  await customer.reads('Your order is no longer paused');
  assert.deepEqual((await theOrder(backend)).quantities, [3, 1]);
});

journey('a cheaper order pays the difference into the wallet, and the way back leads Home', async (shop) => {
  const { customer, backend } = shop;
  const { credit } = await theOrder(backend);
  await editsTheProducts(shop);
  await customer.presses(`Remove one, ${MILK}`);
  const refund = await readsTheDifference(customer, 'Wallet Refund Due');

  await backend.fails('/update-promotions');
  await customer.looksAtAnotherApp();
  await customer.reads('Something went wrong while updating your cart.');
  await customer.reads('3 items');
  await backend.recovers();

  await customer.presses('Update Order');
  await customer.reads('Wallet successfully credited');
  assert.deepEqual(await theOrder(backend), {
    isPaused: false,
    quantities: [2, 1],
    charges: [],
    credit: credit + refund,
  });
  await customer.goesBack();
  await customer.reads('ORDER TRACKING');
});

journey('a product from the search joins the order, paid with the CVV and the bank', async (shop) => {
  const { customer, backend } = shop;
  await editsTheProducts(shop, '3220');
  await customer.presses({ testId: 'search-input-container' });
  await customer.sees('Back');
  await customer.types(SEARCH_FIELD, 'bread');
  await customer.submits(SEARCH_FIELD);
  await customer.presses({ testId: /on-quick-add-press/ }, { nth: 0 });
  await customer.reads('New product added');
  await customer.presses('View Products');
  const due = await readsTheDifference(customer, 'Additional Amount Due');

  await customer.presses('Update Order');
  await customer.types('CVV', '123');
  await customer.pressesTwice('Make Payment');
  await customer.presses('Approve');
  await customer.reads('Order updated successfully');
  const { quantities, charges } = await theOrder(backend);
  assert.deepEqual({ quantities, charges }, { quantities: [3, 1, 1], charges: [due] });
});

journey('a declined change is told, and the order goes on as it was placed', async (shop) => {
  const { customer, backend } = shop;
  const { credit } = await theOrder(backend);
  await editsTheProducts(shop, '3220');
  await customer.presses(ONE_MORE_MILK);
  await customer.reads('Additional Amount Due');
  await customer.presses('Update Order');
  await customer.types('CVV', '123');
  await customer.presses('Make Payment');
  await customer.presses('Decline');
  await customer.reads('Payment for order changes failed');
  await customer.reads('Your order will proceed as initially placed.');
  assert.deepEqual(await theOrder(backend), { isPaused: false, quantities: [3, 1], charges: [], credit });
});

journey('a delivery never stays paused without a word', async (shop) => {
  const { customer, backend } = shop;
  await viewsTheProducts(shop);
  await backend.losesAnswer('/amend/initiate', { times: 2 });
  await customer.presses('Edit Products');
  await customer.reads(PAUSED);
  await customer.presses('Got It');
  await customer.presses('Retry');
  await customer.sees(ONE_MORE_MILK);
  if (customer.platform !== 'ios') {
    await customer.goesBack();
    await customer.presses('No, Thanks');
  }

  await customer.relaunchesTheApp();
  await customer.reads(PAUSED);
  await customer.presses('Got It');
  await customer.presses(ONE_MORE_MILK);
  await backend.fails('/amend/cancel', { times: 1 });
  await customer.presses('Discard Changes');
  await customer.presses('Yes');
  await customer.reads("We couldn't discard your changes. Your delivery is still paused.");
  assert.equal((await theOrder(backend)).isPaused, true);

  await customer.presses('Try Again');
  await backend.hears('/amend/cancel', 2);
  await customer.presses('Close');
  await customer.reads('Change delivery address');
  const { isPaused, quantities } = await theOrder(backend);
  assert.deepEqual({ isPaused, quantities }, { isPaused: false, quantities: [3, 1] });
});
