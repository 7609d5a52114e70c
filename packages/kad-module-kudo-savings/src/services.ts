/*
 * Builds the addresses and headers for the calls to the services. The addresses are put together
 * once, when the module loads, from three bases in the settings, so a later change of those
 * settings does not reach them. The headers with a token are functions instead, so that each call
 * can carry the token of its moment.
 */
import { bearer, CustomHeaders, getCiamAccessToken } from 'kad-engine';
import { settings } from 'kad-platform/settings';

const { gateway, bff, catalogue } = settings.services;

const KSPLUS_BRAND = 'brindle';
const KSPLUS_COUNTRY_CODE = 'za';

/**
 * The path has the country in capitals, `brands/brindle/countries/ZA`, while the `CountryCode`
 * header below sends `za`.
 */
const BRAND = `${gateway}/dsl/brands/${KSPLUS_BRAND}/countries/${KSPLUS_COUNTRY_CODE.toUpperCase()}`;
const BFF = `${bff}/api/v1`;

export const STOP_KUDO_SAVINGS_CARD = `${BRAND}/users/card/stop`;
export const GET_USER_PROFILE = `${BRAND}/users`;
export const GET_USERS_TILL_SLIPS = `${BRAND}/transactions`;
export const GET_USER_SLIP_IMAGE = `${BRAND}/tillslip`;
export const GET_STORES = `${BRAND}/stores`;
export const GET_PAYMENT_CARDS = `${gateway}/dsl/paymentCards`;
export const GET_PURSELET_OVERVIEW = `${BFF}/purselet/overview`;
export const PURSELET_BALANCE = `${BFF}/purselet/balance`;
export const VOUCHERS = `${BFF}/vouchers`;
const CATALOG_FILES_BASE = `${catalogue}/files`;

// The plan's calls go to the back end for the front end when promo codes are on, else to their twins on the gateway.
export const KSPLUS_ENTITLEMENTS = `${BFF}/ksplus/entitlements`;
/**
 * Breaks the pattern of the pairs below: this gateway address has no `LEGACY_` in its name and no
 * `ksplus` in its path.
 */
export const ENTITLEMENTS = `${BRAND}/entitlements`;
export const BILLING_INFORMATION = `${BFF}/ksplus/billingInformation`;
export const LEGACY_BILLING_INFORMATION = `${BRAND}/ksplus/billingInformation`;
export const CANCEL_SUBSCRIPTION = `${BFF}/ksplus/cancel`;
export const LEGACY_CANCEL_SUBSCRIPTION = `${BRAND}/ksplus/cancel`;
export const PAY_SUBSCRIPTION = `${BFF}/ksplus/register`;
export const LEGACY_PAY_SUBSCRIPTION = `${BRAND}/ksplus/register`;
export const KSPLUS_ADD = `${BFF}/ksplus/add`;
export const LEGACY_KSPLUS_ADD = `${BRAND}/ksplus/add`;
export const VALIDATE_PROMO_CODE = `${BFF}/ksplus/validatePromoCode`;
export const LEGACY_VALIDATE_PROMO_CODE = `${BRAND}/ksplus/validatePromoCode`;
/**
 * The one plan address here without a twin on the gateway.
 */
export const APPLY_KSPLUS_PROMO_CODE = `${BFF}/ksplus/applyPromoCode`;

/**
 * Without the check, a missing id would give an address that ends in `/undefined` or `/null`.
 */
export const getImageURL = (imageId?: string | null) => (imageId ? `${CATALOG_FILES_BASE}/${imageId}` : '');

/** For `customHeaders`: every call carries it, except those with `walletHeaders`. */
export const loyaltyKey = { 'x-api-key': CustomHeaders.XApiKey };

/**
 * Brand and country travel as headers because the addresses under `BFF`, unlike those under
 * `BRAND`, do not name them.
 */
export const buildKsPlusBffHeaders = (token: string) => ({
  Authorization: bearer(token),
  'Content-Type': 'application/json',
  Accept: 'application/json',
  Brand: KSPLUS_BRAND,
  CountryCode: KSPLUS_COUNTRY_CODE,
});

/** Fetches a client token for this one call. */
export const clientTokenHeaders = () => ({ Authorization: bearer(getCiamAccessToken()) });

export const walletHeaders = (token: string, userId: string) => ({
  Authorization: bearer(token),
  'Content-Type': 'application/json',
  UserId: userId,
  channel: 'super-app',
});
