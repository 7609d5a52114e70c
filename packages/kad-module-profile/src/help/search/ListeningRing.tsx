import { createLoop, theme } from 'kad-ui-library';
import { StyleSheet } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

const SIZE = 130;
const THICKNESS = 6;
const RADIUS = (SIZE - THICKNESS) / 2;
const ROUND = 2 * Math.PI * RADIUS;

// Three short arcs fan out and close up again, which reads as one arc that stretches and needs no script thread.
const arcs = [180, 270, 360].map((halfway) =>
  createLoop({ durationMs: 5000, times: [0, 0.5, 1], rotate: [0, halfway + 90, 720] }),
);

export function ListeningRing() {
  return arcs.map((Arc, index) => (
    <Arc key={index} style={styles.ring}>
      <Svg width={SIZE} height={SIZE}>
        <Circle
          cx={SIZE / 2}
          cy={SIZE / 2}
          r={RADIUS}
          fill="none"
          stroke={theme.colors.white}
          strokeWidth={THICKNESS}
          strokeDasharray={[ROUND * 0.26, ROUND]}
        />
      </Svg>
    </Arc>
  ));
}

const styles = StyleSheet.create({
  ring: { position: 'absolute', width: SIZE, height: SIZE },
});
