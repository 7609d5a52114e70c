import styled from 'styled-components/native';
import { Fonts } from '../fonts';
import { theme } from '../theme';
import { CustomText } from './CustomText';

export interface EmptyStateProps {
  title?: string;
  description?: string;
  color?: string;
  testID?: string;
}

export function EmptyState({ title, description, color = theme.colors.secondary, testID }: EmptyStateProps) {
  return (
    <StyledNoDataState testID={testID}>
      <CustomText
        value={title}
        fontSize="20px"
        fontFamily={Fonts.OpenSansBold700}
        fontColor={color}
        textAlign="center"
      />
      <CustomText
        value={description}
        fontSize="16px"
        fontFamily={Fonts.OpenSansSemiBold600}
        fontColor={color}
        textAlign="center"
      />
    </StyledNoDataState>
  );
}

const StyledNoDataState = styled.View`
  flex-grow: 1;
  align-items: center;
  justify-content: center;
`;
