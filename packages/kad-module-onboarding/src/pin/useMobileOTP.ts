import { handleOnboardingEventTracking, pluralize } from 'kad-engine';
import { type SignInTokens, useAuthAPI } from '../api/useAuthAPI';
import { AnalyticsEventTypes } from '../constants';
import { usePin } from './usePin';

/** The PIN of an SMS: it signs a known customer in; of a new one it proves that the number is theirs. */
export function useMobileOTP(
  mobileNumber: string,
  isNewUser: boolean,
  onVerified: (tokens?: SignInTokens) => Promise<void>,
) {
  const api = useAuthAPI();
  return usePin({
    identifier: mobileNumber,
    texts: {
      requestFailed: 'Otp request failed',
      wrongPin: (left) => `OTP incorrect. You have ${left} ${pluralize('attempt', left)} remaining`,
    },
    send: () =>
      isNewUser ? api.requestOTPMobileNumberNewUser(mobileNumber) : api.requestOTPMobileNumber(mobileNumber),
    check: (pin) => {
      handleOnboardingEventTracking(AnalyticsEventTypes.ONBOARDING_OTP_SUBMIT, { mobileNumber });
      return isNewUser ? api.verifyOTPNewUser(pin) : api.verifyOTPExistingUser(pin);
    },
    onVerified: ({ response }) => onVerified(response),
  });
}
