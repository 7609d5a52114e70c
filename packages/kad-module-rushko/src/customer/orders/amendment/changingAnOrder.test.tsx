import type { LineItem, Order } from 'kad-contracts/orders';
import { navigationRef, safeNavigate } from 'kad-engine';
import { listsFeature } from '../../../pages/lists/feature';
import { updateOrder } from '../../../pages/orders/edit/updateOrder';
import { SecureScreen } from '../../../pages/paying/bank/SecureScreen';
import { authorizeSecuredPayment } from '../../../pages/paying/bank/securePayment';
import { serviceOptionId } from '../../../serviceOptions';
import { aDeal, aProduct } from '../../../shop/catalogue/testProducts';
import { viewBonusBuyDetail } from '../../../shop/catalogue/viewBonusBuyDetail';
import { deliveryActions, deliveryState } from '../../../store';
import { openShop } from '../testing';
import { WebSocketEventCode } from '../trackingStates';
import { cancelAmendment, initiateAmendment } from './hold';
import { checkoutAmendment } from './payment';
import { selectOrderBasketRollingDifference, selectOrderCarts, selectOrderLineItems } from './selectors';
import { showOrderChange } from './showOrderChange';
import { stageOfChange } from './stage';
import { scheduleUpdate, sendChanges } from './sync';

const { SixtyMinute } = serviceOptionId;
const [PAYS, DECLINED] = ['6789', '0002'];

const shownLine = () => selectOrderLineItems(deliveryState())[0] as LineItem;

function setQuantity(quantity: number) {
  const lineItem = { ...shownLine(), quantity };
  deliveryActions().orderCart.updateCartLineItem({ cartServiceOption: SixtyMinute, lineItem });
  scheduleUpdate();
}

/** A customer on the edit screen of an order for ten of one product. */
async function editingAnOrder(pages = {}) {
  const shop = await openShop('+27820000001', pages, { features: [listsFeature] });
  const { orderGroupId } = await shop.orders(PAYS);
  const { cards, orderGroups } = await shop.account();
  const order = { ...orderGroups[0]?.orders?.[0], orderGroupId } as Order;
  await shop.does(() => initiateAmendment(order), 1000);
  await shop.does(() => safeNavigate('kad-module-rushko-EditProducts', { order }));

  function pay(lastDigits: string) {
    const token = cards.find((card) => card.maskedCardNumber?.endsWith(lastDigits))?.token ?? '';
    return checkoutAmendment(orderGroupId, { token, securityCode: '123' });
  }
  return { shop, order, pay };
}

/** The customer is told that the payment of the change is in doubt. */
async function payingWithoutAnAnswer() {
  const { shop, order } = await editingAnOrder();
  await shop.fails({ path: '/payments/process/', status: 500 });
  const payment = { orderId: order.id, orderGroupId: order.orderGroupId, isAmendOrder: true };
  await shop.does(() => authorizeSecuredPayment(payment, () => true), 15_000);

  /** The order goes on, and only its result is heard. */
  async function receivesTheResult() {
    await shop.steer('silence', { on: true });
    await shop.backend.steer('POST', '/local/clock', { advanceMs: 31 * 60_000 });
    await shop.receives({ code: WebSocketEventCode.OrderAmendmentResult, orderGroupId: order.orderGroupId }, 1000);
  }
  return { shop, order, receivesTheResult };
}

test.each([
  ['paid', PAYS, { paymentSuccessful: true, walletCredited: false }],
  ['declined', DECLINED, { paymentSuccessful: false, walletCredited: false }],
])('without its event, a %s change is read from the order', async (_outcome, card, amendPaymentResult) => {
  const { shop, order, pay } = await editingAnOrder();
  await shop.does(() => setQuantity(11), 2000);
  await shop.steer('silence', { on: true });
  await shop.does(() => pay(card), 5000);
  expect(shop.sees()).toMatchObject({ page: 'EditProducts', isCovered: true });

  await shop.pass(6000);
  expect(shop.sees()).toMatchObject({ page: 'OrderDetail', isCovered: false, dialog: undefined });
  expect(shop.sees().params).toEqual({ orderGroupId: order.orderGroupId, amendPaymentResult });
});

