/** Numbers as customers type them. */

export function stripNonDigits(text: string): string {
  return text.replace(/\D/g, '');
}

/** Digits with the country's calling code in place of a leading zero: "082 123 4567" is "27821234567". */
export function cleanupAndParseCellNumber(text: string): string {
  return stripNonDigits(text).replace(/^0/, '27');
}

/** An amount while it is typed: two decimals at most, and a point at the end stays. */
export function sanitizeCurrencyInput(text: string): string {
  const [whole = '', ...rest] = text
    .replace(/,/g, '.')
    .replace(/[^\d.]/g, '')
    .split('.');
  if (!rest.length) return whole;
  return `${whole || '0'}.${rest.join('').slice(0, 2)}`;
}
