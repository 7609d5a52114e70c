import { emptyWallet, type WalletAccount } from '../records/walletAccount';

const daysAgo = (days: number) => new Date(Date.now() - days * 24 * 60 * 60 * 1000).toISOString();

/** Some credit from a late delivery, part of it spent. */
export const seedWallet = (): WalletAccount => ({
  ...emptyWallet(),
  balanceAmount: 4550,
  transactions: [
    { days: 20, amount: 8000, transactionType: 'CREDIT' as const, description: 'Missing product' },
    { days: 3, amount: 3450, transactionType: 'DEBIT' as const, description: 'Used for an order' },
  ].map(({ days, ...transaction }, index) => ({
    ...transaction,
    createdDate: daysAgo(days),
    amountFactor: 100,
    reference: `WR10${index + 1}`,
    creditType: 'previous-orders-credit',
    expired: false,
    code: '',
  })),
});