test('when the shop lets the order go on, the change ends with a word', async () => {
  const { shop } = await editingAnOrder();
  await shop.does(() => setQuantity(11), 2000);
  expect(stageOfChange()).toBe('editing');
  await shop.backend.steer('POST', '/local/clock', { advanceMs: 31 * 60_000 });
  await shop.pass(2000);
  expect(shop.sees()).toMatchObject({ page: 'OrderDetail', dialog: 'Your order is no longer paused' });
  expect(stageOfChange()).toBe('none');
});

test("the change also ends on the bank's page, although no event tells it", async () => {
  const { shop, order } = await editingAnOrder({ SecureScreen });
  await shop.fails({ path: `/payments/${order.id}$`, status: 404 });
  const payment = { orderId: order.id, orderGroupId: order.orderGroupId, isAmendOrder: true };
  await shop.does(() => [setQuantity(11), safeNavigate('kad-module-rushko-SecureScreen', payment)], 2000);
  await shop.steer('silence', { on: true });
  await shop.backend.steer('POST', '/local/clock', { advanceMs: 31 * 60_000 });
  await shop.pass(7000);
  expect(shop.sees()).toMatchObject({ page: 'OrderDetail', dialog: 'Your order is no longer paused' });
});

test('a payment for a change that the shop no longer waits for is told, although no event was', async () => {
  const { shop, pay } = await editingAnOrder();
  await shop.does(() => setQuantity(11), 2000);
  await shop.steer('silence', { on: true });
  await shop.backend.steer('POST', '/local/clock', { advanceMs: 31 * 60_000 });
  await shop.does(() => pay(PAYS), 11_000);
  expect(shop.sees()).toMatchObject({
    page: 'OrderDetail',
    dialog: 'Your order is no longer paused',
    isCovered: false,
  });
});

test("an order that stays paused after the bank's approval can be paid again", async () => {
  const { shop, order } = await payingWithoutAnAnswer();
  expect(shop.sees()).toMatchObject({ page: 'OrderDetail', dialog: "We couldn't confirm your payment" });

  await shop.does(() => shop.store.getState().ui.modal.config.primaryAction?.());
  expect(shop.sees()).toMatchObject({ page: 'EditProducts', params: { order: { id: order.id } } });
});

test('a paid change whose order cannot be read is looked up again, not called paused', async () => {
  const { shop, pay } = await editingAnOrder();
  await shop.does(() => setQuantity(11), 2000);
  await shop.steer('silence', { on: true });
  await shop.fails({ path: '/orders/groups', status: 503 });
  await shop.does(() => pay(PAYS), 35_000);
  const { message, primaryAction } = shop.store.getState().ui.modal.config;
  expect(message).not.toMatch('paused');

  await shop.backend.steer('DELETE', '/local/faults');
  await shop.does(() => primaryAction?.(), 1000);
  expect(shop.sees()).toMatchObject({ page: 'OrderDetail', dialog: undefined, isCovered: false });
  expect(deliveryState().orders.orderGroups?.[0]?.orders?.[0]?.orderItems?.[0]?.quantity).toBe(11);
});

test('a result that comes late does not cover a form', async () => {
  const { shop, order, receivesTheResult } = await payingWithoutAnAnswer();
  await shop.does(() => shop.store.getState().ui.modal.config.secondaryAction?.());

  await shop.does(() => safeNavigate('kad-module-rushko-CreateNewList'));
  await receivesTheResult();
  expect(shop.sees()).toMatchObject({ page: 'CreateNewList', isCovered: false });
  await shop.does(() => navigationRef.goBack(), 1000);
  expect(shop.sees().params).toMatchObject({ amendPaymentResult: { orderGroupId: order.orderGroupId } });
});

test('a result that comes late is not told once the change has been taken up again', async () => {
  const { shop, order, receivesTheResult } = await payingWithoutAnAnswer();
  await receivesTheResult();
  await shop.does(() => shop.store.getState().ui.modal.config.primaryAction?.(), 1000);
  expect(shop.sees().page).toBe('EditProducts');
  await shop.does(() => navigationRef.goBack(), 1000);
  expect(shop.sees().params).not.toMatchObject({ amendPaymentResult: { orderGroupId: order.orderGroupId } });
});

