import { useIsFocused, useNavigation } from '@react-navigation/native';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, type TextInput, useWindowDimensions } from 'react-native';
import styled from 'styled-components/native';
import { handleOnboardingEventTracking } from '../analytics/trackAnalyticsEvent';
import { AnalyticsEventTypes, ContactPreference } from '../constants';
import { generateTestId } from '../core/testIds';
import { ask } from '../managers/ask';
import { useOtpFromSms } from '../sms/useOtpFromSms';
import { announceMessage } from '../text/speech';
import { OtpBoxes } from './OtpBoxes';
import { OtpValidity, validityText } from './OtpValidity';

export interface CaptureOtpRef {
  focus(): void;
  clear(): void;
  blur(): void;
  isFocused(): boolean;
}

export interface CaptureOtpProps {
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
  notRecivedOTPButtonTestID?: string;
  whyNotOptFunctionTestID?: string;
  whyOptTestID?: string;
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
  const { goBack } = useNavigation();
  const isScreenShown = useIsFocused();

  // A refused code makes room for the next one. Typing that one clears the error, and must not clear itself.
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
  const enterFromSms = useEffectEvent(enter);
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
  // The screen may stand under another one, where its code doesn't matter any more.
  useEffect(() => {
    if (isScreenShown) followCountDown(countDownValue);
  }, [countDownValue, isScreenShown]);

  const { width } = useWindowDimensions();
  // An e-mail address is one long word: the title gets as small as it takes to hold it on a line.
  const titleSize = Math.min(24, Math.floor((width - 64) / (0.78 * contactInfo.length)));
  const wentToEmail = destination === ContactPreference.Email;

  const explainMissingOtp = () => {
    handleOnboardingEventTracking(AnalyticsEventTypes.ONBOARDING_OTP_NOT_RECEIVING, { mobileNumber: contactInfo });
    ask({
      title: 'NOT RECEIVING YOUR OTP?',
      message: 'It is possible that we have an old number on our system or that you entered your number incorrectly',
      primary: ['Check My Mobile Number', goBack],
      secondary: ['Close'],
    });
  };

  const explainOtp = () => {
    handleOnboardingEventTracking(
      AnalyticsEventTypes.ONBOARDING_OTP_WHY,
      wentToEmail ? { emailAddress: contactInfo } : { mobileNumber: contactInfo },
    );
    ask({
      title: 'Why do I need to enter an otp?',
      message:
        'Brindle takes the protection of your personal information seriously. A unique OTP allows us to authenticate customers who use our digital services',
      primary: ['Got It'],
    });
  };

  return (
    <StyledKeyboardAvoidingView behavior="height" keyboardVerticalOffset={120}>
      <StyledScrollView keyboardShouldPersistTaps="handled">
        <StyledContent>
          <CustomText
            value={`Enter the One-Time PIN (OTP) sent to ${contactInfo}`}
            testID={generateTestId(testIds.enterOTPTextTestID)}
            fontSize={`${titleSize}px`}
            lineHeight={`${titleSize + 1}px`}
            fontFamily={Fonts.OpenSansExtraBold800}
            fontColor={theme.colors.charcoalBaseBlack}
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
            width="115px"
            height="40px"
            borderRadius="15px"
            buttonColor={theme.colors.brindleTeal}
            titleColor={theme.colors.coreWhite}
            fontSize="14px"
            fontFamily={Fonts.OpenSansBold700}
          />
          {wentToEmail ? null : (
            <HelpLink
              title="Not receiving your OTP?"
              onPress={explainMissingOtp}
              marginTop={30}
              testID={testIds.whyNotOptFunctionTestID}
              textTestID={testIds.notRecivedOTPButtonTestID}
            />
          )}
          <HelpLink
            title="Why do I need to enter an OTP?"
            onPress={explainOtp}
            marginTop={24}
            textTestID={testIds.whyOptTestID}
          />
        </StyledContent>
      </StyledScrollView>
    </StyledKeyboardAvoidingView>
  );
}

interface HelpLinkProps {
  title: string;
  onPress: () => void;
  marginTop: number;
  testID?: string;
  textTestID?: string;
}

function HelpLink({ title, onPress, marginTop, testID, textTestID }: HelpLinkProps) {
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={title}
      testID={generateTestId(testID)}
      hitSlop={12}
      style={{ marginTop }}
    >
      <CustomText
        value={title}
        accessibilityRole="none"
        testID={generateTestId(textTestID)}
        fontSize="14px"
        fontFamily={Fonts.OpenSansBold700}
        fontColor={theme.colors.brindleTeal}
      />
    </Pressable>
  );
}

const StyledKeyboardAvoidingView = styled.KeyboardAvoidingView`
  flex: 1;
`;

const StyledScrollView = styled.ScrollView`
  background-color: ${theme.colors.coreWhite};
`;

const StyledContent = styled.View`
  margin: 32px;
  align-items: center;
`;
