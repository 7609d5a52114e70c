import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { TouchRoom } from '../accessibility/TouchRoom';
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
  return (
    <View style={{ backgroundColor: variant === 'dark' ? colors.charcoalbase : colors.coreWhite, paddingTop: top }}>
      <View style={[styles.row, { marginLeft }]}>
        {(countRoutes(navigation) ?? 2) > 1 && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={back?.title ? `Back to ${back.title}` : 'Back'}
            onPress={() => navigation.goBack()}
            style={styles.backButton}
          >
            <TouchRoom />
            <BackButtonArrow color={isLight ? colors.charcoalBaseBlack : colors.coreWhite} />
          </TouchableOpacity>
        )}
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
            fontColor={fontColor || (isLight ? colors.greyLighter : colors.coreWhite)}
            textTransform="uppercase"
            numberOfLines={isLight ? 2 : 1}
            style={styles.title}
          />
        )}
      </View>
    </View>
  );
}

/** A route without a title shows its name; customers read "Back" instead. */
export function sanitizeTitle(title?: string): string | undefined {
  return title?.toLowerCase().startsWith('kad-module') ? 'Back' : title;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 30, marginTop: 15, marginBottom: 17, marginRight: 16 },
  // A large title reaches into the space around the row, so that the arrow stands at one height on every page.
  title: { flexShrink: 1, marginVertical: -4 },
  backButton: { width: 40, height: 54, marginVertical: -12, alignItems: 'center', justifyContent: 'center' },
});
