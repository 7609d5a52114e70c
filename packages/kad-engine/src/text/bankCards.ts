export const STANDARD_CVV_LENGTH = 3;
export const AMEX_CVV_LENGTH = 4;

export const getExpectedCvvLength = (cardType?: string) =>
  cardType === 'AmericanExpress' ? AMEX_CVV_LENGTH : STANDARD_CVV_LENGTH;

export function getCvvErrorMessage(cardType?: string): string {
  const side = cardType === 'AmericanExpress' ? 'front' : 'back';
  return `CVV Code is the ${getExpectedCvvLength(cardType)}-digit number on the ${side} of your card`;
}
