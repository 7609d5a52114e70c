import { getAuthApiKeyWhenReady } from '../calls/appKeys';
import { getCiamAccessToken } from '../calls/clientToken';
import {
  BFF_KPLUS_ENTITLEMENTS,
  ENTITLEMENTS,
  GET_LIFE_TIME_SAVINGS_BALANCE,
  GET_USER_KPLUS_PROFILE,
  LEGACY_GET_USER_KPLUS_PROFILE,
} from '../calls/endpoints';
import { bearer } from '../calls/headers';
import { makeApiCall } from '../calls/makeApiCall';
import { CustomHeaders, ENGINE_MODULE_ID } from '../constants';
import type { LoyaltyEntitlement, UserProfile } from '../store/auth';

/** What the engine reads of the paid tier; the loyalty package knows the rest. */
export interface PaidTier {
  subscriptions?: { subscriptionStatus?: string }[];
  savings?: { discountRedeemed?: boolean };
  [field: string]: unknown;
}

interface PaidTierProfile extends Pick<UserProfile, 'firstName' | 'lastName' | 'email' | 'mobileNumber'> {
  kudoSavingsPlus?: PaidTier;
}

const loyaltyKey = { 'x-api-key': CustomHeaders.XApiKey };

/** `useBFF`: the back end for the front end answers, else the identity gateway. */
export const KudoSavingsPlusAPI = {
  getUserProfile: async (moduleId: string, accessToken: string, useBFF = false) => {
    const identity = { access_token: accessToken, 'x-api-key': await getAuthApiKeyWhenReady() };
    return makeApiCall<{ response?: PaidTierProfile }>({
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
  getUserEntitlement: async (uid: string, moduleId: string, accessToken: string, useBFF = false) =>
    makeApiCall<{ response?: LoyaltyEntitlement[] }>({
      method: 'GET',
      url: `${useBFF ? BFF_KPLUS_ENTITLEMENTS : ENTITLEMENTS}?uid=${encodeURIComponent(uid)}`,
      moduleId,
      headers: useBFF
        ? { Authorization: bearer(accessToken), access_token: accessToken, Accept: 'application/json' }
        : { Authorization: bearer(await getCiamAccessToken()) },
      customHeaders: loyaltyKey,
    }),
};

export const LifeTimeSavingsAPI = {
  getLifeTimeSavingsBalance: (accessToken: string) =>
    makeApiCall<{ response?: Record<string, unknown> }>({
      method: 'GET',
      url: GET_LIFE_TIME_SAVINGS_BALANCE,
      moduleId: ENGINE_MODULE_ID,
      headers: { access_token: accessToken },
      customHeaders: loyaltyKey,
    }),
};
