import { TouchableOpacity } from 'react-native';
import styled from 'styled-components/native';
import { Fonts } from '../fonts';
import { BackButtonArrow } from '../icons/arrows';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { useInsets } from './insets';
import { countRoutes, type HeaderNavigation } from './navigation';

const { colors } = theme;

export interface ScreenHeaderProps {
  navigation: HeaderNavigation;
  back?: { title?: string } | null;
  options?: { title?: string };
  variant?: 'dark' | 'light';
  fontSize?: string;
  fontColor?: string;
  marginLeft?: string;
}

/** The navigator's header. Its text is where the customer came from, else the screen's own title. */
export function ScreenHeader({
  navigation,
  back,
  options,
  variant = 'dark',
  fontSize = '14px',
  fontColor,
  marginLeft = '32px',
}: ScreenHeaderProps) {
  const { top } = useInsets();
  const isLight = variant === 'light';
  const text = sanitizeTitle(back?.title) ?? options?.title;
  return (
    <StyledScreenHeader $color={variant === 'dark' ? colors.charcoalbase : colors.coreWhite} $top={top}>
      <StyledHeaderItemsContainer $marginLeft={marginLeft}>
        {(countRoutes(navigation) ?? 2) > 1 && (
          <StyledArrowBackButton
            accessibilityRole="button"
            accessibilityLabel={back?.title ? `Back to ${back.title}` : 'Back'}
            hitSlop={{ left: 16, right: 16 }}
            onPress={() => navigation.goBack()}
          >
            <BackButtonArrow color={isLight ? colors.charcoalBaseBlack : colors.coreWhite} />
          </StyledArrowBackButton>
        )}
        {text !== undefined && (
          <CustomText
            value={text}
            // The arrow says it already; the heading of the page is its own.
            accessible={back?.title === undefined}
            aria-hidden={back?.title !== undefined}
            accessibilityRole="header"
            fontSize={fontSize}
            fontFamily={Fonts.OpenSansExtraBold800}
            fontColor={fontColor || (isLight ? colors.greyLighter : colors.coreWhite)}
            textTransform="uppercase"
            numberOfLines={1}
            style={{ flexShrink: 1 }}
          />
        )}
      </StyledHeaderItemsContainer>
    </StyledScreenHeader>
  );
}

/** A route without a title shows its name; customers read "Back" instead. */
export function sanitizeTitle(title?: string): string | undefined {
  return title?.toLowerCase().startsWith('kad-module') ? 'Back' : title;
}

const StyledScreenHeader = styled.View<{ $color: string; $top: number }>`
  background-color: ${({ $color }) => $color};
  padding-top: ${({ $top }) => $top}px;
`;

const StyledHeaderItemsContainer = styled.View<{ $marginLeft: string }>`
  flex-direction: row;
  align-items: center;
  min-height: 30px;
  margin: 15px 16px 17px ${({ $marginLeft }) => $marginLeft};
`;

const StyledArrowBackButton = styled(TouchableOpacity)`
  width: 40px;
  height: 54px;
  margin: -12px 0;
  align-items: center;
  justify-content: center;
`;
