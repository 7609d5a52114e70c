import { useIsFocused } from '@react-navigation/native';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, type TextInput, useWindowDimensions, View } from 'react-native';
import { ContactPreference } from '../constants';
import { generateTestId } from '../core/testIds';
import { ask } from '../dialogs/ask';
import { announceMessage } from '../text/speech';
import { OtpBoxes } from './OtpBoxes';
import { OtpHelp, type OtpHelpTestIds } from './OtpHelp';
import { OtpValidity, validityText } from './OtpValidity';
import { useOtpFromSms } from './useOtpFromSms';

export interface CaptureOtpRef {
  focus(): void;
  clear(): void;
  blur(): void;
  isFocused(): boolean;
}

interface CaptureOtpProps extends OtpHelpTestIds {
  ref?: Ref<CaptureOtpRef>;
  /** Called once the code is complete. */
  onOTPSubmit: (code: string) => void;
  destination?: ContactPreference;
  /** The number or address that the code went to. */
  contactInfo: string;
  maxLength?: number;
  handleResendOTP: () => void;
  resetErrorStates: () => void;
  errorMessage?: string;
  /** Seconds that the code is still good for. */
  countDownValue?: number;
  otpExpireWillBeHandledByModule?: boolean;
  canResendOtp?: boolean;
  autoFocus?: boolean;
  enterOTPTextTestID?: string;
  expireOTPTextTestID?: string;
  invalidOtpErrorTextTestID?: string;
  resendOTPButtonTestID?: string;
}

/** Takes a one-time PIN. Asking for it, checking it and counting belong to the caller. */
export function CaptureOtp({
  ref,
  onOTPSubmit,
  destination,
  contactInfo,
  maxLength = 4,
  handleResendOTP,
  resetErrorStates,
  errorMessage = '',
  countDownValue = 0,
  otpExpireWillBeHandledByModule,
  canResendOtp,
  autoFocus = true,
  ...testIds
}: CaptureOtpProps) {
  const field = useRef<TextInput>(null);
  const [code, setCode] = useState('');
  const isScreenShown = useIsFocused();

  // Empty the boxes when an error appears, but not when typing the next code clears that error.
  const [lastError, setLastError] = useState(errorMessage);
  if (errorMessage !== lastError) {
    setLastError(errorMessage);
    if (errorMessage) setCode('');
  }

  useImperativeHandle(ref, () => ({
    focus: () => field.current?.focus(),
    blur: () => field.current?.blur(),
    isFocused: () => field.current?.isFocused() ?? false,
    clear: () => setCode(''),
  }));

  const enter = (text: string) => {
    setCode(text);
    if (errorMessage) resetErrorStates();
    if (text.length === maxLength && code.length !== maxLength) onOTPSubmit(text);
  };

  const codeFromSms = useOtpFromSms();
  // Ignore an SMS while another screen is in front: its code is not for this one, and would cost an attempt.
  const enterFromSms = useEffectEvent((sent: string) => isScreenShown && enter(sent));
  useEffect(() => {
    if (codeFromSms) enterFromSms(codeFromSms);
  }, [codeFromSms]);

  const startOver = () => {
    resetErrorStates();
    setCode('');
  };

  const resend = () => {
    handleResendOTP();
    startOver();
  };

  const followCountDown = useEffectEvent((seconds: number) => {
    if (seconds === 300 || seconds === 120) announceMessage(validityText(seconds));
    if (seconds !== 0 || otpExpireWillBeHandledByModule) return;
    ask({
      title: 'Your OTP has expired',
      message: 'Request a new one',
      primary: ['Request A New OTP', resend],
      secondary: ['Cancel', startOver],
    });
  });
  // Announce the countdown and its end only while this screen is in front.
  useEffect(() => {
    if (isScreenShown) followCountDown(countDownValue);
  }, [countDownValue, isScreenShown]);

  const { width } = useWindowDimensions();
  // An e-mail address is one long word: the title shrinks to hold it on a line, but stays readable.
  const titleSize = Math.max(16, Math.min(24, Math.floor((width - 64) / (0.78 * contactInfo.length))));

  return (
    <KeyboardAvoidingView behavior="height" keyboardVerticalOffset={120} style={styles.container}>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.scroll}>
        <View style={styles.content}>
          <CustomText
            value={`Enter the One-Time PIN (OTP) sent to ${contactInfo}`}
            accessibilityRole="header"
            headingLevel={1}
            testID={generateTestId(testIds.enterOTPTextTestID)}
            fontSize={titleSize}
            lineHeight={titleSize + 1}
            fontFamily={Fonts.OpenSansExtraBold800}
            fontColor={theme.colors.charcoalDark}
            textAlign="center"
            textTransform="uppercase"
            width="100%"
          />
          <OtpValidity seconds={countDownValue} testID={generateTestId(testIds.expireOTPTextTestID)} />
          <OtpBoxes
            ref={field}
            code={code}
            length={maxLength}
            errorMessage={errorMessage}
            errorTestID={generateTestId(testIds.invalidOtpErrorTextTestID)}
            autoFocus={autoFocus}
            onChange={enter}
            onPress={resetErrorStates}
          />
          <Button
            title="Resend OTP"
            onPress={resend}
            disabled={canResendOtp === false}
            testID={generateTestId(testIds.resendOTPButtonTestID)}
            width={115}
            height={40}
            borderRadius={15}
            buttonColor={theme.colors.brindleTeal}
            titleColor={theme.colors.white}
            fontSize={14}
            fontFamily={Fonts.OpenSansBold700}
          />
          <OtpHelp contactInfo={contactInfo} wentToEmail={destination === ContactPreference.Email} {...testIds} />
        </View>
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  scroll: { backgroundColor: theme.colors.white },
  content: { margin: 32, alignItems: 'center' },
});
