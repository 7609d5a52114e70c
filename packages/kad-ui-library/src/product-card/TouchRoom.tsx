import { StyleSheet, View } from 'react-native';

/** Lies unseen around a small control, so that a thumb finds it: what overflows a control still belongs to it. */
export function TouchRoom() {
  return <View collapsable={false} style={styles.room} />;
}

const styles = StyleSheet.create({ room: { position: 'absolute', top: -12, right: -12, bottom: -12, left: -12 } });
