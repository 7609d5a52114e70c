import { StyleSheet, View } from 'react-native';

/** As the last child of a group, pales it and takes its touches. */
export const TransparentOverlay = () => <View style={styles.veil} />;

const styles = StyleSheet.create({
  veil: { position: 'absolute', inset: 0, backgroundColor: 'rgba(255, 255, 255, 0.6)' },
});
