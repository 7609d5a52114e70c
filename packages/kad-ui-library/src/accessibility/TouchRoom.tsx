import { StyleSheet, View } from 'react-native';

export const MIN_TOUCH_SIZE = 44;

/**
 * As the first child of a small control, makes it 44 × 44 to touch without changing the layout: what overflows a
 * control still belongs to it. Use it in place of `hitSlop`, which browsers ignore.
 */
export function TouchRoom() {
  return (
    <View style={styles.control}>
      <View collapsable={false} style={styles.room} />
    </View>
  );
}

const styles = StyleSheet.create({
  control: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  room: { width: '100%', height: '100%', minWidth: MIN_TOUCH_SIZE, minHeight: MIN_TOUCH_SIZE },
});
