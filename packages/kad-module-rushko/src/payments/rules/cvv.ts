/*
 * Holds the rules for a card's CVV: its length, its digits and the hint that explains it.
 */
import { AMEX_CVV_LENGTH, STANDARD_CVV_LENGTH } from 'kad-engine';
import { PaymentCardType } from '../constants';

/**
 * A missing type counts as a standard card.
 */
export const getExpectedCvvLength = (type?: PaymentCardType) =>
  type === PaymentCardType.AmericanExpress ? AMEX_CVV_LENGTH : STANDARD_CVV_LENGTH;

/**
 * The `+` makes an empty text fail, so it can't be complete either.
 */
export const isCvvNumeric = (cvv: string) => /^\d+$/.test(cvv);

export const isCvvComplete = (cvv: string, type?: PaymentCardType) =>
  isCvvNumeric(cvv) && cvv.length === getExpectedCvvLength(type);

export function getCvvErrorMessage(type?: PaymentCardType): string {
  const side = type === PaymentCardType.AmericanExpress ? 'front' : 'back';
  return `CVV Code is the ${getExpectedCvvLength(type)}-digit number on the ${side} of your card`;
}
