import type { PaymentCard, WalletAccount } from 'kad-contracts/payments';
import type { PaidTier } from 'kad-contracts/plan';
import type { Backend } from '../../steps/backend';
import type { Customer } from '../../steps/customer';
import { NALEDI } from '../../steps/people';

export const LOYALTY_HOME = 'brindle://my-profile/my-kudo-savings';
export const PAYMENT = 'brindle://my-profile/my-kudo-savings-plus/payment';

/** The row's text changes with the code that is held. */
export const PROMO_CODE_ROW = { testId: /promo-code-instruction$/ };

interface Account {
  membership: PaidTier;
  cards: PaymentCard[];
  charges: { amount: number; for: string }[];
  wallet: WalletAccount;
}

/** What the services hold of the plan: `card` is the last digits of the one that it bills, `charges` are cents. */
export async function planOf(backend: Backend, mobile = NALEDI) {
  const { membership, cards, charges, wallet } = await backend.account<Account>(mobile);
  const subscription = membership.subscriptions?.[0];
  return {
    status: subscription?.subscriptionStatus,
    termEnd: subscription?.currentTermEnd?.slice(0, 10) ?? '',
    card: cards.find(({ token }) => membership.paymentMethod?.token?.endsWith(token))?.maskedCardNumber?.slice(-4),
    charges: charges.filter((charge) => charge.for === 'plan').map(({ amount }) => amount),
    refunded: wallet.BalanceAmountKudoSavingsPlus,
  };
}

export const givesAPlan = (backend: Backend, mobile: string, status: string, daysOld = 0) =>
  backend.send('POST', '/local/membership', { mobile, status, daysOld });

/** "5 March 2026" */
export function inWords(day: string, daysLater = 0) {
  const time = Date.parse(day) + daysLater * 24 * 60 * 60 * 1000;
  return new Date(time).toLocaleDateString('en-GB', { dateStyle: 'long', timeZone: 'UTC' });
}

export async function confirmsTheCard(customer: Customer, cvv = '123') {
  await customer.types('Enter CVV Number', cvv);
  await customer.presses('I agree to the terms');
}

export async function choosesTheCard(customer: Customer, from: RegExp, to: RegExp) {
  await customer.presses(from);
  await customer.sees('Update Payment Method', { disabled: true });
  await customer.presses(to);
  await customer.presses('Update Payment Method');
  await customer.seesNoMore('Update Payment Method');
}

export async function entersThePromoCode(customer: Customer, code: string) {
  await customer.types('Promo code input', code);
  await customer.presses('Apply');
}
