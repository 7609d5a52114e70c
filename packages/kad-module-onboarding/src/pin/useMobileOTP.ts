import type { SignInTokens } from 'kad-contracts/gateway';
import { handleOnboardingEventTracking, pluralize } from 'kad-engine';
import { AnalyticsEventTypes } from '../constants';
import { usePin } from './usePin';

/** The SMS PIN signs a known customer in; for a new customer it only proves that the number is theirs. */
export function useMobileOTP(
  mobileNumber: string,
  isNewUser: boolean,
  onVerified: (tokens: SignInTokens) => Promise<void>,
) {
  const pin = usePin({
    road: { purpose: isNewUser ? 'newNumber' : 'signIn', identifier: mobileNumber },
    texts: {
      requestFailed: 'Otp request failed',
      wrongPin: (left) => `OTP incorrect. You have ${left} ${pluralize('attempt', left)} remaining`,
    },
    onVerified,
  });

  const verifyOtp = (otp: string) => {
    handleOnboardingEventTracking(AnalyticsEventTypes.ONBOARDING_OTP_SUBMIT, { mobileNumber });
    return pin.verifyOtp(otp);
  };

  return { ...pin, verifyOtp };
}
