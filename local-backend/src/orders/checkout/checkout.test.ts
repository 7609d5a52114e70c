/*
 * Follows a basket from checkout to a placed, failed or refused order in both payment flows, by
 * calling the routes of a test backend. Helpers check out a basket, pay for it and answer the
 * bank's page; the tests then compare charges, carts, wallet and order status. What they guard
 * above all is that money is taken once and for the right amount, and that a refusal leaves basket
 * and orders alone. Amounts are in cents.
 */
import { DAY_MS, MINUTE_MS } from '../../core/durations';
import { orderingServices } from '../../orderingServices';
import { testBackend } from '../../testing';
import { BREAD, CHAIR, CHAIR_PRICE, idOf, RICE, shopper } from '../testing';

const backend = testBackend(...orderingServices);

const V2_ORDER = '/orders/api/v3/orders';
const retryOf = (id: string) => `/payments/api/v2/payments/retry/order-group/${id}`;

describe('the second payment flow', () => {
  test('the card pays what the pre-order showed, once, although the order is sent twice', async () => {
    const naledi = shopper(backend);
    const basket = { [BREAD]: 2, [CHAIR]: 1 };
    const { preOrder, request } = await naledi.checksOut(basket, { tip: 1000, discountCode: 'welcome50' });
    // Two breads at 1899, the chair, delivery fees of 3500 and 6000, less 5000 for the discount
    // code. The tip of 1000 counts twice because the basket becomes two deliveries.
    const payable = 2 * 1899 + CHAIR_PRICE + 3500 + 6000 - 5000 + 2 * 1000;
    // totalOwing leaves out the two tips, 2000 together, while totalPayable includes them.
    expect(preOrder.totals).toMatchObject({ totalOwing: payable - 2000, totalPayable: payable });

    await naledi.pays(request, '6789');
    // Sends the very same request again. It has to fail, and the list of charges below must still
    // hold one entry.
    expect((await naledi.pays(request, '6789')).body.success).toBe(false);

    const { charges, carts, orderGroups } = await naledi.account();
    expect(charges).toEqual([{ amount: payable, for: 'order' }]);
    // Both carts remain after the order but are emptied.
    expect(carts).toMatchObject([{ lineItems: [] }, { lineItems: [] }]);
    expect(orderGroups[0].financialSummaryPayments).toMatchObject({ nonCreditPaymentsTotal: payable, tipAmount: 2000 });
    expect(orderGroups[0].orders).toMatchObject([{ status: { code: 'placed' } }, { status: { code: 'placed' } }]);
    // The discount went with the first order, so the next basket starts without it.
    expect((await naledi.checksOut({ [BREAD]: 1 })).preOrder.totals.appliedDiscountCodesTotal).toBe(0);
  });

  test('a declined order says so, first by its status, and is paid again with one charge', async () => {
    const naledi = shopper(backend);
    const { request } = await naledi.checksOut({ [RICE]: 1 });
    const { orderGroupId } = (await naledi.pays(request, '0002')).body;
    // Compares the whole list in order, so the status event has to come before the payment event
    // and nothing may follow them.
    expect(naledi.events).toMatchObject([
      { code: 'ORDER.STATUS.Payment Failed' },
      { code: 'payment.order', status: 'failed', orderGroupId },
    ]);
    expect((await naledi.newestOrder()).permissions.canRetryPayment).toBe(true);

    const retry = () =>
      naledi.call('PUT', retryOf(orderGroupId), { ecentricCardPayment: { token: naledi.card('6789') } });
    // The second retry meets the payment that the first has just begun. The one after the wait
    // meets an order that is already paid. Both get 409.
    expect([(await retry()).status, (await retry()).status]).toEqual([200, 409]);
    await naledi.wait(1000);
    expect((await retry()).status).toBe(409);
    expect(await naledi.charges()).toEqual([{ amount: 4499 + 3500, for: 'order' }]);
  });

  // The first answer on the bank's page decides, so an approval after a decline changes nothing.
  // With no answer at all, the payment has failed by the end of the five minutes.
  test.each([
    [['approve', 'approve'], 'placed', 1],
    [['decline', 'approve'], 'Payment Failed', 0],
    [[], 'Payment Failed', 0],
  ] as const)('the bank’s page answered with %j ends in "%s"', async (answers, code, charges) => {
    const naledi = shopper(backend);
    await naledi.pays((await naledi.checksOut({ [RICE]: 1 })).request, '3220', '123');
    const page = await naledi.challengePage();
    // One bag of rice at 4499 and 3500 for delivery make 7999 cents.
    expect(page).toContain('R79.99');
    // While the bank's page is open nothing has been charged, and a retry is not offered either.
    expect([await naledi.charges(), (await naledi.newestOrder()).permissions.canRetryPayment]).toEqual([[], false]);

    for (const answer of answers)
      expect((await naledi.answersBank(page, answer)).body).toContain('challenge-completed');
    await naledi.wait(5 * MINUTE_MS);
    const group = await naledi.newestGroup();
    // The challenge must be gone from the group however the payment ended.
    expect([group.orders[0].status.code, group.latestPaymentMethod.challenge]).toEqual([code, undefined]);
    expect(await naledi.charges()).toHaveLength(charges);
  });

  test('wallet credit pays all but the tip, and comes back when the unpaid order is cancelled', async () => {
    const thandi = shopper(backend, 7);
    // Keeps the whole numbers in the wallet, so that the balances can be compared before and after
    // without the other fields.
    const balances = async () => Object.values((await thandi.account()).wallet).filter(Number.isInteger);
    const before = await balances();
    const { preOrder, request } = await thandi.checksOut({ [RICE]: 1 }, { tip: 2000 });
    // Credit covers the 7999 for rice and delivery, and the tip of 2000 is left for the card.
    expect(preOrder.totals).toMatchObject({ creditApplied: 7999, totalPayable: 2000 });
    // Because 2000 is still to be paid, an order without a payment method is refused.
    expect((await thandi.call('POST', V2_ORDER, { ...request, paymentMethods: {} })).status).toBe(400);

    const { orderGroupId } = (await thandi.pays(request, '0002')).body;
    // The credit is taken when the order is placed, even though the card was declined.
    expect(await balances()).not.toEqual(before);
    const cancel = async () => (await thandi.call('POST', `/orders/api/v1/order-groups/${orderGroupId}/cancel`)).body;
    // The second cancellation finds no standing order and answers false, so the credit can't come
    // back twice.
    expect([await cancel(), await cancel()]).toEqual([{ success: true }, { success: false }]);
    expect([await balances(), await thandi.charges()]).toEqual([before, []]);
  });
});

