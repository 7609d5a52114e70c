import type { CouponItem, KsPlusSavings, PaidTier } from 'kad-contracts/plan';
import type { Shop } from '../core/shop';
import type { Customer } from '../customer/customer';
import { addMonths, planDate } from './calendar';
import { couponDetails, FULL_PRICE, PLAN_ITEM, rands } from './coupons';
import { allSavingsOf, type Plan, planOf, type Savings } from './plan';

/** The paid plan as the services answer it. */
export function membershipOf(shop: Shop, customer: Customer): PaidTier {
  const plan = planOf(shop, customer);
  if (!plan) return { subscriptions: [{}], savings: { discountRedeemed: false } };
  return {
    subscriptions: [
      {
        subscriptionId: plan.id,
        subscriptionStatus: plan.status,
        createdAt: planDate(plan.startedAt),
        currentTermStart: planDate(plan.termStart),
        currentTermEnd: planDate(plan.termEnd),
        nextBillingAt: plan.status === 'active' ? planDate(plan.termEnd) : undefined,
        overdueDate: plan.overdueAt === undefined ? undefined : planDate(plan.overdueAt),
        subscriptionItems: [{ itemPriceId: PLAN_ITEM, unitPrice: rands(FULL_PRICE), amount: rands(plan.price) }],
        couponItems: couponItemsOf(plan),
      },
    ],
    paymentMethod: { token: plan.cardToken && `${customer.identifier}/${plan.cardToken}` },
    savings: savingsOf(plan),
  };
}

/** A plan that will not be renewed still runs to the end of its term. */
export const isMember = (shop: Shop, customer: Customer) =>
  ['active', 'non_renewing'].includes(planOf(shop, customer)?.status ?? '');

const couponItemsOf = ({ coupons, price, termEnd }: Plan): CouponItem[] =>
  coupons.map(({ code, paymentsLeft }) => {
    const lastPayment = planDate(addMonths(termEnd, paymentsLeft - 1));
    return {
      couponId: code,
      applyTill: lastPayment,
      couponDetails: { ...couponDetails(code, price), expiryDate: lastPayment },
    };
  });

const savedAmount = ({ deliveryFees, inStore, deals }: Savings) => deliveryFees + inStore + deals;

function savingsOf(plan: Plan): KsPlusSavings {
  const { savedThisTerm: term, discountRedeemed, termStart } = plan;
  const total = allSavingsOf(plan);
  return {
    totalSavingsAmount: rands(savedAmount(total)),
    totalFreeDeliverySavings: rands(total.deliveryFees),
    totalFreeDeliveryCount: total.deliveries,
    totalDiscountSavings: rands(total.inStore),
    totalKudoSavings: rands(total.deals),
    monthlySavingsAmount: rands(savedAmount(term)),
    monthlyFreeDeliverySavings: rands(term.deliveryFees),
    monthlyFreeDeliveryCount: term.deliveries,
    monthlyDiscountSavings: rands(term.inStore),
    monthlyKudoSavings: rands(term.deals),
    discountRedeemed,
    billingPeriod: planDate(termStart).slice(0, 7).replace('-', ''),
  };
}
