import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import {
  announceMessage,
  ContactPreference,
  handleOnboardingEventTracking,
  safeNavigate,
  useStoreActions,
} from 'kad-engine';
import { useEffect, useEffectEvent } from 'react';
import type { SignInTokens } from '../api/useAuthAPI';
import { AnalyticsEventTypes, routeOf, Screens } from '../constants';
import { PinEntry } from './PinEntry';
import { useMobileOTP } from './useMobileOTP';
import { useSignIn } from './useSignIn';

interface OtpVerificationProps {
  navigation: NativeStackNavigationProp<ParamListBase>;
  route: { params: { mobileNumber: string; isNewUser: boolean } };
}

export function OtpVerification({ navigation, route }: OtpVerificationProps) {
  const { mobileNumber, isNewUser } = route.params;
  const updateUserProfile = useStoreActions((actions) => actions.auth.updateUserProfile);
  const signIn = useSignIn();

  const goOn = async (tokens?: SignInTokens) => {
    if (isNewUser) {
      navigation.replace(routeOf(Screens.Registration), { mobileNumber });
      return;
    }
    const profile = await signIn(tokens);
    if (!profile) return;
    updateUserProfile(profile);
    handleOnboardingEventTracking(AnalyticsEventTypes.LOGIN_OTP_SUBMIT, { mobileNumber });
    safeNavigate(routeOf(Screens.AfterOTPFlowScreen));
  };
  const pin = useMobileOTP(mobileNumber, isNewUser, goOn);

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
