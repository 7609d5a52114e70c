import { TouchableOpacity } from 'react-native';
import styled from 'styled-components/native';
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
  trackActiveColor = colors.main,
}: SwitchProps) {
  return (
    <StyledSwitchTrack
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isOn}
      hitSlop={6}
      testID={testID && `${testID}-switch`}
      onPress={() => onSwitchChange(!isOn)}
      $isOn={isOn}
      $color={isOn ? trackActiveColor : colors.skyBaseGrey}
    >
      <StyledSwitchButton>{isOn ? <SwitchTick /> : <SwitchCross />}</StyledSwitchButton>
    </StyledSwitchTrack>
  );
}

const StyledSwitchTrack = styled(TouchableOpacity)<{ $isOn: boolean; $color: string }>`
  flex-direction: row;
  justify-content: ${({ $isOn }) => ($isOn ? 'flex-end' : 'flex-start')};
  width: 60px;
  height: 32px;
  padding: 2px;
  border-radius: 20px;
  background-color: ${({ $color }) => $color};
`;

const StyledSwitchButton = styled.View`
  width: 28px;
  height: 28px;
  align-items: center;
  justify-content: center;
  border-radius: 20px;
  background-color: ${colors.coreWhite};
`;
