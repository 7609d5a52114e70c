import { StyleSheet, TouchableOpacity } from 'react-native';
import { RadioChecked, RadioUnchecked } from '../icons/form';

export interface CheckboxProps {
  isChecked: boolean;
  setIsChecked: (isChecked: boolean) => void;
  disabled?: boolean;
  color?: string;
  accessibilityLabel?: string;
  testID?: string;
}

export function Checkbox({
  isChecked,
  setIsChecked,
  disabled = false,
  color,
  accessibilityLabel,
  testID,
}: CheckboxProps) {
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isChecked}
      disabled={disabled}
      testID={testID}
      onPress={() => setIsChecked(!isChecked)}
      style={styles.checkbox}
    >
      {isChecked ? <RadioChecked color={color} /> : <RadioUnchecked />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  checkbox: { justifyContent: 'center', padding: 10, margin: -10, borderRadius: 15 },
});
