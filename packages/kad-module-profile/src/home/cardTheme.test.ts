/*
 * Checks that Tollmark needs an active card with a matching number prefix, and that Brindle wins
 * when both are held or neither is.
 */
import { getCardTheme } from './cardTheme';

const tollmark = { theme: 'Tollmark', active: true, cardNumber: '9710085123' };
const brindle = { theme: 'Brindle', active: true, cardNumber: '9710084123' };

test.each([
  [[], 'Brindle'],
  [[tollmark], 'Tollmark'],
  [[{ ...tollmark, active: false }], 'Brindle'],
  [[{ ...tollmark, cardNumber: brindle.cardNumber }], 'Brindle'],
  [[tollmark, brindle], 'Brindle'],
])('%j shows the %s card', (cards, theme) => {
  expect(getCardTheme({ cards })).toBe(theme);
});
