import { theme } from 'kad-ui-library';
import { Drawing, Shape } from 'kad-ui-library/artwork';
import { StyleSheet, View } from 'react-native';
import { Circle, Ellipse } from 'react-native-svg';

const { colors } = theme;

/** Lies over a map with its tip on the map's centre, which is the middle of the drawing. */
export function MapCentrePin() {
  return (
    <View style={styles.layer}>
      <Drawing viewBox="0 0 44 108">
        <Ellipse cx={22} cy={54} rx={8} ry={3} fill={colors.charcoalDark} opacity={0.25} />
        <Shape
          d="M22 54C17 42 4 34 4 20a18 18 0 0 1 36 0c0 14-13 22-18 34z"
          fill={colors.brindleDark}
          stroke={colors.white}
          strokeWidth={2}
        />
        <Circle cx={22} cy={20} r={6.5} fill={colors.white} />
      </Drawing>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
