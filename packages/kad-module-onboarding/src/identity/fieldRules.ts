// No screen uses this yet.

import { optionalRule } from 'kad-ui-library/field-rules';

export const onlyContainsNumbers = (text: string) => /^\d+$/.test(text);
export const isAlphanumeric = (text: string) => /^[a-z\d]+$/i.test(text);

export const phoneNumber = optionalRule<string>((text) => /^(\d{10}|\+\d{11})$/.test(text), 'Invalid phone number');
export const isPhoneOrEmail = optionalRule<string>(
  (text) => /^(\d+|[a-z\d_.]+@[a-z\d.-]+\.[a-z]{2,5})$/.test(text),
  'invalid phone number or email entered',
);

export const validCreditCardNumber = optionalRule<string>(isCardNumber, 'Invalid card number');
export const validCardExpiry = optionalRule<string>(isStillToCome, 'Invalid expiry date');
export const validCVV = optionalRule<string>((text) => /^\d{3}$/.test(text), 'Invalid CVV');

/** Every second digit from the right counts double, as the sum of its digits. */
function isCardNumber(text: string) {
  const digits = [...text.replace(/[ -]/g, '')].reverse().map(Number);
  const sum = digits.reduce((total, digit, place) => total + (place % 2 ? (digit * 2) % 9 || digit : digit), 0);
  return digits.length >= 12 && digits.length <= 19 && sum % 10 === 0;
}

/** A card is good until the end of its month: MM/YY or MM/YYYY. */
function isStillToCome(text: string) {
  const [, month, year] = /^(0[1-9]|1[0-2])\/(?:20)?(\d\d)$/.exec(text) ?? [];
  return month !== undefined && new Date(2000 + Number(year), Number(month)) > new Date();
}

/** True: complete. False: not yet. A text: what is wrong. */
export function onlyContainsNumbersAndDoesNotStartWithZero(text: string, callingCode: string) {
  if (!text) return undefined;
  if (!onlyContainsNumbers(text)) return 'Invalid phone number';
  const hasZero = text.startsWith('0');
  if (callingCode === '+27') {
    const length = hasZero ? 10 : 9;
    return text.length > length ? `Must be ${length} characters.` : text.length === length;
  }
  return hasZero
    ? `Mobile number is prefixed with ${callingCode} country code, please drop the leading zero.`
    : text.length >= 7;
}
