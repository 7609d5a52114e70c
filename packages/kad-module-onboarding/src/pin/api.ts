import type { PinReference, PinTarget, TokensResponse, Wrapped } from 'kad-contracts/gateway';
import { makeApiCall } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { gateway, type Service } from '../services';

export interface Pin {
  otp: string;
  reference: string;
  /** The mobile number or the e-mail address that the PIN was sent to. */
  identifier: string;
}

/** The reference stands at the top for a new number, and under `response` for a known customer. */
export type PinSent = PinReference & Wrapped<PinReference>;

export function requestEmailOTP(service: Service, emailAddress: string) {
  return makeApiCall<PinSent>({
    url: `${service.base}/users/login?query=${encodeURIComponent(emailAddress)}`,
    moduleId: MODULE_ID,
    headers: { ...service.headers('KudoSavings'), ...(service === gateway && { query: emailAddress }) },
  });
}

export function requestOTPMobileNumber(service: Service, mobileNumber: string) {
  return makeApiCall<PinSent>({
    // The services expect the plus sign unencoded.
    url: `${service.base}/users/loginbymobile?mobileNumber=${mobileNumber.replace(/(?!^\+)\D/g, '')}`,
    moduleId: MODULE_ID,
    headers: service.headers('Rushko'),
  });
}

export function requestOTPMobileNumberNewUser(service: Service, identifier: string) {
  return makeApiCall<PinSent>({
    url: `${service.base}/otp/generate`,
    method: 'POST',
    moduleId: MODULE_ID,
    headers: service.headers('Rushko'),
    data: { target: { type: 'SMS', identifier, targetIsVerified: false }, action: 'verify' },
  });
}

export const verifyOTPNewUser = verifyPinAt('verify', 'SMS');
export const verifyOTPExistingUser = verifyPinAt('loginbymobile/verify', 'SMS');
export const verifyEmailOTP = verifyPinAt('loginbymobile/verify', 'EMAIL');

function verifyPinAt(path: string, type: PinTarget['type']) {
  return (service: Service, { otp, reference, identifier }: Pin) =>
    makeApiCall<TokensResponse>({
      url: `${service.base}/otp/${path}`,
      method: 'POST',
      moduleId: MODULE_ID,
      headers: service.headers('Rushko'),
      data: { target: { type, identifier, reference }, otp },
    });
}
