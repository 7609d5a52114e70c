/*
 * Plays whole orders against a test backend and checks the events, items and money that come out.
 * Some tests let the orders run by themselves through play, others steer them to a status with
 * advance. Each test makes its own shopper, whose collected events show what the app would have
 * been told.
 */
import { distance } from '../../maps/places';
import { orderingServices } from '../../orderingServices';
import { testBackend } from '../../testing';
import { BREAD, CHAIR, idOf, RICE, shopper } from '../testing';

const backend = testBackend(...orderingServices);

const BASMATI = 'Spice Dhow Basmati Rice 1 kg';

/** Lets the orders play, a second at a time, until this many have been delivered. Gives the seconds that it took. */
async function play({ events, wait }: ReturnType<typeof shopper>, deliveries = 1) {
  await backend.steer('pace', { auto: true });
  let seconds = 0;
  // The events pile up over a shopper's whole test, so a second call has to ask for 2 deliveries.
  // If they never come, the loop gives up and returns 601, which fails the limits below.
  while (events.filter(({ code }) => code === 'ORDER.STATUS.delivered').length < deliveries && seconds++ < 600) {
    await wait(1000);
  }
  return seconds;
}

const statusesIn = (events: { code?: string }[]) => events.flatMap(({ code }) => code?.split('ORDER.STATUS.')[1] ?? []);

test('an order plays by itself to the door, with the shop’s backup for one item', async () => {
  const naledi = shopper(backend);
  const { address } = await naledi.hasOrdered({ [BREAD]: 1, [RICE]: 2 });
  // By the pauses in progress.ts it takes about 154 seconds: 40 until picking starts, 32 for
  // picking with the question, 12 until departure, 62 on the road and 8 at the door.
  expect(await play(naledi)).toBeLessThanOrEqual(180);
  expect(statusesIn(naledi.events).join(' ')).toBe(
    'placed accepted in-progress items-missing in-progress shopping-complete driver-assigned departed arrived delivered',
  );

  const kilometres = naledi.events.flatMap(({ currentLocation }) =>
    currentLocation && address.coordinates ? distance(currentLocation, address.coordinates) : [],
  );
  // One position is reported at departure and 30 on the way. closeTo with 0 digits allows half a
  // kilometre either way, with 1 digit 0.05.
  expect([kilometres.length, kilometres[0], kilometres.at(-1)]).toEqual([
    31,
    expect.closeTo(1, 0),
    expect.closeTo(0.03, 1),
  ]);
  // The arrival time is announced once, at position 15 of 30.
  expect(naledi.events.filter(({ eta }) => eta)).toHaveLength(1);

  const [, rice, backup] = (await naledi.newestOrder()).orderItems;
  expect(backup).toMatchObject({
    resolved: 2,
    isAnAutoInjectedReplacement: true,
    replacementInfo: { replacedOrderItemId: rice.id },
  });
  // The rice cost 4499 cents; the credit is the difference for both packs.
  expect(await naledi.credit()).toBe(2 * (4499 - backup.orderItemPrice));
  // The one charge is the order's own payment, since a cheaper backup leads to a refund.
  expect(await naledi.charges()).toHaveLength(1);
  const { totals, financialSummaryPayments, orders } = await naledi.newestGroup();
  const deliveryFee = orders[0].total.deliveryFee;
  expect(totals.productCosts + deliveryFee).toBe(financialSummaryPayments.nonCreditPaymentsTotal);
});

// The last two columns are the further charges and the credit, in cents. The dearer rice costs
// 4999, so 500 more is charged; leaving the rice out gives back its full 4499.
test.each([
  ['a dearer backup is charged', { dontReplace: false, productId: idOf(BASMATI) }, [500], 0],
  ['"no backup" is credited', { dontReplace: true }, [], 4499],
])('the customer’s own choice needs no question: %s', async (_, choice, charged, credit) => {
  const naledi = shopper(backend);
  await naledi.call('POST', `/catalogue/api/v1/products/${idOf(RICE)}/alternatives`, choice);
  await naledi.hasOrdered({ [BREAD]: 1, [RICE]: 1 });
  await play(naledi);
  expect(statusesIn(naledi.events)).not.toContain('items-missing');
  // The first charge is the payment for the order itself, so it is skipped.
  expect((await naledi.charges()).slice(1)).toEqual(charged.map((amount) => ({ amount, for: 'change' })));
  expect(await naledi.credit()).toBe(credit);
});

test('the one-day delivery begins when the other has arrived, and seeded orders stand still', async () => {
  const thandi = shopper(backend, 7);
  await thandi.hasOrdered({ [CHAIR]: 1, [BREAD]: 1 });
  await play(thandi);
  const [playing, seeded] = (await thandi.account()).orderGroups;
  expect(playing.orders).toMatchObject([{ status: { code: 'delivered' } }, { status: { code: 'placed' } }]);
  expect(seeded.orders).toMatchObject([{ status: { code: 'placed' } }, { status: { code: 'placed' } }]);
  // The first delivery is already among the events, so only the time of the second is measured.
  expect(await play(thandi, 2)).toBeLessThanOrEqual(180);
});

test('the picker takes one answer to his question, at the shop’s price', async () => {
  const naledi = shopper(backend);
  await naledi.hasOrdered({ [RICE]: 1 });
  await naledi.advance('items-missing');
  const { id, orderItems } = await naledi.newestOrder();
  // The price of 1 sent along must have no effect; the totals below show the shop's 4999.
  const decision = { accepted: true, original: orderItems[0], replacement: { productId: idOf(BASMATI), price: 1 } };
  const answer = () =>
    naledi.call('POST', `/orders/api/v1/orders/${id}/replace-item-customer-check-response`, decision);
  // The first answer ends the wait, so the same one sent again is a conflict.
  expect([(await answer()).status, (await answer()).status]).toEqual([200, 409]);

  await naledi.advance('shopping-complete');
  expect((await naledi.newestGroup()).totals).toMatchObject({
    productCosts: 4999,
    totalIncreaseAmount: 500,
    increaseProcessed: true,
  });
});

test('steering picks everything, and the delivery is announced until it has been viewed', async () => {
  const naledi = shopper(backend);
  const latest = async () => (await naledi.call('GET', '/orders/api/v1/orders/latest-delivered-order-info')).body.item;
  await naledi.hasOrdered({ [BREAD]: 1, [RICE]: 2 });
  expect(await latest()).toBeUndefined();
  await naledi.advance('delivered');
  // Steering goes from departed straight to arrived, so only the position at departure is
  // reported.
  expect(naledi.events.filter(({ currentLocation }) => currentLocation)).toHaveLength(1);

  const order = await latest();
  // Steered past picking, no item is treated as sold out; packOrder picks them all.
  expect(order.orderItems).toMatchObject([{ resolved: 1 }, { resolved: 2 }]);
  await naledi.call('PUT', `/orders/api/v1/orders/${order.id}/delivered-order-viewed`, {});
  expect(await latest()).toBeUndefined();
});

test('an unpaid order does not move', async () => {
  const naledi = shopper(backend);
  await naledi.hasOrdered({ [RICE]: 1 }, '0002');
  expect((await naledi.advance('accepted')).status).toBe(409);
  const { orderStatuses } = (await naledi.newestOrder()).statuses;
  // The failed payment stands as the current status, and the refused step has not moved the order
  // on.
  expect(orderStatuses[0]).toMatchObject({ code: 'Payment Failed', isCurrent: true });
});
