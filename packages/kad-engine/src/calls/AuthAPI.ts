/*
 * Makes the calls for signing in with a one-time code, reading the customer's profile and handing
 * in the device token at sign-out. `requestOTP` answers with a `reference`, which `verifyOTP` or
 * `bffVerifyOTP` sends along with the code to get the customer's tokens. The access token among
 * them is what the profile calls take. Most methods first wait for the keys or tokens of their
 * headers, so the request starts later than the method.
 */
import { AppKeys, CustomHeaders, ENGINE_MODULE_ID } from '../constants';
import type { UserProfile } from '../store/auth';
import { getAppKeyWhenReady, getAuthApiKeyWhenReady } from './appKeys';
import { getCiamAccessToken } from './clientToken';
import {
  AUTH_BASE_URL,
  BFF_VERIFY_OTP,
  GET_USER_PROFILE,
  LOGIN_BY_MOBILE_URL,
  RADERIZU_LOGOUT_URL,
  VERIFY_MOBILE,
  VERIFY_OTP,
} from './endpoints';
import { bearer } from './headers';
import { makeApiCall } from './makeApiCall';
import { makeAuthApiCall } from './makeAuthApiCall';

export interface TokenAnswer {
  /** `expiresIn` in seconds. */
  response?: { accessToken?: string; refreshToken?: string; expiresIn?: number };
}

/**
 * Cuts off the first character without looking at it: "0820000001" becomes "+27820000001". A
 * number that already has its "+27" would get the country code twice.
 */
const internationalNumber = (mobileNumber: string) => `+27${mobileNumber.slice(1)}`;

/**
 * Names the number in the same international form in which `requestOTP` asked for the code.
 */
const otpBody = (otp: string, reference: string, mobileNumber: string) => ({
  target: { type: 'SMS', identifier: internationalNumber(mobileNumber), reference },
  otp,
});

/** Sign-in and the customer's records. Mobile numbers come in national form, with their leading 0. */
export const AuthAPI = {
  verifyCell: async (mobileNumber: string, moduleId: string) =>
    makeApiCall({
      method: 'GET',
      url: VERIFY_MOBILE,
      moduleId,
      headers: { mobileNumber, Authorization: bearer(await getCiamAccessToken()), Expires: '0' },
      customHeaders: { 'x-api-key': CustomHeaders.XApiKey },
    }),

  // The digits after the leading 0 close the address, behind "+27"; the header keeps the number in
  // its national form.
  requestOTP: async (mobileNumber: string, moduleId: string) =>
    makeApiCall<{ response?: { reference?: string } }>({
      method: 'GET',
      url: `${LOGIN_BY_MOBILE_URL}+27${encodeURIComponent(mobileNumber.slice(1))}`,
      moduleId,
      headers: {
        mobileNumber,
        Authorization: bearer(await getCiamAccessToken()),
        Expires: '0',
        'x-api-key': await getAuthApiKeyWhenReady(),
      },
    }),

  verifyOTP: async (otp: string, reference: string, mobileNumber: string, moduleId: string) =>
    makeApiCall<TokenAnswer>({
      method: 'POST',
      url: VERIFY_OTP,
      moduleId,
      headers: { 'x-api-key': await getAuthApiKeyWhenReady(), Authorization: bearer(await getCiamAccessToken()) },
      data: otpBody(otp, reference, mobileNumber),
    }),

  // Differs from `verifyOTP` in its address, in sending no `x-api-key` of its own, and in running
  // under the engine's module instead of the caller's.
  bffVerifyOTP: async (otp: string, reference: string, mobileNumber: string) =>
    makeApiCall<TokenAnswer>({
      method: 'POST',
      url: BFF_VERIFY_OTP,
      moduleId: ENGINE_MODULE_ID,
      headers: { Authorization: bearer(await getCiamAccessToken()) },
      data: otpBody(otp, reference, mobileNumber),
    }),

  // Two tokens are at work: the app's profile token authorises the call, and the customer's access
  // token is part of the path. Encoding keeps a `/` in either path value from splitting it.
  getUserProfileV2: async (uid: string, accessToken: string, moduleId: string) =>
    makeAuthApiCall<{ userProfile?: { userSegment?: Record<string, unknown> } }>({
      method: 'GET',
      url: `${AUTH_BASE_URL}/customers/${encodeURIComponent(uid)}/customer-profile/v2/${encodeURIComponent(accessToken)}`,
      moduleId,
      headers: {
        Authorization: bearer(await getAppKeyWhenReady(AppKeys.PROFILE_TOKEN)),
        'Content-Type': 'application/json',
      },
    }),

  getUserProfile: async (accessToken: string, moduleId: string) =>
    makeAuthApiCall<{ response?: { user?: UserProfile } }>({
      method: 'GET',
      url: GET_USER_PROFILE,
      moduleId,
      headers: { access_token: accessToken, Expires: '0', 'x-api-key': await getAuthApiKeyWhenReady() },
    }),

  // Waits for no key or token: the caller hands over the access token, which travels in the body.
  deleteDeviceToken: (deviceToken: string, deviceId: string, uid: string, appId: string, accessToken: string) =>
    makeApiCall({
      method: 'POST',
      url: RADERIZU_LOGOUT_URL,
      moduleId: ENGINE_MODULE_ID,
      headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
      data: { deviceToken, deviceId, uid, appId, accessToken },
    }),
};
