/*
 * Draws a two-state switch that holds no state itself. The caller passes `status`, a press reports
 * the opposite value, and the knob moves only when the caller passes that value back.
 */
import { generateTestId } from 'kad-engine';
import { TouchRoom, theme } from 'kad-ui-library';
import { Pressable, StyleSheet, View } from 'react-native';
import { SwitchCross, SwitchTick } from '../../icons/marks';

const { colors } = theme;

interface SwitchProps {
  label: string;
  status: boolean;
  onChangeSwitch: (status: boolean) => void;
}

export function Switch({ label, status, onChangeSwitch }: SwitchProps) {
  return (
    <Pressable
      role="switch"
      aria-label={label}
      aria-checked={status}
      onPress={() => onChangeSwitch(!status)}
      style={[styles.track, status && styles.on]}
      testID={generateTestId('switch-toggle-btn')}
    >
      <TouchRoom />
      <View style={styles.knob}>{status ? <SwitchTick /> : <SwitchCross />}</View>
    </Pressable>
  );
}

/**
 * The track is 60 wide with 2 of padding, which leaves 56: the knob of 28 therefore moves 28
 * points when `on` aligns it to the end.
 */
const styles = StyleSheet.create({
  track: { width: 60, height: 32, padding: 2, borderRadius: 16, backgroundColor: colors.skyBase },
  on: { alignItems: 'flex-end', backgroundColor: colors.charcoalDark },
  knob: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: colors.white,
  },
});
