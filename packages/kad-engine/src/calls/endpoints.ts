import { settings } from 'kad-platform/settings';

const { gateway, bff, customer, content, valueAddedServices, maps, ads } = settings.services;

// Identity gateway
export const BASE_URL = `${gateway}/dsl`;
const BRAND_URL = `${BASE_URL}/brands/brindle/countries/ZA`;
export const TOKEN_URL = `${gateway}/oauth2/token/dsl`;
export const REFRESH_TOKEN = `${BRAND_URL}/tokens?refreshToken`;
export const LOGIN_BY_MOBILE_URL = `${BRAND_URL}/users/loginbymobile?mobileNumber=`;
export const VERIFY_MOBILE = `${BRAND_URL}/users/verify`;
export const VERIFY_OTP = `${BRAND_URL}/otp/loginbymobile/verify`;
export const GET_USER_PROFILE = `${BRAND_URL}/users`;
export const CONTACT_PREFERENCES = `${BRAND_URL}/contactPreferences`;
export const CONSENTS = `${BRAND_URL}/consent`;
export const LEGACY_GET_USER_KPLUS_PROFILE = `${BRAND_URL}/users/ksplus/profile`;
export const ENTITLEMENTS = `${BRAND_URL}/entitlements`;
export const GET_LIFE_TIME_SAVINGS_BALANCE = `${BRAND_URL}/users/lifetimesavings`;
export const SERVICE_TICKET = `${BASE_URL}/customerservices/servicetickets`;

// Back end for the front end
export const BFF_BASE_URL = bff;
/** Nothing uses it yet. */
export const BFF_BASE = BFF_BASE_URL;
export const CLIENT_TOKEN_URL = `${bff}/api/v1/token/dsl`;
export const GET_USER_KPLUS_PROFILE = `${bff}/api/v1/ksplus/profile`;
export const BFF_KPLUS_ENTITLEMENTS = `${bff}/api/v1/ksplus/entitlements`;
export const APP_CONFIG_URL = `${bff}/api/v1/config/channel/super-app/`;
export const BFF_REFRESH_TOKEN = `${bff}/api/v2/token`;
export const BFF_VERIFY_OTP = `${bff}/api/v1/otp/loginbymobile/verify`;
export const BFF_SERVICE_TICKET = `${bff}/api/v1/raiseSupportTicket`;

// Other services
export const AUTH_BASE_URL = customer;
export const RADERIZU_LOGOUT_URL = `${customer}/session/super-app/logout`;
/** Nothing uses it yet. */
export const VAS_BASE_URL = valueAddedServices;
export const FAQ_BASE_URL = `${content}/`;
/** The service expects the double slash. */
export const MARKDOWN_URL = `${FAQ_BASE_URL}/api/v1`;
export const MAPS_BASE_URL = maps;
export const CITRUS_AD_BASE_URL = ads;
