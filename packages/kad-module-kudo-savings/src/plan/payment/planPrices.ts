import type { AppliedCoupon } from 'kad-contracts/plan';
import { KS_PLUS_MONTHLY_AMOUNT } from '../../constants';
import { sameZarAmount, type ZarAmount } from '../../format/money';
import { chargeAmountForPlan } from '../../promo-codes/coupons';

const USUAL_PRICE: ZarAmount = { currency: 'ZAR', minorUnits: Number(KS_PLUS_MONTHLY_AMOUNT) * 100 };

/** What is charged once a promo code has ended. */
export interface LaterPrice {
  price: ZarAmount;
  /** Counted from the first payment. */
  fromPayment: number;
}

/** What the payment screen names, from the plan's amount in rands and the held promo code. */
export function planPrices(planAmount: string | null | undefined, promo: AppliedCoupon | null) {
  const amount = planAmount || KS_PLUS_MONTHLY_AMOUNT;
  const price = chargeAmountForPlan(amount) ?? USUAL_PRICE;
  const billingAmount = chargeAmountForPlan(amount, promo) ?? price;
  const discountedPrice = sameZarAmount(price, billingAmount) ? undefined : billingAmount;
  const months = Number(promo?.durationMonths);
  const laterPrice: LaterPrice | undefined =
    discountedPrice && months > 0 ? { price, fromPayment: months + 1 } : undefined;
  return { price, billingAmount, discountedPrice, laterPrice };
}
