import { DAY_MS } from '../core/durations';
import { refuse } from '../core/reply';
import type { Job } from '../core/service';
import type { Shop } from '../core/shop';
import { sumOf } from '../core/sumOf';
import { type Customer, findByUid } from '../customer/customer';
import { findCard } from '../payments/cards';
import { takeMoney } from '../payments/charges';
import { cardPayer } from '../payments/methods';
import { moveCredit } from '../payments/wallet';
import { addMonths, billingTimeOn, dayOfMonth } from './calendar';
import { couponFor, discountOf, FULL_PRICE, LAUNCH_COUPON, LAUNCH_PRICE, PLAN_ITEM } from './coupons';
import { allSavingsOf, newPlan, noSavings, type Plan, planOf, requireActivePlan } from './plan';

const FIRST_MONTH_MS = 30 * DAY_MS;
const BILLING_DAY_REST_MS = 90 * DAY_MS;

interface PlanOrder {
  subscriptionItemId: string;
  couponIds: string[];
  cardToken?: string;
}

/** Charges the card and begins a new term each time, also when a plan is running. */
export function startPlan(shop: Shop, customer: Customer, { subscriptionItemId, couponIds, cardToken }: PlanOrder) {
  if (subscriptionItemId !== PLAN_ITEM) refuse(404, 'Subscription item not found');
  const codes = new Set(couponIds.map((code) => code.toUpperCase()));
  const price = codes.delete(LAUNCH_COUPON) ? LAUNCH_PRICE : FULL_PRICE;
  const plan = { ...newPlan(shop, customer, cardToken), price, coupons: [...codes].map((code) => couponFor(code)) };
  const former = planOf(shop, customer);
  if (former) plan.savedEarlier = allSavingsOf(former);

  const payment = payTerm(shop, customer, plan);
  if (!payment.ok) refuse(400, payment.failureMessage);
  shop.state.loyalty.plans[customer.uid] = plan;
  awaitTermEnd(shop, customer, plan);
}

export function stopPlan(shop: Shop, customer: Customer) {
  const plan = requireActivePlan(shop, customer);
  if (!isInFirstMonth(shop, plan)) {
    plan.status = 'non_renewing';
    return;
  }
  plan.status = 'cancelled';
  plan.termEnd = shop.now();
  moveCredit(shop, customer, { kind: 'kudo-savings-plus', amount: plan.paid, description: 'First month, money back' });
}

/** Days that are added to the term cost a thirtieth of the price each. */
export function moveTermEnd(shop: Shop, customer: Customer, day: string) {
  const plan = requireActivePlan(shop, customer);
  if (isInFirstMonth(shop, plan)) refuse(411, 'The billing date cannot be changed in the first month');
  if (plan.billingDayMovedAt !== undefined && shop.now() < plan.billingDayMovedAt + BILLING_DAY_REST_MS) {
    refuse(412, 'The billing date can be changed once in 90 days');
  }
  const termEnd = billingTimeOn(day);
  if (!(termEnd > shop.now())) refuse(400, 'body.termEndDate: The day must lie ahead');

  const addedDays = Math.max(0, Math.round((termEnd - plan.termEnd) / DAY_MS));
  const fee = charge(shop, customer, plan, Math.round((plan.price * addedDays) / 30));
  if (!fee.ok) refuse(400, fee.failureMessage);
  Object.assign(plan, { termEnd, billingDay: dayOfMonth(termEnd), billingDayMovedAt: shop.now() });
  awaitTermEnd(shop, customer, plan);
}

export const awaitTermEnd = (shop: Shop, { uid }: Customer, plan: Plan) =>
  shop.schedule(endTerm, uid, plan.termEnd - shop.now());

export const endTerm: Job = {
  name: 'plan-term',
  atAnyPace: true,
  run(shop, uid) {
    const customer = findByUid(shop, uid);
    const plan = customer && planOf(shop, customer);
    if (!plan) return;
    if (plan.status === 'active') renew(shop, customer, plan);
    else plan.status = 'cancelled';
  },
};

function renew(shop: Shop, customer: Customer, plan: Plan) {
  if (!payTerm(shop, customer, plan).ok) {
    plan.status = 'cancelled';
    plan.overdueAt = plan.termEnd;
    return;
  }
  plan.termStart = plan.termEnd;
  plan.termEnd = addMonths(plan.termEnd, 1, plan.billingDay);
  plan.savedEarlier = allSavingsOf(plan);
  plan.savedThisTerm = noSavings();
  plan.discountRedeemed = false;
  awaitTermEnd(shop, customer, plan);
}

function payTerm(shop: Shop, customer: Customer, plan: Plan) {
  const discount = sumOf(plan.coupons, ({ code }) => discountOf(code, plan.price));
  const result = charge(shop, customer, plan, Math.max(0, plan.price - discount));
  if (result.ok) {
    for (const coupon of plan.coupons) coupon.paymentsLeft -= 1;
    plan.coupons = plan.coupons.filter(({ paymentsLeft }) => paymentsLeft > 0);
  }
  return result;
}

function charge(shop: Shop, customer: Customer, plan: Plan, amount: number) {
  const card = findCard(shop, customer, plan.cardToken);
  const result = takeMoney(shop, customer, card && cardPayer(card), { amount, for: 'plan' });
  if (result.ok) plan.paid += amount;
  return result;
}

const isInFirstMonth = (shop: Shop, { startedAt }: Plan) => shop.now() < startedAt + FIRST_MONTH_MS;
