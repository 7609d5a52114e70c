/*
 * Order does not matter, and a missing list equals an empty one.
 */
import { sameIds } from './ids';

test.each([
  [['a', 'b'], ['b', 'a'], true],
  [['a', 'b'], ['a', 'c'], false],
  [['a'], null, false],
  [null, [], true],
])('%j and %j are the same ids: %s', (one, other, areSame) => {
  expect(sameIds(one, other)).toBe(areSame);
});
