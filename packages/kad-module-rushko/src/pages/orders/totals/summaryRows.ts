/*
 * Turns a bill into the ordered rows of a payment summary, each a kind with a ready text. An
 * amount is worked out for every kind first; then one of two lists, for a checkout or for a placed
 * order, decides which kinds appear and in what order. A new kind therefore needs both an amount
 * and a place in a list.
 */
import type { DetailedDeliveryFees } from 'kad-contracts/checkout';
import type { FinancialSummaryPayments, OrderTotals } from 'kad-contracts/orders';
import { getFormattedAmount } from 'kad-engine/text';
import { TotalsToDisplay } from '../../../customer/orders/constants';
import { getCartSubTotal } from '../../../customer/orders/rules/itemPrices';
import { serviceOptionId } from '../../../serviceOptions';
import { toRands } from '../../../text/money';

export interface Bill {
  totals: OrderTotals;
  totalsToDisplay: TotalsToDisplay;
  detailedDeliveryFees?: DetailedDeliveryFees | null;
  /** Of a placed order. */
  financialSummaryPayments?: FinancialSummaryPayments | null;
}

export type RowKind =
  'products' | 'medicalAid' | 'spend' | 'sixtyMinFee' | 'oneDayFee' | 'promo' | 'freeDelivery' | 'wallet';

export interface SummaryRow {
  kind: RowKind;
  amount: string;
}

const BEFORE_ORDERING: RowKind[] = [
  'products',
  'medicalAid',
  'spend',
  'sixtyMinFee',
  'oneDayFee',
  'promo',
  'freeDelivery',
  'wallet',
];
/**
 * Medical aid cover has no row here, and free delivery comes before the promo codes.
 */
const PLACED: RowKind[] = ['products', 'spend', 'sixtyMinFee', 'oneDayFee', 'freeDelivery', 'promo', 'wallet'];

/** These are not final while an order's payment is pending. */
const UNSETTLED: RowKind[] = ['products', 'spend', 'wallet'];

/** The rows under the amount to pay, without those that have nothing to say. */
export function getSummaryRows(bill: Bill, isPaymentPending = false): SummaryRow[] {
  const { totals, detailedDeliveryFees: fees, financialSummaryPayments: payments } = bill;
  const isPlaced = bill.totalsToDisplay === TotalsToDisplay.OrderTotals;
  // A missing or zero amount becomes undefined, which later drops its row.
  const money = (cents?: number, sign = '', factor = totals.priceFactor) =>
    cents ? sign + getFormattedAmount(toRands(cents, factor)) : undefined;
  // Negative discounts are raised to 0 and so lose their row: -500 gives none, while 900 gives " -
  // R9.00" in the test.
  const discount = (cents: number | undefined, sign: string) => money(Math.max(0, cents ?? 0), sign);

  // The fees pass a fixed factor of 100, so `priceFactor` does not touch them.
  const amounts: Record<RowKind, string | undefined> = {
    products: money(isPlaced ? totals.productCosts : getCartSubTotal(totals)),
    medicalAid: discount(totals.medicalAidCover, ' - '),
    spend: money(totals.qualifyingSpendPromotion, '-'),
    sixtyMinFee: money(fees?.[serviceOptionId.SixtyMinute], '', 100),
    oneDayFee: money(fees?.[serviceOptionId.OneDay], '', 100),
    promo: discount(totals.appliedDiscountCodesTotal, ' - '),
    freeDelivery: discount(totals.deliveryDiscountTotal, '- '),
    wallet: money(isPlaced ? payments?.walletPaymentsTotal : totals.creditApplied, '-'),
  };
  return (isPlaced ? PLACED : BEFORE_ORDERING).flatMap((kind) => {
    const amount = amounts[kind];
    // "Pending" only replaces an amount that exists, so an empty row stays out of an unpaid order
    // too.
    return amount ? { kind, amount: isPaymentPending && UNSETTLED.includes(kind) ? 'Pending' : amount } : [];
  });
}
