/*
 * Lays out the credits landing page: the claim tiles on top and, under Tracking, links to the
 * customer's earlier requests. One feature flag decides whether returns take part, and it changes
 * the heading, its spoken label and the My Returns row together. ClaimTiles reads the same flag
 * for itself, so nothing is passed down to it.
 */
import { safeNavigate, useStoreState } from 'kad-engine';
import { CustomText, Fonts, ScreenWrapper, theme } from 'kad-ui-library';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CreditsIcon } from '../../../icons/creditPageIcons';
import { ReturnIcon } from '../../../icons/returnIcons';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';
import { ArrowButton } from '../../../ui/controls/ArrowButton';
import { HorizontalLineDivider } from '../../../ui/dividers';
import { ClaimTiles } from './tiles';

/**
 * Shared by both tracking rows so that their dividers and padding stay alike; it is spread first,
 * so a prop written after it on a row would win.
 */
const ROW = { isDividerShown: true, paddingX: 12, dividerMarginX: -1 };

export function Credits() {
  // Made a real boolean because it is also used as hasReturns && a row: false renders nothing,
  // whereas an empty string or 0 directly inside a View is an error in React Native.
  const hasReturns = !!useStoreState(selectUserFeatureFlag(FeatureFlagKey.ReturnCollections));
  return (
    <ScreenWrapper>
      <ScrollView contentContainerStyle={styles.page}>
        <CustomText
          value={hasReturns ? 'CREDITS & RETURNS' : 'CREDITS'}
          accessibilityRole="header"
          accessibilityLabel={hasReturns ? 'Credits and Returns' : 'Credits'}
          headingLevel={1}
          fontSize={30}
          letterSpacing={-1}
          style={styles.heading}
        />
        <HorizontalLineDivider />
        <ClaimTiles />
        <View style={styles.tracking}>
          <CustomText value="Tracking" accessibilityRole="header" fontSize={18} style={styles.heading} />
          <ArrowButton
            {...ROW}
            title="My Credit Requests"
            icon={() => <CreditsIcon />}
            handleOnPress={() => safeNavigate('kad-module-rushko-RequestClaimHistory')}
          />
          {hasReturns && (
            <ArrowButton
              {...ROW}
              title="My Returns"
              icon={() => <ReturnIcon />}
              handleOnPress={() => safeNavigate('kad-module-rushko-MyReturns')}
            />
          )}
        </View>
      </ScrollView>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  page: { gap: theme.padding, padding: theme.padding },
  heading: { fontFamily: Fonts.OpenSansExtraBold800, color: theme.colors.charcoalDark, textTransform: 'uppercase' },
  tracking: { marginTop: 8 },
});
