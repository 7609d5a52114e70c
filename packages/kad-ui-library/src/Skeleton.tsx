import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { createLoop } from './motion/createLoop';
import { theme } from './theme';

const Pulse = createLoop({ durationMs: 1600, times: [0, 0.5, 1], opacity: [1, 0.5, 1] });

/** Holds the grey blocks of content that is still loading. A screen reader hears it once. */
export function Skeleton({ children, style, testID }: Pick<ViewProps, 'children' | 'style' | 'testID'>) {
  return (
    <View accessible role="progressbar" aria-label="Loading" testID={testID}>
      <Pulse style={style}>{children}</Pulse>
    </View>
  );
}

interface SkeletonBlockProps {
  width?: DimensionValue;
  height: DimensionValue;
  radius?: number;
  style?: StyleProp<ViewStyle>;
}

/** A grey block of the size of the text or picture that will take its place. */
export function SkeletonBlock({ width = '100%', height, radius = 8, style }: SkeletonBlockProps) {
  return <View style={[styles.block, { width, height, borderRadius: radius }, style]} />;
}

const styles = StyleSheet.create({
  block: { backgroundColor: theme.colors.skyLight },
});
