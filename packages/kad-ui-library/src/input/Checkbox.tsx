import { TouchableOpacity } from 'react-native';
import styled from 'styled-components/native';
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
    <StyledCheckBox
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isChecked}
      disabled={disabled}
      testID={testID}
      onPress={() => setIsChecked(!isChecked)}
    >
      {isChecked ? <RadioChecked color={color} /> : <RadioUnchecked />}
    </StyledCheckBox>
  );
}

const StyledCheckBox = styled(TouchableOpacity)`
  justify-content: center;
  padding: 10px;
  margin: -10px;
  border-radius: 15px;
`;
