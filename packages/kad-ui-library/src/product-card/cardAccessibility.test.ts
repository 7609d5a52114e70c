/*
 * Checks in a table when a card's accessibility settings hide its inner content from screen
 * readers.
 */
import { hidesInnerContent, type ProductCardAccessibility } from './cardAccessibility';

// An explicit choice wins over a label. An empty state object counts as a setting, whereas an
// empty list of actions does not.
test.each<[string, ProductCardAccessibility, boolean]>([
  ['says nothing', {}, false],
  ['has a label', { accessibilityLabel: 'Milk, R36.99' }, true],
  [
    'has a label and keeps its texts readable',
    { accessibilityLabel: 'Milk', hideInnerContentFromAccessibility: false },
    false,
  ],
  ['has an empty list of actions', { accessibilityActions: [] }, false],
  ['has a state without a flag', { accessibilityState: {} }, true],
  ['is not accessible itself', { accessible: false }, false],
  ['is told to', { hideInnerContentFromAccessibility: true }, true],
])('a card that %s', (_, config, expected) => {
  expect(hidesInnerContent(config)).toBe(expected);
});
