import { cleanupAndParseCellNumber, stripNonDigits } from '../../../text/typedNumbers';

/** "27821234567": the form in which numbers are compared. */
export const normalizeRecipientMobile = cleanupAndParseCellNumber;

/** "821234567", as the field holds it. */
export const getRecipientMobileForInput = (mobile: string) => normalizeRecipientMobile(mobile).replace(/^27/, '');

/** "+27821234567" */
export const formatRecipientMobileForApi = (mobile: string) => `+27${getRecipientMobileForInput(mobile)}`;

/** "0821234567". Digits that are no national number get a "+" instead. */
export function getRecipientMobileForValidation(mobile: string): string {
  const digits = stripNonDigits(mobile);
  if (!digits || digits.startsWith('0')) return digits;
  return digits.length === 9 && !digits.startsWith('27') ? `0${digits}` : `+${digits}`;
}
