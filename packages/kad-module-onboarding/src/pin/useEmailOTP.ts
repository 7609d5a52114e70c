import type { SignInTokens } from 'kad-contracts/gateway';
import { usePin } from './usePin';
import { usePinRequest } from './usePinRequest';

const requestFailed = 'Email Otp request failed';

/** Requests the first e-mail PIN, for the screen before the one on which it is typed. */
export function useEmailOTPRequest(onSent: (emailAddress: string, emailOTPReference: string) => void) {
  const { requestPin } = usePinRequest(requestFailed);
  return (emailAddress: string) =>
    requestPin({ purpose: 'emailSignIn', identifier: emailAddress }, (reference) => onSent(emailAddress, reference));
}

/** Checks a PIN that was sent by e-mail, and requests further ones. */
export const useEmailOTP = (
  emailAddress: string,
  emailOTPReference: string,
  onVerified: (tokens: SignInTokens) => Promise<void>,
) =>
  usePin({
    road: { purpose: 'emailSignIn', identifier: emailAddress },
    sentReference: emailOTPReference,
    texts: {
      requestFailed,
      expired: 'Request a new one',
      wrongPin: (left) => `OTP incorrect. You have ${left} attempts remaining`,
    },
    onVerified,
  });
