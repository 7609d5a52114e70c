import { StyleSheet, View } from 'react-native';

/** Lies unseen around a small control, so that a thumb finds it: what overflows a control still belongs to it. */
export function TouchRoom() {
  return <View collapsable={false} style={styles.room} />;
}

const styles = StyleSheet.create({ room: { position: 'absolute', top: -10, right: -10, bottom: -10, left: -10 } });
