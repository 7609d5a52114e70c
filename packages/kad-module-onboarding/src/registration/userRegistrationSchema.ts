import type { EIdType } from '../constants';
import { type FieldError, filled, identityErrors } from '../identity/documents';
import type { RegistrationForm } from './api';

type Fields = Omit<RegistrationForm, 'idType'>;

/** What is wrong with each field; null where nothing is, the empty text where something is missing. */
export function userRegistrationSchema(
  form: Fields,
  { idType }: { idType: EIdType },
): Record<keyof Fields, FieldError> {
  return {
    firstName: filled(form.firstName),
    lastName: filled(form.lastName),
    mobileNumber: filled(form.mobileNumber),
    emailAddress: filled(form.emailAddress) ?? emailValidation(form.emailAddress),
    ...identityErrors({ ...form, idType }),
  };
}

export function emailValidation(text: string): FieldError {
  return /^[a-z\d._%+-]+@[a-z\d.-]+\.[a-z]{2,}$/i.test(text) ? null : 'Please enter a valid email address';
}
