/*
 * Builds the service addresses and gateway headers for this package from the platform settings.
 */
import { AppKeys, bearer, getAppKeyWhenReady, getCiamAccessToken } from 'kad-engine';
import { settings } from 'kad-platform/settings';

const { gateway, customer } = settings.services;
const BRAND = `${gateway}/dsl/brands/brindle/countries/ZA`;

export const VERIFY_USER_EXISTS = `${BRAND}/users/verify`;
export const POST_GENERATEOTP = `${BRAND}/otp/generate`;
export const POST_VERIFYOTP = `${BRAND}/otp/verify`;
export const PATCH_CUSTOMER = `${BRAND}/users`;
export const STORES = BRAND;
export const LEAFLET_URL = settings.brandWebSite;

/**
 * Only the id is escaped. The path is appended as it stands, so the caller supplies its leading
 * slash or question mark.
 */
export const customerUrl = (id: string, path = '') => `${customer}/customers/${encodeURIComponent(id)}${path}`;

/**
 * A function, so each request gets the current token and key.
 */
export const gatewayHeaders = () => ({
  Authorization: bearer(getCiamAccessToken()),
  'x-api-key': getAppKeyWhenReady(AppKeys.API_KEY_KUDO_SAVINGS),
});
