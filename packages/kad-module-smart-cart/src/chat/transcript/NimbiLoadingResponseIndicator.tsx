/*
 * Draws the mark in the middle of a fixed square that lets touches through; the default 48 gives a
 * mark of 34 (33.6 rounded), and the exported 120 gives one of 84.
 */
import { StyleSheet, View } from 'react-native';
import { NimbiMark } from '../../ui/NimbiMark';

const NIMBI_LOADING_INDICATOR_DEFAULT_SIZE = 48;
export const NIMBI_LOADING_INDICATOR_CENTERED_DEFAULT_SIZE = 120;
/** Of the square; the rest is room for the mark's ripple. */
const MARK_SHARE = 0.7;

export function NimbiLoadingResponseIndicator({
  size = NIMBI_LOADING_INDICATOR_DEFAULT_SIZE,
  testID = 'nimbi-chat-loading-indicator',
}) {
  return (
    <View testID={testID} style={[styles.square, { width: size, height: size }]}>
      <NimbiMark size={Math.round(size * MARK_SHARE)} />
    </View>
  );
}

const styles = StyleSheet.create({ square: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' } });
