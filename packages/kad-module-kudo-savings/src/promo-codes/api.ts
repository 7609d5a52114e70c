import type { AppliedCoupon, PromoCodeResponse } from 'kad-contracts/plan';
import { makeApiCall, makeQueryCall } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { currentSession } from '../profile';
import {
  APPLY_KSPLUS_PROMO_CODE,
  buildKsPlusBffHeaders,
  clientTokenHeaders,
  LEGACY_VALIDATE_PROMO_CODE,
  loyaltyKey,
  VALIDATE_PROMO_CODE,
} from '../services';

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

  applyPromoCode: (uid: string, promoCode: string) =>
    makeApiCall<PromoCodeResponse>({ ...callToBff(APPLY_KSPLUS_PROMO_CODE, { uid, promoCode }), method: 'POST' }),
};
