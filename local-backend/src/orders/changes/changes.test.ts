/*
 * Plays a customer who changes, cancels, tips and reschedules orders after placing them, by
 * calling the routes of a test backend. Each test orders first, moves the backend's clock on with
 * wait or the order with advance, and then compares events, charges, wallet credit and the newest
 * order. Amounts are in cents, and the first charge in the list is the one for the order itself,
 * which is why several tests slice it off.
 */
import { HOUR_MS, MINUTE_MS } from '../../core/durations';
import { orderingServices } from '../../orderingServices';
import { testBackend } from '../../testing';
import { BREAD, CHAIR, CHAIR_PRICE, idOf, RICE, shopper } from '../testing';

const backend = testBackend(...orderingServices);

const orderPath = (id: string | undefined, rest: string) => `/orders/api/v1/orders/${id}/${rest}`;

describe('changing the products', () => {
  /** Two bags of rice were ordered and paid; the copy of the cart now holds this many. */
  async function changeRiceTo(quantity: number) {
    const naledi = shopper(backend);
    // Sets the starting point that the expectations count from: one order with two bags, charged
    // once.
    const group = await naledi.hasOrdered({ [RICE]: 2 });
    // By then the first free slot is another one than the order's.
    await naledi.wait(3 * HOUR_MS);
    const amend = (step: string) => `/orders/api/v1/order-groups/${group.id}/amend/${step}`;
    const { dummyCartIds } = (await naledi.call('GET', amend('initiate'))).body;
    const lineItems = [{ id: 'rice', productId: idOf(RICE), quantity }];
    const update = await naledi.call('POST', '/orders/api/v3/carts/update', {
      carts: [{ id: dummyCartIds[0], serviceOptionId: 'sixty-min-delivery', lineItems }],
    });
    // The copy must show the slot that was booked, not the first one free three hours later.
    expect(update.body.carts[0].item.slot.startTime).toBe(group.orders[0]?.slot?.startTime);
    const checkOut = async (digits: string, securityCode = '') => {
      const answer = await naledi.call('POST', amend('checkout'), {
        card: { token: naledi.card(digits), securityCode },
      });
      // The result of the payment arrives after the answer to the call, so the clock has to move
      // before events and charges are compared.
      await naledi.wait(1000);
      return answer;
    };
    return { naledi, group, amend, dummyCartIds, checkOut, shown: update.body.rollingDifference };
  }

  // Columns are the wanted bags, the card's digits, the expected event, the bags in the order
  // afterwards, the charges for the change and the wallet credit. One bag more charges 4499, one
  // fewer credits 4499, and an equal number does neither yet still completes. The declined card in
  // the last row leaves the order at two.
  test.each([
    [3, '6789', { paymentSuccessful: true, walletCredited: false }, 3, [4499], 0],
    [1, '6789', { paymentSuccessful: true, walletCredited: true }, 1, [], 4499],
    [2, '6789', { paymentSuccessful: true, walletCredited: false }, 2, [], 0],
    [3, '0002', { paymentSuccessful: false, walletCredited: false }, 2, [], 0],
  ])('to %i, paid with %s', async (wanted, card, result, quantity, charged, credit) => {
    const { naledi, checkOut, shown } = await changeRiceTo(wanted);
    // The shown difference is signed: three bags give 4499, two give 0 and one gives -4499.
    expect(shown).toBe((wanted - 2) * 4499);
    await checkOut(card);
    expect(naledi.events.at(-1)).toMatchObject({ code: 'ORDER.AMENDMENT_PAYMENT_RESULT', ...result });
    // The first checkout ended the hold whatever its result, so a second finds nothing being
    // changed.
    expect((await checkOut(card)).status).toBe(409);

    expect(await naledi.newestOrder()).toMatchObject({ status: { code: 'placed' }, orderItems: [{ quantity }] });
    expect((await naledi.charges()).slice(1)).toEqual(charged.map((amount) => ({ amount, for: 'change' })));
    expect(await naledi.credit()).toBe(credit);
  });

  // The order of calls is the point: the bank's page is opened first, the hold is cancelled next,
  // and only then does the approval come in.
  test('a change that was discarded on the bank’s page can no longer be paid', async () => {
    const { naledi, group, amend, checkOut } = await changeRiceTo(3);
    expect((await checkOut('3220', '123')).body).toEqual({ requires3DS: true });
    const payment = (path: string) => `/payments/api/v1/payments/${path}/${group.orders[0]?.id}`;
    const page = (await naledi.call('GET', payment('3d-secure'))).body;
    await naledi.call('GET', amend('cancel'));
    await naledi.answersBank(page, 'approve');
    await naledi.call('POST', payment('process'), {});
    // The one charge left is that of the original order.
    expect(await naledi.charges()).toHaveLength(1);
    expect((await naledi.newestOrder()).orderItems[0].quantity).toBe(2);
  });

  // Runs with the automatic pace switched on, so an order that was not held would move on during
  // these 29 minutes.
  test('the hold stops the order’s clock, ends after 30 minutes, and is refused once picking has begun', async () => {
    const { naledi, amend, dummyCartIds } = await changeRiceTo(3);
    await backend.steer('pace', { auto: true });
    await naledi.wait(29 * MINUTE_MS);
    expect((await naledi.newestOrder()).status.code).toBe('amend');
    // Asking again while the hold lasts must return the same copies.
    expect((await naledi.call('GET', amend('initiate'))).body).toEqual({ dummyCartIds });

    // Completes the 30 minutes, at which the job releases the order with its two bags and its
    // former status.
    await naledi.wait(MINUTE_MS);
    expect(await naledi.newestOrder()).toMatchObject({ status: { code: 'placed' }, orderItems: [{ quantity: 2 }] });
    await naledi.advance('in-progress');
    expect((await naledi.call('GET', amend('initiate'))).status).toBe(409);
  });
});

