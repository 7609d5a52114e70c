export interface CreditTransaction {
  createdDate: string;
  amount: number;
  amountFactor: number;
  transactionType: 'CREDIT' | 'DEBIT';
  description: string;
  reference: string;
  creditType: string;
  expired: boolean;
  code: string;
}

/** Balances are whole cents; the mixed spelling is the payments service's own. */
export interface WalletAccount {
  balanceAmount: number;
  balanceAmountServiceGuarantee: number;
  balanceAmountVoucher: number;
  lostDealBalanceAmount: number;
  BalanceAmountKudoSavingsPlus: number;
  balanceAmountPurselet: number;
  transactions: CreditTransaction[];
  transactionsServiceGuarantee: CreditTransaction[];
  transactionsVoucher: CreditTransaction[];
  transactionsLostDeal: CreditTransaction[];
  transactionsKudoSavingsPlus: CreditTransaction[];
  transactionsPurselet: CreditTransaction[];
}

export interface WalletResponse {
  account?: WalletAccount;
}
