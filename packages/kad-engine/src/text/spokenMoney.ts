/** Amounts as a screen reader says them. */

/** "12 rand and 50 cents" */
export function formatAccessiblePrice(rands: number): string {
  const [whole = '', cents = ''] = rands.toFixed(2).split('.');
  return spoken(whole, cents);
}

/** The text with each "R25.99" in it spelt out. */
export function formatAccessibleRandValueText(text: string): string {
  return text.replace(/R\s*(\d+)(?:\.(\d{2}))?/g, (_amount, whole: string, cents?: string) => spoken(whole, cents));
}

const spoken = (whole: string, cents = '00') => (cents === '00' ? `${whole} rand` : `${whole} rand and ${cents} cents`);
