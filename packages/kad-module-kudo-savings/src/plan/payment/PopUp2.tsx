/*
 * Draws the plan's card floating gently among falling confetti, as pure decoration. The pieces are
 * laid out once when the module loads, and three looping animations move them and the card.
 */
import { createLoop, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { KudoSavingsPlusCard } from '../../icons/logos';

const { colors } = theme;
const HEIGHT = 176;
const CONFETTI_COLORS = [colors.positiveBase, colors.kudoSavings, colors.brindleTeal, colors.alertMedium];
/**
 * With 22 pieces the left edges run from 2% to about 93.6% in equal steps, so each is different
 * and can serve as a key. The tops lie between -8 and 120.
 */
const CONFETTI_COUNT = 22;

/**
 * Shares its duration and phase with `Twinkle`, so a piece has faded out by the time it jumps back
 * to the top.
 */
const Fall = createLoop({ durationMs: 3200, times: [0, 1], translateY: [0, 72], rotate: [0, 360] });
const Twinkle = createLoop({ durationMs: 3200, times: [0, 0.2, 0.8, 1], opacity: [0.2, 1, 1, 0] });
/**
 * Starts and ends at 0, so the loop has no visible jump.
 */
const Float = createLoop({ durationMs: 2400, times: [0, 0.5, 1], translateY: [0, -6, 0] });

// Two strides that never line up scatter the confetti evenly, also when it does not move.
const confetti = Array.from({ length: CONFETTI_COUNT }, (_, index) => ({
  phase: (index * 0.37) % 1,
  place: { left: `${2 + (index * 96) / CONFETTI_COUNT}%`, top: ((index * 0.618) % 1) * (HEIGHT - 48) - 8 } as const,
  backgroundColor: CONFETTI_COLORS[index % CONFETTI_COLORS.length],
}));

/** The plan's card in a shower of confetti. */
export function PopUp2() {
  // `Twinkle` holds a piece's place and opacity, and `Fall` moves it from there. The scene is
  // hidden from screen readers.
  return (
    <View aria-hidden style={styles.scene}>
      {confetti.map(({ phase, place, backgroundColor }) => (
        <Twinkle key={place.left} phase={phase} style={[styles.place, place]}>
          <Fall phase={phase} style={[styles.piece, { backgroundColor }]} />
        </Twinkle>
      ))}
      <Float>
        <KudoSavingsPlusCard width={160} height={156} />
      </Float>
    </View>
  );
}

/**
 * `overflow: 'hidden'` cuts off pieces that fall past the bottom: one that starts at 110 would end
 * at 182, below the height of 176.
 */
const styles = StyleSheet.create({
  scene: {
    height: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colors.brindleKudoSavingsPlusLlight,
  },
  place: { position: 'absolute' },
  piece: { width: 6, height: 11, borderRadius: 2 },
});
