import { TouchRoom, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CheckMarkIcon } from '../../icons/kitIcons';
import { withKeyboardDismiss } from '../keyboard';

const { colors } = theme;

interface RadioButtonProps {
  isChecked?: boolean;
  size?: number;
  /** Without it the button is only a mark, for a row that takes the press and tells its own state. */
  onPress?: () => void;
  /** Inside the unchecked circle. */
  fillColor?: string;
  disabled?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

export function RadioButton({ isChecked = false, size, onPress, fillColor, testID, ...button }: RadioButtonProps) {
  const style = [
    styles.circle,
    { width: size || 25, height: size || 25, backgroundColor: fillColor },
    isChecked ? styles.checked : styles.unchecked,
  ];
  const tick = isChecked && <CheckMarkIcon size={15} color={colors.white} />;
  if (!onPress) {
    return (
      <View testID={testID} style={style}>
        {tick}
      </View>
    );
  }
  return (
    <TouchableOpacity
      {...button}
      accessibilityRole="radio"
      aria-checked={isChecked}
      testID={testID}
      onPress={withKeyboardDismiss(onPress)}
      style={style}
    >
      <TouchRoom />
      {tick}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', borderRadius: 50 },
  checked: { backgroundColor: colors.brindleTeal },
  unchecked: { borderWidth: 2, borderColor: colors.skyDark },
});
