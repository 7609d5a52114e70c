import { DEFAULT_AMOUNT_FACTOR } from '../../../constants';
import { TipText } from '../../../customer/orders/constants';
import { isTooLateToRateAndTip } from '../../../customer/orders/rules/display';
import { removeCurrencyFromTipAmount } from '../../../customer/orders/rules/tipText';
import { isOrderOnReturningStatus, type StatusCode } from '../../../customer/orders/status';
import { getMonetaryValue, toRands } from '../../../text/money';

// Amounts are in cents.

export const inWholeRands = (amount: number) => `R${toRands(amount).toFixed(0)}`;

export function determineHeaderText(isDelivered: boolean, selectedTipAmount: number, actualDeliveryDate?: string) {
  if (isDelivered && actualDeliveryDate && !isTooLateToRateAndTip(actualDeliveryDate)) return 'Rate & tip your driver';
  return selectedTipAmount === 0 ? 'Add Driver Tip' : 'Change driver tip';
}

/** `initialTipAmount` is all that this delivery was ever tipped. */
export function formatDriverTipText(status: StatusCode, initialTipAmount: number, tipAmount: number) {
  if (initialTipAmount <= 0) return TipText.NO_TIP;
  return tipAmount <= 0 || isOrderOnReturningStatus(status) ? TipText.TIP_CANCELLED : inWholeRands(tipAmount);
}

/** The sheet's field takes whole rands: reading stops at the first character that is no digit. */
export const readWholeRands = (text: string) =>
  (Number.parseInt(removeCurrencyFromTipAmount(text, 'R'), 10) || 0) * DEFAULT_AMOUNT_FACTOR;

export function tipChangeQuestion(current: number, selected: number) {
  const difference = getMonetaryValue(Math.abs(selected - current));
  const consequence =
    current < selected
      ? `You will be charged an extra ${difference}.`
      : `Your Rushko wallet will be credited ${difference}.`;
  return `Your tip will be updated from ${getMonetaryValue(current)} to ${getMonetaryValue(selected)}. ${consequence}`;
}

/** Nothing for a first tip, or an unchanged one. */
export function tipDifferenceNotice(charged: number, pending: number) {
  if (charged <= 0 || pending === charged) return undefined;
  const difference = getMonetaryValue(Math.abs(pending - charged));
  return pending > charged
    ? `Thank you! An additional payment of ${difference} will be charged.`
    : `We will credit ${difference} to your Rushko wallet.`;
}
