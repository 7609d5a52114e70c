import type { RegistrationForm } from '../api/accounts';
import { EIdType } from '../constants';
import { isDateOfBirth } from '../identity/dateOfBirth';
import { passportValidation, type Verdict, validSouthAfricanID } from '../identity/documents';
import type { Identity } from './IdentityFields';

type Fields = Omit<RegistrationForm, 'idType'>;

/** What is wrong with each field; null where nothing is, the empty text where something is missing. */
export function userRegistrationSchema(form: Fields, { idType }: { idType: EIdType }): Record<keyof Fields, Verdict> {
  return {
    firstName: filled(form.firstName),
    lastName: filled(form.lastName),
    mobileNumber: filled(form.mobileNumber),
    emailAddress: filled(form.emailAddress) ?? emailValidation(form.emailAddress),
    ...identityVerdicts({ ...form, idType }),
  };
}

export function identityVerdicts({ idType, id, dateOfBirth }: Identity) {
  const hasPassport = idType === EIdType.PASSPORT;
  return {
    id: filled(id) ?? (hasPassport ? passportValidation(id) : validSouthAfricanID(id)),
    dateOfBirth: hasPassport ? isDateOfBirth(dateOfBirth) : null,
  };
}

const filled = (text: string): Verdict => (text.trim() ? null : '');

export function emailValidation(text: string): Verdict {
  return /^[a-z\d._%+-]+@[a-z\d.-]+\.[a-z]{2,}$/i.test(text) ? null : 'Please enter a valid email address';
}
