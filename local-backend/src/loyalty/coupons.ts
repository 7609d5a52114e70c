import type { AppliedCoupon } from 'kad-contracts/plan';
import { refuse } from '../core/reply';

export const PLAN_ITEM = 'R149-Plan-ZAR-Monthly';
export const LAUNCH_COUPON = 'R50PERCENTAGEDISCOUNTCOUPON';
export const FULL_PRICE = 14900;
export const LAUNCH_PRICE = 9900;

type Offer = { name: string; months: number } & ({ percent: number } | { cents: number });

/** A coupon's id is its promo code. */
const offers = new Map<string, Offer>([
  ['HALFPRICE', { name: 'Half price', percent: 50, months: 3 }],
  ['SAVE20', { name: 'R20 off', cents: 2000, months: 1 }],
  ['LOYAL10', { name: 'Loyalty reward', cents: 1000, months: 6 }],
]);

/** The others are given by the retailer. */
const publicCodes = ['HALFPRICE', 'SAVE20'];

export interface PlanCoupon {
  code: string;
  paymentsLeft: number;
}

export const rands = (cents: number) => (cents / 100).toFixed(2);

const offerOf = (code: string) => offers.get(code) ?? refuse(404, 'Coupon not found');

export const newCoupon = (code: string): PlanCoupon => ({ code, paymentsLeft: offerOf(code).months });

/** The coupon for what a customer has typed, unless it is refused. */
export function couponFor(typed: string, onThePlan: PlanCoupon[] = []): PlanCoupon {
  const code = typed.toUpperCase();
  if (code === 'EXPIRED') refuse(400, { code: 'PROMO_EXPIRED', title: 'Your promo code has expired' });
  if (code === 'REDEEMED' || onThePlan.some((coupon) => coupon.code === code)) {
    refuse(400, 'ERR_COUPON_ALREADY_APPLIED: The coupon has been applied before');
  }
  return publicCodes.includes(code) ? newCoupon(code) : refuse(404, 'Coupon not found');
}

export function discountOf(code: string, price: number) {
  const offer = offerOf(code);
  return 'cents' in offer ? offer.cents : Math.round((price * offer.percent) / 100);
}

export function couponDetails(code: string, price: number): AppliedCoupon {
  const offer = offerOf(code);
  const discount = discountOf(code, price);
  return {
    id: code,
    name: offer.name,
    discountType: 'cents' in offer ? 'FIXED_AMOUNT' : 'PERCENTAGE',
    discountPercentage: 'percent' in offer ? String(offer.percent) : undefined,
    discountAmount: rands(discount),
    durationMonths: String(offer.months),
    basePrice: rands(price),
    discountedPrice: rands(price - discount),
  };
}

/** "50% off for 3 months" */
export function describeOffer(code: string) {
  const offer = offerOf(code);
  const discount = 'cents' in offer ? `R${offer.cents / 100}` : `${offer.percent}%`;
  return `${discount} off for ${offer.months} ${offer.months === 1 ? 'month' : 'months'}`;
}
