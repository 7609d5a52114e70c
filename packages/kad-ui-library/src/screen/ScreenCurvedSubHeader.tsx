import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Fonts } from '../fonts';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import type { HeaderVariant } from './headerColors';
import { ScreenSubHeaderContainer } from './ScreenSubHeaderContainer';

const { colors } = theme;

export interface ScreenCurvedSubHeaderProps {
  variant?: HeaderVariant;
  title?: string;
  fontColor?: string;
  backgroundColor?: string;
  dividerColor?: string;
  paddingHorizontal?: string;
  primaryContentTopPadding?: string;
  primaryContentBottomPadding?: string;
  rightSlot?: ReactNode;
  hasBottomDivider?: boolean;
  children?: ReactNode;
}

export function ScreenCurvedSubHeader({
  variant = 'dark',
  title,
  fontColor = colors.charcoalDarkGrey,
  backgroundColor = colors.coreWhite,
  dividerColor = colors.skyBase,
  paddingHorizontal = '16px',
  primaryContentTopPadding = '24px',
  primaryContentBottomPadding = '24px',
  rightSlot,
  hasBottomDivider = true,
  children,
}: ScreenCurvedSubHeaderProps) {
  return (
    <ScreenSubHeaderContainer variant={variant} padding="0px">
      <StyledCurvedContainer $color={backgroundColor} $padding={paddingHorizontal}>
        <StyledCurvedContainerContentRow $top={primaryContentTopPadding} $bottom={primaryContentBottomPadding}>
          <StyledTextContainer>
            <CustomText
              value={title}
              accessibilityRole="header"
              fontSize="28px"
              fontFamily={Fonts.OpenSansExtraBold800}
              fontColor={fontColor}
              textTransform="uppercase"
              numberOfLines={1}
              adjustsFontSizeToFit
              minimumFontScale={0.7}
            />
          </StyledTextContainer>
          {rightSlot}
        </StyledCurvedContainerContentRow>
        {children}
        {hasBottomDivider && <StyledCurvedSubHeaderDivider $color={dividerColor} />}
      </StyledCurvedContainer>
    </ScreenSubHeaderContainer>
  );
}

const StyledCurvedContainer = styled.View<{ $color: string; $padding: string }>`
  padding: 0 ${({ $padding }) => $padding};
  border-top-left-radius: 30px;
  border-top-right-radius: 30px;
  background-color: ${({ $color }) => $color};
`;

const StyledCurvedContainerContentRow = styled.View<{ $top: string; $bottom: string }>`
  flex-direction: row;
  align-items: center;
  gap: 10px;
  padding-top: ${({ $top }) => $top};
  padding-bottom: ${({ $bottom }) => $bottom};
`;

const StyledTextContainer = styled.View`
  flex: 1;
  min-width: 0;
`;

const StyledCurvedSubHeaderDivider = styled.View<{ $color: string }>`
  height: 1px;
  background-color: ${({ $color }) => $color};
`;
