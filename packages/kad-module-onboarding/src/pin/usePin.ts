import { useNavigation } from '@react-navigation/native';
import type { SignInTokens, TokensResponse } from 'kad-contracts/gateway';
import {
  type APIResponse,
  announceMessage,
  ask,
  isPinRefused,
  logger,
  mayHaveBeenCarriedOut,
  showToast,
  ToastyType,
  useStoreActions,
  withLoader,
} from 'kad-engine';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { Pin, PinSent } from './api';
import { usePinCountdown } from './usePinCountdown';
import { OUR_FAULT, usePinRequest } from './usePinRequest';

const VALID_SECONDS = 300;
const ATTEMPTS = 3;

interface PinOptions {
  /** The mobile number or e-mail address that the PIN goes to. */
  identifier: string;
  /** The reference of a PIN that was sent before this screen opened. */
  sentReference?: string;
  /** The PIN signs the customer in: a success without tokens counts as a failure. */
  needsTokens: boolean;
  texts: { requestFailed: string; expired?: string; wrongPin: (attemptsLeft: number) => string };
  send: () => Promise<APIResponse<PinSent>>;
  check: (pin: Pin) => Promise<APIResponse<TokensResponse>>;
  /** Runs while the loader still covers the screen. */
  onVerified: (tokens: SignInTokens) => Promise<void>;
}

/** Requests and checks one-time PINs. Each PIN is good for three attempts and five minutes. */
export function usePin({ identifier, sentReference, needsTokens, texts, send, check, onVerified }: PinOptions) {
  const [reference, setReference] = useState(sentReference);
  const [attemptsLeft, setAttemptsLeft] = useState(ATTEMPTS);
  const [errorMessage, setErrorMessage] = useState('');
  const sentAt = useRef<number | undefined>(undefined);
  const lastUnanswered = useRef<string | undefined>(undefined);
  // The service takes no PIN twice: when what follows has failed, the same PIN goes on with the answer that it had.
  const verified = useRef<{ otp: string; response: APIResponse<TokensResponse> } | undefined>(undefined);
  const { countDownValue, restartCountdown } = usePinCountdown(VALID_SECONDS);
  const hideAllModals = useStoreActions((actions) => actions.ui.modal.hideAllModals);
  const { goBack } = useNavigation();

  const { requestPin, isSending } = usePinRequest(texts.requestFailed);
  const requestOtp = () =>
    requestPin(send, (newReference) => {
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

  /** Returns whether attempts are left. */
  const showFailedCheck = (response: APIResponse) => {
    const { warning } = response;
    const isWrong = isPinRefused(response);
    const left = isWrong ? attemptsLeft - 1 : attemptsLeft;
    setAttemptsLeft(left);
    if (warning) showToast({ message: warning, type: ToastyType.Warning, toastyTimer: 5000 });
    else showError(isWrong ? texts.wrongPin(left) : OUR_FAULT);
    if (left === 0) offerNewPin();
    return left > 0;
  };

  const checkPin = async (otp: string): Promise<'verified' | 'typeAgain' | 'needsNewPin'> => {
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
    const failure = await withLoader(
      async () => {
        const earlier = verified.current?.otp === otp ? verified.current.response : undefined;
        const response = earlier ?? (await check({ otp, reference, identifier }));
        const tokens = response.result?.response ?? {};
        if (!response.ok || (needsTokens && !tokens.accessToken)) return response;
        verified.current = { otp, response };
        // A PIN that was read from an SMS may have been submitted under an open dialog.
        hideAllModals();
        await onVerified(tokens);
        return undefined;
      },
      { isHandshake: true },
    );
    if (!failure) return 'verified';
    // A right PIN whose answer was lost is used up, and refused when it is typed again.
    if (isPinRefused(failure) && otp === lastUnanswered.current) {
      showExpired();
      return 'needsNewPin';
    }
    lastUnanswered.current = mayHaveBeenCarriedOut(failure) ? otp : undefined;
    return showFailedCheck(failure) ? 'typeAgain' : 'needsNewPin';
  };

  /** Returns whether the customer can type a PIN again at once. */
  const verifyOtp = async (otp: string) => {
    const outcome = await checkPin(otp);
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
