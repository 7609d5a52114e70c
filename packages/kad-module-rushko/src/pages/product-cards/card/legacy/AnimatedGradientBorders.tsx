/*
 * Wraps a card in a rotating gradient and a soft glow. The layers are stacked in drawing order:
 * glow, clipped gradient, then the card on top, which hides the middle. The box is sized by the
 * variant, so the card inside should have the variant's own width and height.
 */
import { LinearGradient } from 'kad-platform/linear-gradient';
import { createLoop, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getCardMinHeight, getCardWidth } from '../cardSizes';

/**
 * A turn takes about 1.67 seconds and ends at the angle where it began, so the loop has no visible
 * jump.
 */
const Spin = createLoop({ durationMs: 5000 / 3, times: [0, 1], rotate: [0, 360] });

/** The part of the border that shows around the card. */
const RIM = 2.5;

interface AnimatedGradientBordersProps {
  borderGradientColors: string[];
  variant?: string;
  children: ReactNode;
}

/** A glowing border whose colours run round the card: a gradient turns behind it, and only the rim shows. */
export function AnimatedGradientBorders({ borderGradientColors, variant, children }: AnimatedGradientBordersProps) {
  const [width, height] = [getCardWidth(variant), getCardMinHeight(variant)];
  // A square with the rim's diagonal as its side covers the rim at every angle. For a regular card
  // that is the diagonal of 155 by 265, about 307; anything smaller would bare the corners during
  // the turn.
  const diagonal = Math.hypot(width + 2 * RIM, height + 2 * RIM);
  // A gradient needs two colours, so a single one is repeated and an empty list becomes
  // transparent. The glow takes the first colour at the top left and the last at the bottom right.
  const [first = 'transparent', second = first, ...others] = borderGradientColors;
  return (
    <View style={{ width, height }}>
      <View style={[styles.rim, { boxShadow: `-3px -3px 14px ${first}, 3px 3px 14px ${others.at(-1) ?? second}` }]} />
      <View style={[styles.rim, styles.window]}>
        <Spin style={{ width: diagonal, height: diagonal }}>
          <LinearGradient colors={[first, second, ...others]} style={StyleSheet.absoluteFill} />
        </Spin>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  rim: { position: 'absolute', inset: -RIM, borderRadius: theme.borderRadius + RIM, pointerEvents: 'none' },
  window: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
});
