import { isEmailAddress } from 'kad-engine/text';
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
    emailAddress:
      filled(form.emailAddress) ?? (isEmailAddress(form.emailAddress) ? null : 'Please enter a valid email address'),
    ...identityErrors({ ...form, idType }),
  };
}
