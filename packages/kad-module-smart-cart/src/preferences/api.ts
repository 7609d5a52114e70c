import type { CustomerProfileResponse } from 'kad-contracts/customer';
import { AppKeys, bearer, CustomHeaders, getAppKeyWhenReady, makeApiCall } from 'kad-engine';
import { settings } from 'kad-platform/settings';
import { MODULE_ID } from '../constants';

export type Preference = 'nimbiSmartCart' | 'nimbiAutoLaunch' | 'nimbiHaptics';

const customerUrl = (id: string) => `${settings.services.customer}/customers/${encodeURIComponent(id)}`;
const GET_USER_PROFILE = (uid: string, accessToken: string) =>
  `${customerUrl(uid)}/customer-profile/v2/${encodeURIComponent(accessToken)}`;
const PATCH_CUSTOMER_PREFERENCES = (customerId: string) => `${customerUrl(customerId)}/preferences`;

export const NimbiPreferencesApi = {
  getUserProfile: (uid: string, accessToken: string) =>
    makeApiCall<CustomerProfileResponse>({
      moduleId: MODULE_ID,
      method: 'GET',
      url: GET_USER_PROFILE(uid, accessToken),
      headers: { Authorization: bearer(getAppKeyWhenReady(AppKeys.PROFILE_TOKEN)) },
    }),

  updateCustomerPreference: (customerId: string, accessToken: string, preference: Preference, enabled: boolean) =>
    makeApiCall({
      moduleId: MODULE_ID,
      method: 'PATCH',
      url: PATCH_CUSTOMER_PREFERENCES(customerId),
      headers: { Authorization: bearer(accessToken) },
      customHeaders: { 'x-api-key': CustomHeaders.XApiKey },
      data: { preference, enabled },
    }),
};
