import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { TouchRoom } from '../accessibility/TouchRoom';
import { SwitchCross, SwitchTick } from '../icons/form';
import { theme } from '../theme';

const { colors } = theme;

export interface SwitchProps {
  isOn: boolean;
  onSwitchChange: (isOn: boolean) => void;
  accessibilityLabel?: string;
  testID?: string;
  trackActiveColor?: string;
}

export function Switch({
  isOn,
  onSwitchChange,
  accessibilityLabel,
  testID,
  trackActiveColor = colors.brindleTeal,
}: SwitchProps) {
  return (
    <TouchableOpacity
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isOn}
      testID={testID && `${testID}-switch`}
      onPress={() => onSwitchChange(!isOn)}
      style={[
        styles.track,
        {
          justifyContent: isOn ? 'flex-end' : 'flex-start',
          backgroundColor: isOn ? trackActiveColor : colors.skyBase,
        },
      ]}
    >
      <TouchRoom />
      <View style={styles.knob}>{isOn ? <SwitchTick /> : <SwitchCross />}</View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  track: { flexDirection: 'row', width: 60, height: 32, padding: 2, borderRadius: 20 },
  knob: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.white,
  },
});
