// No screen uses this yet.

import cardValidator from 'card-validator';
import { isSouthAfricanId } from 'kad-ui-library';
import { optionalRule } from 'kad-ui-library/field-rules';

// These give null, or the message.

export const passportValidation = optionalRule<string>((text) => /^[a-z]\d{8}$/i.test(text), 'Passport not valid');
export const phoneNumber = optionalRule<string>((text) => /^(\d{9,10}|\+\d{11})$/.test(text), 'Invalid phone number');

export const isPhoneOrEmail = optionalRule<string>(
  (text) => /^[a-z\d_]+(\.[a-z\d_]+)*@[a-z\d-]+(\.[a-z\d-]+)*\.[a-z]{2,5}|\d$/.test(text),
  'invalid phone number or email entered',
);

export const validSouthAfricanID = optionalRule<string>(
  isSouthAfricanId,
  "The ID number you've entered seems to be incorrect",
);

export const validCreditCardNumber = (text: string) =>
  cardValidator.number(text).isValid ? null : 'Invalid card number';
export const validCardExpiry = (text: string) =>
  cardValidator.expirationDate(text).isValid ? null : 'Invalid expiry date';
export const validCVV = (text: string) => (cardValidator.cvv(text, 3).isValid ? null : 'Invalid CVV');

// These are for a form's own rules: true or undefined passes, a text is the message, false fails without one.

export function onlyContainsNumbersAndDoesNotStartWithZero(number: string | undefined, callingCode: string) {
  if (!number) return undefined;
  if (number.startsWith('0')) return 'Mobile number is prefixed with 0, please drop the leading zero.';
  if (number.startsWith('+')) return 'Mobile number is prefixed with a country code, please remove it.';
  if (!/^\d+$/.test(number)) return 'Invalid phone number';
  return callingCode === '+27' ? number.length === 9 || 'Must be 9 characters.' : number.length >= 7;
}

export function onlyContainsNumbersAndAPlusSymbol(number: string | undefined) {
  if (!number) return undefined;
  if (!number.startsWith('+')) return 'Mobile number needs to start with a +.';
  if (!/^\+\d+$/.test(number)) return 'Invalid phone number.';
  if (!number.startsWith('+27')) return undefined;
  const national = number.slice(3);
  if (national.startsWith('0')) return 'Mobile number is prefixed with +27, please drop the zero after +27.';
  return national.length > 9 ? 'Must be 9 characters.' : national.length === 9;
}
