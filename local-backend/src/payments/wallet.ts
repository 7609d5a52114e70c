import type { WalletAccount } from 'kad-contracts/payments';
import type { Shop } from '../core/shop';
import { entryOf } from '../core/stored';
import type { Customer } from '../customer/customer';

const emptyWallet = (): WalletAccount => ({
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

export const walletOf = ({ state }: Shop, { uid }: Customer) => entryOf(state.payments.wallets, uid, emptyWallet);

/** Some credit for a missing product, part of it spent. */
export const seedWallet = (shop: Shop): WalletAccount => ({
  ...emptyWallet(),
  balanceAmount: 4550,
  transactions: [
    { daysAgo: 20, amount: 8000, transactionType: 'CREDIT' as const, description: 'Missing product' },
    { daysAgo: 3, amount: 3450, transactionType: 'DEBIT' as const, description: 'Used for an order' },
  ].map(({ daysAgo, ...transaction }, index) => ({
    ...transaction,
    createdDate: new Date(shop.now() - daysAgo * 24 * 60 * 60 * 1000).toISOString(),
    amountFactor: 100,
    reference: `WR10${index + 1}`,
    creditType: 'previous-orders-credit',
    expired: false,
    code: '',
  })),
});
