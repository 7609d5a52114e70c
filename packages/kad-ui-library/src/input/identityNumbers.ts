import type { CheckResult } from './phoneNumber';

const TOO_YOUNG = 'Sorry, you need to be 18 years or older to create an account';
const INVALID_ID = 'Please enter a valid ID number';

export function validateSouthAfricanId(text: string): CheckResult {
  const digits = text.replace(/\D/g, '');
  // Reported as soon as the birth date is typed, before the number is complete.
  if (digits.length > 5 && isUnder18(digits)) return TOO_YOUNG;
  return validateSouthAfricanIdOfAnyAge(digits);
}

export const validateSouthAfricanIdOfAnyAge = (text: string): CheckResult => isSouthAfricanId(text) || INVALID_ID;

/** Only the digits count, and the holder may be of any age. */
export function isSouthAfricanId(text: string): boolean {
  const digits = text.replace(/\D/g, '');
  if (digits.length !== 13 || digits.slice(6, 10) === '0000') return false;
  if (digits.startsWith('0000000') || digits.startsWith('6666666')) return false;
  return checkDigit(digits) === Number(digits[12]);
}

function isUnder18(digits: string) {
  const today = new Date();
  const [year = 0, month = 0, day = 0] = [0, 2, 4].map((start) => Number(digits.slice(start, start + 2)));
  const century = year > today.getFullYear() % 100 ? 1900 : 2000;
  const birth = new Date(century + year, month - 1, day);
  return birth > new Date(today.getFullYear() - 18, today.getMonth(), today.getDate());
}

/** The Luhn check digit of the first twelve digits. */
function checkDigit(digits: string) {
  let sum = 0;
  for (let place = 0; place < 12; place++) {
    const digit = Number(digits[place]) * (place % 2 === 0 ? 1 : 2);
    sum += digit > 9 ? digit - 9 : digit;
  }
  return (10 - (sum % 10)) % 10;
}

export function validatePassport(text: string): CheckResult {
  if (text.length > 0 && text.length < 6) return 'Must be 6 characters or more';
  return /^[A-Za-z0-9]*$/.test(text) ? true : 'No special characters allowed';
}

/** For an ID field, in place of `maxLength`, which would cut a pasted "800101 5009 087" before its blanks are dropped. */
export const southAfricanIdDigits = (text: string) => text.replace(/\D/g, '').slice(0, 13);
