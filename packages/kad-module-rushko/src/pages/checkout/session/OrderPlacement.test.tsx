import assert from 'node:assert/strict';
import { safeNavigate } from 'kad-engine';
import { addressApi } from '../../../customer/addresses/api';
import { changeQuantity } from '../../../customer/cart/changeQuantity';
import { setupCarts } from '../../../customer/cart/confirmedCarts';
import { makeOrder } from '../../../customer/orders/checkoutApi';
import { OrderService } from '../../../customer/orders/OrderService';
import { openShop } from '../../../customer/orders/testing';
import { serviceOptionId } from '../../../serviceOptions';
import { loadProductPage } from '../../../shop/catalogue/filters/loadProductPage';
import { deliveryActions, deliveryState } from '../../../store';
import { CheckoutSession } from './CheckoutSession';
import { orderRequestOf } from './orderRequest';

const BREAD = 'Highveld Mill White Bread 700 g';
const PRE_ORDER = '/orders/pre-order';
const CHANGED = 'Something has changed';
const CARDS_UNLISTED = { path: '/cards$', body: { success: false } };

/** No screen stands between the presses and the session, so no disabled button hides a missing check. */
async function aboutToPay(mobile = '+27820000001') {
  const shop = await openShop(mobile);
  await shop.steer('basket', { lines: [{ name: BREAD, quantity: 5 }] });
  await shop.does(setupCarts, 500);
  const session = new CheckoutSession();
  await shop.does(() => deliveryActions().cart.updateCheckoutServiceOption(serviceOptionId.SixtyMinute));
  await shop.does(() => session.open(async () => {}), 500);
  session.visit.set({ deliveryAddressConfirmed: true });

  return {
    shop,
    session,
    pay: () => session.makePayment([], jest.fn()),
    orderCalls: () => shop.backend.callsTo('/api/v3/orders').filter(({ url }) => url.endsWith('/orders')),
  };
}

test('presses during and after the order call send nothing more', async () => {
  const { shop, pay, orderCalls } = await aboutToPay();
  await shop.does(() => [pay(), pay()], 1000);
  await shop.does(pay, 1000);

  expect(orderCalls()).toHaveLength(1);
});

test('what is put into the basket before the late answer to the order stays there', async () => {
  const { shop, pay } = await aboutToPay();
  const productIds = deliveryState().cart.cartLineItems.map(({ productId }) => productId);
  const page = loadProductPage({ productIds, limit: 1 });
  await shop.pass(500);
  const [bread] = (await page).result?.products ?? [];
  assert(bread);

  const answer = shop.backend.holdNext('/api/v3/orders');
  await shop.does(pay, 1000);
  expect(deliveryState().cart.cartLineItems).toEqual([]);
  await shop.does(() => void changeQuantity(bread, 1));
  await shop.does((await answer).deliver, 2000);
  expect(deliveryState().cart.cartLineItems).toMatchObject([{ quantity: 1 }]);
});

test('the refusal of an order is told, and its basket stays, although another order is paid meanwhile', async () => {
  const { shop, pay } = await aboutToPay();
  const { orderGroupId } = await shop.orders('6789');
  await shop.fails({ path: '/api/v3/orders', status: 409 });
  const answer = shop.backend.holdNext('/api/v3/orders');
  await shop.does(pay, 1000);
  await shop.receives({ code: 'payment.order', status: 'completed', orderGroupId }, 1000);
  expect(shop.sees().isCovered).toBe(true);
  await shop.does((await answer).deliver, 2000);
  expect(shop.sees().dialog).toBe(CHANGED);
  expect(deliveryState().cart.cartLineItems).toMatchObject([{ quantity: 5 }]);
});

test.each(['+27820000001', '+27820000002'])(
  'a basket that %s has ordered on another phone is empty',
  async (mobile) => {
    const { shop, session } = await aboutToPay(mobile);
    const request = orderRequestOf(session.visit.get());
    assert(request);
    await shop.does(() => makeOrder(request).then(() => OrderService.loadOrderGroupsNow()), 3000);
    expect(deliveryState().cart.cartLineItems).toEqual([]);
  },
);

test('an order whose answer is lost still waits for the result of its payment', async () => {
  const { shop, session } = await aboutToPay();
  await shop.steer('silence', { on: true });
  await shop.fails({ path: '/api/v3/orders$', loseAnswer: true });
  const startCountdown = jest.fn();
  await shop.does(() => session.makePayment([], startCountdown), 1000);

  const [group] = (await shop.account()).orderGroups;
  expect(startCountdown.mock.calls).toEqual([['place_order', group?.id]]);
});

test('in the first payment flow, Home opens after some seconds although the orders are slow', async () => {
  const { shop, pay } = await aboutToPay('+27820000002');
  await shop.does(() => safeNavigate('kad-module-rushko-OrderSummary'));
  // They are loaded for an event of the order, and after the payment.
  shop.backend.holdNext('/orders/groups');
  shop.backend.holdNext('/orders/groups');
  await shop.does(pay, 4000);
  expect(shop.sees()).toMatchObject({ page: 'OrderSummary', isCovered: true });
  await shop.pass(3000);
  expect(shop.sees()).toMatchObject({ page: 'Home', isCovered: false });
  expect((await shop.account()).charges).toHaveLength(1);
});

