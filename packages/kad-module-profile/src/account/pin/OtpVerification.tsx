import { CaptureOtp, ContactPreference, type ScreenProps, useStoreState } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { useNumberVerification } from './useNumberVerification';

export function OtpVerification({ route }: ScreenProps<'module-profile-OtpVerification'>) {
  const { userUpdateProfileDetails, otpReferenceNumber } = route.params;
  const pin = useNumberVerification(userUpdateProfileDetails, otpReferenceNumber);
  const isWaiting = useStoreState(({ ui }) => ui.loader.isVisible);
  return (
    <View style={styles.page}>
      {!isWaiting && (
        <CaptureOtp
          destination={ContactPreference.SMS}
          contactInfo={userUpdateProfileDetails.mobileNumber}
          onOTPSubmit={pin.verify}
          handleResendOTP={pin.requestAnother}
          errorMessage={pin.invalidOtpErrorMessage}
          countDownValue={pin.countDownValue}
          canResendOtp={pin.canResendOtp}
          resetErrorStates={pin.resetErrorStates}
          expireOTPTextTestID="profile-otpexpire-txt"
          enterOTPTextTestID="profile-entertheotp-txt"
          notRecivedOTPButtonTestID="profile-notreceive-txt"
          whyNotOptFunctionTestID="profile-notreceive-txt"
          resendOTPButtonTestID="profile-resendotp-btn"
          whyOptTestID="profile-whyenter-txt"
          invalidOtpErrorTextTestID="invalid-otp-text"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colors.white },
});