// Bread and chair come as two deliveries in one group, so one can be cancelled while the other is
// already being picked.
test('a cancelled delivery is credited once with its tip; one that is being picked stays', async () => {
  const naledi = shopper(backend);
  await naledi.pays((await naledi.checksOut({ [BREAD]: 1, [CHAIR]: 1 }, { tip: 1000 })).request, '6789');
  const [groceries, chair] = (await naledi.newestGroup()).orders;
  await naledi.advance('in-progress');
  const cancel = async (id: string) => (await naledi.call('POST', orderPath(id, 'cancel'))).body.success;
  // The groceries are refused because picking has begun, the chair is cancelled, and its second
  // cancellation is refused, so it can't be credited twice.
  expect([await cancel(groceries.id), await cancel(chair.id), await cancel(chair.id)]).toEqual([false, true, false]);
  // The chair's price, its delivery fee of 6000 and its own tip of 1000. The tip for the groceries
  // is not returned.
  expect(await naledi.credit()).toBe(CHAIR_PRICE + 6000 + 1000);
});

describe('tips', () => {
  // Both tip routes have to give the same charges and credit, although the first settles within
  // the call and the second through a payment that ends later.
  test.each([
    ['first', (id?: string) => orderPath(id, 'tip')],
    ['second', (id?: string) => `/payments/api/v2/payments/tip/${id}`],
  ])('the %s flow settles differences, until two hours after the delivery', async (_, pathOf) => {
    const naledi = shopper(backend);
    const { orders } = await naledi.hasOrdered({ [RICE]: 1 });
    const tip = async (amount: number) => {
      await naledi.call('POST', pathOf(orders[0]?.id), { amount, paymentCard: { cardToken: '' } });
      await naledi.wait(1000);
    };
    await naledi.advance('delivered');
    // From 0 to 2000 charges 2000, the same tip again charges nothing, 5000 charges the missing
    // 3000, and 1000 returns 4000 to the wallet.
    for (const amount of [2000, 2000, 5000, 1000]) await tip(amount);
    await naledi.wait(2 * HOUR_MS);
    // Comes two hours after the delivery, when the tip can no longer be changed, so the 9000 shows
    // up in none of the figures below.
    await tip(9000);

    expect((await naledi.charges()).slice(1)).toEqual([2000, 3000].map((amount) => ({ amount, for: 'tip' })));
    expect((await naledi.newestOrder()).driverTip).toEqual({ amount: 1000, refundedAmount: 4000 });
    expect(await naledi.credit()).toBe(4000);
  });

  // Ordered with a card that leads to the bank's page, because the second tip route charges the
  // card that paid the order.
  test('a tip that is declined on the bank’s page stays as it was', async () => {
    const naledi = shopper(backend);
    const { orders } = await naledi.hasOrdered({ [RICE]: 1 }, '3220');
    await naledi.call('POST', `/payments/api/v2/payments/tip/${orders[0]?.id}`, { amount: 2000 });
    await naledi.wait(1000);
    await naledi.answersBank(await naledi.challengePage(), 'decline');
    // The challenge is announced before the failure, and the declined tip stays at 0 with a
    // message that explains why.
    expect(naledi.events.slice(-2)).toMatchObject([
      { status: 'challenged' },
      { code: 'payment.tip', status: 'failed' },
    ]);
    expect((await naledi.newestOrder()).driverTip).toMatchObject({
      amount: 0,
      paymentFailureMessage: expect.any(String),
    });
    expect(await naledi.charges()).toHaveLength(1);
  });
});

test('slot, note and number are kept; the slot only until picking begins', async () => {
  const naledi = shopper(backend);
  const group = await naledi.hasOrdered({ [RICE]: 1 });
  const id = group.orders[0]?.id;
  // Takes the last slot on offer, so that it differs from the one the order was placed with.
  const slot = (await naledi.call('GET', orderPath(id, 'delivery-slots'))).body.deliverySlots.slots.at(-1);
  await naledi.call('PUT', orderPath(id, 'delivery-slots'), { slot });
  await naledi.call('PUT', orderPath(id, 'delivery-instruction'), { message: 'Mind the dog' });
  await naledi.call('POST', `/orders/api/v1/order-groups/${group.id}/update-contact`, {
    contactNumber: '+27831234567',
  });
  expect(await naledi.newestGroup()).toMatchObject({
    contactDetails: { phoneNumber: '+27831234567' },
    orders: [
      { deliveryTime: slot.end, orderDelivery: { deliveryInstructions: [{ orderDeliveryMessage: 'Mind the dog' }] } },
    ],
  });

  // The slot that was accepted above is refused once picking has begun, so the 409 comes from the
  // order's status and not from the slot.
  await naledi.advance('in-progress');
  expect((await naledi.call('PUT', orderPath(id, 'delivery-slots'), { slot })).status).toBe(409);
});
