/*
 * Shows a card that offers help by phone: an illustration on the left, a text and a call button on
 * the right. It takes no props and keeps no state; the button starts the call through the engine.
 */
import { callPharmacy } from 'kad-engine';
import { Fonts, theme } from 'kad-ui-library';
import { StyleSheet, Text, View } from 'react-native';
import { PharmacistBanner } from '../../icons/PharmacistBanner';
import { CallPharmacyButton } from '../../ui/CallPharmacyButton';

const { colors } = theme;

/**
 * The illustration fills its box absolutely, so it adds nothing to the height of the row, which
 * follows the text and button. It is hidden from screen readers.
 */
export function ContactPharmacyBanner() {
  return (
    <View testID="contact-pharmacy-banner" style={styles.card}>
      <View aria-hidden style={styles.picture}>
        <View style={StyleSheet.absoluteFill}>
          <PharmacistBanner />
        </View>
      </View>
      <View style={styles.offer}>
        <Text testID="contact-banner-text" allowFontScaling={false} style={styles.text}>
          Need help with this Curavo patient profile?{' '}
          <Text testID="contact-banner-reassurance" style={styles.bold}>
            We're here to help.
          </Text>
        </Text>
        <CallPharmacyButton testID="contact-pharmacy-banner-cta" showAvatar={false} onPress={() => callPharmacy()} />
      </View>
    </View>
  );
}

/**
 * The minimum height lets the card grow with longer text, and the hidden overflow clips the
 * illustration at the rounded corners. The picture takes 35% of the width and the offer the rest.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    minHeight: 112,
    margin: 17,
    overflow: 'hidden',
    borderRadius: theme.borderRadius,
    backgroundColor: colors.curavoHighlight,
  },
  picture: { width: '35%' },
  offer: { flex: 1, alignItems: 'flex-end', justifyContent: 'center', gap: 8, padding: 12 },
  text: { fontFamily: Fonts.OpenSansRegular400, fontSize: 12, textAlign: 'right', color: colors.charcoalbase },
  bold: { fontFamily: Fonts.OpenSansBold700 },
});
