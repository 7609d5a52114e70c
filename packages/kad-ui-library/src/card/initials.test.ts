import { getInitialsFromFullName } from './initials';

test.each([
  ['Thandi Mokoena', 'TM'],
  ['  anna  maria van wyk ', 'AW'],
  ['Pieter', 'P'],
  ['   ', ''],
  [undefined, ''],
])('%s: %s', (name, initials) => {
  expect(getInitialsFromFullName(name)).toBe(initials);
});
