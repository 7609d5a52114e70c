import { toRands } from '../../../text/money';

// The field of a custom tip holds rands with the symbol in front: "R 20".

export const addCurrencyToTipAmount = (text: string, symbol = '') =>
  text.includes(symbol) ? text : `${symbol} ${text}`;

export const removeCurrencyFromTipAmount = (text: string, symbol = '') => text.replace(symbol, '');

/** The number in the text; empty for 0 and for what is no number. */
export const validateTipAmount = (text: string, symbol = '') =>
  String(Number(removeCurrencyFromTipAmount(text, symbol)) || '');

export const determineCustomTipInputValue = (cents: number, amountFactor?: number, symbol = '') =>
  addCurrencyToTipAmount(String(toRands(cents, amountFactor)), symbol);
