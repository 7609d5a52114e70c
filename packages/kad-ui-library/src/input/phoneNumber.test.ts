import { nationalNumber } from './nationalNumber';
import { parsePhoneNumber, validatePhoneNumber } from './phoneNumber';

const wrongLength = 'The length of your phone number is invalid';

test.each([
  ['831234567', 'ZA', true],
  ['0831234567', 'ZA', true],
  ['+27831234567', 'ZA', true],
  ['083123456', 'ZA', wrongLength],
  ['83123', 'ZA', wrongLength],
  ['83', 'ZA', 'The length of your phone number is too short'],
  ['83123456789', 'ZA', 'The length of your phone number is too long'],
  ['', 'ZA', 'Please enter a valid phone number that does not contain any letters or special characters'],
  ['2025550123', 'US', true],
  ['831234567', 'XX', 'We do not support your chosen country at the moment'],
])('%s in %s', (number, country, result) => {
  expect(validatePhoneNumber(number, country)).toBe(result);
});

test.each([
  ['0831', '0831'],
  ['08312', '8312'],
  ['8312345', '8312345'],
  ['+27831234567', '831234567'],
  ['+27 (0)83 123-4567', '831234567'],
  ['+44 7400 123456', '+447400123456'],
])('%s typed or filled in for South Africa is taken as %s', (typed, number) => {
  expect(nationalNumber(typed, '+27')).toBe(number);
});

test('only numbers in international form can be read', () => {
  expect(parsePhoneNumber('+27831234567')).toMatchObject({ country: 'ZA', nationalNumber: '831234567' });
  expect(parsePhoneNumber('0831234567')).toBeNull();
  expect(parsePhoneNumber('')).toBeNull();
});
