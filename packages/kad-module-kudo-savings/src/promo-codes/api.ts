import type { AppliedCoupon, PromoCodeResponse } from 'kad-contracts/plan';
import { makeApiCall } from 'kad-engine';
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

const postToBff = (url: string, data: object) =>
  makeApiCall<PromoCodeResponse>({
    ...common,
    method: 'POST',
    url,
    headers: buildKsPlusBffHeaders(currentSession().accessToken),
    data,
  });

export const KSPlusPromoCodeAPI = {
  validatePromoCode: (promoCode: string) => postToBff(VALIDATE_PROMO_CODE, { promoCode }),

  validateLegacyPromoCode: (code: string) =>
    makeApiCall<AppliedCoupon>({
      ...common,
      method: 'GET',
      url: `${LEGACY_VALIDATE_PROMO_CODE}/${encodeURIComponent(code)}`,
      headers: clientTokenHeaders(),
    }),

  applyPromoCode: (uid: string, promoCode: string) => postToBff(APPLY_KSPLUS_PROMO_CODE, { uid, promoCode }),
};
