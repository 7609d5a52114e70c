import {
  getCountryCallingCode,
  isSupportedCountry,
  type PhoneNumber,
  parsePhoneNumberFromString,
  validatePhoneNumberLength,
} from 'libphonenumber-js/min';

/** True, or the message that the field shows. */
export type CheckResult = true | string;

export const PhoneValidation = {
  NAN: 'NOT_A_NUMBER',
  INVALID_COUNTRY: 'INVALID_COUNTRY',
  SHORT: 'TOO_SHORT',
  LONG: 'TOO_LONG',
  INVALID_LENGTH: 'INVALID_LENGTH',
} as const;

const messages = {
  [PhoneValidation.NAN]: 'Please enter a valid phone number that does not contain any letters or special characters',
  [PhoneValidation.INVALID_COUNTRY]: 'We do not support your chosen country at the moment',
  [PhoneValidation.SHORT]: 'The length of your phone number is too short',
  [PhoneValidation.LONG]: 'The length of your phone number is too long',
  [PhoneValidation.INVALID_LENGTH]: 'The length of your phone number is invalid',
};

/** Reads a number in international form ("+27 83 …"), or in the national form of the given country. */
export function parsePhoneNumber(text: string, country = ''): PhoneNumber | null {
  return parsePhoneNumberFromString(text, isSupportedCountry(country) ? country : undefined) ?? null;
}

/** Without "+". A few countries have none. */
export const callingCodeOf = (country: string): string | undefined =>
  isSupportedCountry(country) ? getCountryCallingCode(country) : undefined;

export function validatePhoneNumber(number: string, countryCode: string): CheckResult {
  if (!isSupportedCountry(countryCode)) return messages.INVALID_COUNTRY;
  const problem = validatePhoneNumberLength(number, countryCode);
  if (problem) return messages[problem];
  return countryCode === 'ZA' && !isSouthAfricanLength(number) ? messages.INVALID_LENGTH : true;
}

/** The general check also takes the short numbers of services. */
function isSouthAfricanLength(number: string) {
  const national = number.replace('+27', '');
  return national.length === (national.startsWith('0') ? 10 : 9);
}