test('in the first payment flow nothing is taken before 3-D Secure, and a repeated authorisation takes no more', async () => {
  const pieter = shopper(backend, 2);
  const { request } = await pieter.checksOut({ [BREAD]: 1 });
  const paymentCard = { cardToken: pieter.card('3220'), cardSecurityCode: '123' };
  const { item } = (await pieter.call('POST', '/orders/api/v2/orders', { ...request, paymentCard })).body;
  const payment = (path: string) => `/payments/api/v1/payments/${path}${item.orderId}`;
  // Sends an amount of 1 on purpose: the charge at the end has to be the order's own total,
  // whatever the call says.
  const authorise = () => pieter.call('POST', payment('process/'), { cardSecurityCode: '123', amount: 1 });
  // Authorising before the bank's page has been answered gives 409, and the order stays open for
  // payment.
  expect([item.bypass3DSecure, (await authorise()).status]).toEqual([false, 409]);
  expect((await pieter.newestOrder()).permissions.canRetryPayment).toBe(true);

  await pieter.answersBank((await pieter.call('GET', payment('3d-secure/'))).body, 'approve');
  expect((await pieter.call('GET', payment(''))).body.item.secure3d).toBe('complete');
  // The repeated call succeeds as well, which is why the charges are compared afterwards: there
  // must be just one.
  expect([(await authorise()).body.success, (await authorise()).body.success]).toEqual([true, true]);
  expect(await pieter.charges()).toEqual([{ amount: (await pieter.newestGroup()).totals.totalOwing, for: 'order' }]);
});

// Columns are the tip, the expected status and whether the bank is bypassed. Credit does not cover
// a tip, so 2000 falls to the card, and the missing CVV gives 400 with no item in the answer.
test.each([
  ['without a tip needs no CVV', 0, 200, true],
  ['with a tip needs the CVV', 2000, 400, undefined],
])('in the first payment flow an order that wallet credit covers %s', async (_case, tip, status, bypassesBank) => {
  const thandi = shopper(backend, 7);
  const { request } = await thandi.checksOut({ [RICE]: 1 }, { tip });
  const paymentCard = { cardToken: thandi.card('3220'), cardSecurityCode: '' };
  const answer = await thandi.call('POST', '/orders/api/v2/orders', { ...request, paymentCard });
  expect([answer.status, answer.body.item?.bypass3DSecure]).toEqual([status, bypassesBank]);
});

test('members get a delivery free from R350', async () => {
  const { totals } = (await shopper(backend, 7).checksOut({ [BREAD]: 1, [CHAIR]: 1 })).preOrder;
  // The chair's delivery is free, which saves 6000. The bread at 1899 is below 35000 on its own,
  // so its 3500 stays due: the limit holds for each delivery, not for the basket.
  expect([totals.deliveryDiscountTotal, totals.totalOwing]).toEqual([6000, 1899 + 3500 + CHAIR_PRICE]);
});