test('the result of an order leads Home before the answer to its call, although the order itself is slow', async () => {
  const { shop, pay } = await aboutToPay();
  await shop.does(() => safeNavigate('kad-module-rushko-OrderSummary'));
  shop.backend.holdNext('/api/v3/orders');
  // It is loaded for each event of its payment.
  const answers = [1, 2].map(() => shop.backend.holdNext('/orders/groups'));
  await shop.does(pay, 8000);
  expect(shop.sees()).toMatchObject({ page: 'OrderSummary', isCovered: true });
  for (const answer of answers) await shop.does((await answer).deliver);
  expect(shop.sees()).toMatchObject({ page: 'Home', isCovered: false });
});

test('one delivery that was ordered unseen does not stand for two', async () => {
  const { shop, session, pay, orderCalls } = await aboutToPay();
  await shop.steer('basket', { lines: [{ name: 'Homely Broom', quantity: 5 }] });
  await shop.does(setupCarts, 500);
  await shop.steer('silence', { on: true });
  await shop.fails({ path: '/api/v3/orders$', loseAnswer: true, times: 1 });
  await shop.fails({ path: '/orders/groups', status: 500, times: 1 });
  await shop.does(pay, 1000);
  await shop.does(() => deliveryActions().cart.updateCheckoutServiceOption(serviceOptionId.AllDeliveries));
  await shop.does(pay, 3000);

  expect(orderCalls()).toHaveLength(1);
  expect(session.visit.get().phase).toBe('idle');
  expect(deliveryState().cart.oneDayCart?.lineItems).toMatchObject([{ quantity: 5 }]);
});

test.each([
  ['the price of a tip cannot be had', PRE_ORDER, { dialog: CHANGED }],
  ['the basket cannot be checked', '/carts/user', { toast: expect.stringContaining('Failed to validate') }],
])('no order is sent while %s', async (_reason, path, told) => {
  const { shop, session, pay, orderCalls } = await aboutToPay();
  await shop.fails({ path, status: 500 });
  await shop.does(() => session.chooseTip(2000, serviceOptionId.SixtyMinute), 6000);
  await shop.does(pay, 1000);

  expect(orderCalls()).toHaveLength(0);
  expect(shop.sees()).toMatchObject({ ...told, isCovered: false });
});

test('after an order to an address that was deleted on another phone, the customer has to choose another', async () => {
  const { shop, session, pay } = await aboutToPay();
  const { deliveryAddress } = deliveryState().deliveryAddress;
  if (deliveryAddress) await shop.does(() => addressApi.deleteAddress(deliveryAddress), 500);
  await shop.does(pay, 3000);

  expect(shop.sees().dialog).toBe(CHANGED);
  expect(session.visit.get().deliveryAddressConfirmed).toBe(false);
  expect(deliveryState().deliveryAddress.isDeleted).toBe(true);
});

test('a late price does not replace the newest', async () => {
  const { shop, session } = await aboutToPay();
  const formerPrice = shop.backend.holdNext(PRE_ORDER);
  await shop.does(() => session.pricing.run());
  await shop.does(() => session.chooseTip(2000, serviceOptionId.SixtyMinute), 1000);
  expect(session.visit.get().quote?.tipTotal).toBe(2000);

  await shop.does((await formerPrice).deliver);
  expect(session.visit.get().quote?.tipTotal).toBe(2000);
});

test('an amount that the customer has not seen is shown first, and charged at the next press', async () => {
  const { shop, session, pay, orderCalls } = await aboutToPay();
  const { quote } = session.visit.get();
  const amount = quote?.totals?.totalPayable ?? 0;
  // The screen still shows a lower amount when the answer of a running pre-order brings the true one.
  if (quote?.totals)
    session.visit.set({ quote: { ...quote, totals: { ...quote.totals, totalPayable: amount - 500 } } });
  await shop.does(() => [session.pricing.run(), pay()], 1000);
  expect([orderCalls().length, shop.sees().dialog]).toEqual([0, CHANGED]);

  await shop.does(pay, 3000);
  expect((await shop.account()).charges).toEqual([{ amount, for: 'order' }]);
});

test('a delivery that became full is told once, whether the order or the next price finds it out', async () => {
  const { shop, session, pay } = await aboutToPay();
  await shop.steer('capacity', { serviceOptionId: serviceOptionId.SixtyMinute, full: true });
  await shop.does(pay, 2000);
  await shop.does(() => session.chooseTip(2000, serviceOptionId.SixtyMinute), 1000);
  expect(shop.sees().dialog).toBe(CHANGED);

  await shop.does(() => shop.store.getActions().ui.modal.hideModal());
  expect(shop.sees().dialog).toBeUndefined();
});

test('cards that could not be listed are not taken for none', async () => {
  const { shop, session } = await aboutToPay('+27820000002');
  const card = deliveryState().cart.selectedPaymentMethod;
  expect(card).toBeDefined();
  await shop.fails(CARDS_UNLISTED);
  await shop.does(() => session.pricing.run(), 1000);

  expect(deliveryState().cart.selectedPaymentMethod).toEqual(card);
  expect(session.pricing.isQuoteCurrent).toBe(false);
});
