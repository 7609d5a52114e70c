/*
 * Stacks three layers in one box: the ripple first, so that it lies behind, then the icon, then
 * the sparkles in front. Two looping animations move the outer layers, and the icon itself stands
 * still.
 */
import { createLoop } from 'kad-ui-library';
import { Drawing, Shape, sparkleLine } from 'kad-ui-library/artwork';
import { StyleSheet, View } from 'react-native';
import { NimbiIcon } from '../icons/marks';

/**
 * Opacity is 0 at both ends, which hides the jump from scale 1.36 back to 1. At size 100 the
 * ripple grows 18 beyond each edge.
 */
const Ripple = createLoop({
  durationMs: 2800,
  times: [0, 0.1, 0.8, 1],
  scale: [1, 1.04, 1.36, 1.36],
  opacity: [0, 0.5, 0, 0],
});
const Twinkle = createLoop({
  durationMs: 2800,
  times: [0, 0.2, 0.4, 1],
  scale: [0.2, 1, 0.2, 0.2],
  rotate: [0, 45, 90, 90],
  opacity: [0, 1, 0, 0],
});

/**
 * `share` is a part of the badge's size: 0.32 of 100 draws a sparkle 32 wide. The colour doubles
 * as the React key, so no two may match.
 */
const sparkles = [
  { left: '70%', top: '-6%', share: 0.32, phase: 0, color: '#99B7F5' },
  { left: '-6%', top: '66%', share: 0.24, phase: 0.5, color: '#47D2C8' },
] as const;

/** The assistant's badge, alive: it sends out ripples and twinkles. Both reach a little beyond `size`. */
export function NimbiMark({ size, testID }: { size: number; testID?: string }) {
  return (
    <View aria-hidden testID={testID} style={[styles.mark, { width: size, height: size }]}>
      <Ripple style={styles.ripple} />
      <View>
        <NimbiIcon width={size} height={size} />
      </View>
      {sparkles.map(({ left, top, share, phase, color }) => (
        <Twinkle key={color} phase={phase} style={[styles.sparkle, { left, top }]}>
          <Drawing width={share * size} height={share * size} viewBox="0 0 24 24">
            <Shape d={sparkleLine} fill={color} />
          </Drawing>
        </Twinkle>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { pointerEvents: 'none' },
  // Under reduced motion the loops leave no opacity of their own.
  ripple: { position: 'absolute', inset: 0, borderRadius: 999, backgroundColor: '#47D2C8', opacity: 0 },
  sparkle: { position: 'absolute', opacity: 0 },
});
