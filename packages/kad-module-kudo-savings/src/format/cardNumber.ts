/** Groups of four digits, two blanks apart. A number longer than a card's stays in one piece. */
export function formatCardNumberToFourDigitsSpaces(text?: string | null): string {
  const digits = String(text ?? '').replace(/\D/g, '');
  return digits.length > 16 ? digits : digits.replace(/\d{4}(?=\d)/g, '$&  ');
}
