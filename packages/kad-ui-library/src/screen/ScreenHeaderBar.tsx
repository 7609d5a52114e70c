/*
 * Draws a header row with a back arrow, a title or centred component, and something at the right.
 * The arrow depends on how many routes the navigation reports, the colours on the variant unless
 * overridden. As a breadcrumb the title names the page that the arrow leads to, so a screen reader
 * gets it from the arrow's label instead of as a heading.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Fonts } from '../fonts';
import { BackButtonArrow } from '../icons/arrows';
import { CustomText } from '../text/CustomText';
import { getBackgroundColor, getForegroundColor, type HeaderVariant } from './headerColors';
import { useInsets } from './insets';
import { countRoutes, type HeaderNavigation } from './navigation';

export interface ScreenHeaderBarProps {
  /**
   * Without it, or when its routes can't be counted, there is no arrow; `ScreenHeader` shows one
   * in the latter case.
   */
  navigation?: HeaderNavigation;
  title?: string;
  isBreadcrumb?: boolean;
  fontSize?: number;
  variant?: HeaderVariant;
  /**
   * Set it when nothing above the bar has already made room for the notch.
   */
  useSafeAreaInset?: boolean;
  /**
   * Shown only while there is no title.
   */
  centerComponent?: ReactNode;
  rightComponent?: ReactNode;
  /**
   * Drops the 16 below the row; the 16 above it stays.
   */
  noBottomMargin?: boolean;
  backTestID?: string;
  colorOverrides?: { headerBackground?: string; backButtonColor?: string; headerTitleColor?: string };
}

/** The header bar that a screen draws itself. */
export function ScreenHeaderBar({
  navigation,
  title,
  isBreadcrumb = false,
  fontSize = 16,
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
  // The centred component lies across the whole row, so its wrapper uses `box-none`: presses
  // beside the component pass through, while the component still receives its own.
  return (
    <View
      style={{
        backgroundColor: colorOverrides.headerBackground || getBackgroundColor(variant),
        paddingTop: useSafeAreaInset ? top : 0,
      }}
    >
      <View style={[styles.row, { marginBottom: noBottomMargin ? 0 : 16 }]}>
        {!title && centerComponent ? (
          <View pointerEvents="box-none" style={styles.center}>
            {centerComponent}
          </View>
        ) : null}
        {(countRoutes(navigation) ?? 0) > 1 && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={isBreadcrumb && title ? `Back to ${title}` : 'Back'}
            testID={backTestID}
            onPress={() => navigation?.goBack()}
            style={styles.backButton}
          >
            <BackButtonArrow color={colorOverrides.backButtonColor || foreground} />
          </TouchableOpacity>
        )}
        {title ? (
          <CustomText
            value={title}
            accessible={!isBreadcrumb}
            aria-hidden={isBreadcrumb}
            accessibilityRole="header"
            headingLevel={1}
            fontSize={fontSize}
            fontFamily={Fonts.OpenSansExtraBold800}
            fontColor={colorOverrides.headerTitleColor || foreground}
            textTransform="uppercase"
            style={styles.title}
          />
        ) : null}
        {rightComponent ? <View style={styles.right}>{rightComponent}</View> : null}
      </View>
    </View>
  );
}

/**
 * The arrow's negative margins keep its 48 high press area from stretching the row: 48 - 2 × 16
 * counts as 16, below the minimum of 28. On the left, -16 cancels the row's margin, so the area
 * starts at the screen edge. The title's -5 likewise lets a text up to 38 high fit in those 28.
 */
const styles = StyleSheet.create({
  // The arrow stands as high as in `HeaderBar`, beside a large title too.
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 28, marginTop: 16, marginHorizontal: 16 },
  title: { flexShrink: 1, marginVertical: -5 },
  backButton: {
    width: 48,
    height: 48,
    marginVertical: -16,
    marginLeft: -16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  center: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  right: { marginLeft: 'auto' },
});
