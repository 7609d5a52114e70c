import { bearer, CustomHeaders, makeApiCall } from 'kad-engine';
import { settings } from 'kad-platform/settings';
import { MODULE_ID } from '../constants';

export type Preference = 'nimbiSmartCart' | 'nimbiAutoLaunch' | 'nimbiHaptics';

export const updateCustomerPreference = (
  customerId: string,
  accessToken: string,
  preference: Preference,
  enabled: boolean,
) =>
  makeApiCall({
    moduleId: MODULE_ID,
    method: 'PATCH',
    url: `${settings.services.customer}/customers/${encodeURIComponent(customerId)}/preferences`,
    headers: { Authorization: bearer(accessToken) },
    customHeaders: { 'x-api-key': CustomHeaders.XApiKey },
    data: { preference, enabled },
  });
