/*
 * Checks the comparison of birth dates, the age limit and the reading of dates from ID numbers,
 * against a fixed clock.
 */
import { getDOB, getDobFromIDNumber, isDateOfBirth, isSameDay } from './dateOfBirth';

const TOO_YOUNG = 'Sorry, you need to be 18 years or older to create an account';

// Months count from 0, so today is 15 March 2026 and the latest adult birth date is 15 March 2008.
beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 2, 15, 23, 30) }));
afterAll(() => jest.useRealTimers());

test.each([
  ['1984-03-05', '05/03/1984', true],
  ['1984-03-05', '05-03-1984', true],
  ['1984-03-05', '1984-03-05T00:00:00.000Z', true],
  ['1984-03-05', '03/05/1984', false],
  ['1984-03-05', null, false],
  ['', null, false],
  [null, null, true],
])('%s and %s are the same day: %s', (one, other, isSame) => {
  expect(isSameDay(one, other)).toBe(isSame);
});

// "1/02/2000" has nine characters, so it counts as incomplete and gives the empty message.
test.each([
  ['15/03/2008', true, null],
  ['16/03/2008', true, TOO_YOUNG],
  ['01/13/1990', true, TOO_YOUNG],
  ['31/02/2000', false, null],
  ['1/02/2000', true, ''],
  ['01/02/1899', false, 'Invalid date of birth'],
])('the date %s (adults only: %s) gives %s', (text, mustBeAdult, error) => {
  expect(isDateOfBirth(text, mustBeAdult)).toBe(error);
});

// In 2026 the year 26 is not yet past the limit and becomes 2026, while 27 becomes 1927.
test('a year of two digits is one that has been', () => {
  expect(getDOB('2601015009087')).toBe('01/01/2026');
  expect(getDobFromIDNumber('2701015009087')).toBe('01-01-1927');
});
