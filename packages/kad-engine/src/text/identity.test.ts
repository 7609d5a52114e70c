import { formatDate } from './identity';

test.each([
  ['123', '12/3'],
  ['1a2b', '12'],
  ['0503198499', '05/03/1984'],
  ['', ''],
])('typing %s shows %s', (typed, shown) => {
  expect(formatDate(typed)).toBe(shown);
});
