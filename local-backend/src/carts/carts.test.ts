/*
 * Drives the cart routes through a test backend and checks prices, deals, refusals, dummy carts,
 * merging, ownership, delays and the basket's side routes. Most tests fill the carts with `fill`,
 * call a route as a numbered customer, and then read the answer or the carts that `held` fetches.
 * The carts come in a fixed order, the sixty-minute one first and the one-day one second, and many
 * checks rely on that. Amounts are cents, except the minimum in a slot, which is in rands.
 */
import type { CartsResponse } from 'kad-contracts/orders';
import { productNamed } from '../catalogue/products';
import { storesWithIds } from '../catalogue/stores';
import { seededCustomer } from '../customer/customer';
import { orderingServices } from '../orderingServices';
import { testBackend } from '../testing';
import { ownCart } from './cart';
import { linesOf } from './namedLines';

/**
 * One backend serves all tests, yet each counts on a fresh start: the refused lines below expect
 * an empty cart although the test before them puts milk in it.
 */
const backend = testBackend(...orderingServices);
/**
 * The number of customer 1, for whom `call` asks by default, so that `fill` and `call` reach the
 * same carts.
 */
const mobile = '+27820000001';

const MILK = 'Mooi Meadow Full Cream Fresh Milk 2 L';
const CHAIR = 'Homely Camping Chair';
const TELEVISION = 'Homely LED Television 43 Inch';
/**
 * The two addresses share store 2101 and differ in the other one, so a move between them changes
 * the store of the sixty-minute cart.
 */
const GARDENS = storesWithIds(['1101', '2101']);
const CLAREMONT = storesWithIds(['1102', '2101']);

const lineOf = (name: string, quantity = 2) => ({ id: name, productId: productNamed(name).id, quantity });
const milk = lineOf(MILK);
const steak = lineOf('Oak & Ember Rump Steak Per Kg');

const call = (path: string, body: object, customer = 1) =>
  backend.call('POST', `/orders/api/${path}`, { headers: backend.asCustomer(customer), body });

/**
 * `cart` is spread last, so that a test can add an id to the cart that is sent.
 */
const update = (lineItems: object[], cart = {}) =>
  call('v3/carts/update', {
    carts: [{ serviceOptionId: 'sixty-min-delivery', lineItems, ...cart }],
    storeContexts: GARDENS,
  });

/**
 * Fills the baskets by a steering call instead of the app's own update. `ids` and `lines` run
 * through the carts in order, so a line of the first cart comes before those of the second.
 */
async function fill(lines: Record<string, number>, customerMobile = mobile) {
  const body = { mobile: customerMobile, lines: linesOf(lines) };
  const response: CartsResponse = (await backend.steer('basket', body)).body;
  return {
    ...response,
    ids: idsOf(response),
    lines: response.carts?.flatMap(({ item }) => item.lineItems ?? []) ?? [],
  };
}

const idsOf = ({ carts = [] }: CartsResponse) => carts.map(({ item }) => item.id);
const held = async () => (await backend.account()).carts;

test('prices are the shop’s own', async () => {
  // The price, factor and store sent along must all be ignored. Two at 3699 make 7398, less 400 is
  // 6998; store 1102 would have charged 3884 each.
  const { item } = (await update([{ ...milk, price: 1, priceFactor: 100, storeId: '1102' }])).body.carts[0];
  expect(item.lineItems[0].price).toBe(3699);
  expect(item.lineItemTotals).toEqual({ productTotal: 7398, discountTotal: 400, cartTotalAfterDiscounts: 6998 });
});

// 400 stands for a line that is wrong in itself, 498 for one that the shop cannot supply as asked:
// one jar of the honey goes into a cart in the merge test, but three are refused here, and the
// chair is refused in a sixty-minute cart.
test.each([
  [400, 'quantity', { ...steak, quantity: 0.37 }],
  [400, 'selectedWeightRange', { ...steak, selectedWeightRange: { minimumValue: 1, maximumValue: 1 } }],
  [400, 'productId', { ...steak, productId: 'unknown' }],
  [498, 'Coconut', lineOf('Little Acre Coconut Each')],
  [498, 'Honey', lineOf('Vygie Valley Raw Comb Honey 250 g', 3)],
  [498, 'Chair', lineOf(CHAIR)],
])('a wrong line is refused with %i (%s), and so is the good line before it', async (status, word, line) => {
  expect(await update([milk, line])).toMatchObject({ status, body: { exception: expect.stringContaining(word) } });
  // An update is all or nothing: the milk comes first and is fine, yet it must not be kept.
  expect((await held())[0].lineItems).toEqual([]);
});

