import type { SignInTokens } from 'kad-contracts/gateway';
import { useSignInService } from '../services';
import { requestEmailOTP, verifyEmailOTP } from './api';
import { usePin } from './usePin';
import { usePinRequest } from './usePinRequest';

const requestFailed = 'Email Otp request failed';

/** Requests the first e-mail PIN, for the screen before the one on which it is typed. */
export function useEmailOTPRequest(onSent: (emailAddress: string, emailOTPReference: string) => void) {
  const service = useSignInService();
  const { requestPin } = usePinRequest(requestFailed);
  return (emailAddress: string) =>
    requestPin(
      () => requestEmailOTP(service, emailAddress),
      (reference) => onSent(emailAddress, reference),
    );
}

/** Checks a PIN that was sent by e-mail, and requests further ones. */
export function useEmailOTP(
  emailAddress: string,
  emailOTPReference: string,
  onVerified: (tokens: SignInTokens) => Promise<void>,
) {
  const service = useSignInService();
  return usePin({
    identifier: emailAddress,
    sentReference: emailOTPReference,
    needsTokens: true,
    texts: {
      requestFailed,
      expired: 'Request a new one',
      wrongPin: (left) => `OTP incorrect. You have ${left} attempts remaining`,
    },
    send: () => requestEmailOTP(service, emailAddress),
    check: (pin) => verifyEmailOTP(service, pin),
    onVerified,
  });
}
