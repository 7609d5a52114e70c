/*
 * Shows up to two help links below the PIN entry, each of which reports an analytics event and
 * then opens an explaining dialog. Whether the PIN went by e-mail decides both which links appear
 * and under which key the contact is reported. The links share one small component for their look
 * and their accessibility.
 */
import { useNavigation } from '@react-navigation/native';
import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import { Pressable } from 'react-native';
import { handleOnboardingEventTracking } from '../analytics/trackAnalyticsEvent';
import { AnalyticsEventTypes } from '../constants';
import { generateTestId } from '../core/testIds';
import { ask } from '../dialogs/ask';

/**
 * For the first link, `whyNotOptFunctionTestID` lands on the pressable and
 * `notRecivedOTPButtonTestID` on the text inside it. The second link has an id on its text only.
 */
export interface OtpHelpTestIds {
  notRecivedOTPButtonTestID?: string;
  whyNotOptFunctionTestID?: string;
  whyOptTestID?: string;
}

interface OtpHelpProps extends OtpHelpTestIds {
  contactInfo: string;
  /**
   * CaptureOtp passes false also when it was given no destination, so a contact of unstated kind
   * is handled as a mobile number.
   */
  wentToEmail: boolean;
}

/** For customers whose PIN does not come, or who wonder why they need one. */
export function OtpHelp({ contactInfo, wentToEmail, ...testIds }: OtpHelpProps) {
  const { goBack } = useNavigation();

  // Reports the contact as a mobile number without looking at `wentToEmail`. That holds because
  // its link is left out for e-mail; showing the link there too would file an address under
  // `mobileNumber`.
  const explainMissingOtp = () => {
    handleOnboardingEventTracking(AnalyticsEventTypes.ONBOARDING_OTP_NOT_RECEIVING, { mobileNumber: contactInfo });
    // The primary button leaves the PIN screen, back to the one before it, while Close has no
    // action of its own.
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
    <>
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
    </>
  );
}

interface HelpLinkProps {
  title: string;
  onPress: () => void;
  marginTop: number;
  testID?: string;
  textTestID?: string;
}

/**
 * The pressable carries the button role and the label, so the text inside gives up its own role.
 * `marginTop` is passed in because the links keep different distances.
 */
function HelpLink({ title, onPress, marginTop, testID, textTestID }: HelpLinkProps) {
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={title}
      testID={generateTestId(testID)}
      style={{ marginTop }}
    >
      <TouchRoom />
      <CustomText
        value={title}
        accessibilityRole="none"
        testID={generateTestId(textTestID)}
        fontSize={14}
        fontFamily={Fonts.OpenSansBold700}
        fontColor={theme.colors.brindleTeal}
      />
    </Pressable>
  );
}
