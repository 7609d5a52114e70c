import {
  ask,
  navigationRef,
  pinFailureText,
  safeNavigate,
  useOtp,
  usePinVerdict,
  useSendOnce,
  withLoader,
} from 'kad-engine';
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { ProfileApi, type ProfileUpdateDetails } from '../api';
import { updateUserProfile } from '../updateUserProfile';
import { requestOtpFromBackend } from './requestOtp';

const VALID_FOR_SECONDS = 300;
const ATTEMPTS = 3;

/** Checks the PIN that went to the new number, and only then sends the details. */
export function useNumberVerification(details: ProfileUpdateDetails, firstReference: string) {
  const { mobileNumber } = details;
  const otp = useOtp(VALID_FOR_SECONDS);
  const judge = usePinVerdict();
  const [resent, setResent] = useState<{ reference: string; at: number }>();

  const { send: requestAnother } = useSendOnce(async () => {
    otp.setShouldRequestOtp(false);
    otp.setNumberOfRemainingAttempts(ATTEMPTS);
    otp.setCountDownValue(VALID_FOR_SECONDS);
    otp.setCanResendOtp(false);
    otp.resetErrorStates();
    await requestOtpFromBackend(mobileNumber, (reference) => setResent({ reference, at: Date.now() }));
  });

  const requestAfterLastAttempt = useEffectEvent(requestAnother);
  useEffect(() => {
    if (otp.shouldRequestOtp) requestAfterLastAttempt();
  }, [otp.shouldRequestOtp]);

  async function checkAndUpdate(code: string) {
    const target = { type: 'SMS', identifier: mobileNumber, reference: resent?.reference ?? firstReference } as const;
    const outcome = await ProfileApi.verifyOTP({ target, otp: code });
    if (outcome === 'signed out') return;
    if (outcome.state === 'done') {
      await updateUserProfile(details);
      safeNavigate('module-profile-Home');
      return;
    }
    const verdict = judge(code, outcome);
    if (verdict === 'wrong') otp.setNumberOfRemainingAttempts((left) => left - 1);
    else if (verdict === 'used up') showExpired(requestAnother);
    else otp.setInvalidOtpErrorMessage(pinFailureText(outcome));
  }

  const { send: verify } = useSendOnce(async (_attempt, code: string) => {
    Keyboard.dismiss();
    otp.resetErrorStates();
    if (resent && Date.now() - resent.at >= VALID_FOR_SECONDS * 1000) showExpired(requestAnother);
    else if (!mobileNumber) showNoNumber();
    else if (otp.numberOfRemainingAttempts <= 0) otp.showNoAttemptsLeft();
    else await withLoader(() => checkAndUpdate(code));
  });

  const { invalidOtpErrorMessage, countDownValue, canResendOtp, resetErrorStates } = otp;
  return { verify, requestAnother, invalidOtpErrorMessage, countDownValue, canResendOtp, resetErrorStates };
}

const showExpired = (requestAnother: () => void) =>
  ask({
    title: 'Your OTP has expired',
    message: 'Request a new one',
    primary: ['Request A New OTP', requestAnother],
    secondary: ['Cancel'],
  });

const showNoNumber = () =>
  ask({
    title: 'No mobile number or module Id provided',
    message: 'No mobile number has been provided.',
    primary: ['Retry', navigationRef.goBack],
    secondary: ['Cancel'],
  });
