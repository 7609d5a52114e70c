/*
 * Checks the label that counts deliveries and the rule for when an unpaid increase is reported.
 */
import type { OrderGroup } from 'kad-contracts/orders';
import { getDeliveriesLabel, getUnpaidIncrease } from './orderTexts';

test('digital orders are counted apart', () => {
  const orders = [{ serviceOptionId: 'one-day-delivery' }, { serviceOptionId: 'digital' }] as const;
  expect(getDeliveriesLabel([...orders])).toBe('1 Delivery, 1 Digital');
});

/**
 * Meets all the conditions at once, so the amount is told: 1250 comes out as R12.50. An empty
 * payment method is enough, since only its presence counts.
 */
const unpaid: OrderGroup = {
  id: 'group',
  orders: [{ id: 'order', status: { code: 'departed' } }],
  totals: { totalIncreaseAmount: 1250 },
  latestPaymentMethod: {},
};

// Each change replaces whole top-level fields, because the spread is shallow. That is why the paid
// case repeats the 1250.
test.each<[string, Partial<OrderGroup>, string | undefined]>([
  ['is told after picking', {}, 'R12.50'],
  ['is not told while picking goes on', { orders: [{ id: 'order', status: { code: 'in-progress' } }] }, undefined],
  ['is not told once paid', { totals: { totalIncreaseAmount: 1250, increaseProcessed: true } }, undefined],
  ['is not told without a way of paying', { latestPaymentMethod: undefined }, undefined],
])('an increase %s', (_case, change, amount) => {
  expect(getUnpaidIncrease({ ...unpaid, ...change })).toBe(amount);
});
