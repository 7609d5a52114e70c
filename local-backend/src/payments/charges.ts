import type { Shop } from '../core/shop';
import { entryOf } from '../core/stored';
import type { Customer } from '../customer/customer';

export interface Charge {
  /** Whole cents. */
  amount: number;
  for: 'order' | 'change' | 'tip' | 'digital' | 'plan';
}

/** One entry for each time that a card or a bank account was charged since the reset; seeds add none. */
export const chargesOf = ({ state }: Shop, { uid }: Customer) => entryOf(state.payments.charges, uid, () => []);

export function recordCharge(shop: Shop, customer: Customer, charge: Charge) {
  if (!Number.isInteger(charge.amount) || charge.amount <= 0) throw new Error(`Cannot charge ${charge.amount} cents`);
  chargesOf(shop, customer).push(charge);
}
