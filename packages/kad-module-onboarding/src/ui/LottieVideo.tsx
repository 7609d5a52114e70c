// No screen uses this yet.

import { VectorAnimation } from 'kad-platform/vector-animation';
import { StyleSheet } from 'react-native';

/** An animation that fills the screen. */
export const LottieVideo = ({ source }: { source: object }) => (
  <VectorAnimation source={source} cover style={StyleSheet.absoluteFill} />
);
