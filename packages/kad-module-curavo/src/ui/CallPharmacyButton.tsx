/*
 * A pill-shaped button that hands the press to its caller; it places no call itself. The avatar
 * decides the whole look: tinted ground with it, white ground and teal outline without.
 */
import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import { Pharmacist } from 'kad-ui-library/artwork';
import { Pressable, StyleSheet } from 'react-native';
import { PharmacyPhoneIcon } from '../icons/linkIcons';

const { curavoTeal, curavoTealTint, white } = theme.colors;

interface CallPharmacyButtonProps {
  onPress: () => void;
  /**
   * Shown unless the caller passes false.
   */
  showAvatar?: boolean;
  testID?: string;
}

export function CallPharmacyButton({
  onPress,
  showAvatar = true,
  testID = 'call-pharmacy-button',
}: CallPharmacyButtonProps) {
  // The press event is dropped on purpose of the signature: `onPress` takes no arguments, so a
  // handler with optional parameters never receives the event as one.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Call pharmacy"
      testID={testID}
      onPress={() => onPress()}
      style={({ pressed }) => [styles.chip, showAvatar ? styles.tinted : styles.outlined, pressed && styles.pressed]}
    >
      <TouchRoom />
      <PharmacyPhoneIcon width={16} height={16} testID="phone-icon" />
      <CustomText value="Pharmacy" testID="call-pharmacy-label" style={styles.label} />
      {showAvatar && <Pharmacist pose="phone" ground={curavoTeal} width={32} height={32} />}
    </Pressable>
  );
}

/**
 * The right padding is 6 beside the round avatar and 16 without it, which then matches the left
 * side.
 */
const styles = StyleSheet.create({
  chip: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 6, paddingLeft: 16, borderRadius: 30 },
  tinted: { paddingRight: 6, backgroundColor: curavoTealTint },
  outlined: { paddingRight: 16, borderWidth: 1.5, borderColor: curavoTeal, backgroundColor: white },
  pressed: { opacity: 0.6 },
  label: { fontFamily: Fonts.OpenSansBold700, fontSize: 14, color: curavoTeal },
});
