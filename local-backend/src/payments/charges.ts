import type { Shop } from '../core/shop';
import { entryOf } from '../core/stored';
import type { Customer } from '../customer/customer';
import { cardsOf, findCard, hasExpired, hasNoFunds } from './cards';
import type { Payer } from './methods';

export interface Charge {
  /** Whole cents. */
  amount: number;
  for: 'order' | 'change' | 'tip' | 'digital' | 'plan';
}

/** One entry for each time that a card or a bank account was charged since the reset; seeds add none. */
export const chargesOf = ({ state }: Shop, { uid }: Customer) => entryOf(state.payments.charges, uid, () => []);

export type ChargeResult = { ok: true } | { ok: false; failureMessage: string };

/**
 * The only place that takes money: at once, without the bank's page. `startPayment` comes here in the end, too.
 * An amount of 0 goes through without a charge.
 */
export function takeMoney(shop: Shop, customer: Customer, payer: Payer | undefined, charge: Charge): ChargeResult {
  if (!Number.isInteger(charge.amount) || charge.amount < 0) throw new Error(`Cannot charge ${charge.amount} cents`);
  if (charge.amount === 0) return { ok: true };

  if (payer?.type === 'stitch-capitec-pay') {
    shop.state.payments.hasUsedCapitecPay[customer.uid] = true;
  } else {
    const card = findCard(shop, customer, payer?.identifier);
    if (!card) return { ok: false, failureMessage: 'The card is no longer saved to your profile.' };
    if (hasExpired(shop, card)) return { ok: false, failureMessage: 'Your card has expired.' };
    if (hasNoFunds(card)) return { ok: false, failureMessage: 'Your bank declined the payment: insufficient funds.' };
    for (const each of cardsOf(shop, customer)) each.mostRecentlyUsed = each === card;
    card.cardHasBeenUsed = true;
  }
  chargesOf(shop, customer).push(charge);
  return { ok: true };
}
