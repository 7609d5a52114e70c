import type { SignInTokens } from 'kad-contracts/gateway';
import { ContactPreference, type ScreenProps, showToast, ToastyType, useStoreActions } from 'kad-engine';
import { device, getDeviceId } from 'kad-platform/device';
import { updateCustomerDetails } from '../identity/api';
import { useOnboardingActions } from '../store';
import { PinEntry } from './PinEntry';
import { useEmailOTP } from './useEmailOTP';
import { useSignIn } from './useSignIn';

/** A customer who is known by ID and e-mail address signs in with a new mobile number. */
export function EmailOTPVerification({ navigation, route }: ScreenProps<'module-onboarding-EmailOTPVerification'>) {
  const { emailAddress, emailOTPReference, mobileNumber } = route.params;
  const updateUserProfile = useStoreActions((actions) => actions.auth.updateUserProfile);
  const { setIsPastOTPScreen } = useOnboardingActions().onboarding;
  const signIn = useSignIn();

  const saveNewNumber = async (accessToken: string) => {
    const details = { mobileNumber, passportNumber: null, saIdNumber: null };
    const outcome = await updateCustomerDetails({ accessToken, details });
    if (outcome === 'signed out' || outcome.state === 'done') return;
    showToast({
      message: "We couldn't confirm your new mobile number. Please check it under My Profile.",
      type: ToastyType.Warning,
      toastyTimer: 8000,
      hasDismissButton: true,
    });
  };

  const onVerified = async (tokens: SignInTokens) => {
    if (!(await signIn(tokens, saveNewNumber))) return;
    updateUserProfile({ appID: device.bundleId, deviceId: await getDeviceId() });
    setIsPastOTPScreen(true);
    // The PIN is used up: "back" must not lead here.
    navigation.replace('module-onboarding-AfterOTPFlowScreen');
  };
  const pin = useEmailOTP(emailAddress, emailOTPReference, onVerified);

  return (
    <PinEntry pin={pin} destination={ContactPreference.Email} contactInfo={emailAddress} onResend={pin.requestOtp} />
  );
}
