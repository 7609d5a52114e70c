/*
 * Checks which kinds of credit the wallet lists, how their transactions are ordered, dated and
 * signed, and which kinds can be paid out. The functions under test are pure, so plain account
 * objects are enough and nothing is rendered or mocked.
 */
import type { CreditTransaction } from 'kad-contracts/payments';
import { TransactionType } from '../../../customer/payments/constants';
import { creditGroupOf, listCreditTypes } from './creditTypes';

/**
 * An amount of 1250 with a factor of 100 stands for 12.5 rands.
 */
const entry = (createdDate: string, transactionType = 'CREDIT') =>
  ({ createdDate, transactionType, amount: 1250, amountFactor: 100, description: 'Eggs' }) as CreditTransaction;

test.each([
  ['a balance without transactions is not listed', { balanceAmountServiceGuarantee: 3500 }, true, []],
  ['a spent voucher is', { transactionsVoucher: [entry('2024-03-01')] }, true, ['Vouchers 0']],
  ['for Purselet a balance is enough', { balanceAmountPurselet: 5000 }, true, ['Purselet Credit 50']],
  ['but not without its flag', { balanceAmountPurselet: 5000 }, false, []],
])('%s', (_case, account, hasPurselet, listed) => {
  expect(listCreditTypes(account, hasPurselet).map(({ title, amount }) => `${title} ${amount}`)).toEqual(listed);
});

test('transactions are listed newest first, on the local day, and what was used is negative', () => {
  // The input is oldest first, so the expected order proves the sort. 23:00 UTC on 9 May is 10 May
  // only in a time zone at least one hour ahead of UTC, so the result depends on the zone the
  // tests run in.
  const transactions = [entry('2024-03-01T10:00:00Z'), entry('2024-05-09T23:00:00Z', 'DEBIT')];
  expect(listCreditTypes({ transactions }, false)[0]?.rows).toMatchObject([
    { date: '2024/05/10', amount: -12.5 },
    { date: '2024/03/01', amount: 12.5 },
  ]);
});

test('only credit from orders and from the paid plan can be paid out', () => {
  const { TRANSACTIONS, KUDO_SAVINGS_PLUS } = TransactionType;
  const payable = Object.values(TransactionType).filter((type) => creditGroupOf(type, true));
  // Both sides are sorted because only the membership matters, not the order in which the enum
  // declares its values.
  expect(payable.sort()).toEqual([TRANSACTIONS, KUDO_SAVINGS_PLUS].sort());
});
