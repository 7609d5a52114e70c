/*
 * Shows how long the PIN is still good for, as a banner that a screen reader takes as one timer
 * element. The visible clock and the spoken sentence come from the same seconds, and CaptureOtp
 * also uses the spoken form for its own announcements.
 */
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { clockText, toTimeString } from '../text/wording';

const EXPIRED = 'Your OTP has expired.';
const EXPIRES_IN = 'Your OTP Expires In';

/** What a screen reader says of the time that is left. */
export const validityText = (seconds: number) => (seconds > 0 ? `${EXPIRES_IN} ${toTimeString(seconds)}` : EXPIRED);

/**
 * Zero and anything below it count as expired: the clock goes and the text changes. At 1 the clock
 * still shows.
 */
export function OtpValidity({ seconds, testID }: { seconds: number; testID?: string }) {
  const isValid = seconds > 0;
  return (
    <View accessible accessibilityRole="timer" accessibilityLabel={validityText(seconds)} style={styles.banner}>
      <CustomText value={isValid ? EXPIRES_IN : EXPIRED} testID={testID} fontColor={theme.colors.brindleTeal} />
      {isValid ? (
        <View style={styles.time}>
          <CustomText
            value={clockText(seconds)}
            fontFamily={Fonts.OpenSansSemiBold600}
            fontColor={theme.colors.brindleTeal}
            style={{ fontVariant: ['tabular-nums'] }}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 32,
    marginTop: 16,
    marginBottom: 44,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: theme.colors.brindleLight,
  },
  time: { marginLeft: 3 },
});