describe('an order that is turned down leaves the basket, and takes nothing', () => {
  // What a case changes about an otherwise good order: the basket, the state of the backend,
  // fields of the request, fields of each cart's entry, or the card. Whatever is left out keeps
  // its usual value.
  interface Case {
    basket?: Record<string, number>;
    steer?: [string, object];
    request?: object;
    cartInfo?: object;
    card?: string;
  }
  const serviceOptionId = 'sixty-min-delivery';

  test.each<[string, Case, number, object]>([
    ['no CVV', { card: '3220' }, 400, {}],
    ['no address', { request: { deliveryAddressId: undefined } }, 400, {}],
    ['another’s address', { request: { deliveryAddressId: 'ad0000000000000000000002' } }, 403, {}],
    ['no slot', { cartInfo: { deliverySlot: undefined } }, 400, {}],
    ['a tip below the least', { cartInfo: { driverTipAmount: 50 } }, 400, {}],
    [
      'a slot that has passed',
      { steer: ['clock', { advanceMs: 5 * DAY_MS }] },
      409,
      { message: 'delivery-slot-expired' },
    ],
    ['below the minimum', { steer: ['capacity', { serviceOptionId, minimum: 100 }] }, 200, { success: false }],
    ['no TV licence', { basket: { 'Homely LED Television 43 Inch': 1 } }, 200, { success: false }],
    ['sold out', { steer: ['product', { name: RICE, inStock: false }] }, 200, { errors: [{ code: 'OUT_OF_STOCK' }] }],
  ])('%s', async (_, { basket = { [RICE]: 1 }, steer, card = '6789', cartInfo, ...changes }, status, body) => {
    const naledi = shopper(backend);
    const { request } = await naledi.checksOut(basket);
    // Steered after the checkout, so the basket was still fine when the request was made and goes
    // bad before it is paid.
    if (steer) expect((await backend.steer(...steer)).status).toBe(200);
    const before = await naledi.account();
    // A field given as undefined overwrites the one from the checkout, which is how the case
    // without a slot removes it.
    const cartsInfo = request.cartsInfo.map((each) => ({ ...each, ...cartInfo }));
    expect(await naledi.pays({ ...request, cartsInfo, ...changes.request }, card)).toMatchObject({ status, body });

    const after = await naledi.account();
    // No charge and no additional order group. The carts are compared by id below, so one that was
    // removed or replaced would show.
    expect([after.charges, after.orderGroups.length]).toEqual([[], before.orderGroups.length]);
    expect(after.carts.map(({ id }: { id: string }) => id)).toEqual(before.carts.map(({ id }: { id: string }) => id));
  });
});

test('another customer can neither pay with one’s card nor read or cancel one’s order', async () => {
  const [naledi, liam] = [shopper(backend), shopper(backend, 8)];
  const { orders } = await naledi.hasOrdered({ [RICE]: 1 });
  const { request } = await liam.checksOut({ [RICE]: 1 });
  // The card belongs to the first customer, while the order using it is sent by the second.
  const paymentMethods = { ecentricCardPayment: { token: naledi.card('6789') } };
  const answers = [
    await liam.call('POST', V2_ORDER, { ...request, paymentMethods }),
    await liam.call('GET', `/orders/api/v1/orders/${orders[0]?.id}`),
    await liam.call('POST', `/orders/api/v1/orders/${orders[0]?.id}/cancel`),
  ];
  expect(answers.map(({ status }) => status)).toEqual([403, 403, 403]);
});

test('an order that moves to a dearer store stays the same order and pays the difference, once', async () => {
  const naledi = shopper(backend);
  const placed = await naledi.hasOrdered({ [RICE]: 4 });
  const cartId = placed.orders[0]?.cartId;
  const newDeliveryAddressId = (await naledi.account()).addresses[1].identifier;
  const storeContexts = [{ storeId: '1102', serviceOptionIds: ['sixty-min-delivery'] }];
  // Makes a copy of the ordered cart for the other store and leaves the cart itself as it is. The
  // transfer below then moves the copy's contents into the original cart.
  const dummies = await naledi.call('POST', '/orders/api/v2/carts/update-address?inPlaceEdit=false', {
    storeContexts,
    basket: { cartIds: [cartId] },
  });
  const fromCartIds = [dummies.body.carts[0].item.id];
  const transfer = { fromCartIds, toCartIds: [cartId], newDeliveryAddressId, storeContexts };
  await naledi.call('POST', '/orders/api/v2/carts/transfer-dummies', transfer);

  const move = async () =>
    (await naledi.pays({ cartsInfo: [{ cartId }], deliveryAddressId: newDeliveryAddressId }, '6789')).body;
  // The first call answers with the id of the existing group, and the second is turned down
  // because the move has already been made.
  expect([await move(), await move()]).toMatchObject([{ orderGroupId: placed.id }, { success: false }]);
  expect(await naledi.newestGroup()).toMatchObject({
    id: placed.id,
    address: { name: 'Work' },
    orders: [{ stores: [{ id: '1102' }], orderItems: [{ productId: idOf(RICE), quantity: 4 }] }],
  });
  // Four bags at 4724 instead of 4499 cost 225 more each, 900 in all. The charge is marked as a
  // change, and the first one, for the order itself, is sliced off.
  expect((await naledi.charges()).slice(1)).toEqual([{ amount: 4 * (4724 - 4499), for: 'change' }]);
});
