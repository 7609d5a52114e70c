import type { LifetimeSavingsResponse, LoyaltyEntitlement, PaidTierProfile, Wrapped } from 'kad-contracts/gateway';
import { getAuthApiKeyWhenReady } from '../calls/config/loadAppConfig';
import {
  BFF_KPLUS_ENTITLEMENTS,
  ENTITLEMENTS,
  GET_LIFE_TIME_SAVINGS_BALANCE,
  GET_USER_KPLUS_PROFILE,
  LEGACY_GET_USER_KPLUS_PROFILE,
} from '../calls/endpoints';
import { bearer } from '../calls/headers';
import { makeApiCall } from '../calls/makeApiCall';
import { getCiamAccessToken } from '../calls/tokens/clientToken';
import { CustomHeaders, ENGINE_MODULE_ID } from '../constants';

const loyaltyKey = { 'x-api-key': CustomHeaders.XApiKey };

/** `useBFF`: the back end for the front end answers, else the identity gateway. */
export const KudoSavingsPlusAPI = {
  getUserProfile: (moduleId: string, accessToken: string, useBFF = false) => {
    const identity = { access_token: accessToken, 'x-api-key': getAuthApiKeyWhenReady() };
    return makeApiCall<Wrapped<PaidTierProfile>>({
      method: 'GET',
      url: useBFF ? GET_USER_KPLUS_PROFILE : LEGACY_GET_USER_KPLUS_PROFILE,
      moduleId,
      headers: useBFF
        ? { ...identity, Authorization: bearer(accessToken), Accept: 'application/json' }
        : { ...identity, Expires: '0' },
    });
  },
};

export const EntitlementsAPI = {
  getUserEntitlement: (uid: string, moduleId: string, accessToken: string, useBFF = false) =>
    makeApiCall<Wrapped<LoyaltyEntitlement[]>>({
      method: 'GET',
      url: `${useBFF ? BFF_KPLUS_ENTITLEMENTS : ENTITLEMENTS}?uid=${encodeURIComponent(uid)}`,
      moduleId,
      headers: useBFF
        ? { Authorization: bearer(accessToken), access_token: accessToken, Accept: 'application/json' }
        : { Authorization: bearer(getCiamAccessToken()) },
      customHeaders: loyaltyKey,
    }),
};

export const LifeTimeSavingsAPI = {
  getLifeTimeSavingsBalance: (accessToken: string) =>
    makeApiCall<LifetimeSavingsResponse>({
      method: 'GET',
      url: GET_LIFE_TIME_SAVINGS_BALANCE,
      moduleId: ENGINE_MODULE_ID,
      headers: { access_token: accessToken },
      customHeaders: loyaltyKey,
    }),
};
