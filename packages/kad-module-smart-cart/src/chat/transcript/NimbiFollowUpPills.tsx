/*
 * Draws suggestions as a wrapping row of buttons and hands the pressed one's text to the caller.
 * The text is also the React key, so repeats are removed first: "More", "Less", "More" gives two
 * buttons, in order of first appearance.
 */
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

interface NimbiFollowUpPillsProps {
  pills: string[];
  onPillPress(pill: string): void;
  alignment?: 'center' | 'left';
  testID?: string;
}

export function NimbiFollowUpPills({ pills, onPillPress, alignment = 'center', testID }: NimbiFollowUpPillsProps) {
  return (
    <View testID={testID} style={[styles.pills, alignment === 'center' && styles.centred]}>
      {[...new Set(pills)].map((pill) => (
        <TouchableOpacity key={pill} accessibilityRole="button" onPress={() => onPillPress(pill)} style={styles.pill}>
          <CustomText value={pill} style={styles.text} />
        </TouchableOpacity>
      ))}
    </View>
  );
}

/**
 * A radius of half the minimum height gives a one-line pill round ends; long text can make it
 * taller, but not wider than the row.
 */
const styles = StyleSheet.create({
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 12 },
  centred: { justifyContent: 'center' },
  pill: {
    justifyContent: 'center',
    maxWidth: '100%',
    minHeight: 44,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: theme.colors.white,
  },
  text: { fontFamily: Fonts.OpenSansSemiBold600, fontSize: 14, color: theme.colors.greyLight },
});
