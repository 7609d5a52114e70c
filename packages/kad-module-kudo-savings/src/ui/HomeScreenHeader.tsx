/*
 * Draws the home header with a title and colours that follow the customer's plan, or the library's
 * plain header while the customer flag is off. The hooks first settle flag, plan, inset and width;
 * `getKsThemeColors` then gives the look, and the override props replace single parts of it.
 */
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { generateTestId } from 'kad-engine';
import { LinearGradient, type LinearGradientProps } from 'kad-platform/linear-gradient';
import { CustomText, Fonts, ScreenHeader, TouchRoom } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getKsThemeColors } from '../colors';
import { FeatureFlags } from '../constants';
import { KS_HOME_COPY } from '../home/copy';
import { BackButtonArrow } from '../icons/arrows';
import { useIsKsPlusSubscriber } from '../plan/useSubscriptionStatus';
import { useCustomerFlag } from '../profile';
import { useIsNarrow } from './useIsNarrow';

export interface HomeScreenHeaderProps extends NativeStackHeaderProps {
  /**
   * When left out, the back button appears if the navigator holds more than one route: one route
   * hides it, two show it. An explicit `false` hides it in either case, because `??` falls through
   * only on null or undefined.
   */
  showBackButton?: boolean;
  /**
   * Wins over the subscriber's title and `options.title`; an empty string counts as given.
   */
  titleOverride?: string;
  /**
   * Replaces the background alone, so the title and divider colours still follow the plan unless
   * the title has its own override.
   */
  headerGradientOverride?: LinearGradientProps['colors'];
  headerTitleColorOverride?: string;
  /**
   * Sets the title to size 16 whatever the screen width, tightens the row and enlarges the back
   * button from 24 by 28 to 48 by 48.
   */
  compact?: boolean;
  showDivider?: boolean;
}

/** Orange for a member and black for a subscriber; the older home has the plain header. */
export function HomeScreenHeader({
  navigation,
  options,
  showBackButton,
  titleOverride,
  headerGradientOverride,
  headerTitleColorOverride,
  compact = false,
  showDivider = true,
}: HomeScreenHeaderProps) {
  const hasDashboard = useCustomerFlag(FeatureFlags.EnableZephor);
  const isKsPlusSubscriber = useIsKsPlusSubscriber();
  const { top } = useSafeAreaInsets();
  const fontSize = useIsNarrow() ? 19 : 24;
  // Must stay below the hooks: React needs the same hooks in the same order on each render, and
  // the flag can change between two of them. The overrides, `compact` and `showDivider` have no
  // effect on this plain header.
  if (!hasDashboard) return <ScreenHeader navigation={navigation} options={options} back={null} marginLeft={16} />;

  const look = getKsThemeColors(isKsPlusSubscriber);
  // A subscriber's title takes precedence over `options.title`; for others that option comes first
  // and the general copy second.
  const title = isKsPlusSubscriber ? KS_HOME_COPY.headerTitleKsPlus : (options.title ?? KS_HOME_COPY.headerTitle);
  return (
    <LinearGradient
      colors={headerGradientOverride ?? look.headerGradient}
      style={{ paddingTop: top }}
      testID={generateTestId('ks-home-header')}
    >
      <View style={compact ? styles.compactRow : styles.row}>
        {(showBackButton ?? navigation.getState().routes.length > 1) && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="Back"
            onPress={() => navigation.goBack()}
            style={[styles.back, compact && styles.compactBack]}
            testID={generateTestId('ks-home-header-back')}
          >
            <TouchRoom />
            <BackButtonArrow width={17} height={16} />
          </TouchableOpacity>
        )}
        <CustomText
          value={titleOverride ?? title}
          accessibilityRole="header"
          headingLevel={1}
          fontFamily={Fonts.OpenSansExtraBold800}
          fontColor={headerTitleColorOverride ?? look.headerTitle}
          fontSize={compact ? 16 : fontSize}
          lineHeight={compact ? 16 : 28}
          style={styles.title}
        />
      </View>
      {showDivider && <View style={[styles.divider, { backgroundColor: look.headerDivider }]} />}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16, paddingBottom: 20 },
  compactRow: { flexDirection: 'row', alignItems: 'center', paddingTop: 8, paddingBottom: 4 },
  back: { width: 24, height: 28, alignItems: 'center', justifyContent: 'center' },
  compactBack: { width: 48, height: 48 },
  title: { flexShrink: 1 },
  divider: { height: 1, marginHorizontal: 16 },
});
