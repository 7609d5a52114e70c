/*
 * Pins down the swipe thresholds, the stack behind the top card, the counted position and the
 * scale of the deck.
 */
import { findBackgroundStack, getSmartCartDeckScale, positionOf, swipeOf } from './rules';

// A fast release can make up for a short drag, but the last row's speed is downward while its drag
// is mainly sideways.
test.each([
  [-119, 0, 0, 0, undefined],
  [-121, 0, 0, 0, 'left'],
  [-60, 0, -950, 0, 'left'],
  [121, 30, 0, 0, 'right'],
  [150, 150, 0, 0, 'down'],
  [-100, 80, 0, 0, undefined],
  [-100, 130, 0, 0, 'down'],
  [0, -40, 0, -901, 'up'],
  [-100, 80, 0, 2000, undefined],
])('a drag of %i, %i released at %i, %i is %s', (translationX, translationY, velocityX, velocityY, direction) => {
  expect(swipeOf({ translationX, translationY, velocityX, velocityY })).toBe(direction);
});

// At index 4, with 1 and 3 gone, cards 0, 2 and 4 count: position 3.
test('cards that were swiped away stand neither in the stack nor count for the position', () => {
  expect(findBackgroundStack(0, 10, [1, 3])).toEqual([2, 4, 5, 6]);
  expect(findBackgroundStack(7, 10, [])).toEqual([8, 9]);
  expect([0, 4].map((index) => positionOf(index, [1, 3, 6]))).toEqual([1, 3]);
});

test.each([
  [360, 640, 0.65],
  [640, 360, 0.65],
  [360, 720, 1],
  [400, 600, 1],
])('a window of %i × %i scales the deck by %d', (width, height, scale) => {
  expect(getSmartCartDeckScale(width, height)).toBe(scale);
});
