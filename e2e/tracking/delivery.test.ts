import assert from 'node:assert/strict';
import type { OrderGroup } from 'kad-contracts/orders';
import { journey } from '../journey';
import { eventually } from '../steps/eventually';
import { NALEDI, PIETER } from '../steps/people';
import { BANNER_ROW, opensTheTrackingSheet, placeOrder } from './steps';

journey('an order is followed from the shelves to the door, and greeted once', async ({ customer, backend }) => {
  const advance = await placeOrder(backend);
  await customer.isSignedIn();
  await opensTheTrackingSheet(customer);
  await advance('accepted');
  await customer.reads('The store will start shopping soon', { near: { testId: 'current-tracking-step' } });

  await advance('in-progress');
  await customer.reads('In Progress');
  await advance('items-missing');
  await customer.reads('This product is currently out of stock, please choose a backup.');
  await customer.readsNoMore('TRACK MY DELIVERY');
  await customer.presses('Choose Backup');
  await customer.presses(/^Select /, { nth: 0 });
  await customer.presses('Confirm Change');
  await customer.reads('You selected');
  await customer.reads('Shopping Done');

  await advance('departed');
  await customer.reads('Your driver has left the store');
  // Android has no map without a key.
  if (customer.platform !== 'android') await customer.sees('Your driver');
  await customer.presses('Delivery Note');
  await customer.types('Delivery Note', 'The blue gate');
  await customer.presses('Update');
  await customer.reads('We’ve updated your delivery note');
  const [order] = (await backend.account<{ orderGroups: OrderGroup[] }>()).orderGroups[0]?.orders ?? [];
  assert.equal(order?.orderDelivery?.deliveryInstructions?.at(-1)?.orderDeliveryMessage, 'The blue gate');
  assert.equal((await backend.requests('/directions/')).length, 1);

  await advance('delivered');
  await customer.reads('Delivered at');
  await backend.hears(`${order?.id}/delivered-order-viewed`);
  await customer.presses('Done');
  await customer.isTracked('peekaboo_done');
  await customer.readsNoMore('Delivered at');

  const looks = (await backend.requests('latest-delivered-order-info')).length;
  await customer.relaunchesTheApp();
  await backend.hears('latest-delivered-order-info', looks + 1);
  await customer.presses('Discover');
  await customer.readsNoMore('Delivered at');
});

journey('a closed map stays closed, and the sheet leads back to it', async ({ customer, backend }) => {
  const advance = await placeOrder(backend, { mobile: PIETER });
  await advance('departed');
  await customer.isSignedIn(PIETER);
  await customer.reads('CA 482-117');
  await customer.presses('Close');

  const [order] = (await backend.account<{ orderGroups: OrderGroup[] }>(PIETER)).orderGroups[0]?.orders ?? [];
  const currentLocation = order?.stores?.[0]?.coords;
  const message = { code: 'ORDER.DRIVER_LOCATION_UPDATED', orderId: order?.id, currentLocation };
  await backend.send('POST', '/local/socket', { mobile: PIETER, message });
  await opensTheTrackingSheet(customer);
  await customer.readsNoMore('CA 482-117');

  await customer.presses('Track Driver');
  await customer.reads('CA 482-117');
  assert.equal((await customer.isTracked('driver_tracking')).orderId, order?.id);
});

journey('a driver who leaves while no order can be loaded shows once they can', async ({ customer, backend }) => {
  const advance = await placeOrder(backend);
  await customer.isSignedIn();
  await customer.sees(BANNER_ROW);
  // Answers once the socket is open: a driver's position comes once only.
  await backend.send('POST', '/local/socket', { mobile: NALEDI, message: {} });
  await backend.fails('/orders/groups');
  await advance('departed');
  await customer.sees('Order details');
  // By then all loads that the events asked for have failed.
  await backend.hearsTheWholeStart();
  await backend.recovers();
  await customer.reads('CA 482-117');
});

journey('without events, a return to the app and a relaunch catch up with the order', async ({ customer, backend }) => {
  const advance = await placeOrder(backend);
  await advance('in-progress');
  await customer.isSignedIn();
  await customer.reads('In Progress');
  await backend.send('POST', '/local/silence', { mobile: NALEDI, on: true });

  await customer.looksAtAnotherApp(() => advance('departed'));
  await customer.reads('Your driver has left the store');
  await customer.presses('Close');
  await customer.sees(BANNER_ROW);
  await customer.readsNoMore('Live Shopping');

  await advance('delivered');
  await customer.relaunchesTheApp();
  await customer.reads('Delivered at');
});

journey('steps that cannot be loaded are told, and the next press brings them', async ({ customer, backend }) => {
  await placeOrder(backend, { card: '0002' });
  await backend.fails('/orders/track/');
  await customer.isSignedIn();
  await customer.presses(BANNER_ROW);
  await customer.reads('Something went wrong. Please try again.');

  await backend.recovers();
  await opensTheTrackingSheet(customer);
  await customer.sees('Retry', { near: { testId: 'current-tracking-step' } });
  await customer.readsNoMore('Order Details');
});

journey("an order's events don't reach the next customer of the phone", async ({ customer, backend }) => {
  const advance = await placeOrder(backend);
  await customer.isSignedIn();
  await customer.sees(BANNER_ROW);
  await customer.presses('My Profile');
  await customer.presses('Log Out');
  await customer.types('Mobile Number', '0820000002');
  await customer.presses("Let's Go!");
  await customer.typesThePinSentTo(PIETER);
  await customer.confirmsTheBirthDateOf(PIETER);
  await customer.sees('Discover');

  await advance('departed');
  // Events arrive in order: once this one shows, those before it have had their chance.
  const message = { code: 'payment.refund', status: 'completed', title: 'Refund sent', message: 'On its way' };
  await eventually(() => backend.send('POST', '/local/socket', { mobile: PIETER, message }));
  await customer.presses('Okay, Got it');
  await customer.seesNoMore(BANNER_ROW);
  await customer.readsNoMore('CA 482-117');
});
