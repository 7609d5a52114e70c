import { useNavigation } from '@react-navigation/native';
import { type APIResponse, announceMessage, ask, ToastyType, useStoreActions, withLoader } from 'kad-engine';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { Pin } from '../api/useAuthAPI';
import { usePinCountdown } from './usePinCountdown';
import { OUR_FAULT, type PinSent, usePinRequest } from './usePinRequest';

const VALIDITY = 300;
const ATTEMPTS = 3;

interface PinRoad<Proof> {
  /** The mobile number or e-mail address that the PIN goes to. */
  identifier: string;
  /** Of a PIN that was sent before this screen opened. */
  sentReference?: string;
  texts: { requestFailed: string; expired?: string; wrongPin: (attemptsLeft: number) => string };
  send: () => Promise<APIResponse<PinSent>>;
  check: (pin: Pin) => Promise<APIResponse<Proof>>;
  /** Runs while the loader still covers the screen. */
  onVerified: (proof: Proof) => Promise<void>;
}

/** One exchange of a one-time PIN: sent, typed, checked; three attempts and five minutes for each PIN. */
export function usePin<Proof>({ identifier, sentReference, texts, send, check, onVerified }: PinRoad<Proof>) {
  const [reference, setReference] = useState(sentReference);
  const [attemptsLeft, setAttemptsLeft] = useState(ATTEMPTS);
  const [errorMessage, setErrorMessage] = useState('');
  const sentAt = useRef<number | undefined>(undefined);
  const { countDownValue, restartCountdown } = usePinCountdown(VALIDITY);
  const { modal, toastyNotification } = useStoreActions((actions) => actions.ui);
  const { goBack } = useNavigation();

  const { requestPin, isSending } = usePinRequest(texts.requestFailed);
  const requestOtp = () =>
    requestPin(send, (newReference) => {
      sentAt.current = Date.now();
      restartCountdown();
      setErrorMessage('');
      setAttemptsLeft(ATTEMPTS);
      setReference(newReference);
    });

  const tell = (message: string) => {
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

  /** Only a service that has looked at the PIN costs an attempt. True while there are attempts left. */
  const refuse = ({ error, warning }: APIResponse<Proof>) => {
    const status = error?.response?.status ?? 0;
    const isWrong = status >= 400 && status < 500;
    const left = isWrong ? attemptsLeft - 1 : attemptsLeft;
    setAttemptsLeft(left);
    if (warning) toastyNotification.showToasty({ message: warning, type: ToastyType.Warning, toastyTimer: 5000 });
    else tell(isWrong ? texts.wrongPin(left) : OUR_FAULT);
    if (left === 0) offerNewPin();
    return left > 0;
  };

  /** True when the customer can type a PIN again at once. */
  const verifyOtp = async (otp: string) => {
    Keyboard.dismiss();
    setErrorMessage('');
    if (attemptsLeft === 0) {
      offerNewPin();
      return false;
    }
    if (sentAt.current && Date.now() - sentAt.current >= VALIDITY * 1000) {
      ask({
        title: 'Your OTP has expired',
        message: texts.expired,
        primary: ['Request A New OTP', requestOtp],
        secondary: ['Cancel'],
        dismissable: false,
      });
      return false;
    }
    if (!reference) {
      ask({ title: 'No mobile number has been provided', primary: ['Retry', goBack] });
      return false;
    }
    const answer = await withLoader(
      async () => {
        const checked = await check({ otp, reference, identifier });
        if (checked.ok) {
          // A PIN that came by SMS may have entered itself under an open question.
          modal.hideModal();
          await onVerified(checked.result);
        }
        return checked;
      },
      { isHandshake: true },
    );
    return !answer.ok && refuse(answer);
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
