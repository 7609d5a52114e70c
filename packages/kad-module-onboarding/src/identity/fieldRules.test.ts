import * as rules from './fieldRules';

test.each([
  [rules.phoneNumber('+27821234567'), null],
  [rules.phoneNumber('82123456'), 'Invalid phone number'],
  [rules.isPhoneOrEmail('thandi@example'), 'invalid phone number or email entered'],
  [rules.validCreditCardNumber('4111 1111 1111 1111'), null],
  [rules.validCreditCardNumber('5500005555555559'), null],
  [rules.validCreditCardNumber('4111 1111 1111 1112'), 'Invalid card number'],
  [rules.validCardExpiry('01/20'), 'Invalid expiry date'],
  [rules.validCardExpiry('12/2099'), null],
  [rules.onlyContainsNumbersAndDoesNotStartWithZero('0821234567', '+27'), true],
  [rules.onlyContainsNumbersAndDoesNotStartWithZero('8212345678', '+27'), 'Must be 9 characters.'],
  [rules.onlyContainsNumbersAndDoesNotStartWithZero('082', '+27'), false],
])('%#: %s', (error, expected) => {
  expect(error).toBe(expected);
});
