/*
 * Offers two ways to the device's notification settings: a banner within the page and a dialog
 * opened on demand. Neither reads the permission itself; both take openSettings from the caller.
 * Preferences shows the banner while the permission reads as not granted, and opens the dialog
 * when a tap needs push.
 */
import { ask, generateTestId } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, Text, View } from 'react-native';
import { PhoneNotification } from '../icons/notificationPicture';

const { colors } = theme;

/**
 * The nested Text inherits size, line height and colour from the paragraph around it, so semiBold
 * sets only the font family. The space that ends its sentence is needed, since JSX drops the line
 * break that follows.
 */
export function PermissionSnackbar({ openSettings }: { openSettings: () => void }) {
  return (
    <View style={styles.snackbar}>
      <Text allowFontScaling={false} style={styles.paragraph}>
        <Text style={styles.semiBold}>{'Notifications are disabled on your device. '}</Text>
        Enable notifications to receive live order and marketing updates.
      </Text>
      <Button
        title="Go To Settings"
        testID={generateTestId('go-to-settings')}
        onPress={openSettings}
        width={132}
        height={32}
        fontSize={12}
        borderRadius={10}
        buttonColor={colors.brindleDark}
        titleColor={colors.white}
        fontFamily={Fonts.OpenSansBold700}
      />
    </View>
  );
}

/**
 * A plain function, so a press handler can call it without rendering anything itself. It reports
 * nothing back and the blocked tap is not remembered: after granting the permission, the user has
 * to tap a marketing tick again. The second button has no handler, so declining leaves the choices
 * as they were.
 */
export function askToAllowNotifications(openSettings: () => void) {
  ask({
    title: (
      <CustomText
        value="Allow notifications"
        accessibilityRole="header"
        fontSize={24}
        fontFamily={Fonts.OpenSansExtraBold800}
        fontColor={colors.charcoalDark}
        textAlign="center"
        textTransform="uppercase"
      />
    ),
    bodyContent: (
      <View style={styles.body}>
        <Text allowFontScaling={false} style={[styles.paragraph, styles.centred]}>
          <Text style={styles.bold}>{'Notifications are currently  disabled in your device settings. '}</Text>
          Allow notifications to receive real-time delivery updates.
        </Text>
        <PhoneNotification />
      </View>
    ),
    primary: ['Go To Settings', openSettings],
    secondary: ['No Thanks'],
  });
}

/**
 * The banner and the dialog share paragraph, so a change to it shows in both.
 */
const styles = StyleSheet.create({
  snackbar: {
    gap: 12,
    marginTop: 16,
    marginHorizontal: 24,
    padding: 16,
    borderRadius: 15,
    backgroundColor: colors.brindleLight,
  },
  body: { gap: 16, paddingHorizontal: 16 },
  paragraph: { fontSize: 14, lineHeight: 20, fontFamily: Fonts.OpenSansRegular400, color: colors.charcoalDark },
  centred: { textAlign: 'center' },
  semiBold: { fontFamily: Fonts.OpenSansSemiBold600 },
  bold: { fontFamily: Fonts.OpenSansBold700 },
});
