/*
 * Draws a switch that holds no state of its own: `isSwitchOn` sets the colour, the knob's side and
 * its icon, and a press only calls `onSwitch`.
 */
import { TouchRoom, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SwitchCross, SwitchTick } from '../../icons/signs';

interface SwitchButtonProps {
  /**
   * The owner must change this in answer to `onSwitch`, or the knob stays put.
   */
  isSwitchOn: boolean;
  onSwitch: () => void;
  accessibilityLabel: string;
}

export function SwitchButton({ isSwitchOn, onSwitch, accessibilityLabel }: SwitchButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isSwitchOn}
      onPress={() => onSwitch()}
      style={[styles.track, isSwitchOn && styles.trackOn]}
    >
      <TouchRoom />
      <View style={styles.knob}>{isSwitchOn ? <SwitchTick /> : <SwitchCross />}</View>
    </TouchableOpacity>
  );
}

/**
 * The padding leaves 56 by 28 inside the track, so the 28 knob fills the height and moves 28
 * sideways when `flex-end` applies.
 */
const styles = StyleSheet.create({
  track: { width: 60, height: 32, padding: 2, borderRadius: 20, backgroundColor: theme.colors.skyBase },
  trackOn: { alignItems: 'flex-end', backgroundColor: theme.colors.brindleTeal },
  knob: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: theme.colors.coreWhite,
  },
});
