/*
 * Tests returns from the customer's side, by calling the routes of a test backend that runs the
 * ordering services and the returns service. Most tests start with delivery, which steers a
 * delivered order into being and hands back helpers tied to that customer and order. The tests
 * then book, cancel or advance a return and check the answers, the account and the events. Two
 * tests compare prices with the order itself instead, and one sets two customers against each
 * other.
 */
import type { OrderGroupSummary } from 'kad-contracts/placedOrders';
import type { Eligibility, ReturnableItem, ReturnOrderGroupDetails } from 'kad-contracts/returns';
import { linesOf } from '../carts/namedLines';
import { DAY_MS, MINUTE_MS } from '../core/durations';
import { storeDay } from '../core/storeTime';
import { orderingServices } from '../orderingServices';
import { CHAIR, CHAIR_PRICE, RICE, shopper } from '../orders/testing';
import { testBackend } from '../testing';
import { returnsService } from './service';

const backend = testBackend(...orderingServices, returnsService);

const RETURNS = '/returns/api/v1/returns';
const BUCKET = 'Homely Bucket 10 L';
const WINE = 'Stone Weir Chenin Blanc 750 ml';
const LOTION = 'Clear Day Body Lotion 400 ml';
/**
 * A store context that offers collection. The eligibilities and book helpers use it unless a test
 * passes something else.
 */
const WITH_COLLECTION = [{ storeId: '2101', serviceOptionIds: ['one-day-collection'] }];

/**
 * Delivers five products that between them cover collection, credit, store and non-returnable.
 * minutesAgo sets the age of the delivery, which the tests for late returns depend on.
 */
async function delivery(minutesAgo = 10) {
  const customer = shopper(backend);
  const lines = linesOf({ [CHAIR]: 2, [BUCKET]: 1, [RICE]: 1, [WINE]: 1, [LOTION]: 1 });
  const group = (await backend.steer('delivered', { mobile: customer.mobile, lines, minutesAgo })).body;

  // An answer without orders becomes an empty list, so a failing call shows up as a failed
  // comparison and not as a TypeError.
  async function eligibilities(storeContexts: object[] = WITH_COLLECTION): Promise<Eligibility[]> {
    const answer = await customer.call('POST', `/orders/api/v1/returns/order-group/${group.id}`, { storeContexts });
    return (answer.body as ReturnOrderGroupDetails).orders?.flatMap((order) => order.eligibilities ?? []) ?? [];
  }
  // Reads afresh on each call, so a test sees the effect of a booking or a cancellation. An
  // unknown name gives an empty object, whose selectable and orderItemId are undefined.
  const item = async (name: string): Promise<Partial<ReturnableItem>> =>
    (await eligibilities()).flatMap(({ orderItems }) => orderItems).find((each) => each.name === name) ?? {};

  // Books one chair for tomorrow from 10 to 11 unless told otherwise. Values in line replace
  // fields of the returned item, and the remaining fields replace those of the request, so a test
  // names only what differs. Both are spread last for that reason.
  async function book({ name = CHAIR, line = {}, hour = 10, ...fields }: Booking = {}) {
    // The hour is not padded, so it needs two digits: 10 gives T10:00:00, while 9 would give
    // T9:00:00, which is not a valid ISO time.
    const at = (time: number) => `${storeDay(backend.shop, 1)}T${time}:00:00+02:00`;
    const { orderItemId } = await item(name);
    return customer.call('POST', `${RETURNS}/submit`, {
      orderGroupId: group.id,
      storeContexts: WITH_COLLECTION,
      collectionNote: '',
      mobile: customer.mobile,
      returnItems: [
        { orderItemId, quantity: 1, returnReasonId: 'return-changed-mind', images: [], additionalNotes: '', ...line },
      ],
      collectionSlot: { start: at(hour), end: at(hour + 1) },
      addressId: group.address.identifier,
      contactId: customer.identifier,
      refundType: 'wallet',
      ...fields,
    });
  }
  const advance = (to: string) => backend.steer('advance', { mobile: customer.mobile, what: 'return', to });
  return { ...customer, eligibilities, item, book, advance };
}

/**
 * The index signature lets a test override a request field that has no name here, such as
 * contactId or storeContexts.
 */
interface Booking {
  name?: string;
  line?: object;
  hour?: number;
  [field: string]: unknown;
}

