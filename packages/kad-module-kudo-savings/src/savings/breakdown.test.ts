import { formatHours, formatSavingsValue } from './breakdown';

test.each([
  [undefined, 'R 0.00'],
  [' r 7', 'R 7.00'],
  ['R12.5', 'R 12.50'],
  [428, 'R 428.00'],
  ['abc', 'R 0.00'],
])('the saving %p reads %s', (value, text) => {
  expect(formatSavingsValue(value)).toBe(text);
});

test.each([
  ['', '0 Hours'],
  [1, '1 Hour'],
  ['1.0', '1.0 Hours'],
])('%p free deliveries save %s', (count, text) => {
  expect(formatHours(count)).toBe(text);
});
