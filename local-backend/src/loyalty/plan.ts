import { DAY_MS } from '../core/durations';
import { newObjectId } from '../core/objectId';
import { refuse } from '../core/reply';
import type { Shop } from '../core/shop';
import type { Customer } from '../customer/customer';
import { addMonths, billingTime, dayOfMonth } from './calendar';
import { LAUNCH_PRICE, type PlanCoupon } from './coupons';

/** Amounts are cents. */
export interface Savings {
  deliveries: number;
  deliveryFees: number;
  inStore: number;
  deals: number;
}

/** Times are the services' milliseconds, amounts are cents. */
export interface Plan {
  id: string;
  status: 'active' | 'non_renewing' | 'cancelled';
  /** A reactivation starts it anew. */
  startedAt: number;
  termStart: number;
  termEnd: number;
  /** Kept beside `termEnd`, so that the 31st comes back after a short month. */
  billingDay: number;
  billingDayMovedAt?: number;
  /** A renewal could not be charged. */
  overdueAt?: number;
  /** For a month, before `coupons`. */
  price: number;
  coupons: PlanCoupon[];
  /** Since `startedAt`. */
  paid: number;
  cardToken?: string;
  savedEarlier: Savings;
  savedThisTerm: Savings;
  discountRedeemed: boolean;
}

export const noSavings = (): Savings => ({ deliveries: 0, deliveryFees: 0, inStore: 0, deals: 0 });

export const allSavingsOf = ({ savedEarlier: earlier, savedThisTerm: term }: Plan): Savings => ({
  deliveries: earlier.deliveries + term.deliveries,
  deliveryFees: earlier.deliveryFees + term.deliveryFees,
  inStore: earlier.inStore + term.inStore,
  deals: earlier.deals + term.deals,
});

export const planOf = ({ state }: Shop, { uid }: Customer) => state.loyalty.plans[uid];

export const requirePlan = (shop: Shop, customer: Customer) =>
  planOf(shop, customer) ?? refuse(404, 'The customer has no plan');

export function requireActivePlan(shop: Shop, customer: Customer) {
  const plan = requirePlan(shop, customer);
  return plan.status === 'active' ? plan : refuse(409, 'The plan is not active');
}

/** An active plan at the launch price, in the term that runs today. */
export function newPlan(shop: Shop, customer: Customer, cardToken: string | undefined, daysOld = 0): Plan {
  const firstBilling = billingTime(shop, -daysOld);
  let terms = 1;
  while (addMonths(firstBilling, terms) <= shop.now()) terms += 1;
  return {
    id: newObjectId(),
    status: 'active',
    startedAt: shop.now() - daysOld * DAY_MS,
    termStart: addMonths(firstBilling, terms - 1),
    termEnd: addMonths(firstBilling, terms),
    billingDay: dayOfMonth(firstBilling),
    price: LAUNCH_PRICE,
    coupons: [],
    paid: 0,
    cardToken,
    // The member's home counts what the card has saved before the plan too.
    savedEarlier: { ...noSavings(), deals: Math.round(customer.lifetimeSavings * 100) },
    savedThisTerm: noSavings(),
    discountRedeemed: false,
  };
}
