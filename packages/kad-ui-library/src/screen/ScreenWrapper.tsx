import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { theme } from '../theme';
import { useInsets } from './insets';

export interface ScreenWrapperProps {
  children?: ReactNode;
  backgroundColor?: string;
  ignoreInsets?: boolean;
}

export function ScreenWrapper({ children, backgroundColor, ignoreInsets = false }: ScreenWrapperProps) {
  const { bottom } = useInsets();
  return (
    <StyledScreenWrapper>
      <StyledScreenContainer $color={backgroundColor || theme.colors.coreWhite} $bottom={ignoreInsets ? 0 : bottom}>
        {children}
      </StyledScreenContainer>
    </StyledScreenWrapper>
  );
}

const StyledScreenWrapper = styled.View`
  flex: 1;
  background-color: ${theme.colors.charcoalbase};
`;

const StyledScreenContainer = styled.View<{ $color: string; $bottom: number }>`
  flex: 1;
  border-top-left-radius: 30px;
  border-top-right-radius: 30px;
  overflow: hidden;
  background-color: ${({ $color }) => $color};
  padding-bottom: ${({ $bottom }) => $bottom}px;
`;
