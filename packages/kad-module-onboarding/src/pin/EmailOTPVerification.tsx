import { ContactPreference, safeNavigate, ToastyType, useStoreActions } from 'kad-engine';
import { device, getDeviceId } from 'kad-platform/device';
import { updateCustomerDetails } from '../api/accounts';
import type { SignInTokens } from '../api/useAuthAPI';
import { routeOf, Screens } from '../constants';
import { useModuleActions } from '../store/hooks';
import { PinEntry } from './PinEntry';
import { useEmailOTP } from './useEmailOTP';
import { useSignIn } from './useSignIn';

interface EmailOTPVerificationProps {
  route: { params: { emailAddress: string; emailOTPReference: string; mobileNumber: string } };
}

/** A customer who is known by ID and e-mail address signs in with a new mobile number. */
export function EmailOTPVerification({ route }: EmailOTPVerificationProps) {
  const { emailAddress, emailOTPReference, mobileNumber } = route.params;
  const updateUserProfile = useStoreActions((actions) => actions.auth.updateUserProfile);
  const showToasty = useStoreActions((actions) => actions.ui.toastyNotification.showToasty);
  const { setIsPastOTPScreen } = useModuleActions().onboardingState;
  const signIn = useSignIn();

  const keepNewNumber = async (accessToken: string) => {
    const answer = await updateCustomerDetails(accessToken, { mobileNumber, passportNumber: null, saIdNumber: null });
    if (answer.ok) return;
    showToasty({
      message: "We couldn't save your new mobile number. You can change it under My Profile.",
      type: ToastyType.Warning,
      toastyTimer: 8000,
      hasDismissButton: true,
    });
  };

  const goOn = async (tokens?: SignInTokens) => {
    const profile = await signIn(tokens, keepNewNumber);
    if (!profile) return;
    const phone = { appID: device.bundleId, deviceId: await getDeviceId() };
    updateUserProfile({ ...profile, ...phone });
    setIsPastOTPScreen(true);
    safeNavigate(routeOf(Screens.AfterOTPFlowScreen));
  };
  const pin = useEmailOTP(emailAddress, emailOTPReference, goOn);

  return (
    <PinEntry pin={pin} destination={ContactPreference.Email} contactInfo={emailAddress} onResend={pin.requestOtp} />
  );
}
