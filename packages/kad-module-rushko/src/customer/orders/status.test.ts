/*
 * Checks that passing a status is strict, and that an unknown code, even one differing just in
 * capitals, ranks below every known one.
 */
import { hasOrderPassedStatus } from './status';

test.each([
  ['dispatch-complete', 'in-progress', true],
  ['created', 'Payment Failed', true],
  ['payment-pending', 'created', false],
  ['in-progress', 'in-progress', false],
  ['cancelled', 'delivered', true],
  ['payment failed', 'payment-pending', false],
  ['new-status', 'payment-pending', false],
  ['payment-pending', 'new-status', true],
])('an order with %p has passed %p: %p', (code, status, hasPassed) => {
  expect(hasOrderPassedStatus({ status: { code } }, status)).toBe(hasPassed);
});
