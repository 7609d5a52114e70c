import type { SignInTokens } from 'kad-contracts/gateway';
import { handleOnboardingEventTracking, pluralize } from 'kad-engine';
import { AnalyticsEventTypes } from '../constants';
import { useSignInService } from '../services';
import { requestOTPMobileNumber, requestOTPMobileNumberNewUser, verifyOTPExistingUser, verifyOTPNewUser } from './api';
import { usePin } from './usePin';

/** The SMS PIN signs a known customer in; for a new customer it only proves that the number is theirs. */
export function useMobileOTP(
  mobileNumber: string,
  isNewUser: boolean,
  onVerified: (tokens: SignInTokens) => Promise<void>,
) {
  const service = useSignInService();
  const request = isNewUser ? requestOTPMobileNumberNewUser : requestOTPMobileNumber;
  const verify = isNewUser ? verifyOTPNewUser : verifyOTPExistingUser;
  const pin = usePin({
    identifier: mobileNumber,
    needsTokens: !isNewUser,
    texts: {
      requestFailed: 'Otp request failed',
      wrongPin: (left) => `OTP incorrect. You have ${left} ${pluralize('attempt', left)} remaining`,
    },
    send: () => request(service, mobileNumber),
    check: (typed) => verify(service, typed),
    onVerified,
  });

  const verifyOtp = (otp: string) => {
    handleOnboardingEventTracking(AnalyticsEventTypes.ONBOARDING_OTP_SUBMIT, { mobileNumber });
    return pin.verifyOtp(otp);
  };

  return { ...pin, verifyOtp };
}
