import { barsOf } from './bars';
import { encodeBarcode } from './encodeBarcode';

test.each([
  ['110100111', undefined, 18, 'M0,0h4v55h-4z M6,0h2v55h-2z M12,0h6v55h-6z'],
  ['0110', 100, 8, 'M2,0h4v55h-4z'],
  ['1001', 2, 2, 'M0,0h0.5v55h-0.5z M1.5,0h0.5v55h-0.5z'],
  ['', 100, 0, ''],
])('the modules %p within %p points', (modules, maxWidth, width, path) => {
  expect(barsOf(modules, 2, 55, maxWidth)).toEqual({ width, path });
});

test.each([
  // Start, eight pairs of digits and the check character of 11 modules each, and a stop of 13.
  ['9710084123456001', 123],
  ['kaart №1', 0],
  ['', 0],
  [9710084, 0],
])('the card number %p takes %i modules', (value, length) => {
  expect(encodeBarcode(value)).toHaveLength(length);
});