test('a line that has sold out counts for nothing, and can be lowered but not raised', async () => {
  await fill({ [MILK]: 3 });
  await backend.steer('product', { name: MILK, inStock: false });
  // Three are in the cart when the stock runs out, so four is a raise and is refused, while two is
  // accepted. The line stays visible but adds nothing to the totals.
  expect((await update([lineOf(MILK, 4)])).status).toBe(498);
  expect((await update([milk])).body.carts[0].item).toMatchObject({
    lineItems: [{ quantity: 2, status: 'out-of-stock', isStockAvailable: false }],
    lineItemTotals: { productTotal: 0, discountTotal: 0 },
  });
});

test('two products of one deal make a pair, and the odd item misses it', async () => {
  // The pair costs 2499 + 2299 = 4798, so the deal takes off 798. It is shared by price, 416 and
  // 382, which add up to 798 exactly. The second macaroni has no partner, so its line both
  // triggers the deal and misses it.
  const { lines } = await fill({ 'Casa Lenzi Penne Rigate 500 g': 1, 'Casa Lenzi Macaroni 500 g': 2 });
  // R24.99 and R22.99 for R40.
  expect(lines).toMatchObject([
    { triggeredDiscounts: [{ discountAmount: 416 }], missedDiscounts: [] },
    { triggeredDiscounts: [{ discountAmount: 382 }], missedDiscounts: [{ id: lines[0]?.triggeredDiscounts?.[0]?.id }] },
  ]);
});

// Each second case adds one item to the case before it and so passes the next threshold. The
// discount is in cents: 4000 is R40.
test.each([
  [{ 'Homely Washing Powder 2 kg': 6 }, 0],
  [{ 'Homely Washing Powder 2 kg': 6, 'Homely Thick Bleach 750 ml': 1 }, 4000],
  [{ 'Homely Washing Powder 2 kg': 13 }, 4000],
  [{ 'Homely Washing Powder 2 kg': 13, 'Highveld Mill White Bread 700 g': 1 }, 9000],
])('the deals on what is spent take off, to the cent: %j, %i', async (lines, discountTotal) => {
  expect((await fill(lines)).carts?.[0]?.item.lineItemTotals).toMatchObject({ discountTotal });
});

test('dummy carts show the new prices and change nothing until they are transferred', async () => {
  const { ids } = await fill({ [MILK]: 1, [CHAIR]: 1 });
  // The empty id stands for a cart that the app doesn't know yet, and must be skipped instead of
  // answered with 404.
  const dummies = (
    await call('v2/carts/update-address', { basket: { cartIds: [...ids, ''] }, storeContexts: CLAREMONT })
  ).body;
  expect(dummies.carts[0].item.lineItems).toMatchObject([{ price: 3884 }]);
  // The real cart still has the price of its own store while the dummy already shows that of the
  // new one.
  expect((await held())[0].lineItems).toMatchObject([{ price: 3699 }]);

  // The targets are given in reverse, so the lines must find the right cart by something other
  // than their position in the list.
  await call('v2/carts/transfer-dummies', { fromCartIds: idsOf(dummies), toCartIds: ids.toReversed() });
  expect(await held()).toMatchObject([
    { id: ids[0], lineItems: [{ price: 3884 }], slot: { minimumOrderValue: 150 } },
    { id: ids[1], lineItems: [{ productId: productNamed(CHAIR).id }] },
  ]);
});

test('a merge answers both ids, and is refused while the van cannot bring everything', async () => {
  const { ids } = await fill({ [MILK]: 1, 'Vygie Valley Raw Comb Honey 250 g': 1, [CHAIR]: 1 });
  const merge = () => call('v2/carts/merge', { basket: { cartIds: ids }, storeContexts: GARDENS });
  expect((await merge()).status).toBe(409);
  // A quantity of 0 takes the line out. The honey was what kept the carts apart, so the same merge
  // now succeeds.
  await update([lineOf('Vygie Valley Raw Comb Honey 250 g', 0)]);
  // The emptied cart keeps its id and is answered too. The milk joins the chair and changes to
  // store 2101.
  expect((await merge()).body.carts).toMatchObject([
    { item: { id: ids[0], lineItems: [] } },
    { item: { id: ids[1], lineItems: [{}, { productId: milk.productId, storeId: '2101' }] } },
  ]);
});

test('an ordered cart answers 499, and an empty id means the cart that took its place', async () => {
  const [id = ''] = (await fill({ [MILK]: 1 })).ids;
  const { shop } = backend;
  // `ownCart` returns the stored cart itself, so this assignment marks it as ordered without going
  // through a checkout.
  ownCart(shop, seededCustomer(shop, 1), id).order = { id: 'order', role: 'placed', paidForProducts: 3499 };
  expect((await update([milk], { id })).status).toBe(499);
  // A placed cart is no longer open, so the empty id leads to a newly made cart with another id.
  expect(idsOf((await update([milk], { id: '' })).body)).not.toContain(id);
});

