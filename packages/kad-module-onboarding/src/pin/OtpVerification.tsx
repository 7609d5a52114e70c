import type { SignInTokens } from 'kad-contracts/gateway';
import { announceMessage, ContactPreference, handleOnboardingEventTracking, type ScreenProps } from 'kad-engine';
import { useEffect, useEffectEvent } from 'react';
import { AnalyticsEventTypes } from '../constants';
import { PinEntry } from './PinEntry';
import { useMobileOTP } from './useMobileOTP';
import { useSignIn } from './useSignIn';

export function OtpVerification({ navigation, route }: ScreenProps<'module-onboarding-OtpVerification'>) {
  const { mobileNumber, isNewUser } = route.params;
  const signIn = useSignIn();

  const onVerified = async (tokens: SignInTokens) => {
    if (isNewUser) {
      navigation.replace('module-onboarding-Registration', { mobileNumber });
      return;
    }
    if (!(await signIn(tokens))) return;
    handleOnboardingEventTracking(AnalyticsEventTypes.LOGIN_OTP_SUBMIT, { mobileNumber });
    // The PIN is used up: "back" must not lead here.
    navigation.replace('module-onboarding-AfterOTPFlowScreen');
  };
  const pin = useMobileOTP(mobileNumber, isNewUser, onVerified);

  const open = useEffectEvent(() => {
    announceMessage('Mobile OTP screen');
    pin.requestOtp();
  });
  useEffect(() => open(), []);

  const resend = () => {
    if (isNewUser) handleOnboardingEventTracking(AnalyticsEventTypes.ONBOARDING_OTP_RESEND, { mobileNumber });
    else handleOnboardingEventTracking(AnalyticsEventTypes.LOGIN_RESEND_OTP);
    pin.requestOtp();
  };

  return <PinEntry pin={pin} destination={ContactPreference.SMS} contactInfo={mobileNumber} onResend={resend} />;
}
