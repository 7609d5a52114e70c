/*
 * Draws a round button that holds only an icon, so the caller has to pass a label for screen
 * readers.
 */
import { theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { DeleteIcon } from '../../../icons/basketIcons';

export const DustbinButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" accessibilityLabel={label} onPress={onPress} style={styles.disc}>
    <DeleteIcon />
  </TouchableOpacity>
);

/**
 * The radius is half the side, 44 / 2 = 22, which makes the square a circle.
 */
const styles = StyleSheet.create({
  disc: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: theme.colors.skyLight,
  },
});
