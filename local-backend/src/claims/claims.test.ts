/*
 * Drives the claim routes through a test back end, from a delivered basket to the credit in the
 * wallet. The tests start from afterDelivery, which delivers four kinds of goods as two orders and
 * returns helpers bound to that customer. They then send claims, move the clock where a time limit
 * matters, and compare the status, the wallet and the stored claims. Amounts are in cents.
 */
import type { Order, OrderGroup, OrderItem } from 'kad-contracts/orders';
import { linesOf } from '../carts/namedLines';
import { MINUTE_MS } from '../core/durations';
import { sumOf } from '../core/sumOf';
import { orderingServices } from '../orderingServices';
import { CHAIR, idOf, RICE, shopper } from '../orders/testing';
import { returnsService } from '../returns/service';
import { testBackend } from '../testing';
import { claimsService } from './service';

const backend = testBackend(...orderingServices, returnsService, claimsService);

const HAKE = 'Blue Heron Hake Fillets 600 g';
const TEAPOT = 'Homely Glass Teapot 1 L';

/** The first customer, with groceries and one-day goods that were delivered some minutes ago. */
async function afterDelivery(minutesAgo = 10) {
  const naledi = shopper(backend);
  // Two packs of hake leave room to claim one and still have one over, which the tests for
  // repeated claims and for too large a quantity rely on.
  const lines = linesOf({ [HAKE]: 2, [RICE]: 1, [CHAIR]: 1, [TEAPOT]: 1 });
  const group: OrderGroup = (await backend.steer('delivered', { mobile: naledi.mobile, lines, minutesAgo })).body;
  // The tests count on this order: the groceries come first and the one-day goods second.
  const [groceries, goods] = group.orders as [Order, Order];
  // Searches both orders, so an id can be sent with the wrong order on purpose. A product that was
  // not in the basket gives undefined.
  const itemId = (name: string) =>
    [groceries, goods].flatMap(({ orderItems = [] }) => orderItems).find((item) => item.productId === idOf(name))?.id;
  const issue = (name: string, quantity = 1, issueId = 'issue-missing') => ({
    issueId,
    orderItemId: itemId(name),
    quantity,
  });
  const claim = (order: Order, ...issues: object[]) =>
    naledi.call('POST', `/orders/api/v1/orders/${order.id}/issues`, { issues });
  const reportMissing = () => naledi.call('POST', `/orders/api/v1/orders/${groceries.id}/delivery-not-received`, {});
  return { ...naledi, groceries, goods, issue, claim, reportMissing };
}

test('an item is credited once, at the price that was paid, with the photos that came ahead', async () => {
  const { groceries, issue, claim, call, credit, account } = await afterDelivery();
  const { orderItemId } = issue(HAKE);
  const photo = { subOrderId: orderItemId, orderItemId, image: 'AAAA', fileType: 'image/jpeg' };
  // The same photo twice in one call counts as two, which is the 2 expected in the stored claim
  // below.
  await call('POST', `/orders/api/v3/orders/${groceries.id}/issues/image-upload`, { issuesImages: [photo, photo] });

  expect((await claim(groceries, issue(HAKE))).body).toEqual({ success: true, item: { totalAmountCredited: 8999 } });
  // One of the two packs is still unclaimed, but an item can be credited in one claim only, so the
  // rest is refused as well.
  expect((await claim(groceries, issue(HAKE))).status).toBe(409);
  expect(await credit()).toBe(8999);
  expect((await account()).claims).toMatchObject([{ kind: 'credit', orderId: groceries.id, amount: 8999, photos: 2 }]);
});

type Shopper = Awaited<ReturnType<typeof afterDelivery>>;