test('a quantity that the store lowers is seen before it is paid', async () => {
  const { shop, order } = await editingAnOrder();
  const item = { ...selectOrderCarts(deliveryState())[0], lineItems: [{ ...shownLine(), quantity: 11 }] };
  await shop.backend.steer('POST', '/local/faults', { path: '/carts/update(\\?|$)', body: { carts: [{ item }] } });
  await shop.backend.steer('POST', '/local/faults', { path: '/update-promotions', body: { item } });
  await shop.does(() => [setQuantity(12), updateOrder(order, [])], 1000);

  expect(shownLine().quantity).toBe(11);
  expect(shop.sees()).toMatchObject({ toast: expect.stringContaining('check your new total'), isCovered: false });
  expect(shop.backend.callsTo('/amend/checkout')).toEqual([]);
});

test('a change whose update gets no answer is not paid', async () => {
  const { shop, order } = await editingAnOrder();
  const body = { item: selectOrderCarts(deliveryState())[0], rollingDifference: 0 };
  await shop.fails({ path: '/update-promotions', status: 500, times: 1 });
  await shop.backend.steer('POST', '/local/faults', { path: '/update-promotions', body });
  const update = shop.backend.holdNext('/carts/update');
  await shop.does(() => [setQuantity(11), updateOrder(order, [])]);
  await shop.does((await update).lose, 1000);

  expect(shownLine().quantity).toBe(11);
  expect(shop.backend.callsTo('/amend/pre-checkout')).toEqual([]);
});

test('the result of another change does not end this one', async () => {
  const { shop, order } = await editingAnOrder();
  const result = { code: WebSocketEventCode.OrderAmendmentResult, paymentSuccessful: true };
  await shop.receives({ ...result, orderGroupId: 'another' });
  await shop.receives({ ...result, orderGroupId: order.orderGroupId }, 1000);
  await shop.fails({ path: '/orders/groups', status: 500 });
  await shop.receives({ ...result, orderGroupId: order.orderGroupId }, 1000);
  expect(shop.sees()).toMatchObject({ page: 'EditProducts', isCovered: false });
  expect(stageOfChange()).toBe('editing');
});

test('an awaited result is told at once, also while no order can be loaded', async () => {
  const { shop, pay } = await editingAnOrder();
  await shop.does(() => setQuantity(11), 2000);
  await shop.fails({ path: '/orders/groups', status: 503 });
  await shop.does(() => pay(PAYS), 3000);
  expect(shop.sees()).toMatchObject({ page: 'OrderDetail', isCovered: false });
  expect(shop.sees().params).toMatchObject({ amendPaymentResult: { paymentSuccessful: true } });
});

test('what a discarded change would have cost is not asked for the next one', async () => {
  const { shop, order } = await editingAnOrder();
  await shop.does(() => setQuantity(11), 700);
  const late = shop.backend.holdNext('/update-promotions');
  await shop.pass(1000);
  await shop.does(() => cancelAmendment(order.orderGroupId ?? ''), 1000);
  await shop.does(() => initiateAmendment(order), 1000);
  await shop.does((await late).deliver);
  expect(selectOrderBasketRollingDifference(deliveryState())).toBe(0);
});

test('a late answer does not undo a newer tap', async () => {
  const { shop } = await editingAnOrder();
  const answer = shop.backend.holdNext('/carts/update');
  await shop.does(() => [setQuantity(9), sendChanges()]);
  await shop.does(() => setQuantity(8));
  await shop.does((await answer).deliver, 2000);

  expect(shownLine().quantity).toBe(8);
  expect(deliveryState().orderCart.openChanges).toEqual([]);
});

test('"View Products" never leads away from the products', async () => {
  const { shop } = await editingAnOrder();
  await shop.does(() => showOrderChange('New product added'));
  await shop.does(() => shop.store.getState().ui.toastyNotification.configs[0]?.primaryAction?.());

  expect(shop.sees()).toMatchObject({ page: 'EditProducts', toast: undefined });
});

test.each([
  ['other', 'BonusBuyDetail', 'amendOrderGroupId'],
  ['amount', 'ProductDisplayScreen', 'orderGroupId'],
])('the page that a deal of type "%s" opens adds to the order, not to the basket', async (type, page, param) => {
  const { shop, order } = await editingAnOrder();
  await shop.does(() => viewBonusBuyDetail(aProduct({ bonusBuy: aDeal(type) }), order.orderGroupId));
  expect(shop.sees()).toMatchObject({ page, params: { [param]: order.orderGroupId } });
});
