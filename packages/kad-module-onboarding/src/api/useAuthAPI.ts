import { FeatureFlags, makeApiCall, useFeatureFlag } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { bff, gateway, type Service } from './services';

export interface Existence {
  response?: { result?: boolean; uid?: string };
}

export interface SignInTokens {
  accessToken?: string;
  refreshToken?: string;
  /** Seconds from now. */
  expiresIn?: number;
}

/** The sign-in calls of the back end that the app configuration names at the moment. */
export function useAuthAPI() {
  return useFeatureFlag(FeatureFlags.EnableBFF) ? bffAPI : gatewayAPI;
}

const gatewayAPI = authAPI(gateway);
const bffAPI = authAPI(bff);

function authAPI(service: Service) {
  const { base } = service;

  async function verifyPin(path: string, type: 'SMS' | 'EMAIL', pin: Pin) {
    const { otp, reference, identifier } = pin;
    return makeApiCall<{ response?: SignInTokens }>({
      url: `${base}/otp/${path}`,
      method: 'POST',
      moduleId: MODULE_ID,
      headers: await service.headers('Rushko'),
      data: { target: { type, identifier, reference }, otp },
    });
  }

  return {
    /** Does an account hold this number? */
    verifyCell: async (mobileNumber: string) =>
      makeApiCall<Existence>({
        url: `${base}/users/verify`,
        moduleId: MODULE_ID,
        headers: { ...(await service.headers('KudoSavings')), mobileNumber },
      }),

    /** Asks about the ID or passport number, or about the e-mail address; the other one is empty. */
    verifyIfUserExistsInCiam: async (mobileNumber: string, idNumber: string, email: string) =>
      makeApiCall<Existence>({
        url: `${base}/users/verify`,
        moduleId: MODULE_ID,
        headers: { ...(await service.headers('KudoSavings')), mobileNumber, idNumber, email },
      }),

    requestEmailOTP: async (emailAddress: string) =>
      makeApiCall<{ response?: { reference?: string } }>({
        url: `${base}/users/login?query=${encodeURIComponent(emailAddress)}`,
        moduleId: MODULE_ID,
        headers: { ...(await service.headers('KudoSavings')), ...(service === gateway && { query: emailAddress }) },
      }),

    // The services expect the plus sign of the number as it is.
    requestOTPMobileNumber: async (mobileNumber: string) =>
      makeApiCall<{ response?: { reference?: string } }>({
        url: `${base}/users/loginbymobile?mobileNumber=${mobileNumber.replace(/(?!^\+)\D/g, '')}`,
        moduleId: MODULE_ID,
        headers: await service.headers('Rushko'),
      }),

    requestOTPMobileNumberNewUser: async (identifier: string) =>
      makeApiCall<{ reference?: string }>({
        url: `${base}/otp/generate`,
        method: 'POST',
        moduleId: MODULE_ID,
        headers: await service.headers('Rushko'),
        data: { target: { type: 'SMS', identifier, targetIsVerified: false }, action: 'verify' },
      }),

    verifyOTPNewUser: (pin: Pin) => verifyPin('verify', 'SMS', pin),
    verifyOTPExistingUser: (pin: Pin) => verifyPin('loginbymobile/verify', 'SMS', pin),
    verifyEmailOTP: (pin: Pin) => verifyPin('loginbymobile/verify', 'EMAIL', pin),
  };
}

export interface Pin {
  otp: string;
  reference: string;
  /** The mobile number or the e-mail address that it was sent to. */
  identifier: string;
}
