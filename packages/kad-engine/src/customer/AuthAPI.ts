import type { CustomerProfileResponse } from 'kad-contracts/customer';
import type { PinReference, TokensResponse, UserResponse, Wrapped } from 'kad-contracts/gateway';
import { getAppKeyWhenReady, getAuthApiKeyWhenReady } from '../calls/config/loadAppConfig';
import {
  AUTH_BASE_URL,
  BFF_VERIFY_OTP,
  GET_USER_PROFILE,
  LOGIN_BY_MOBILE_URL,
  RADERIZU_LOGOUT_URL,
  VERIFY_MOBILE,
  VERIFY_OTP,
} from '../calls/endpoints';
import { bearer } from '../calls/headers';
import { makeApiCall } from '../calls/makeApiCall';
import { makeAuthApiCall } from '../calls/makeAuthApiCall';
import { getCiamAccessToken } from '../calls/tokens/clientToken';
import type { APICall } from '../calls/types';
import { AppKeys, CustomHeaders, ENGINE_MODULE_ID } from '../constants';
import { defineWrite } from '../writes/defineWrite';
import { fireAndForget, writeCall } from '../writes/writeCall';

const internationalNumber = (mobileNumber: string) => `+27${mobileNumber.slice(1)}`;

interface TypedPin {
  otp: string;
  /** Of the request that the PIN answers. */
  reference: string;
  mobileNumber: string;
}

/** A PIN counts once: a right one is refused when it is sent again. */
const pinCheck = (url: string, getHeaders?: () => APICall['headers']) => ({
  subject: ({ reference }: TypedPin) => reference,
  send: ({ otp, reference, mobileNumber }: TypedPin) =>
    writeCall<TokensResponse>({
      method: 'POST',
      url,
      moduleId: ENGINE_MODULE_ID,
      headers: { Authorization: bearer(getCiamAccessToken()), ...getHeaders?.() },
      data: { target: { type: 'SMS', identifier: internationalNumber(mobileNumber), reference }, otp },
    }),
  isComplete: ({ response }: TokensResponse) => response?.accessToken,
  noLook: 'The tokens stand in the answer only.',
});

/** Sign-in and the customer's records. Mobile numbers come in national form, with their leading 0. */
export const AuthAPI = {
  verifyCell: (mobileNumber: string, moduleId: string) =>
    makeApiCall({
      method: 'GET',
      url: VERIFY_MOBILE,
      moduleId,
      headers: { mobileNumber, Authorization: bearer(getCiamAccessToken()), Expires: '0' },
      customHeaders: { 'x-api-key': CustomHeaders.XApiKey },
    }),

  requestOTP: (mobileNumber: string, moduleId: string) =>
    makeApiCall<Wrapped<PinReference>>({
      method: 'GET',
      url: `${LOGIN_BY_MOBILE_URL}+27${encodeURIComponent(mobileNumber.slice(1))}`,
      moduleId,
      headers: {
        mobileNumber,
        Authorization: bearer(getCiamAccessToken()),
        Expires: '0',
        'x-api-key': getAuthApiKeyWhenReady(),
      },
    }),

  verifyOTP: defineWrite(pinCheck(VERIFY_OTP, () => ({ 'x-api-key': getAuthApiKeyWhenReady() }))),
  bffVerifyOTP: defineWrite(pinCheck(BFF_VERIFY_OTP)),

  getUserProfileV2: (uid: string, accessToken: string, moduleId: string) =>
    makeAuthApiCall<CustomerProfileResponse>({
      method: 'GET',
      url: `${AUTH_BASE_URL}/customers/${encodeURIComponent(uid)}/customer-profile/v2/${encodeURIComponent(accessToken)}`,
      moduleId,
      headers: {
        Authorization: bearer(getAppKeyWhenReady(AppKeys.PROFILE_TOKEN)),
        'Content-Type': 'application/json',
      },
    }),

  getUserProfile: (accessToken: string, moduleId: string) =>
    makeAuthApiCall<UserResponse>({
      method: 'GET',
      url: GET_USER_PROFILE,
      moduleId,
      headers: { access_token: accessToken, Expires: '0', 'x-api-key': getAuthApiKeyWhenReady() },
    }),

  deleteDeviceToken: (deviceToken: string, deviceId: string, uid: string, appId: string, accessToken: string) =>
    fireAndForget(
      writeCall({
        method: 'POST',
        url: RADERIZU_LOGOUT_URL,
        moduleId: ENGINE_MODULE_ID,
        headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
        data: { deviceToken, deviceId, uid, appId, accessToken },
        outlivesSignOut: true,
      }),
    ),
};
