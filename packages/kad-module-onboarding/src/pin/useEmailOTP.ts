import { type SignInTokens, useAuthAPI } from '../api/useAuthAPI';
import { usePin } from './usePin';
import { usePinRequest } from './usePinRequest';

const requestFailed = 'Email Otp request failed';

/** For a screen that only has a PIN sent to an e-mail address, and then goes on to the one that takes it. */
export function useEmailOTPRequest(onSent: (emailAddress: string, emailOTPReference: string) => void) {
  const api = useAuthAPI();
  const { requestPin } = usePinRequest(requestFailed);
  return (emailAddress: string) =>
    requestPin(
      () => api.requestEmailOTP(emailAddress),
      (reference) => onSent(emailAddress, reference),
    );
}

/** The PIN of an e-mail. The first one was sent by the screen before. */
export function useEmailOTP(
  emailAddress: string,
  emailOTPReference: string,
  onVerified: (tokens?: SignInTokens) => Promise<void>,
) {
  const api = useAuthAPI();
  return usePin({
    identifier: emailAddress,
    sentReference: emailOTPReference,
    texts: {
      requestFailed,
      expired: 'Request a new one',
      wrongPin: (left) => `OTP incorrect. You have ${left} attempts remaining`,
    },
    send: () => api.requestEmailOTP(emailAddress),
    check: api.verifyEmailOTP,
    onVerified: ({ response }) => onVerified(response),
  });
}
