import type { AppliedCoupon, CouponItem } from 'kad-contracts/plan';
import { formatDate } from '../format/dates';
import { applyPercentageDiscount, formatRandAmount, parseZar, subtractZar, type ZarAmount } from '../format/money';

const PERCENTAGE = 'PERCENTAGE';
const FIXED_AMOUNT = 'FIXED_AMOUNT';

/** Null for a negative amount too. */
function readAmount(text?: string | null) {
  const amount = parseZar(text);
  return amount && amount.minorUnits >= 0 ? amount : null;
}

export function isValidCoupon(coupon?: Partial<AppliedCoupon> | null): coupon is AppliedCoupon {
  if (!coupon?.id?.trim()) return false;
  if (coupon.discountType === PERCENTAGE) return Boolean(coupon.discountPercentage?.trim());
  return coupon.discountType === FIXED_AMOUNT && Boolean(coupon.discountAmount?.trim());
}

function appliedCouponFromItem({ couponId, applyTill, couponDetails }: CouponItem): AppliedCoupon | null {
  const id = couponDetails?.id || couponId;
  if (!id) return null;
  const discountType = [PERCENTAGE, FIXED_AMOUNT].find((type) => type === couponDetails?.discountType);
  return { ...couponDetails, id, discountType, expiryDate: couponDetails?.expiryDate || applyTill };
}

/** The plan's coupons, each once, with the one that was just applied laid over its namesake. */
export function mergeAppliedCoupons(items?: CouponItem[] | null, applied?: AppliedCoupon | null): AppliedCoupon[] {
  const byId = new Map<string, AppliedCoupon>();
  for (const coupon of (items ?? []).map(appliedCouponFromItem)) {
    if (coupon) byId.set(coupon.id, coupon);
  }
  if (applied?.id) byId.set(applied.id, { ...byId.get(applied.id), ...applied });
  return [...byId.values()];
}

/** The price of one month; null when the plan's amount or the coupon's discount cannot be read. */
export function chargeAmountForPlan(planAmount: string, coupon?: AppliedCoupon | null): ZarAmount | null {
  const plan = readAmount(planAmount);
  if (!plan || !coupon) return plan;
  if (coupon.discountType === PERCENTAGE && coupon.discountPercentage?.trim()) {
    return applyPercentageDiscount(plan, coupon.discountPercentage);
  }
  const discount = readAmount(coupon.discountAmount);
  return discount && subtractZar(plan, discount);
}

/** Only amounts count: the services give a percentage coupon on a running plan its amount too. */
export function resolveNextPaymentAmount(coupons: AppliedCoupon[], planAmount?: string | null): ZarAmount | null {
  const plan = readAmount(planAmount);
  return plan && coupons.flatMap(({ discountAmount }) => readAmount(discountAmount) ?? []).reduce(subtractZar, plan);
}

/** "Save 50% for 3 months" */
export function getPromoDiscountInfo(coupon?: AppliedCoupon | null): string | undefined {
  if (!coupon) return undefined;
  const { discountType, discountPercentage, durationMonths } = coupon;
  const discount = discountType === PERCENTAGE && discountPercentage ? `${discountPercentage}%` : amountText(coupon);
  if (!discount) return undefined;
  if (!durationMonths) return `Save ${discount}`;
  return `Save ${discount} for ${durationMonths} ${durationMonths === '1' ? 'month' : 'months'}`;
}

export function buildPromoCodeLabel(coupon: AppliedCoupon) {
  const amount = amountText(coupon);
  return amount ? `SAVE ${amount}` : coupon.id;
}

function amountText({ discountAmount }: AppliedCoupon) {
  const amount = readAmount(discountAmount);
  return amount && formatRandAmount(amount, true);
}

export function formatPromoExpiryLabel(expiryDate?: string | null) {
  const day = formatDate(expiryDate ?? '');
  return day === 'Invalid Date' ? '' : `Valid until ${day}`;
}

export const couponIdsForUpdate = (existing: string[] = [], added?: string) => [
  ...new Set([...existing, added].flatMap((id) => id?.trim() || [])),
];
