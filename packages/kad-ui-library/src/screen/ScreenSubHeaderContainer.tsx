import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { getBackgroundColor, type HeaderVariant } from './headerColors';

export interface ScreenSubHeaderContainerProps {
  variant?: HeaderVariant;
  padding?: string;
  children?: ReactNode;
}

/** Continues a header bar of the same variant downwards. */
export function ScreenSubHeaderContainer({
  variant = 'dark',
  padding = '0 16px 16px 16px',
  children,
}: ScreenSubHeaderContainerProps) {
  return (
    <StyledScreenSubHeader $color={getBackgroundColor(variant)} $padding={padding}>
      {children}
    </StyledScreenSubHeader>
  );
}

const StyledScreenSubHeader = styled.View<{ $color: string; $padding: string }>`
  background-color: ${({ $color }) => $color};
  padding: ${({ $padding }) => $padding};
`;
