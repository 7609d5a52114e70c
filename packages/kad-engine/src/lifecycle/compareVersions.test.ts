import { compareVersions } from './compareVersions';

test.each([
  ['4.10.0', '4.9.5', 1],
  ['4.9.5', '4.10.0', -1],
  ['4.2.0', '4.2.0', 0],
  ['4.2', '4.2.0', -1],
  ['4.2', undefined, 0],
])('version %s against %s: %i', (own, required, order) => {
  expect(compareVersions(own, required)).toBe(order);
});