test('products are sorted by what can be done with them, and nothing is collected outside the area', async () => {
  const { eligibilities, book } = await delivery();
  // Reduces each section to its copy followed by its product names. A question mark after a name
  // means that the product can be selected.
  const sorted = async (contexts?: object[]) =>
    (await eligibilities(contexts)).map(({ eligibilityCopy, orderItems }) => [
      eligibilityCopy,
      ...orderItems.map(({ name, selectable }) => `${name}${selectable ? '?' : ''}`),
    ]);
  expect(await sorted()).toEqual([
    ['Eligible for a return collection', `${CHAIR}?`, `${BUCKET}?`],
    ['Eligible for a credit request', `${RICE}?`],
    ['Products to be returned to store', WINE],
    ['Non-returnable products', LOTION],
  ]);
  // This store context lists no collection option, so the chair and the bucket fall back to being
  // returned to the store, without a question mark.
  expect((await sorted([{ storeId: '1105' }]))[0]).toEqual(['Products to be returned to store', CHAIR, BUCKET]);
  await book();
  // The settled section comes second, although it is the last kind, because sections are listed
  // per order and the chair and the bucket are in a different order from the rice.
  expect(await sorted()).toEqual([
    ['Eligible for a return collection', `${BUCKET}?`],
    ['Already returned or credited', CHAIR],
    ['Eligible for a credit request', `${RICE}?`],
    ['Products to be returned to store', WINE],
    ['Non-returnable products', LOTION],
  ]);
});

// Each row holds a part of the expected message, what to change in the default booking, and the
// age of the delivery in days. The two 'too late' rows test different limits: missing parts are
// refused after 8 days, a change of mind after 31.
test.each<[string, Booking, number?]>([
  ['below the minimum', { name: BUCKET }],
  ['cannot be collected', { name: RICE }],
  ['Only 2', { line: { quantity: 3 } }],
  ['not delivered with this order', { line: { orderItemId: 'other' } }],
  ['another reason', { line: { returnReasonId: 'issue-missing' } }],
  ['add a photo', { line: { returnReasonId: 'return-damaged' } }],
  ['too late', { line: { returnReasonId: 'return-parts-missing' } }, 8],
  ['too late', {}, 31],
  ['no longer available', { hour: 17 }],
  ['do not collect', { storeContexts: [] }],
])('a return is declined with "%s"', async (message, booking, daysAgo = 0) => {
  // delivery counts in minutes, so 8 days become 11,520. Rows without an age use 0 here, not the
  // default of 10 minutes.
  const { book, account } = await delivery((daysAgo * DAY_MS) / MINUTE_MS);
  expect((await book(booking)).body).toEqual({ success: false, error: { message: expect.stringContaining(message) } });
  // A declined booking must not leave a return behind in the account.
  expect((await account()).returns).toEqual([]);
});

test('an order costs the same to the cent here and in My Orders', async () => {
  const customer = shopper(backend);
  // Three units of one product, because a rounded unit price times three can differ from the price
  // of the line: 100 split by three gives 33 each and only 99 together.
  const lines = linesOf({ 'Vygie Valley Strawberries 250 g': 3 });
  const group = (await backend.steer('delivered', { mobile: customer.mobile, lines })).body;
  const { orderGroups } = (await customer.call('GET', '/orders/api/v1/returns/order-groups')).body;
  expect(orderGroups[0]).toMatchObject({ orderGroupId: group.id, totalPrice: group.totals.productCosts });
});

test('an order with a cheaper backup costs the same here and in My Orders', async () => {
  const { call } = shopper(backend, 7);
  const { inactiveOrderGroupSummaries } = (await call('GET', '/orders/api/v2/orders/history')).body;
  // Needs the seeded history of customer 7 to hold this reference. If it goes, find gives
  // undefined and the destructuring throws before anything is compared.
  const { totals } = inactiveOrderGroupSummaries.find(({ reference }: OrderGroupSummary) => reference === '48210378');
  const { orderGroups } = (await call('GET', '/orders/api/v1/returns/order-groups')).body;
  expect(orderGroups).toContainEqual(
    expect.objectContaining({ orderGroupReference: '48210378', totalPrice: totals.productCosts }),
  );
});

test('another customer’s id, address and return are refused', async () => {
  const { book, call } = await delivery();
  // Customer 7 already has an address and returns, so there are real ids to try.
  const other = shopper(backend, 7);
  const { addresses, returns } = await other.account();
  const returnId = returns[0].id;
  // The first two calls mix another customer's contact or address into a booking of the caller's
  // own order. The other four name another customer's return, both to read it and to change it.
  const answers = [
    await book({ contactId: other.identifier }),
    await book({ addressId: addresses[0].identifier }),
    await call('GET', `${RETURNS}/app/by-id?id=${returnId}`),
    await call('GET', `${RETURNS}/app/track?id=${returnId}`),
    await call('PATCH', `${RETURNS}/app/collection-note`, { returnId, note: '' }),
    await call('POST', `${RETURNS}/cancel`, { returnId }),
  ];
  // The expected list is built from the answers, so a call added above is checked for 403 without
  // a change here.
  expect(answers.map(({ status }) => status)).toEqual(answers.map(() => 403));
});

