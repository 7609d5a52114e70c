import { AppKeys, bearer, getAppKeyWhenReady, getCiamAccessToken } from 'kad-engine';
import { settings } from 'kad-platform/settings';

const { gateway, customer } = settings.services;
const BRAND = `${gateway}/dsl/brands/brindle/countries/ZA`;

export const VERIFY_USER_EXISTS = `${BRAND}/users/verify`;
export const POST_GENERATEOTP = `${BRAND}/otp/generate`;
export const POST_VERIFYOTP = `${BRAND}/otp/verify`;
export const PATCH_CUSTOMER = `${BRAND}/users`;
export const USER_CONSENT = `${BRAND}/consent`;
export const CONTACT_PREFERENCES = `${BRAND}/contactPreferences`;
export const ACCOUNT_DELETION = `${gateway}/dsl/customerservices/servicetickets`;
export const STORES = BRAND;
export const LEAFLET_URL = settings.brandWebSite;

export const customerUrl = (id: string, path = '') => `${customer}/customers/${encodeURIComponent(id)}${path}`;

/** The key chooses the programme: the loyalty programme, unless another is given. Calls may share one client token. */
export const gatewayHeaders = (key: AppKeys = AppKeys.API_KEY_KUDO_SAVINGS, clientToken = getCiamAccessToken()) => ({
  Authorization: bearer(clientToken),
  'x-api-key': getAppKeyWhenReady(key),
});
