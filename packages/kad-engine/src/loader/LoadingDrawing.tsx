import { createLoop, theme } from 'kad-ui-library';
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
import { StyleSheet, View } from 'react-native';

const { colors } = theme;

/** What hops while the customer waits. Drawn here, since an animation player would have to load first. */
const looks = {
  standard: { drawings: [appleLine, bottleLine, basketLine, leafLine], color: colors.brindleTeal },
  overlay: { drawings: [appleLine, bottleLine, basketLine, leafLine], color: colors.white },
  pharmacy: { drawings: [pillLine, heartLine, shieldLine], color: colors.curavoTeal },
  createProfile: { drawings: [userLine, penLine, tickLine], color: colors.curavoTeal },
};

/** The arc of a ball, then a rest while the others hop. */
const Hop = createLoop({
  durationMs: 1400,
  times: [0, 0.05, 0.14, 0.23, 0.28, 1],
  translateY: [0, -14, -24, -14, 0, 0],
});

export function LoadingDrawing({ look }: { look: keyof typeof looks }) {
  const { drawings, color } = looks[look];
  return (
    <View style={styles.row}>
      {drawings.map((drawing, index) => (
        <Hop key={drawing} phase={-0.15 * index}>
          <Drawing viewBox="0 0 24 24" width={40} height={40}>
            <Line d={drawing} stroke={color} strokeWidth={1.6} />
          </Drawing>
        </Hop>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 14, alignItems: 'center', justifyContent: 'center' },
});
