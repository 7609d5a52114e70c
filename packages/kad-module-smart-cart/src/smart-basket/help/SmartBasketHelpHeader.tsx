import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { InfoIcon, Undo } from '../../icons/smartBasket';

const { colors } = theme;

interface SmartBasketHelpHeaderProps {
  canUndo: boolean;
  onHelpPress: () => void;
  onUndoPress: () => void;
}

export function SmartBasketHelpHeader({ canUndo, onHelpPress, onUndoPress }: SmartBasketHelpHeaderProps) {
  return (
    <View style={styles.row}>
      <TouchableOpacity accessibilityRole="button" onPress={onHelpPress} style={styles.button}>
        <TouchRoom />
        <InfoIcon />
        <CustomText value="How does this work?" fontFamily={Fonts.OpenSansSemiBold600} style={styles.text} />
      </TouchableOpacity>
      <Pressable
        accessibilityRole="button"
        disabled={!canUndo}
        onPress={onUndoPress}
        style={({ pressed }) => [styles.button, styles.pill, (pressed || !canUndo) && styles.dimmed]}
      >
        <TouchRoom />
        <CustomText value="Undo" fontFamily={Fonts.OpenSansBold700} style={styles.text} />
        <Undo />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  // Opaque down to the tab bar, or Home's texts would show through these.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: 16,
    paddingHorizontal: 25,
    backgroundColor: colors.fauxCharcoal,
  },
  button: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  pill: { paddingVertical: 10, paddingHorizontal: 20, borderRadius: 24, backgroundColor: `${colors.charcoalbase}66` },
  dimmed: { opacity: 0.7 },
  text: { fontSize: 12, color: colors.white },
});
