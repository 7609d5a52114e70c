import type { Success } from 'kad-contracts/common';
import type { BillingInformation } from 'kad-contracts/payments';
import type { AppliedCoupon, PromoCodeResponse } from 'kad-contracts/plan';
import * as v from 'valibot';
import { refuse } from '../core/reply';
import { get, patch, post } from '../core/route';
import { mobile, text } from '../core/schemas';
import type { Shop } from '../core/shop';
import type { Customer } from '../customer/customer';
import { BRAND } from '../gateway/paths';
import { cardWithToken, hasExpired } from '../payments/cards';
import { moveTermEnd, startPlan, stopPlan } from './billing';
import { couponDetails, couponFor, describeOffer, LAUNCH_PRICE } from './coupons';
import { requireOwnUid } from './ownUid';
import { planOf, requireActivePlan, requirePlan } from './plan';

const key = 'API_KEY_KUDO_SAVINGS';
const BFF = '/bff/api/v1/ksplus';
const GATEWAY = `${BRAND}/ksplus`;

const billingInformation = v.object({ email: text, mobileNumber: mobile, paymentCardToken: text });
const termEnd = v.object({ termEndDate: v.pipe(text, v.isoDate()) });
const planItem = v.object({ uid: text, subscriptionItemId: text });

const couponList = v.object({ couponIds: v.array(text) });
const singleCoupon = v.pipe(
  v.object({ couponId: v.string() }),
  v.transform(({ couponId }) => ({ couponIds: couponId ? [couponId] : [] })),
);

/** The same calls at both addresses. The gateway takes the client token, and one coupon at most. */
const twins = [
  { base: BFF, access: 'customer', coupons: couponList },
  { base: GATEWAY, access: 'app+device', coupons: singleCoupon },
] as const;

export const billingRoutes = twins.flatMap(({ base, access, coupons }) => [
  post(`${base}/register`, {
    access,
    key,
    body: v.intersect([planItem, billingInformation, coupons]),
  }).answers<Success>(({ shop, customer, body }) => {
    requireOwnUid(customer, body.uid);
    startPlan(shop, customer, { ...body, cardToken: ownCardToken(shop, customer, body) });
    return { success: true };
  }),

  post(`${base}/add`, { access, key, body: v.intersect([planItem, coupons]) }).answers<Success>(
    ({ shop, customer, body }) => {
      requireOwnUid(customer, body.uid);
      startPlan(shop, customer, { ...body, cardToken: requirePlan(shop, customer).cardToken });
      return { success: true };
    },
  ),

  patch(`${base}/billingInformation`, {
    access,
    key,
    query: v.object({ uid: text }),
    body: v.union([billingInformation, termEnd]),
  }).answers<Success>(({ shop, customer, query, body }) => {
    requireOwnUid(customer, query.uid);
    if ('termEndDate' in body) moveTermEnd(shop, customer, body.termEndDate);
    else requirePlan(shop, customer).cardToken = ownCardToken(shop, customer, body);
    return { success: true };
  }),

  patch(`${base}/cancel`, { access, key, query: v.object({ uid: text, subscriptionId: text }) }).answers<Success>(
    ({ shop, customer, query }) => {
      requireOwnUid(customer, query.uid);
      if (requirePlan(shop, customer).id !== query.subscriptionId) refuse(403, 'This is not the customer’s plan');
      stopPlan(shop, customer);
      return { success: true };
    },
  ),
]);

export const promoCodeRoutes = [
  get(`${GATEWAY}/validatePromoCode/:code`, { access: 'app+device', key }).answers<AppliedCoupon>(
    ({ shop, customer, params }) => validate(shop, customer, params.code),
  ),

  post(`${BFF}/validatePromoCode`, { key, body: v.object({ promoCode: text }) }).answers<PromoCodeResponse>(
    ({ shop, customer, body }) => confirmation(validate(shop, customer, body.promoCode), 'first'),
  ),

  post(`${BFF}/applyPromoCode`, { key, body: v.object({ uid: text, promoCode: text }) }).answers<PromoCodeResponse>(
    ({ shop, customer, body }) => {
      requireOwnUid(customer, body.uid);
      const plan = requireActivePlan(shop, customer);
      const coupon = couponFor(body.promoCode, plan.coupons);
      plan.coupons.push(coupon);
      return confirmation(couponDetails(coupon.code, plan.price), 'next');
    },
  ),
];

function validate(shop: Shop, customer: Customer, typed: string) {
  const plan = planOf(shop, customer);
  return couponDetails(couponFor(typed, plan?.coupons).code, plan?.price ?? LAUNCH_PRICE);
}

const confirmation = (coupon: AppliedCoupon, payment: 'first' | 'next'): PromoCodeResponse => ({
  response: coupon,
  title: 'Promo code applied',
  message: `You get ${describeOffer(coupon.id)}, starting with your ${payment} payment.`,
});

function ownCardToken(shop: Shop, customer: Customer, { email, mobileNumber, paymentCardToken }: BillingInformation) {
  const [owner, token = ''] = paymentCardToken.split('/');
  const isOwnEmail = email.toLowerCase() === customer.email.toLowerCase();
  if (!isOwnEmail || mobileNumber !== customer.mobile || owner !== customer.identifier) {
    refuse(403, 'These details belong to another customer');
  }
  const card = cardWithToken(shop, customer, token);
  return hasExpired(shop, card) ? refuse(400, 'This card has expired') : card.token;
}
