import styled from 'styled-components/native';
import { SvgIcon } from './SvgIcon';

interface CheckBoxProps {
  isChecked: boolean;
  setIsChecked: (isChecked: boolean) => void;
  testID?: string;
}

export function CheckBox({ isChecked, setIsChecked, testID }: CheckBoxProps) {
  return (
    <StyledCheckBox
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isChecked }}
      hitSlop={10}
      onPress={() => setIsChecked(!isChecked)}
      testID={testID || 'no testID'}
    >
      <SvgIcon icon={isChecked ? 'RadioChecked' : 'RadioUnchecked'} />
    </StyledCheckBox>
  );
}

export const StyledCheckBox = styled.TouchableOpacity`
  align-items: center;
  justify-content: center;
  border-radius: 15px;
`;
