import type { Order, OrderItem } from 'kad-contracts/orders';
import { getOrderDeliveredItems, getRequestCreditFilteredOrderItems } from './claimableItems';
import { getOrderGroupsWithRecentDeliveriesAndNoCreditRequests } from './claimWindows';
import { getCreditRequestDataByCartType, sortOrderGroupsWithCompleteCreditRefunds } from './refunds';

const HOUR = 3_600_000;
const refunded = (refundDate: number): OrderItem => ({ id: 'item', refundInfo: { refundAmount: 1250, refundDate } });
const groupOf = (order: Partial<Order>, id = 'group') => ({
  id,
  orders: [{ id: 'order', serviceOptionId: 'sixty-min-delivery' as const, status: { code: 'delivered' }, ...order }],
});

test('what reached the customer is sorted by whether it can still be credited', () => {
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
  expect(getRequestCreditFilteredOrderItems(items)).toMatchObject({
    oneDayEligibleForCredit: [{ id: 'open', orderId: 'order' }],
    oneDayAlreadyCredited: [{ id: 'credited' }],
    oneDayNotEligibleForCredit: [{ id: 'excluded' }],
    sixtyMinEligibleForCredit: [],
  });
});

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
  jest.useFakeTimers();
  const group = groupOf({ orderItems, orderDelivery: { timeDelivered: Date.now() - age } });
  expect(getOrderGroupsWithRecentDeliveriesAndNoCreditRequests([group], HOUR)).toHaveLength(count);
});
