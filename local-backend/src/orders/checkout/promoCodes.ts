/*
 * Keeps at most one accepted promo code per customer in the shop's state and gives its value on
 * demand. Input is trimmed and upper-cased before the lookup; a rejected code returns an error and
 * leaves the stored one alone.
 */
import type { DiscountCodeError } from 'kad-contracts/checkout';
import type { Shop } from '../../core/shop';
import type { Customer } from '../../customer/customer';

/** Whole cents off. */
const codes = new Map([
  ['WELCOME50', 5000],
  ['NOTHING', 0],
]);

/** An accepted code counts until the customer orders or enters another accepted one. */
export function enterPromoCode({ state }: Shop, { uid }: Customer, typed: string): DiscountCodeError | undefined {
  const code = typed.trim().toUpperCase();
  if (code === 'EXPIRED') {
    return {
      errorHeading: 'Promo code expired',
      errorMessage: 'This promo code has expired and can no longer be used.',
    };
  }
  // Asks for the key and not the value, so a code worth 0 is accepted and replaces an earlier one.
  if (!codes.has(code)) {
    return {
      errorHeading: 'Invalid promo code',
      errorMessage: 'We don’t know this code. Please check it and try again.',
    };
  }
  state.orders.promoCodes[uid] = code;
  return undefined;
}

export const promoCodeValueOf = ({ state }: Shop, { uid }: Customer) =>
  codes.get(state.orders.promoCodes[uid] ?? '') ?? 0;

export function forgetPromoCode({ state }: Shop, { uid }: Customer) {
  delete state.orders.promoCodes[uid];
}
