/*
 * Initials come from the first two words, passing over signs before a letter or digit.
 */
import { getInitials } from './names';

test.each([
  ['green apple tart', 'GA'],
  ['Ruth (next door)', 'RN'],
  ['  élodie ', 'É'],
  ['"Gogo" 2', 'G2'],
  ['', ''],
  [undefined, ''],
])('the initials of %j are %j', (name, initials) => {
  expect(getInitials(name)).toBe(initials);
});
