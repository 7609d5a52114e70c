import { useStoreActions } from 'kad-engine';
import { Pressable, StyleSheet } from 'react-native';
import { Close } from '../icons/signs';

/** A close button for the header of a dialog that has no "Cancel". */
export function DialogCross() {
  const hideModal = useStoreActions((actions) => actions.ui.modal.hideModal);
  return (
    <Pressable accessibilityRole="button" accessibilityLabel="Close" onPress={() => hideModal()} style={styles.cross}>
      <Close width={16} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cross: {
    position: 'absolute',
    top: 4,
    right: 4,
    zIndex: 1,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
