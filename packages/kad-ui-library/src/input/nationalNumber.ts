/**
 * The national number as the customer means it. Phones and browsers also fill in "+27 83 123 4567", and many people
 * type the leading zero, which is dropped once the entry can no longer be a short number.
 */
export function nationalNumber(typed: string, callingCode: string): string {
  const digits = typed.replace(/[\s()-]/g, '');
  const national = digits.startsWith(callingCode) ? digits.slice(callingCode.length) : digits;
  return national.startsWith('0') && national.length > 4 ? national.slice(1) : national;
}
