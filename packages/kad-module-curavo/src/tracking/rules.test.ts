/*
 * Checks the three swipe rules at their edges, with pairs of rows that differ by one point or one
 * unit of velocity. All limits are strict: travel of 66 closes, 67 opens.
 */
import { isAddToBasketState, nextOpenScriptId, type RowEvent, resolveSwipeOutcome } from './rules';

test.each([
  // from, travel, velocity
  ['closed', 66, 0, 'closed'],
  ['closed', 67, 0, 'open'],
  ['closed', 20, -801, 'open'],
  ['closed', 132, -801, 'open'],
  ['closed', 133, -801, 'dismiss'],
  ['closed', 133, -800, 'open'],
  ['closed', 195, 0, 'open'],
  ['closed', 196, 2000, 'dismiss'],
  ['open', 96, 0, 'closed'],
  ['open', 97, 800, 'open'],
  ['open', 190, 801, 'closed'],
])('a drag from %s, released after %i points at %i a second: %s', (from, travel, releaseVelocityX, outcome) => {
  // The starting offset picks the limit: -67 is beyond the midpoint of 66 and counts as open, so
  // travel must exceed 132 - 36 = 96 to stay open; -66 still counts as closed.
  const offsetAtDragStart = from === 'open' ? -67 : -66;
  expect(
    resolveSwipeOutcome({ releaseOffsetX: -travel, offsetAtDragStart, releaseVelocityX, autoDismissThreshold: 195 }),
  ).toBe(outcome);
});

test.each<[RowEvent, string | null]>([
  [{ kind: 'swipeStart', id: 'a' }, 'a'],
  [{ kind: 'swipeStart', id: 'b' }, null],
  [{ kind: 'openChange', id: 'b', open: true }, 'b'],
  [{ kind: 'openChange', id: 'b', open: false }, 'a'],
  [{ kind: 'openChange', id: 'a', open: false }, null],
])('with row a open, %j leaves open: %s', (event, open) => {
  // Row a stays the open one throughout, so closing b must leave a alone.
  expect(nextOpenScriptId('a', event)).toBe(open);
});

test.each([
  ['READY for collection', true],
  ['Reordered', true],
  ['Processing', false],
  [null, false],
])('the state %s offers the basket: %s', (state, offers) => {
  expect(isAddToBasketState(state)).toBe(offers);
});
