/*
 * Draws a controlled check box with the radio pictures: a press reports the opposite of isChecked,
 * and the picture changes once the owner passes the new value back.
 */
import { TouchRoom } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { SvgIcon } from './SvgIcon';

interface CheckBoxProps {
  isChecked: boolean;
  setIsChecked: (isChecked: boolean) => void;
  /**
   * Required because the box holds a picture and no text that a screen reader could read out.
   */
  accessibilityLabel: string;
  testID?: string;
}

export function CheckBox({ isChecked, setIsChecked, accessibilityLabel, testID }: CheckBoxProps) {
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isChecked}
      style={styles.checkbox}
      onPress={() => setIsChecked(!isChecked)}
      testID={testID || 'no testID'}
    >
      <TouchRoom />
      <SvgIcon icon={isChecked ? 'RadioChecked' : 'RadioUnchecked'} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ checkbox: { alignItems: 'center', justifyContent: 'center', borderRadius: 15 } });
