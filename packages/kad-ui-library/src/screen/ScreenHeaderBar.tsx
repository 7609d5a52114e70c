import type { ReactNode } from 'react';
import { TouchableOpacity } from 'react-native';
import styled from 'styled-components/native';
import { Fonts } from '../fonts';
import { BackButtonArrow } from '../icons/arrows';
import { CustomText } from '../text/CustomText';
import { getBackgroundColor, getForegroundColor, type HeaderVariant } from './headerColors';
import { useInsets } from './insets';
import { countRoutes, type HeaderNavigation } from './navigation';

export interface ScreenHeaderBarProps {
  navigation?: HeaderNavigation;
  title?: string;
  isBreadcrumb?: boolean;
  fontSize?: string;
  variant?: HeaderVariant;
  useSafeAreaInset?: boolean;
  centerComponent?: ReactNode;
  rightComponent?: ReactNode;
  noBottomMargin?: boolean;
  backTestID?: string;
  colorOverrides?: { headerBackground?: string; backButtonColor?: string; headerTitleColor?: string };
}

/** The header bar that a screen draws itself. */
export function ScreenHeaderBar({
  navigation,
  title,
  isBreadcrumb = false,
  fontSize = '16px',
  variant = 'dark',
  useSafeAreaInset = false,
  centerComponent,
  rightComponent,
  noBottomMargin = false,
  backTestID,
  colorOverrides = {},
}: ScreenHeaderBarProps) {
  const { top } = useInsets();
  const foreground = getForegroundColor(variant);
  return (
    <StyledScreenHeaderBar
      $color={colorOverrides.headerBackground || getBackgroundColor(variant)}
      $top={useSafeAreaInset ? top : 0}
    >
      <StyledHeaderRow $bottom={noBottomMargin ? 0 : 16}>
        {!title && centerComponent ? (
          <StyledCenterComponentContainer pointerEvents="box-none">{centerComponent}</StyledCenterComponentContainer>
        ) : null}
        {(countRoutes(navigation) ?? 0) > 1 && (
          <StyledBackButton
            accessibilityRole="button"
            accessibilityLabel={isBreadcrumb && title ? `Back to ${title}` : 'Back'}
            testID={backTestID}
            onPress={() => navigation?.goBack()}
          >
            <BackButtonArrow color={colorOverrides.backButtonColor || foreground} />
          </StyledBackButton>
        )}
        {title ? (
          <CustomText
            value={title}
            accessible={!isBreadcrumb}
            aria-hidden={isBreadcrumb}
            accessibilityRole="header"
            fontSize={fontSize}
            fontFamily={Fonts.OpenSansExtraBold800}
            fontColor={colorOverrides.headerTitleColor || foreground}
            textTransform="uppercase"
            style={{ flexShrink: 1 }}
          />
        ) : null}
        {rightComponent ? <StyledRightComponentContainer>{rightComponent}</StyledRightComponentContainer> : null}
      </StyledHeaderRow>
    </StyledScreenHeaderBar>
  );
}

const StyledScreenHeaderBar = styled.View<{ $color: string; $top: number }>`
  background-color: ${({ $color }) => $color};
  padding-top: ${({ $top }) => $top}px;
`;

const StyledHeaderRow = styled.View<{ $bottom: number }>`
  flex-direction: row;
  align-items: center;
  min-height: 16px;
  margin: 16px 16px ${({ $bottom }) => $bottom}px;
`;

// As large as a thumb, while it takes the room of its arrow.
const StyledBackButton = styled(TouchableOpacity)`
  width: 48px;
  height: 48px;
  margin: -16px 0 -16px -16px;
  align-items: center;
  justify-content: center;
`;

const StyledCenterComponentContainer = styled.View`
  position: absolute;
  left: 0;
  right: 0;
  align-items: center;
`;

const StyledRightComponentContainer = styled.View`
  margin-left: auto;
`;