// Follows one chair through two bookings. Cancelling the first frees it for the second; once a
// driver is assigned the second can't be cancelled, but its failure frees the chair again.
test('an item is booked once, until its return is cancelled or has failed', async () => {
  const { book, call, item, advance } = await delivery();
  const [returnId] = (await book()).body.returnIds;
  expect((await item(CHAIR)).selectable).toBe(false);
  expect((await book()).body.error.message).toContain('already been returned');

  expect((await call('POST', `${RETURNS}/cancel`, { returnId })).body.success).toBe(true);
  const [second] = (await book()).body.returnIds;
  await advance('driver-assigned');
  expect((await call('POST', `${RETURNS}/cancel`, { returnId: second })).body.success).toBe(false);
  await advance('failed');
  expect((await item(CHAIR)).selectable).toBe(true);
});

// Two customers take both places at the default hour of 10, and a third then looks for a slot.
test('an hour has two places, and then leaves the list and fails the check', async () => {
  await (await delivery()).book();
  await (await delivery()).book();
  const { book, call } = await delivery();
  const query = 'serviceOptionID=one-day-collection&availableSlotsOnly=true&storeIDs=2101%2C2101';
  const capacities = (await call('GET', `/capacity/api/v1/collections/collection-slots?${query}`)).body
    .collection_capacities;
  // The first of the three entries is the day that book uses, which is why hour 10 is missing from
  // its slots.
  const [{ capacity_id: id, collection_slots: slots }] = capacities;
  const isValid = async (slot: number) =>
    (await call('POST', '/capacity/api/v1/collections/validate', { slot, id })).body.isValid;

  expect(capacities).toHaveLength(3);
  expect(slots.slice(0, 3)).toEqual([{ slot: 8 }, { slot: 9 }, { slot: 11 }]);
  // The same hour has to fail in the check and in a real booking, while the hour after it still
  // passes.
  expect([await isValid(10), await isValid(11), (await book()).body.success]).toEqual([false, true, false]);
});

// Both units are returned, so the wallet gets twice the price of a chair. With the original method
// the wallet must stay at 0.
test.each([
  ['wallet', 2 * CHAIR_PRICE],
  ['original-method', 0],
])('a return plays by itself to its pop-up; refunded by %s, the wallet gets %i', async (refundType, refund) => {
  const { book, call, wait, events, credit, account } = await delivery();
  const [returnId] = (await book({ refundType, line: { quantity: 2 } })).body.returnIds;
  await backend.steer('pace', { auto: true });
  // Moves on in 100 steps of two seconds instead of one long wait, so that the return can play
  // through its statuses one after another.
  for (let seconds = 0; seconds < 200; seconds += 2) await wait(2000);

  // The prefix 'return.status.' has 14 characters, so slice leaves the bare status code. Events
  // without a code or with another prefix drop out.
  const codes = events.flatMap(({ code = '' }) => (code.startsWith('return.status.') ? code.slice(14) : []));
  expect(codes.join(' ')).toBe(
    'return-request return-approved awaiting-trip driver-assigned driver-departed return-arrived return-collected ' +
      'return-received return-processing-in-progress return-complete',
  );
  const positions = events.flatMap(({ currentLocation }) => currentLocation ?? []);
  expect(positions).toHaveLength(30);
  expect(await credit()).toBe(refund);
  // The finished return has passed through 'return-processing-in-progress', so a change of refund
  // method now meets the 409.
  expect((await call('PATCH', `${RETURNS}/app/refund-method`, { returnId, method: 'wallet' })).status).toBe(409);

  // A function and not a value, because the group has to be fetched again after the pop-up is
  // marked as done.
  const completed = async () =>
    (await call('GET', '/returns/api/v1/return-groups/app/user?page=1')).body.returns.completedReturnGroups[0];
  const { returnGroupId, returnPeekaboo } = await completed();
  expect(returnPeekaboo).toEqual({ pending: true, done: false });
  await call('POST', '/returns/api/v1/return-groups/app/peekaboo/done', { returnGroupId });
  expect((await completed()).returnPeekaboo.done).toBe(true);

  const email = 'naledi@example.com';
  // The id of the return group takes the place of an order id in this path, and the account must
  // then list the credit note under that same id.
  await call('POST', `/orders/api/v1/orders/${returnGroupId}/credit-note`, { email, domain: 'returns' });
  expect((await account()).documents).toEqual([{ kind: 'credit-note', id: returnGroupId, email }]);
});
