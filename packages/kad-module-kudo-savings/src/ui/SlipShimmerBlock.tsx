import { createLoop, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';

/** Rests for 200 ms, then crosses the bar in 1500 ms, slowly at both ends. */
const sweepOver = (width: number) =>
  createLoop({
    durationMs: 1700,
    times: [0, 0.12, 0.34, 0.78, 1],
    translateX: [-1, -1, -0.74, 0.74, 1].map((share) => share * width),
  });

const sweeps = { 40: sweepOver(40), 58: sweepOver(58), 156: sweepOver(156), 180: sweepOver(180), 200: sweepOver(200) };

interface SlipShimmerBlockProps {
  shimmerWidth: keyof typeof sweeps;
  shimmerHeight: number;
  shimmerGreyBoxWidth: number;
}

/** A grey bar in place of a text that is still loading. */
export function SlipShimmerBlock({ shimmerWidth, shimmerHeight, shimmerGreyBoxWidth }: SlipShimmerBlockProps) {
  const Sweep = sweeps[shimmerWidth];
  return (
    <View style={[styles.bar, { width: shimmerWidth, height: shimmerHeight }]}>
      <Sweep style={[styles.band, { width: shimmerGreyBoxWidth }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { maxWidth: '100%', flexShrink: 1, overflow: 'hidden', borderRadius: 4, backgroundColor: theme.colors.skyLight },
  band: { flex: 1, backgroundColor: theme.colors.skyBase },
});
