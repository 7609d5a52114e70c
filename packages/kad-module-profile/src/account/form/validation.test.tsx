import { errorsOf, startingValues } from './userProfileSchema';
import * as validators from './validators';

const stored = { firstName: 'Naledi', lastName: 'Mokoena', mobileNumber: '+27820000001', email: "o'neil@example.com" };

test.each([
  [{}, {}],
  [{ firstName: ' 12 ' }, { firstName: 'This field is required' }],
  [{ email: '' }, { email: 'This field is required' }],
  [{ email: 'naledi@example' }, { email: 'Please double-check your email address and try again' }],
  [{ mobileNumber: '8200' }, { mobileNumber: 'The length of your phone number is too short' }],
])('the form with %j has the errors %j', (changes, errors) => {
  expect(errorsOf({ ...startingValues(stored), ...changes })).toEqual(errors);
});

test.each([
  ['+447911123456', { mobileNumber: '7911123456', callingCode: '+44' }],
  ['unknown', { mobileNumber: '', callingCode: '+27', countryCode: 'ZA' }],
])('the stored number %s starts the form with %j', (mobileNumber, values) => {
  expect(startingValues({ mobileNumber })).toMatchObject(values);
});

test.each([
  [validators.validSouthAfricanID('800101 5009 087'), null],
  [validators.validSouthAfricanID('8001015009088'), "The ID number you've entered seems to be incorrect"],
  [validators.isPhoneOrEmail('room 12'), null],
  [validators.validCVV('1234'), 'Invalid CVV'],
  [validators.onlyContainsNumbersAndAPlusSymbol('+2782'), false],
  [validators.onlyContainsNumbersAndDoesNotStartWithZero('8200', '+27'), 'Must be 9 characters.'],
])('validator %#: %s', (verdict, expected) => {
  expect(verdict).toBe(expected);
});
