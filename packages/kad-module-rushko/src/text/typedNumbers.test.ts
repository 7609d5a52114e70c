/*
 * Pins how typed cell numbers and amounts are cleaned, half-typed and empty ones included.
 */
import { cleanupAndParseCellNumber, sanitizeCurrencyInput } from './typedNumbers';

test.each([
  ['082 123 4567', '27821234567'],
  ['+27 82 123-4567', '27821234567'],
  ['(0) 12', '2712'],
  ['00 12', '27012'],
  ['', ''],
])('the number %p is kept as %p', (typed, number) => {
  expect(cleanupAndParseCellNumber(typed)).toBe(number);
});

// Points after the first are dropped, and decimals are cut rather than rounded: "1 234.567" gives
// "1234.56".
test.each([
  ['12,5', '12.5'],
  ['12.', '12.'],
  ['R 1 234.567', '1234.56'],
  ['1.2.3', '1.23'],
  [',75', '0.75'],
  ['.', '0.'],
  ['007', '007'],
  ['abc', ''],
])('the amount %p reads %p while it is typed', (typed, amount) => {
  expect(sanitizeCurrencyInput(typed)).toBe(amount);
});
