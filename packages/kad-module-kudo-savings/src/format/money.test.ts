import { applyPercentageDiscount, formatRandAmount, parseZar, renderFormattedPrice, subtractZar } from './money';

const cents = (minorUnits: number) => ({ currency: 'ZAR', minorUnits }) as const;

test.each([
  ['12.345', 1235],
  ['12.3449', 1234],
  ['-12.345', -1235],
  [' 0.5 ', 50],
  ['00012', 1200],
  ['-0', 0],
  ['90071992547409.91', Number.MAX_SAFE_INTEGER],
  ['90071992547409.915', undefined],
  ['1,000.00', undefined],
  ['+5', undefined],
  ['.5', undefined],
  ['5.', undefined],
  [undefined, undefined],
])('the amount %p is %p cents', (text, minorUnits) => {
  expect(parseZar(text)?.minorUnits).toBe(minorUnits);
});

test.each([
  [9900, '50', 4950],
  [9999, '12.5', 8749],
  [100, '0.5', 99],
  [99, '0.5', 99],
  [14900, '150', 0],
  [14900, '-5', undefined],
  [14900, 'half', undefined],
  [Number.MAX_SAFE_INTEGER, '10', undefined],
])('%i cents less %s per cent are %p', (amount, percentage, rest) => {
  expect(applyPercentageDiscount(cents(amount), percentage)?.minorUnits).toBe(rest);
});

test('a discount that is larger than the price leaves nothing', () => {
  expect(subtractZar(cents(500), cents(800))).toEqual(cents(0));
});

test.each([
  [cents(14999), undefined, 'R149'],
  [cents(5), true, 'R0.05'],
  [cents(123456789), true, 'R1 234 567.89'],
  [cents(-1), undefined, '-R0'],
  [cents(14900), { withDecimals: true, trimZeroCents: true }, 'R149'],
  [cents(4950), { withDecimals: true, trimZeroCents: true }, 'R49.50'],
  [cents(14900), { withDecimals: true, includeCurrencySymbol: false }, '149.00'],
  [1234.999, undefined, 'R1 234'],
  [9999.995, true, 'R10 000.00'],
  ['-50.5', true, '-R50.50'],
  ['none', true, 'R0.00'],
  [undefined, undefined, 'R0'],
])('%j with %j reads %s', (value, options, text) => {
  expect(formatRandAmount(value, options)).toBe(text);
});

test.each([
  [0, 'R 0.00'],
  ['12.5 rand', 'R 12.50'],
  ['free', ''],
  ['', 0],
])('a slip writes the price %p as %p', (value, text) => {
  expect(renderFormattedPrice(value)).toBe(text);
});
