/*
 * Turns the customer's account into the list of credit cards that the wallet shows, and decides
 * which kinds can be paid out to a bank. A fixed table ties each kind to its texts and to the
 * account field with its balance; listCreditTypes joins that table with the account, converts
 * amounts to rands and drops kinds with nothing to show. Everything here is pure: the account is
 * read and never changed.
 */
import type { CreditTransaction, WalletAccount } from 'kad-contracts/payments';
import { formatDateAs } from 'kad-engine/time';
import { DEFAULT_AMOUNT_FACTOR } from '../../../constants';
import { CreditGroupTypes, TransactionType } from '../../../customer/payments/constants';

export interface CreditTransactionRow {
  date: string;
  description: string;
  /** In rands; below 0 for credit that was used. */
  amount: number;
}

/**
 * The identifier does double duty: it names the kind, and it is also the account key under which
 * the transactions of that kind are found.
 */
export interface WalletCreditType {
  identifier: TransactionType;
  title: string;
  description?: string;
  /** In rands. */
  amount: number;
  rows: CreditTransactionRow[];
}

/**
 * The account's keys without those that hold transactions, so that a table entry cannot name a
 * list of transactions as its balance.
 */
type Balance = Exclude<keyof WalletAccount, TransactionType>;

/**
 * The order of the entries is the order in the wallet, since mapping and filtering both keep it.
 */
const CREDIT_TYPES: (Omit<WalletCreditType, 'amount' | 'rows'> & { balance: Balance })[] = [
  {
    identifier: TransactionType.TRANSACTIONS,
    balance: 'balanceAmount',
    title: 'Previous Orders Credit',
    description:
      'Credit towards previous delivery and product issues. This is automatically applied to your next order.',
  },
  {
    identifier: TransactionType.SERVICE_GUARANTEE_TRANSACTIONS,
    balance: 'balanceAmountServiceGuarantee',
    title: 'Service Guarantee',
    description: 'Credit to compensate for service guarantee failures. Automatically applied to your next order.',
  },
  { identifier: TransactionType.VOUCHER_TRANSACTIONS, balance: 'balanceAmountVoucher', title: 'Vouchers' },
  {
    identifier: TransactionType.PURSELET_CREDIT,
    balance: 'balanceAmountPurselet',
    title: 'Purselet Credit',
    description: 'Your Purselet that was converted to Rushko credit. This is automatically applied to your next order.',
  },
  {
    identifier: TransactionType.LOST_DEAL_TRANSACTIONS,
    balance: 'lostDealBalanceAmount',
    title: 'Lost Deal Credit',
    description:
      'Credit to compensate for previous delivery and product issues. Automatically applied to your next order.',
  },
  {
    identifier: TransactionType.KUDO_SAVINGS_PLUS,
    balance: 'BalanceAmountKudoSavingsPlus',
    title: 'Kudo Saving Plus',
    description:
      'Credit for the redemption of Kudo Savings Plus 1st month money back guarantee. Automatically applied to your next order.',
  },
];

/** The kinds of credit that have transactions. For Purselet a balance is enough. */
export function listCreditTypes(account: Partial<WalletAccount>, hasPurselet: boolean): WalletCreditType[] {
  // The balance key is split off so that it does not end up in the result. A missing balance
  // counts as 0 and a missing list as empty; a balance of 3500 becomes 35 rands. The list is
  // copied first because sort works in place and would reorder the account's own array. The filter
  // comes last, as it needs the computed amount and rows: a balance of 35 without rows is dropped,
  // except for Purselet, which in turn needs its flag.
  return CREDIT_TYPES.map(({ balance, ...type }) => ({
    ...type,
    amount: (account[balance] ?? 0) / DEFAULT_AMOUNT_FACTOR,
    rows: [...(account[type.identifier] ?? [])].sort(newestFirst).map(toRow),
  })).filter(({ identifier, amount, rows }) =>
    identifier === TransactionType.PURSELET_CREDIT ? hasPurselet && (amount !== 0 || rows.length > 0) : rows.length > 0,
  );
}

/** Nothing for a kind of credit that can only be spent in the shop. */
export function creditGroupOf(type: TransactionType, hasV2Refunds: boolean): CreditGroupTypes | undefined {
  if (type === TransactionType.KUDO_SAVINGS_PLUS) return CreditGroupTypes.KudoSavingsPlus;
  if (type !== TransactionType.TRANSACTIONS) return undefined;
  // Only previous orders credit changes its group with the flag. The refund request is chosen by
  // the same flag, so group and request have to stay in step.
  return hasV2Refunds ? CreditGroupTypes.PreviousOrdersCredit : CreditGroupTypes.AccountRefund;
}

/**
 * The later date gives a negative difference and so comes first. A date that cannot be parsed
 * gives NaN, which sort treats as a tie.
 */
const newestFirst = (one: CreditTransaction, other: CreditTransaction) =>
  Date.parse(other.createdDate) - Date.parse(one.createdDate);

/**
 * Only 'DEBIT' turns the sign: 1250 with a factor of 100 becomes -12.5, and 12.5 for other types.
 * A factor that is missing or 0 falls back to the default, which avoids a division by zero.
 */
const toRow = ({ createdDate, description, amount, amountFactor, transactionType }: CreditTransaction) => ({
  date: formatDateAs(createdDate, 'yyyy/MM/dd', ''),
  description,
  amount: (transactionType === 'DEBIT' ? -amount : amount) / (amountFactor || DEFAULT_AMOUNT_FACTOR),
});
