import type { FieldError } from './documents';

/** Rules for single fields of any form. Null: valid. Only `required` refuses an empty field. */
const rule =
  <Value extends { length: number }>(isValid: (value: Value) => boolean, message: string) =>
  (value: Value): FieldError =>
    value.length === 0 || isValid(value) ? null : message;

export const isEmpty = (value: unknown) => value === undefined || value === null || value === '';
export const onlyContainsNumbers = (text: string) => /^\d+$/.test(text);
export const isAlphanumeric = (text: string) => /^[a-z\d]+$/i.test(text);

export const required = (value: unknown): FieldError => (isEmpty(value) ? 'This field is required' : null);
export const maxValue = (most: number) => (value: number) => (value > most ? `Must be less than ${most + 1}` : null);
export const minValue = (least: number) => (value: number) => (value < least ? `Must be at least ${least}` : null);

export const minLength = (least: number) =>
  rule<string>(({ length }) => length >= least, `Need ${least} characters or more`);
export const maxLength = (most: number) =>
  rule<string>(({ length }) => length <= most, `Must be ${most} characters or less`);
export const minSelections = (least: number) => (chosen: unknown[]) =>
  chosen.length < least ? `Must select ${least} options or more` : null;
export const maxSelections = (most: number) =>
  rule<unknown[]>(({ length }) => length <= most, `Must not exceed ${most} options`);

export const number = rule<string>((text) => !Number.isNaN(Number(text)), 'Must be a number');
export const phoneNumber = rule<string>((text) => /^(\d{10}|\+\d{11})$/.test(text), 'Invalid phone number');
export const isPhoneOrEmail = rule<string>(
  (text) => /^(\d+|[a-z\d_.]+@[a-z\d.-]+\.[a-z]{2,5})$/.test(text),
  'invalid phone number or email entered',
);

export const passwordValidation = rule<string>(({ length }) => length >= 8, 'Must be 8 characters or more');
export const passwordConfirmation = (field: string) => (value: string, form: Record<string, string>) =>
  value === form[field] ? null : "Passwords don't match";
export const match = (one: string, other: string, label: string) =>
  one === other ? null : `Does not match ${label} field`;

export const validCreditCardNumber = rule<string>(isCardNumber, 'Invalid card number');
export const validCardExpiry = rule<string>(isStillToCome, 'Invalid expiry date');
export const validCVV = rule<string>((text) => /^\d{3}$/.test(text), 'Invalid CVV');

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
