import { StyleSheet } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

export interface ParticleLook {
  /** Clockwise from the top. */
  degrees: number;
  distance: number;
  size: number;
  color: string;
}

/** A dot that flies out of the middle of its parent, swells and fades. */
export function Particle({
  progress,
  degrees,
  distance,
  size,
  color,
}: ParticleLook & { progress: SharedValue<number> }) {
  const motion = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0, 0.1, 0.75, 1], [0, 1, 0.9, 0]),
    transform: [
      { rotate: `${degrees}deg` },
      { translateY: -distance * progress.get() },
      { scale: interpolate(progress.get(), [0, 0.6, 1], [0.3, 1, 0.5]) },
    ],
  }));
  return <Animated.View style={[styles.dot, { width: size, height: size, backgroundColor: color }, motion]} />;
}

const styles = StyleSheet.create({ dot: { position: 'absolute', borderRadius: 999 } });
