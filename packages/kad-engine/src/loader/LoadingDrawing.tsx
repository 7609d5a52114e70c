import { startMotion, theme } from 'kad-ui-library';
import {
  appleLine,
  basketLine,
  bottleLine,
  Drawing,
  heartLine,
  Line,
  leafLine,
  penLine,
  pillLine,
  shieldLine,
  tickLine,
  userLine,
} from 'kad-ui-library/artwork';
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';

const { colors } = theme;

/** What hops while the customer waits. Drawn here, since an animation player would have to load first. */
const looks = {
  standard: { drawings: [appleLine, bottleLine, basketLine, leafLine], color: colors.brindleTeal },
  overlay: { drawings: [appleLine, bottleLine, basketLine, leafLine], color: colors.coreWhite },
  pharmacy: { drawings: [pillLine, heartLine, shieldLine], color: colors.curavoTeal },
  createProfile: { drawings: [userLine, penLine, tickLine], color: colors.curavoTeal },
};

/** Milliseconds. */
const ROUND = 1400;

export function LoadingDrawing({ look }: { look: keyof typeof looks }) {
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const goOnFor = (duration: number) =>
      Animated.timing(time, { toValue: 1, duration, easing: Easing.linear, useNativeDriver: Platform.OS !== 'web' });
    // In step with the clock: where one loader takes the place of another, the hopping goes on.
    const elapsed = Date.now() % ROUND;
    time.setValue(elapsed / ROUND);
    return startMotion(Animated.sequence([goOnFor(ROUND - elapsed), Animated.loop(goOnFor(ROUND))]));
  }, [time]);

  const { drawings, color } = looks[look];
  return (
    <View style={styles.row}>
      {drawings.map((drawing, index) => (
        <Animated.View key={drawing} style={{ transform: [{ translateY: hop(time, index) }] }}>
          <Drawing viewBox="0 0 24 24" width={40} height={40}>
            <Line d={drawing} stroke={color} strokeWidth={1.6} />
          </Drawing>
        </Animated.View>
      ))}
    </View>
  );
}

/** One after another, then all rest for a moment. The steps follow the arc of a ball. */
const hop = (time: Animated.Value, index: number) => {
  const start = index * 0.15 + 0.001;
  return time.interpolate({
    inputRange: [0, start, start + 0.05, start + 0.14, start + 0.23, start + 0.28, 1],
    outputRange: [0, 0, -14, -24, -14, 0, 0],
  });
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 14, alignItems: 'center', justifyContent: 'center' },
});
