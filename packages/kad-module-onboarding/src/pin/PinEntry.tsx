import { announceMessage, CaptureOtp, type CaptureOtpRef, type ContactPreference, useSendOnce } from 'kad-engine';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform } from 'react-native';
import type { usePin } from './usePin';

interface PinEntryProps {
  pin: ReturnType<typeof usePin>;
  destination: ContactPreference;
  contactInfo: string;
  onResend: () => void;
}

/** A browser has no keyboard that slides in, so the field can take the focus at once. */
const isInBrowser = Platform.OS === 'web';

export function PinEntry({ pin, destination, contactInfo, onResend }: PinEntryProps) {
  const { otpReference, isSending, verifyOtp } = pin;
  const input = useRef<CaptureOtpRef>(null);

  // Focus once a PIN has been sent, and after the screen's transition, which an opening keyboard makes stutter.
  useEffect(() => {
    if (!otpReference) return;
    const opening = setTimeout(() => input.current?.focus(), 250);
    return () => clearTimeout(opening);
  }, [otpReference]);

  const { send: submit } = useSendOnce(async (_, otp: string) => {
    announceMessage('Submitting OTP, please wait');
    const canTypeAgain = await verifyOtp(otp);
    input.current?.clear();
    if (canTypeAgain) input.current?.focus();
  });

  // The SMS can arrive before the response that carries its reference: hold the check until then.
  const [typed, setTyped] = useState('');
  const check = useEffectEvent(submit);
  useEffect(() => {
    if (!typed || isSending) return;
    setTyped('');
    check(typed);
  }, [typed, isSending]);

  return (
    <CaptureOtp
      ref={input}
      destination={destination}
      contactInfo={contactInfo}
      autoFocus={isInBrowser}
      errorMessage={pin.errorMessage}
      countDownValue={pin.countDownValue}
      onOTPSubmit={setTyped}
      handleResendOTP={onResend}
      resetErrorStates={pin.resetErrorStates}
      expireOTPTextTestID="onboard-otpexpire-txt"
      enterOTPTextTestID="onboard-entertheotp-txt"
      notRecivedOTPButtonTestID="onboard-notreceive-txt"
      resendOTPButtonTestID="onboard-resendotp-btn"
      whyOptTestID="onboard-whyenter-txt"
      invalidOtpErrorTextTestID="invalid-otp-text"
    />
  );
}
