import { VectorAnimation } from 'kad-platform/vector-animation';
import { StyleSheet } from 'react-native';

/** An animation that fills the screen. Nothing uses it yet. */
export const LottieVideo = ({ source }: { source: object }) => (
  <VectorAnimation source={source} cover style={StyleSheet.absoluteFill} />
);
