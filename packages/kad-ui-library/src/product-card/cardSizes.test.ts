/*
 * Checks how a price's digit count, its sign and the keep flag together decide the size it is set
 * at.
 */
import { determineTextSize } from './cardSizes';

test.each([
  [5, 20, false, 19],
  [999.99, 20, false, 19],
  [1299, 20, false, 18],
  [12999.99, 20, false, 17],
  [129999, 20, false, 19],
  [-1299, 20, false, 18],
  [49.99, 14, true, 14],
  [1299, 14, true, 12],
])('a price of %d set at %d (kept: %s) becomes %d', (price, size, keepSize, expected) => {
  expect(determineTextSize(price, size, keepSize)).toBe(expected);
});
