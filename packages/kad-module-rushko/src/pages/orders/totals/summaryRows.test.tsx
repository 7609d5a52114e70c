/*
 * Runs one bill through `getSummaryRows` as a checkout, a placed order and an unpaid order, and
 * compares the kind, text and order of the rows. Amounts are in cents, so a `productCosts` of
 * 17000 must read R170.00.
 */
import { TotalsToDisplay } from '../../../customer/orders/constants';
import { getSummaryRows } from './summaryRows';

/**
 * The two wallet figures differ, so the row shows which one was read: R10.00 from `creditApplied`
 * at a checkout, R7.00 from `walletPaymentsTotal` once placed. The sixty-minute fee of 0 must give
 * no row.
 */
const BILL = {
  totals: {
    priceFactor: 0,
    cartTotal: 20000,
    discountTotal: 1500,
    qualifyingSpendPromotion: 500,
    productCosts: 17000,
    medicalAidCover: 900,
    appliedDiscountCodesTotal: 5000,
    deliveryDiscountTotal: 6000,
    creditApplied: 1000,
  },
  detailedDeliveryFees: { 'sixty-min-delivery': 0, 'one-day-delivery': 6000 },
  financialSummaryPayments: { walletPaymentsTotal: 700 },
};

test.each([
  [
    'a checkout',
    TotalsToDisplay.CartTotals,
    false,
    'products R180.00|medicalAid  - R9.00|spend -R5.00|oneDayFee R60.00|promo  - R50.00|freeDelivery - R60.00|wallet -R10.00',
  ],
  [
    'a placed order',
    TotalsToDisplay.OrderTotals,
    false,
    'products R170.00|spend -R5.00|oneDayFee R60.00|freeDelivery - R60.00|promo  - R50.00|wallet -R7.00',
  ],
  [
    'an unpaid order',
    TotalsToDisplay.OrderTotals,
    true,
    'products Pending|spend Pending|oneDayFee R60.00|freeDelivery - R60.00|promo  - R50.00|wallet Pending',
  ],
])('the rows of %s', (_case, totalsToDisplay, isPaymentPending, expected) => {
  const rows = getSummaryRows({ ...BILL, totalsToDisplay }, isPaymentPending);
  expect(rows.map(({ kind, amount }) => `${kind} ${amount}`)).toEqual(expected.split('|'));
});
