import { StyleSheet, View } from 'react-native';
import { Fonts } from '../fonts';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { HeaderBar } from './HeaderBar';
import { useInsets } from './insets';
import { countRoutes, type HeaderNavigation } from './navigation';

const { colors } = theme;

export interface ScreenHeaderProps {
  navigation: HeaderNavigation;
  back?: { title?: string } | null;
  options?: { title?: string };
  variant?: 'dark' | 'light';
  fontSize?: number;
  fontColor?: string;
  marginLeft?: number;
}

/** The navigator's header. Its text is where the customer came from, else the screen's own title. */
export function ScreenHeader({
  navigation,
  back,
  options,
  variant = 'dark',
  fontSize = 14,
  fontColor,
  marginLeft = 32,
}: ScreenHeaderProps) {
  const { top } = useInsets();
  const isLight = variant === 'light';
  const text = sanitizeTitle(back?.title) ?? options?.title;
  const hasArrow = (countRoutes(navigation) ?? 2) > 1;
  return (
    <View style={{ backgroundColor: variant === 'dark' ? colors.charcoalbase : colors.white, paddingTop: top }}>
      <HeaderBar
        onBack={hasArrow ? () => navigation.goBack() : undefined}
        backLabel={back?.title ? `Back to ${back.title}` : 'Back'}
        arrowColor={isLight ? colors.charcoalDark : colors.white}
        // The arrow brings its own margin.
        style={{ paddingLeft: hasArrow ? marginLeft - theme.margin : marginLeft }}
      >
        {text !== undefined && (
          <CustomText
            value={text}
            // The previous page's title is in the arrow's label already, and is not this page's heading.
            accessible={back?.title === undefined}
            aria-hidden={back?.title !== undefined}
            accessibilityRole="header"
            headingLevel={1}
            fontSize={fontSize}
            fontFamily={Fonts.OpenSansExtraBold800}
            fontColor={fontColor || (isLight ? colors.greyLighter : colors.white)}
            textTransform="uppercase"
            numberOfLines={isLight ? 2 : 1}
            style={styles.title}
          />
        )}
      </HeaderBar>
    </View>
  );
}

/** A route without a title shows its name; customers read "Back" instead. */
export function sanitizeTitle(title?: string): string | undefined {
  return title?.toLowerCase().startsWith('kad-module') ? 'Back' : title;
}

const styles = StyleSheet.create({ title: { flexShrink: 1, marginRight: theme.margin } });
