import { formatAccessiblePrice, formatAccessibleRandValueText } from './spokenMoney';

test.each([
  [12.5, '12 rand and 50 cents'],
  [7, '7 rand'],
  [0.05, '0 rand and 05 cents'],
  [3.999, '4 rand'],
  [0.125, '0 rand and 13 cents'],
])('%p is said as %p', (rands, text) => {
  expect(formatAccessiblePrice(rands)).toBe(text);
});

test.each([
  ['Buy 2 for R25.99', 'Buy 2 for 25 rand and 99 cents'],
  ['R 5.00 off', '5 rand off'],
  ['R12.00 and R3.50', '12 rand and 3 rand and 50 cents'],
  ['r5 stays', 'r5 stays'],
])('%p is said as %p', (written, text) => {
  expect(formatAccessibleRandValueText(written)).toBe(text);
});
