import type { WalletAccount } from 'kad-contracts/payments';
import type { Shop } from '../core/shop';
import { sumOf } from '../core/sumOf';
import type { Customer } from '../customer/customer';
import { sendEvent } from '../orders/events';

/** Each kind of credit with its fields in the account, in the order of spending: what can be paid out goes last. */
const creditFields = {
  voucher: ['balanceAmountVoucher', 'transactionsVoucher'],
  'service-guarantee': ['balanceAmountServiceGuarantee', 'transactionsServiceGuarantee'],
  'lost-deal': ['lostDealBalanceAmount', 'transactionsLostDeal'],
  purselet: ['balanceAmountPurselet', 'transactionsPurselet'],
  'previous-orders-credit': ['balanceAmount', 'transactions'],
  'kudo-savings-plus': ['BalanceAmountKudoSavingsPlus', 'transactionsKudoSavingsPlus'],
} as const;

export type CreditKind = keyof typeof creditFields;

const creditKinds = Object.keys(creditFields) as CreditKind[];

interface CreditMove {
  kind: CreditKind;
  /** Whole cents; below 0 it is taken out. */
  amount: number;
  description: string;
  /** The order number, where there is one. */
  reference?: string;
}

export const emptyWallet = (): WalletAccount => ({
  balanceAmount: 0,
  balanceAmountServiceGuarantee: 0,
  balanceAmountVoucher: 0,
  lostDealBalanceAmount: 0,
  BalanceAmountKudoSavingsPlus: 0,
  balanceAmountPurselet: 0,
  transactions: [],
  transactionsServiceGuarantee: [],
  transactionsVoucher: [],
  transactionsLostDeal: [],
  transactionsKudoSavingsPlus: [],
  transactionsPurselet: [],
});

export const walletOf = ({ state }: Shop, { uid }: Customer) => state.payments.wallets[uid] ?? emptyWallet();

export const balanceOf = (shop: Shop, customer: Customer, kind: CreditKind) =>
  walletOf(shop, customer)[creditFields[kind][0]];

/** Of all kinds together. */
export const creditOf = (shop: Shop, customer: Customer) =>
  sumOf(creditKinds, (kind) => balanceOf(shop, customer, kind));

/** Whole cents that the loyalty programme holds; redeeming turns them into wallet credit. */
export const purseletOf = ({ state }: Shop, { uid }: Customer) => state.payments.purselets[uid] ?? 0;

/** The only place that changes a wallet, seeds apart. An amount of 0 does nothing. */
export function moveCredit(shop: Shop, customer: Customer, move: CreditMove) {
  if (move.amount === 0) return;
  const wallet = walletOf(shop, customer);
  book(wallet, move, shop.now());
  shop.state.payments.wallets[customer.uid] = wallet;
  sendEvent(shop, customer, { code: 'credit-updated', transactionType: transactionTypeOf(move) });
}

/** Pays as much of the amount as the wallet can, and tells how much that was. */
export function spendCredit(shop: Shop, customer: Customer, { amount, ...entry }: Omit<CreditMove, 'kind'>) {
  let spent = 0;
  for (const kind of creditKinds) {
    const share = Math.min(amount - spent, balanceOf(shop, customer, kind));
    moveCredit(shop, customer, { ...entry, kind, amount: -share });
    spent += share;
  }
  return spent;
}

/** Undoes `spendCredit`, up to this amount, when the payment was never made: each kind gets back its own. */
export function returnCredit(shop: Shop, customer: Customer, { amount, ...entry }: Omit<CreditMove, 'kind'>) {
  let left = amount;
  for (const kind of creditKinds.toReversed()) {
    const moves = walletOf(shop, customer)[creditFields[kind][1]].filter((each) => each.reference === entry.reference);
    const spent = sumOf(moves, (each) => (each.transactionType === 'DEBIT' ? each.amount : -each.amount));
    const share = Math.min(left, Math.max(0, spent));
    moveCredit(shop, customer, { ...entry, kind, amount: share });
    left -= share;
  }
}

export function book(wallet: WalletAccount, move: CreditMove, time: number) {
  const { kind, amount, description, reference = '' } = move;
  const [balance, transactions] = creditFields[kind];
  if (!Number.isInteger(amount) || wallet[balance] + amount < 0)
    throw new Error(`Cannot move ${amount} cents of ${kind}`);
  wallet[balance] += amount;
  wallet[transactions].push({
    createdDate: new Date(time).toISOString(),
    amount: Math.abs(amount),
    amountFactor: 100,
    transactionType: transactionTypeOf(move),
    description,
    reference,
    creditType: kind,
    expired: false,
    code: '',
  });
}

const transactionTypeOf = ({ amount }: CreditMove) => (amount > 0 ? 'CREDIT' : 'DEBIT');