test('no route shows or changes another customer’s cart', async () => {
  const { ids: cartIds } = await fill({ [MILK]: 1, [CHAIR]: 1 });
  const [id] = cartIds;
  // The bodies must stay valid, since a 400 would hide whether ownership is checked at all. The
  // transfer sends no source carts, so its refusal has to come from the targets.
  const calls = {
    'v2/carts/user': { targetCart: id },
    'v4/carts/update': { carts: [{ id, serviceOptionId: 'sixty-min-delivery', lineItems: [milk] }] },
    [`v1/carts/${id}/update-promotions`]: {},
    'v2/carts/merge': { basket: { cartIds } },
    'v4/carts/update-address': { cartIds },
    'v2/carts/transfer-dummies': { fromCartIds: [], toCartIds: cartIds },
    [`v3/carts/have-you-forgotten?ids=${id}&page=0&size=30`]: {},
    'v4/carts/review-backups': { cartIds },
    'v1/tvlicence/verify': { cartId: id, productCode: 1, accountNumber: 1 },
  };
  for (const [path, body] of Object.entries(calls)) {
    // Customer 8 asks for customer 1's carts. The path is compared along with the status, so that
    // a failure names the route.
    expect([path, (await call(path, { ...body, storeContexts: GARDENS }, 8)).status]).toEqual([path, 403]);
  }
});

test('the liquor store delays the groceries, and a full delivery cannot be checked out', async () => {
  const lines = { [MILK]: 1, 'Stone Weir Chenin Blanc 750 ml': 1 };
  // Only the wine may be marked as late. The milk, which would come sooner without it, must not
  // be.
  expect(await fill(lines, '+27820000002')).toMatchObject({
    allowCheckout: true,
    deliveryDelayed: true,
    warning: { message: expect.stringMatching(/\*\*.+\*\*/) },
    lines: [expect.not.objectContaining({ deliveryDelayed: true }), { deliveryDelayed: true }],
  });
  await backend.steer('capacity', { serviceOptionId: 'sixty-min-delivery', full: true });
  // A refusal goes before a delay: the same mixed basket is no longer reported as delayed once
  // nothing can be booked.
  expect(await fill(lines)).toMatchObject({ allowCheckout: false, deliveryDelayed: false });
});

test('the warning about two delayed deliveries names both slots', async () => {
  for (const serviceOptionId of ['sixty-min-delivery', 'one-day-delivery']) {
    // Both ways of delivery are delayed, because the message that names two slots needs two
    // delayed carts.
    await backend.steer('capacity', { serviceOptionId, delayMinutes: 90 });
  }
  const { carts = [], warning } = await fill({ [MILK]: 1, [CHAIR]: 1 });
  expect(warning?.message).toContain(carts.map(({ item }) => item.slot?.displayName).join(' and '));
});

test('the television needs a licence whose number does not end in 0000', async () => {
  // The television goes by one-day delivery, so its cart is the second.
  const [, cartId] = (await fill({ [TELEVISION]: 1 })).ids;
  const verify = (customerId: string) => call('v1/tvlicence/verify', { cartId, productCode: 7, customerId });
  expect((await verify('8804120000')).body.error).toEqual({ errorCode: 'TV104', errorMessage: expect.any(String) });
  // The refused number must leave the cart unverified, which is what the accepted one changes
  // below.
  expect((await held())[1]).toMatchObject({ tvLicenceRequired: true, tvLicenceVerified: false });
  await verify('8804120001');
  expect((await held())[1].tvLicenceVerified).toBe(true);
});

test('the review parts products by their backups, and recommendations leave the basket out', async () => {
  const coffee = 'Kettle & Clove Ground Coffee 250 g';
  const { ids } = await fill({ [MILK]: 1, [coffee]: 1, [CHAIR]: 1 }, '+27820000007');
  // The three products cover the three outcomes: a backup was chosen, replacement was declined,
  // and nothing was chosen. Declining counts as having a backup, with `backup` null.
  expect((await call('v4/carts/review-backups', { cartIds: ids }, 7)).body).toMatchObject({
    productsWithBackup: [
      { product: { name: MILK }, backup: { name: 'Mooi Meadow Low Fat Fresh Milk 2 L' }, doNotReplace: false },
      { product: { name: coffee }, backup: null, doNotReplace: true },
    ],
    productsWithoutBackup: [{ product: { name: CHAIR } }],
  });

  const forgotten = async (cartIds: string[]) => {
    // The array is joined with commas in the address, and an empty one leaves `ids` empty.
    const { body } = await call(
      `v3/carts/have-you-forgotten?ids=${cartIds}&page=0&size=30`,
      { storeContexts: GARDENS },
      7,
    );
    return body.items.map(({ name }: { name: string }) => name);
  };
  // The first call shows that the milk is recommended when no cart is named; without it, the
  // second check could pass for the wrong reason.
  expect(await forgotten([])).toContain(MILK);
  expect(await forgotten(ids)).not.toContain(MILK);
});
