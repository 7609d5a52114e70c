/*
 * Checks the credit rules with small hand-made orders: which items can be credited, what refunds
 * add up to, how long a claim stays open and how a new choice joins the held items. `refunded` and
 * `groupOf` build the shared shapes, and a case passes in the fields it is about. Amounts go in as
 * cents and come out as rands.
 */
import type { Order, OrderItem } from 'kad-contracts/orders';
import { getOrderDeliveredItems, getRequestCreditFilteredOrderItems, withChosenItems } from './claimableItems';
import { getClaimWindowEnd, getOrderGroupsWithRecentDeliveriesAndNoCreditRequests } from './claimWindows';
import {
  getCreditRequestDataByCartType,
  getMissingDeliveryTotal,
  sortOrderGroupsWithCompleteCreditRefunds,
} from './refunds';

const HOUR = 3_600_000;
const refunded = (refundDate: number): OrderItem => ({ id: 'item', refundInfo: { refundAmount: 1250, refundDate } });
/**
 * The given fields are spread last, so they replace the defaults whole: a new `status` is not
 * merged with the old one.
 */
const groupOf = (order: Partial<Order>, id = 'group') => ({
  id,
  orders: [{ id: 'order', serviceOptionId: 'sixty-min-delivery' as const, status: { code: 'delivered' }, ...order }],
});

test('what reached the customer is sorted by whether it can still be credited', () => {
  // Freezing makes a write to an item's own fields throw in strict mode, so the function has to
  // return copies.
  const item = (id: string, fields: Partial<OrderItem>, eligibleForCredit = true) =>
    Object.freeze({ id, quantity: 2, packingPacked: 2, requestCreditProductInfo: { eligibleForCredit }, ...fields });
  const orderItems = [
    item('open', { missing: 1 }),
    item('not supplied', { missing: 1, replaced: 1 }),
    item('not packed', { packingPacked: 0 }),
    item('credited', { refunded: 1 }),
    item('excluded', {}, false),
  ];
  const items = getOrderDeliveredItems({ id: 'order', serviceOptionId: 'one-day-delivery', orderItems });
  // Array lengths must match here, so this also proves that 'not supplied' (1 + 1 is not below 2)
  // and 'not packed' are in no list.
  expect(getRequestCreditFilteredOrderItems(items)).toMatchObject({
    eligible: [{ id: 'open', orderId: 'order' }],
    alreadyCredited: [{ id: 'credited' }],
    notEligible: [{ id: 'excluded' }],
  });
});

// Two refunds of 1250 cents make R25; the fee of 3600 cents brings that to R61, by the flag or by
// the status alone.
test.each([
  ['delivered', false, 25],
  ['delivered', true, 61],
  ['delivery-not-received', false, 61],
])('a %s order, with its fee refunded: %p, got R%i back', (code, DeliveryFeeRefunded, rands) => {
  const orderDelivery = { DeliveryFee: 3600, DeliveryFeeRefunded };
  const group = groupOf({ status: { code }, orderItems: [refunded(7), refunded(3), { id: 'kept' }], orderDelivery });
  expect(getCreditRequestDataByCartType(group, 'sixty-min-delivery')).toMatchObject({
    refundAmountTotal: rands,
    refundTime: 7,
  });
});

test('the latest refund stands first', () => {
  const groups = [
    groupOf({}, 'none'),
    groupOf({ orderItems: [refunded(3)] }, 'old'),
    groupOf({ orderItems: [refunded(7)] }, 'new'),
  ];
  expect(sortOrderGroupsWithCompleteCreditRefunds(groups).map(({ id }) => id)).toEqual(['new', 'old', 'none']);
});

test.each([
  [HOUR, [], 1],
  [HOUR + 1, [], 0],
  [0, [refunded(1)], 0],
])('delivered %i ms ago with the refunds %j: %i to report missing', (age, orderItems, count) => {
  // The fake clock stands still, so an age of exactly one hour cannot grow by a millisecond before
  // the function reads the time.
  jest.useFakeTimers();
  const group = groupOf({ orderItems, orderDelivery: { timeDelivered: Date.now() - age } });
  expect(getOrderGroupsWithRecentDeliveriesAndNoCreditRequests([group], HOUR)).toHaveLength(count);
});

// The end is 48 hours after the latest delivery: 4 + 48 = 52, or 1 + 48 = 49 with one delivery,
// and 0 with none.
test.each([
  [[HOUR, 4 * HOUR], 52 * HOUR],
  [[HOUR, undefined], 49 * HOUR],
  [[undefined, undefined], 0],
])('deliveries at %j can be claimed for until %i', ([sixtyMinute, oneDay], end) => {
  const orders: Order[] = [
    { id: 'a', serviceOptionId: 'sixty-min-delivery', orderDelivery: { timeDelivered: sixtyMinute } },
    { id: 'b', serviceOptionId: 'one-day-delivery', orderDelivery: { timeDelivered: oneDay } },
  ];
  expect(getClaimWindowEnd({ id: 'group', orders })).toBe(end);
});

test('a new choice keeps the answers of held items and goes on at the first without one', () => {
  const reason = { id: 'missing' };
  const held = [
    { orderItem: { id: 'skipped' }, creditQuantity: 1 },
    { orderItem: { id: 'unticked' }, creditQuantity: 1, selectedCreditRequestReason: reason },
    { orderItem: { id: 'answered' }, creditQuantity: 2, selectedCreditRequestReason: reason },
  ];
  // 'unticked' goes although it has a reason. 'answered' moves ahead of 'skipped' and the new item
  // comes last, so the first open index is 1.
  expect(withChosenItems(held, [{ id: 'new' }, { id: 'skipped' }, { id: 'answered' }])).toEqual({
    items: [held[2], held[0], { orderItem: { id: 'new' }, creditQuantity: 1 }],
    firstOpenIndex: 1,
  });
});

test('a missing delivery is worth its products and its tip, and no fee that was waived', () => {
  // 2 x 12500 cents is R250, the fee of 3500 less its discount of 3500 adds nothing, and the tip
  // adds R10.
  const order: Order = {
    id: 'order',
    orderItems: [{ id: 'item', orderItemPrice: 12500, resolved: 2 }],
    orderDelivery: { DeliveryFee: 3500 },
    total: { deliveryDiscountTotal: 3500 },
    driverTip: { amount: 1000 },
  };
  expect(getMissingDeliveryTotal(order)).toBe(260);
});
