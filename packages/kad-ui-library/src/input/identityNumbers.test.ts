import { validatePassport, validateSouthAfricanId } from './identityNumbers';

const tooYoung = 'Sorry, you need to be 18 years or older to create an account';
const invalid = 'Please enter a valid ID number';

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-10T09:00:00+02:00') }));

test.each([
  ['8001015009087', true],
  ['800101 5009 08-7', true],
  ['8001015009088', invalid],
  ['80010150090', invalid],
  ['8001010000087', invalid],
  ['0000000000000', invalid],
  ['', invalid],
  ['080310', invalid], // 18 today
  ['080311', tooYoung], // 18 tomorrow
  ['16031', invalid],
  ['160310', tooYoung],
  ['260101', tooYoung], // born this year, not a hundred years ago
])('ID %s', (id, result) => {
  expect(validateSouthAfricanId(id)).toBe(result);
});

test.each([
  ['', true],
  ['A1-', 'Must be 6 characters or more'],
  ['A12345', true],
  ['A1234-5', 'No special characters allowed'],
  ['É12345', 'No special characters allowed'],
])('passport %s', (passport, result) => {
  expect(validatePassport(passport)).toBe(result);
});
