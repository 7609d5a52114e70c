/*
 * Keeps the state of one PIN exchange for a screen that owns it. `requestOtp` fetches a reference
 * and starts the clock and the attempts afresh; the owner hands that reference back to `verifyOtp`
 * with the typed PIN. A check ends in tokens for the owner, one attempt less, an expiry dialog or
 * a message. The dialogs do not request a new PIN themselves but raise `shouldRequestOtp`, which
 * the owner has to act on.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { lastKnownFlag } from '../calls/config/featureFlags';
import { FeatureFlags } from '../constants';
import { AuthAPI } from '../customer/AuthAPI';
import { ask } from '../dialogs/ask';
import { showFailure } from '../dialogs/showFailure';
import { withLoader } from '../loader/withLoader';
import { useSendOnce } from '../loading/useSendOnce';
import { navigationRef } from '../navigation/navigationRef';
import { useStoreActions } from '../store/hooks';
import { pinFailureText } from './pinFailure';
import { useCountDown } from './useCountDown';
import { usePinVerdict } from './usePinVerdict';

const ATTEMPTS = 3;
/**
 * Fixed, whatever `otpValidity` says: that one is in seconds and feeds the countdown, while this
 * decides whether a PIN is still sent.
 */
const VALID_FOR_MS = 5 * 60 * 1000;

interface VerifiedTokens {
  accessToken: string;
  refreshToken?: string;
  moduleId: string;
}

/** One exchange of a one-time PIN: asking for it, checking what the customer typed, and when to ask anew. */
export function useOtp(otpValidity = 0) {
  const { toggleLoader } = useStoreActions((actions) => actions.ui);
  const countDown = useCountDown(otpValidity);
  const judge = usePinVerdict();
  const [otpReference, setOtpReference] = useState('');
  // Undefined until a request of this hook succeeds; without it `verifyOtp` skips the age check.
  const [requestedAt, setRequestedAt] = useState<number>();
  const [numberOfRemainingAttempts, setNumberOfRemainingAttempts] = useState(ATTEMPTS);
  const [invalidOtpErrorMessage, setInvalidOtpErrorMessage] = useState('');
  // Nothing in the hook sets this back to false, so the owner does that through the setter;
  // otherwise a second request from a dialog changes nothing.
  const [shouldRequestOtp, setShouldRequestOtp] = useState(false);
  const [verifyOtpPayload, setVerifyOtpPayload] = useState<{ mobileNumber: string; moduleId: string } | null>(null);
  const [verifyOtpResponse, setVerifyOtpResponse] = useState<VerifiedTokens | null>(null);

  const resetErrorStates = () => setInvalidOtpErrorMessage('');
  const goBack = () => {
    resetErrorStates();
    navigationRef.goBack();
  };
  const requestNewOne = () => {
    resetErrorStates();
    setShouldRequestOtp(true);
  };

  const showExpired = () =>
    ask({
      title: 'Your OTP has expired',
      message: 'Request a new one',
      primary: ['Request A New OTP', requestNewOne],
      secondary: ['Cancel'],
    });

  const showNoAttemptsLeft = () =>
    ask({
      title: 'OTP incorrect',
      message: 'No attempts remaining. Check your mobile number',
      primary: ['Request A New OTP', requestNewOne],
      secondary: ['Change Mobile Number', goBack],
    });

  // The owner may count attempts of its own, through the setter.
  // biome-ignore lint/correctness/useExhaustiveDependencies: tells about a changed count, and only then
  useEffect(() => {
    // A full count means a fresh start, on mounting or after a new PIN, and must not bring up an
    // error.
    if (numberOfRemainingAttempts >= ATTEMPTS) return;
    setInvalidOtpErrorMessage(`OTP incorrect. You have ${numberOfRemainingAttempts} attempts remaining`);
    if (numberOfRemainingAttempts <= 0) showNoAttemptsLeft();
  }, [numberOfRemainingAttempts]);

  const { send: requestOtp } = useSendOnce(async ({ retry }, mobileNumber: string, moduleId: string) => {
    const answer = await withLoader(() => AuthAPI.requestOTP(mobileNumber, moduleId));
    const reference = answer.result?.response?.reference;
    // Without a reference nothing can be checked. Returning here leaves the earlier reference,
    // clock and attempts as they were.
    if (!reference) {
      Keyboard.dismiss();
      showFailure(answer, { title: 'Otp request failed', retry });
      return;
    }
    // The age counts from the arrival of the answer, not from the press.
    setRequestedAt(Date.now());
    countDown.restart();
    resetErrorStates();
    setNumberOfRemainingAttempts(ATTEMPTS);
    setOtpReference(reference);
  });

  async function verifyOtp(reference: string, otp: string, moduleId: string, mobileNumber: string) {
    Keyboard.dismiss();
    resetErrorStates();
    // Set before the checks below, so the owner has the number and module even when the PIN is not
    // sent.
    setVerifyOtpPayload({ mobileNumber, moduleId });
    // At 299,999 ms the PIN is still sent, at 300,000 it is not. An expired PIN costs no attempt.
    if (requestedAt !== undefined && Date.now() - requestedAt >= VALID_FOR_MS) {
      showExpired();
      return;
    }
    if (!moduleId || !mobileNumber) {
      ask({
        title: 'No mobile number or module Id provided',
        message: 'No mobile number has been provided.',
        primary: ['Retry', goBack],
        secondary: ['Cancel'],
      });
      return;
    }
    if (numberOfRemainingAttempts <= 0) {
      showNoAttemptsLeft();
      return;
    }
    toggleLoader(true);
    // A flag that is not known yet takes the ordinary route.
    const throughBff = lastKnownFlag(FeatureFlags.EnableBFF) === true;
    const check = throughBff ? AuthAPI.bffVerifyOTP : AuthAPI.verifyOTP;
    const outcome = await check({ otp, reference, mobileNumber });
    if (outcome !== 'signed out' && outcome.state === 'done') {
      // The loader stays: the owner hides it when it is done with the tokens.
      const { accessToken = '', refreshToken } = outcome.result.response ?? {};
      // With the flag on, the access token fills both places and a refresh token in the answer is
      // not used.
      setVerifyOtpResponse({ accessToken, refreshToken: throughBff ? accessToken : refreshToken, moduleId });
      return;
    }
    // Hidden before any dialog or message of a failed check, and also when the session has ended.
    toggleLoader(false);
    if (outcome === 'signed out') return;
    const verdict = judge(otp, outcome);
    // Subtracts from the current count, since the one this call closed over may be out of date
    // after the wait. The effect on the count then writes the message and, at 0, opens the dialog.
    // The other verdicts leave the count alone.
    if (verdict === 'wrong') setNumberOfRemainingAttempts((left) => left - 1);
    else if (verdict === 'used up') showExpired();
    else setInvalidOtpErrorMessage(pinFailureText(outcome));
  }

  return {
    otpReference,
    numberOfRemainingAttempts,
    canResendOtp: countDown.isOver,
    invalidOtpErrorMessage,
    verifyOtpResponse,
    verifyOtpPayload,
    countDownValue: countDown.seconds,
    shouldRequestOtp,
    otpValidity,
    requestOtp,
    verifyOtp,
    resetTimer: countDown.tickAgain,
    resetErrorStates,
    setShouldRequestOtp,
    setCountDownValue: countDown.setSeconds,
    setCanResendOtp: countDown.setIsOver,
    setNumberOfRemainingAttempts,
    setInvalidOtpErrorMessage,
    showNoAttemptsLeft,
  };
}
