/*
 * Shows a small modal menu at a given place, with one entry to remove and one to close. It keeps
 * no state: presses go to the parent's callbacks, and the parent shows or hides the menu through
 * place.
 */
import { CustomText, ModalLayer, theme } from 'kad-ui-library';
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';

interface DebugMenuProps {
  /** Where to show the menu; it is hidden without a position. */
  place?: ViewStyle;
  onClose: () => void;
  /**
   * Called without onClose, so the parent has to take the menu away itself.
   */
  onRemove: () => void;
}

/**
 * The overlay comes before the menu and so lies beneath it: a press beside the menu closes it,
 * while a press on an entry doesn't reach the overlay.
 */
export function DebugMenu({ place, onClose, onRemove }: DebugMenuProps) {
  return (
    <ModalLayer kind="dialog" visible={place !== undefined} transparent onRequestClose={onClose}>
      <Pressable accessibilityLabel="Close menu" onPress={onClose} style={styles.overlay} testID="modal-overlay" />
      <View style={[styles.menu, place]} testID="modal-content">
        <Pressable accessibilityRole="button" onPress={onRemove} style={[styles.entry, styles.firstEntry]}>
          <CustomText value="Remove from app" />
        </Pressable>
        <Pressable accessibilityRole="button" onPress={onClose} style={styles.entry}>
          <CustomText value="Close" />
          <CustomText value="✕" aria-hidden />
        </Pressable>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  overlay: { flex: 1, backgroundColor: theme.colors.modalBackground },
  menu: { position: 'absolute', borderRadius: 10, backgroundColor: '#d3d3d3' },
  entry: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 14,
  },
  firstEntry: { borderBottomWidth: 1, borderBottomColor: 'white' },
});
