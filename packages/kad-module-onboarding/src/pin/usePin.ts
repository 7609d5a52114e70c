import { useNavigation } from '@react-navigation/native';
import type { SignInTokens } from 'kad-contracts/gateway';
import {
  announceMessage,
  ask,
  logger,
  pinFailureText,
  rememberCustomer,
  usePinVerdict,
  useStoreActions,
  type WriteFailure,
  withLoader,
} from 'kad-engine';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { checkPin, type PinRoad } from './api';
import { usePinCountdown } from './usePinCountdown';
import { usePinRequest } from './usePinRequest';

const VALID_SECONDS = 300;
const ATTEMPTS = 3;

interface PinOptions {
  road: PinRoad;
  /** The reference of a PIN that was sent before this screen opened. */
  sentReference?: string;
  texts: { requestFailed: string; expired?: string; wrongPin: (attemptsLeft: number) => string };
  /** Runs while the loader still covers the screen. */
  onVerified: (tokens: SignInTokens) => Promise<void>;
}

/** Requests and checks one-time PINs. Each PIN is good for three attempts and five minutes. */
export function usePin({ road, sentReference, texts, onVerified }: PinOptions) {
  const [reference, setReference] = useState(sentReference);
  const [attemptsLeft, setAttemptsLeft] = useState(ATTEMPTS);
  const [errorMessage, setErrorMessage] = useState('');
  const sentAt = useRef<number | undefined>(undefined);
  // The service takes no PIN twice: when what follows has failed, the same PIN goes on with the answer that it had.
  const verified = useRef<{ otp: string; tokens: SignInTokens } | undefined>(undefined);
  const judge = usePinVerdict();
  const { countDownValue, restartCountdown } = usePinCountdown(VALID_SECONDS);
  const hideAllModals = useStoreActions((actions) => actions.ui.modal.hideAllModals);
  const { goBack } = useNavigation();

  const { requestPin, isSending } = usePinRequest(texts.requestFailed);
  const requestOtp = () =>
    requestPin(road, (newReference) => {
      sentAt.current = Date.now();
      restartCountdown();
      setErrorMessage('');
      setAttemptsLeft(ATTEMPTS);
      setReference(newReference);
      verified.current = undefined;
    });

  const showError = (message: string) => {
    setErrorMessage(message);
    announceMessage(message);
  };

  const offerNewPin = () =>
    ask({
      title: 'OTP incorrect',
      message: 'No attempts remaining. Check your mobile number',
      primary: ['Request A New OTP', requestOtp],
      secondary: ['Change Mobile Number', goBack],
    });

  const showExpired = () =>
    ask({
      title: 'Your OTP has expired',
      message: texts.expired,
      primary: ['Request A New OTP', requestOtp],
      secondary: ['Cancel'],
      dismissable: false,
    });

  const showFailedCheck = (otp: string, failure: WriteFailure) => {
    const verdict = judge(otp, failure);
    if (verdict === 'used up') {
      showExpired();
      return 'needsNewPin';
    }
    const left = verdict === 'wrong' ? attemptsLeft - 1 : attemptsLeft;
    setAttemptsLeft(left);
    showError(verdict === 'wrong' ? texts.wrongPin(left) : pinFailureText(failure));
    if (left > 0) return 'typeAgain';
    offerNewPin();
    return 'needsNewPin';
  };

  const goOnWith = async (pin: Parameters<typeof checkPin>[0]) => {
    if (verified.current?.otp !== pin.otp) {
      const outcome = await checkPin(pin);
      if (outcome === 'signed out' || outcome.state !== 'done') return outcome;
      verified.current = { otp: pin.otp, tokens: outcome.result.response ?? {} };
    }
    // A PIN that was read from an SMS may have been submitted under an open dialog.
    hideAllModals();
    const isSameCustomer = rememberCustomer();
    await onVerified(verified.current.tokens);
    // The PIN's session has ended meanwhile: only a new PIN helps.
    if (!isSameCustomer()) sentAt.current = Number.NEGATIVE_INFINITY;
    return undefined;
  };

  const submit = async (otp: string): Promise<'verified' | 'typeAgain' | 'needsNewPin'> => {
    Keyboard.dismiss();
    setErrorMessage('');
    if (attemptsLeft === 0) {
      offerNewPin();
      return 'needsNewPin';
    }
    if (sentAt.current && Date.now() - sentAt.current >= VALID_SECONDS * 1000) {
      showExpired();
      return 'needsNewPin';
    }
    if (!reference) {
      ask({ title: 'No mobile number has been provided', primary: ['Retry', goBack] });
      return 'needsNewPin';
    }
    const failure = await withLoader(() => goOnWith({ ...road, otp, reference }), { isHandshake: true });
    if (failure === 'signed out') return 'needsNewPin';
    return failure ? showFailedCheck(otp, failure) : 'verified';
  };

  /** Returns whether the customer can type a PIN again at once. */
  const verifyOtp = async (otp: string) => {
    const outcome = await submit(otp);
    if (outcome !== 'verified') logger.error('OTP verification failed', { category: 'onboarding' });
    return outcome === 'typeAgain';
  };

  return {
    requestOtp,
    verifyOtp,
    otpReference: reference,
    isSending,
    countDownValue,
    errorMessage,
    resetErrorStates: () => setErrorMessage(''),
  };
}