// Each row needs a claim that fails for one reason. In the first, sound rice comes before three
// packs of hake out of two, which shows that an accepted item is not paid when a later one is
// refused. In the second, 1 + 1 is within the two packs bought, so it is the repeat that fails and
// not the quantity.
test.each<[string, (naledi: Shopper) => Promise<{ status: number }>]>([
  ['too large a quantity', ({ claim, groceries, issue }) => claim(groceries, issue(RICE), issue(HAKE, 3))],
  ['an item twice', ({ claim, groceries, issue }) => claim(groceries, issue(HAKE), issue(HAKE))],
  ['an item of another order', ({ claim, goods, issue }) => claim(goods, issue(HAKE))],
  ['an item that must be collected', ({ claim, goods, issue }) => claim(goods, issue(CHAIR))],
  ['a foreign reason', ({ claim, groceries, issue }) => claim(groceries, issue(HAKE, 1, 'return-changed-mind'))],
  ['damage to a sound item', ({ claim, goods, issue }) => claim(goods, issue(CHAIR, 1, 'issue-delivery-fee'))],
  [
    'an item after 48 hours',
    async ({ claim, groceries, issue, wait }) => {
      // The delivery was already ten minutes old, so the claim comes 48 hours and ten minutes
      // after it.
      await wait(48 * 60 * MINUTE_MS);
      return claim(groceries, issue(HAKE));
    },
  ],
  [
    'anything by a customer who is barred',
    async ({ claim, goods, issue, mobile }) => {
      // The claim that follows would be paid to another customer, as the test of the damaged item
      // shows, so the refusal comes from the bar.
      await backend.steer('claims', { mobile, allowed: false });
      return claim(goods, issue(TEAPOT, 1, 'issue-delivery-fee'));
    },
  ],
])('a claim for %s is refused, and pays nothing', async (_case, send) => {
  const naledi = await afterDelivery();
  expect((await send(naledi)).status).toBe(409);
  expect(await naledi.credit()).toBe(0);
  expect((await naledi.newestOrder()).permissions.canRequestCreditNote).toBe(false);
});

test('nobody claims for, or looks into, the order of another customer', async () => {
  const { groceries, issue } = await afterDelivery();
  const { call } = shopper(backend, 2);
  // The ids are real ones of the first customer, so the 403 comes from who is asking and not from
  // an unknown order.
  const responses = [
    await call('POST', `/orders/api/v1/orders/${groceries.id}/issues`, { issues: [issue(HAKE)] }),
    await call('POST', `/orders/api/v1/orders/${groceries.id}/delivery-not-received`, {}),
    await call('POST', '/orders/api/v3/orders/order-groups-info', { orderIds: [groceries.id] }),
  ];
  expect(responses.map(({ status }) => status)).toEqual([403, 403, 403]);
});

// Ten days is past the claim window but well within the 90 days that a damaged item has.
test('a damaged item pays R35 once, also after the claim window', async () => {
  const { goods, issue, claim, credit } = await afterDelivery(10 * 24 * 60);
  const damage = issue(TEAPOT, 1, 'issue-delivery-fee');
  expect((await claim(goods, damage)).body.success).toBe(true);
  // The repeat gets an ordinary answer with success false, unlike the refusals with 409 elsewhere.
  expect((await claim(goods, damage)).body).toEqual({ success: false });
  expect(await credit()).toBe(3500);
});

test('a missing delivery is reported once, and credited as its claim lists it after a minute', async () => {
  const { groceries, reportMissing, claim, issue, credit, wait, newestOrder } = await afterDelivery();
  const order = backend.shop.state.orders.groups[0]?.orders[0];
  // Changes the stored order directly, after the groceries were answered. Their total therefore
  // still includes the 5000 that the promo code now covers.
  Object.assign(order ?? {}, { promoCodeValue: 5000, driverTip: { amount: 2000, refundedAmount: 0 } });
  await backend.steer('pace', { auto: true });
  expect((await reportMissing()).body).toEqual({ success: true, items: { dnrOrderTimerMinutes: 30 } });
  expect([(await reportMissing()).status, (await claim(groceries, issue(HAKE))).status]).toEqual([409, 409]);
  // A report pays nothing yet. The credit follows when the scheduled search ends, a minute later.
  expect(await credit()).toBe(0);

  await wait(MINUTE_MS);
  const { status, orderItems, orderDelivery } = await newestOrder();
  expect(status.code).toBe('delivery-missing');
  const refunds = sumOf(orderItems as OrderItem[], ({ refundInfo }) => refundInfo?.refundAmount ?? 0);
  // The total from before the promo code plus the tip of 2000: the value of the code is made good,
  // so it does not lower the credit.
  expect(await credit()).toBe((groceries.total?.totalOwing ?? 0) + 2000);
  // The first item's refund absorbs the tip and the promo value, so the refunds and the delivery
  // fee add up to the exact credit.
  expect(await credit()).toBe(refunds + orderDelivery.DeliveryFee);
});

// The limit is 60 minutes, so 61 is just too late. The second delivery is recent enough, but its
// rice has been credited.
test('no delivery is missing after its hour, or once an item of it was credited', async () => {
  expect((await (await afterDelivery(61)).reportMissing()).status).toBe(409);
  const { groceries, issue, claim, reportMissing } = await afterDelivery();
  await claim(groceries, issue(RICE));
  expect((await reportMissing()).status).toBe(409);
});
