import { getExpectedCvvLength } from 'kad-engine/text';
import type { PaymentCardType } from '../constants';

export const isCvvNumeric = (cvv: string) => /^\d+$/.test(cvv);

export const isCvvComplete = (cvv: string, type?: PaymentCardType) =>
  isCvvNumeric(cvv) && cvv.length === getExpectedCvvLength(type);
