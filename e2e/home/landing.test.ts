/*
 * Checks what reaches Home from outside: links to recipes and products, messages over the socket,
 * placed orders and the state of the account. The stories prepare the back end through its
 * `/local/` routes or by set failures, act on the screen, and then often read the account to see
 * what was really stored. Where a socket message is sent, the story first waits for a sign that
 * Home is ready, since the message is pushed and not asked for.
 */
import assert from 'node:assert/strict';
import type { CustomerProfile } from 'kad-contracts/customer';
import type { DeliveryCart, OrderGroup } from 'kad-contracts/orders';
import { journey } from '../journey';
import type { Backend } from '../steps/backend';
import { eventually } from '../steps/eventually';
import { NALEDI } from '../steps/people';

const SHOP = 'https://shop.example.com';
const CHARCOAL = 'Oak & Ember Charcoal 4 kg';

/**
 * Without a `card` the field is undefined and so drops out of a JSON body. The story about a
 * failed payment is the one that passes a card.
 */
const placeOrder = (backend: Backend, card?: string) =>
  backend.send<OrderGroup>('POST', '/local/order', { mobile: NALEDI, lines: [{ name: CHARCOAL, quantity: 3 }], card });

journey("a recipe's link adds one of each product to the basket, once", async ({ customer, backend }) => {
  await backend.send('POST', '/local/basket', { mobile: NALEDI, lines: [{ name: CHARCOAL, quantity: 2 }] });
  await customer.isSignedIn(NALEDI, { link: `${SHOP}/sponsored-lists/braaipack` });
  await customer.sees(/^Basket/, { selected: true });
  await customer.presses('Home');
  await customer.reads('Departments');

  const { carts } = await backend.account<{ carts: DeliveryCart[] }>();
  const quantities = carts.flatMap(({ lineItems }) => lineItems ?? []).map(({ quantity }) => quantity);
  // The charcoal was in the basket twice, so one more makes 3, and the list's other products stand
  // at 1. The set folds equal quantities together, which leaves [1, 3]. Had the list been added a
  // second time, it would be [2, 4].
  assert.deepEqual([...new Set(quantities)].sort(), [1, 3]);
  // Going to Home after the link was followed must not fetch the list again, or its products would
  // be added once more.
  assert.equal((await backend.requests('/lists/braaipack')).length, 1);

  await customer.opensTheLink(`${SHOP}/sponsored-lists/gone`);
  await customer.reads('This list is no longer available');
});

journey("a recipe's link adds what can be bought, and names the rest", async ({ customer, backend }) => {
  await backend.send('POST', '/local/product', { name: CHARCOAL, inStock: false });
  await customer.isSignedIn(NALEDI, { link: `${SHOP}/sponsored-lists/braaipack` });
  await customer.reads(`Out of stock, so not added: ${CHARCOAL}`);
  await customer.sees(/^Basket/, { selected: true });
  const { carts } = await backend.account<{ carts: DeliveryCart[] }>();
  // The missing charcoal must not stop the other products from being added.
  assert.ok(carts.flatMap(({ lineItems }) => lineItems ?? []).length > 0);
});

journey('a product link tells an unknown product from a failed look-up', async ({ customer, backend }) => {
  // On a busy machine a toast can come and go while Home is drawn, so the answer waits for that.
  async function followsTheLink() {
    // This gives back a function, and calling it lets the held answer through. It has to be set up
    // before the link is opened, or the request could be answered too early.
    const answer = await customer.waitsForAnswersFrom('/products/filter');
    await customer.opensTheLink(`${SHOP}/product/tea-000EA`);
    await customer.reads('Destinations');
    await answer();
  }
  await customer.isSignedIn();
  await customer.reads('Departments');

  // The same link is followed twice. The first look-up uses up the one failure and gives the
  // message to try again; the second gets a real answer, in which the product is unknown.
  await backend.fails('/products/filter', { times: 1 });
  await followsTheLink();
  await customer.reads("We couldn't load this product. Please try again.");
  await followsTheLink();
  await customer.reads('Product does not exist');
});

journey('an unpaid order is cancelled for good, although the answer is lost', async ({ customer, backend }) => {
  await customer.isSignedIn();
  await customer.reads('Departments');
  const { id: orderGroupId } = await placeOrder(backend, '0002');
  // The order has to be on the screen before the message about its payment arrives.
  await customer.reads('order tracking');
  const message = { code: 'payment.order', status: 'failed', orderGroupId };
  await backend.send('POST', '/local/socket', { mobile: NALEDI, message });

  await customer.reads('Order Payment Failed');
  // The back end carries out the cancellation but the app gets no answer. The app must still end
  // up telling that the order is cancelled, and the account below confirms it.
  await backend.losesAnswer('/cancel$');
  await customer.presses('Cancel Order');
  await customer.reads('has been cancelled.');
  await customer.readsNoMore('order tracking');
  const { orderGroups } = await backend.account<{ orderGroups: OrderGroup[] }>();
  // If the order were gone from the account, the optional chain would give undefined and the
  // comparison would fail, so a vanished order does not pass as a cancelled one.
  assert.equal(orderGroups.find(({ id }) => id === orderGroupId)?.orders?.[0]?.status?.code, 'cancelled');
});

journey('the banner shows two orders and counts the rest', async ({ customer, backend }) => {
  for (const _order of [1, 2, 3]) await placeOrder(backend);
  await customer.isSignedIn();
  await customer.sees('View 1 more');
  // Three orders were placed: two get a button of their own, and the third is the one in "View 1
  // more".
  assert.equal((await customer.readsAll({ testId: 'order-tracking-button' })).length, 2);
});

journey('after a payment Home offers updates by WhatsApp to a customer without them', async ({ customer, backend }) => {
  // Every seeded customer has them on.
  const { accessToken, user } = await backend.session(NALEDI);
  await fetch(`${backend.url}/customer/customers/${user.uid}/communication/whatsapp?optIn=false`, {
    method: 'PUT',
    headers: { Authorization: `Bearer ${accessToken}` },
  });
  await customer.isSignedIn();
  // The app's socket must have been opened first, as a message sent before that would have no
  // listener.
  await backend.hears('/orders/ws/');
  await customer.reads('Departments');
  const message = { code: 'payment.order', status: 'completed' };
  await backend.send('POST', '/local/socket', { mobile: NALEDI, message });

  await customer.presses('Tell me more');
  await customer.presses('Enable WhatsApp Notifications');
  // The press can return before the change is stored, so the account is read again until it shows
  // the consent.
  await eventually(async () => {
    const held = await backend.account<{ customer: CustomerProfile }>();
    assert.equal(held.customer.communicationPreferences?.whatsAppOptIn?.optIn, true);
  });
});

journey('a customer whose account is inactive can only call or leave', async ({ customer, backend }) => {
  const { customer: profile } = await backend.account<{ customer: CustomerProfile }>();
  // The real profile is kept and only `active` is changed, so what the app does differently comes
  // from that one field.
  await backend.fails('customer-profile', { body: { userProfile: { ...profile, active: false } } });
  await customer.isSignedIn();
  await customer.presses('Contact us');
  await customer.isSentTo(/^tel:/);
  await customer.reads('Your Rushko account is inactive');
  await customer.presses('Close App');
  await customer.sees("Let's Go!");
});
