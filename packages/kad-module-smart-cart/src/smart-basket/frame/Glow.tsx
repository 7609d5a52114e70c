import { theme } from 'kad-ui-library';
import { Defs, LocalIds } from 'kad-ui-library/artwork';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolateColor,
  useAnimatedProps,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import Svg, { FeGaussianBlur, Filter, G, Rect } from 'react-native-svg';
import { useAssistant } from '../../store';
import { JACKPOT_COLORS } from './jackpotColors';

const AnimatedRect = Animated.createAnimatedComponent(Rect);

const GLOW_MS = 3000;
const SPARKLE_THRESHOLD = 0.92;
const SPARKLE_WINDOW = 1 - SPARKLE_THRESHOLD;
const BASE_GLOW_OPACITY = 0.16;
const PEAK_GLOW_OPACITY = 0.34;
const SPARKLE_OPACITY_BOOST = 0.1;
const BASE_OUTER_STROKE = 4;
const OUTER_STROKE_RANGE = 2;
const SPARKLE_STROKE_BOOST = 1;
const BASE_INNER_STROKE = 2;
const INNER_STROKE_RANGE = 1;
const BASE_BLUR = 8;
/** The blur reaches beyond the frame. */
const ROOM = 24;

/** The frame's border runs through three colours for a few seconds after each product that goes into the basket. */
export function Glow({ width, height }: { width: number; height: number }) {
  const additions = useAssistant(({ smartCart }) => smartCart.basketAnimationCounter);
  const earlierAdditions = useRef(additions);
  const strength = useSharedValue(0);
  const phase = useSharedValue(0);

  useEffect(() => {
    if (additions <= earlierAdditions.current) return;
    strength.set(withTiming(1, { duration: 100, easing: Easing.out(Easing.quad) }));
    phase.set(0);
    phase.set(withRepeat(withTiming(1, { duration: 360, easing: Easing.linear }), -1, true));
    const timer = setTimeout(() => {
      strength.set(withTiming(0, { duration: 180, easing: Easing.in(Easing.quad) }));
      phase.set(withTiming(0, { duration: 160, easing: Easing.out(Easing.quad) }));
    }, GLOW_MS);
    return () => clearTimeout(timer);
  }, [additions, strength, phase]);

  const outer = useAnimatedProps(() => {
    const sparkle = Math.max(phase.get() - SPARKLE_THRESHOLD, 0) / SPARKLE_WINDOW;
    const opacity = BASE_GLOW_OPACITY + phase.get() * (PEAK_GLOW_OPACITY - BASE_GLOW_OPACITY);
    return {
      stroke: interpolateColor(phase.get(), [0, 0.5, 1], JACKPOT_COLORS),
      strokeOpacity: strength.get() * (opacity + sparkle * SPARKLE_OPACITY_BOOST),
      strokeWidth:
        BASE_OUTER_STROKE + phase.get() * OUTER_STROKE_RANGE + sparkle * SPARKLE_STROKE_BOOST * strength.get(),
    };
  });
  const inner = useAnimatedProps(() => ({
    stroke: interpolateColor(phase.get(), [0, 0.5, 1], JACKPOT_COLORS),
    strokeOpacity: strength.get(),
    strokeWidth: BASE_INNER_STROKE + phase.get() * INNER_STROKE_RANGE,
  }));

  const border = { x: ROOM, y: ROOM, width, height, rx: theme.borderRadius, fill: 'none' };
  return (
    <View aria-hidden style={styles.layer}>
      <Svg width={width + 2 * ROOM} height={height + 2 * ROOM}>
        <LocalIds>
          {(id) => (
            <>
              <Defs>
                <Filter id={id('blur')}>
                  <FeGaussianBlur stdDeviation={BASE_BLUR} />
                </Filter>
              </Defs>
              <G testID="smart-basket-blur-mask" filter={`url(#${id('blur')})`}>
                <AnimatedRect {...border} testID="smart-basket-outer-stroke" animatedProps={outer} />
              </G>
            </>
          )}
        </LocalIds>
        <AnimatedRect {...border} testID="smart-basket-inner-stroke" animatedProps={inner} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ layer: { position: 'absolute', inset: -ROOM, pointerEvents: 'none' } });
