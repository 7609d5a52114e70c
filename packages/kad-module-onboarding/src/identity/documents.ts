import { validateSouthAfricanId } from 'kad-ui-library';
import { EIdType } from '../constants';
import { ageMessageOfId, isDateOfBirth } from './dateOfBirth';

export interface Identity {
  idType: EIdType;
  id: string;
  /** DD/MM/YYYY; asked for beside a passport only. */
  dateOfBirth: string;
}

/** Null: valid. A text: the message to show; empty while the entry is not complete. */
export type FieldError = string | null;

export const filled = (text: string): FieldError => (text.trim() ? null : '');

export function identityErrors({ idType, id, dateOfBirth }: Identity) {
  const hasPassport = idType === EIdType.PASSPORT;
  return {
    id: filled(id) ?? (hasPassport ? passportValidation(id) : validSouthAfricanID(id)),
    dateOfBirth: hasPassport ? isDateOfBirth(dateOfBirth) : null,
  };
}

export function validSouthAfricanID(text: string): FieldError {
  const digits = text.replace(/\D/g, '');
  const ageMessage = digits.length > 5 ? ageMessageOfId(digits) : null;
  if (ageMessage) return ageMessage;
  const error = validateSouthAfricanId(digits);
  return error === true ? null : error;
}

export function passportValidation(text: string): FieldError {
  if (text.length > 0 && text.length < 3) return '';
  if (text.length > 0 && text.length < 6) return 'Must be 6 characters or more';
  // Six characters may hold signs, but the number travels in a header, which takes printable ASCII only.
  const allowed = text.length > 6 ? /^[a-z\d]*$/i : /^[\x20-\x7e]*$/;
  return allowed.test(text) ? null : 'No special characters allowed';
}

/** Passport numbers that were made up for customers who came from the former system. */
export const isDummyPassportNumber = (passportNumber?: string | null) => /^(MIG|DUM)/.test(passportNumber ?? '');
