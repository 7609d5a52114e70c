import { isEmailAddress } from './email';
import { containsIgnoreCase, escapeRegex } from './matching';
import { pluralize, toTimeString } from './wording';

test.each([
  [0, ''],
  [-5, ''],
  [1, '1 second'],
  [60, '1 minute'],
  [61, '1 minute and 1 second'],
  [3605, '1 hour and 5 seconds'],
  [7322, '2 hours, 2 minutes and 2 seconds'],
  [90_000, '25 hours'],
])('%i seconds are "%s"', (seconds, text) => expect(toTimeString(seconds)).toBe(text));

test.each([
  ['ABC', 'xabcx', true],
  ['a.b', 'axb', false],
  ['', 'anything', false],
  ['a', undefined, false],
])('"%s" in "%s": %s', (term, text, isThere) => expect(containsIgnoreCase(term, text)).toBe(isThere));

test.each([
  ['thandi@market.africa', true],
  ["Pat.O'Neil+shop@mail.example.co.za", true],
  ['thandi@market', false],
  ['thandi@market..africa', false],
  ['thandi @market.africa', false],
  ['', false],
])('"%s" is an e-mail address: %s', (text, isAddress) => expect(isEmailAddress(text)).toBe(isAddress));

test('counts and patterns', () => {
  expect([0, 1, 2, -1].map((count) => pluralize('item', count))).toEqual(['items', 'item', 'items', 'items']);
  expect(escapeRegex('1+1=2?')).toBe('1\\+1=2\\?');
});
