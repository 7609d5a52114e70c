import type { AppliedCoupon, PromoCodeResponse } from 'kad-contracts/plan';
import { defineWrite, handleApiSuccess, lookIn, makeApiCall, makeQueryCall, writeCall } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { loadPlan } from '../plan/lookUpPlan';
import { subscriptionOf } from '../plan/useSubscriptionStatus';
import { currentSession } from '../profile';
import {
  APPLY_KSPLUS_PROMO_CODE,
  buildKsPlusBffHeaders,
  clientTokenHeaders,
  LEGACY_VALIDATE_PROMO_CODE,
  loyaltyKey,
  VALIDATE_PROMO_CODE,
} from '../services';
import { getPromoDiscountInfo, mergeAppliedCoupons } from './coupons';

const common = { moduleId: MODULE_ID, customHeaders: loyaltyKey };

const callToBff = (url: string, data: object) => ({
  ...common,
  url,
  headers: buildKsPlusBffHeaders(currentSession().accessToken),
  data,
});

export const KSPlusPromoCodeAPI = {
  validatePromoCode: (promoCode: string) =>
    makeQueryCall<PromoCodeResponse>(callToBff(VALIDATE_PROMO_CODE, { promoCode })),

  validateLegacyPromoCode: (code: string) =>
    makeApiCall<AppliedCoupon>({
      ...common,
      method: 'GET',
      url: `${LEGACY_VALIDATE_PROMO_CODE}/${encodeURIComponent(code)}`,
      headers: clientTokenHeaders(),
    }),
};

/** Puts a code on the running plan. */
export const applyPromoCode = defineWrite({
  subject: (promoCode: string) => promoCode.toUpperCase(),
  send: (promoCode) =>
    writeCall<PromoCodeResponse>({
      ...callToBff(APPLY_KSPLUS_PROMO_CODE, { uid: currentSession().uid, promoCode }),
      method: 'POST',
    }),
  rememberedAs: 'applyPlanPromoCode',
  list: () => lookIn(loadPlan(), (plan) => mergeAppliedCoupons(subscriptionOf(plan)?.couponItems)),
  async find(_promoCode, [coupon]) {
    const message = coupon && (getPromoDiscountInfo(coupon) ?? coupon.id);
    return handleApiSuccess(coupon && { response: coupon, title: 'Promo code applied', message });
  },
  mayBeOlder: true,
});
