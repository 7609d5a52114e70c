import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';

const { colors } = theme;

interface PaymentRowProps {
  icon: ReactNode;
  title?: string;
  subtitle?: string;
  /** Makes the row one of several choices. */
  isChecked?: boolean;
  /** What the marks at the row's end tell a screen reader. */
  note?: string;
  disabled?: boolean;
  onPress(): void;
  testID?: string;
  /** The marks at the row's end. */
  children?: ReactNode;
}

/** A card or bank account in a list. */
export function PaymentRow({ icon, title, subtitle, isChecked, note, onPress, children, ...row }: PaymentRowProps) {
  // On a small phone a card's number would break beside three marks.
  const titleSize = useWindowDimensions().width < 360 ? 14 : 16;
  return (
    // The touchable animates its own opacity, so the dimming lies around it.
    <View style={row.disabled && styles.dimmed}>
      <TouchableOpacity
        {...row}
        accessibilityRole={isChecked === undefined ? 'button' : 'radio'}
        aria-checked={isChecked}
        onPress={() => onPress()}
        style={[styles.row, isChecked && styles.checked]}
      >
        <View style={styles.icon}>{icon}</View>
        <View style={styles.texts}>
          <CustomText value={title} fontSize={titleSize} style={styles.title} />
          {!!subtitle && <CustomText value={subtitle} style={styles.subtitle} />}
        </View>
        <View {...(note && { accessibilityRole: 'image', accessibilityLabel: note })} style={styles.marks}>
          {children}
        </View>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  dimmed: { opacity: 0.3 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 64,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: theme.borderRadius,
    borderColor: colors.skyDark,
    backgroundColor: colors.white,
  },
  checked: { borderColor: colors.brindleTeal, backgroundColor: colors.brindleLighter },
  icon: { width: 36 },
  texts: { flex: 1 },
  marks: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { fontFamily: Fonts.OpenSansBold700, color: colors.charcoalbase },
  subtitle: { fontSize: 12, color: colors.greyLighter },
});
