/*
 * Frames a pharmacy page: status bar, header bar with the logo, a curved or plain sub-header, the
 * body, and an optional footer. The body sits in a scroll view unless the page scrolls itself, and
 * gives way to the keyboard. Props select the variant; the container holds no state of its own.
 */
import { useNavigation } from '@react-navigation/native';
import { type AppNavigation, FocusAwareStatusBar } from 'kad-engine';
import { CuravoLogo, ScreenCurvedSubHeader, ScreenHeaderBar, ScreenSubHeaderContainer, theme } from 'kad-ui-library';
import type { ReactNode, Ref } from 'react';
import { KeyboardAvoidingView, Platform, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

const { white, curavoDarkTeal } = theme.colors;

/** For the arrow and the longest title on one line: on a small phone the wordmark gives way. */
const BREADCRUMB_ROOM = 256;

interface PharmacyScreenContainerProps {
  /** Where the back arrow leads. */
  screenHeaderTitle?: string;
  /** The centre is free only without a `screenHeaderTitle`. */
  logoPosition?: 'right' | 'center';
  /**
   * An upper limit, not a fixed size: a narrow window shrinks the logo.
   */
  logoWidth?: number;
  /** "subHeader" shows `subHeaderChildren` on a plain band. */
  headerVariant?: 'curvedHeader' | 'subHeader';
  /**
   * Used with the curved header alone, as is `curvedHeaderRightSlot`; the plain band ignores both.
   */
  curvedHeaderTitle?: string;
  curvedHeaderRightSlot?: ReactNode;
  subHeaderChildren?: ReactNode;
  /** For a body that scrolls itself. */
  disableContentScrollView?: boolean;
  /**
   * Stays unattached when `disableContentScrollView` is set, because no scroll view is rendered
   * then.
   */
  scrollViewRef?: Ref<ScrollView>;
  /**
   * Stands below the keyboard-avoiding area and outside the scroll view, so it does not scroll
   * away with the body.
   */
  footerComponent?: ReactNode;
  containerBackgroundColor?: string;
  /**
   * Colours the scrolled content, which grows to fill the view; a body that scrolls itself shows
   * the keyboard view's colour instead.
   */
  scrollViewBackgroundColor?: string;
  keyboardViewBackgroundColor?: string;
  children?: ReactNode;
}

export function PharmacyScreenContainer({
  screenHeaderTitle,
  logoPosition = 'right',
  logoWidth = 108,
  headerVariant = 'curvedHeader',
  curvedHeaderTitle = 'Curavo',
  curvedHeaderRightSlot,
  subHeaderChildren,
  disableContentScrollView = false,
  scrollViewRef,
  footerComponent,
  containerBackgroundColor = white,
  scrollViewBackgroundColor = white,
  keyboardViewBackgroundColor = white,
  children,
}: PharmacyScreenContainerProps) {
  const navigation = useNavigation<AppNavigation>();
  const { width } = useWindowDimensions();
  // A window 360 wide leaves 360 - 256 = 104 for the logo, less than the default 108; from 364
  // upwards the default fits. The same room is kept when the logo is centred.
  const logo = <CuravoLogo width={Math.min(logoWidth, width - BREADCRUMB_ROOM)} />;
  // A right slot sets the padding above and below the title to 10; without one, undefined leaves
  // the choice to the sub-header.
  const titlePadding = curvedHeaderRightSlot ? 10 : undefined;

  return (
    <View style={[styles.fill, { backgroundColor: containerBackgroundColor }]}>
      <FocusAwareStatusBar barStyle="light-content" />
      <ScreenHeaderBar
        navigation={navigation}
        title={screenHeaderTitle}
        isBreadcrumb={Boolean(screenHeaderTitle)}
        variant="curavo"
        useSafeAreaInset
        centerComponent={logoPosition === 'center' && logo}
        rightComponent={logoPosition === 'right' && logo}
      />
      {headerVariant === 'curvedHeader' ? (
        <ScreenCurvedSubHeader
          variant="curavo"
          title={curvedHeaderTitle}
          fontColor={curavoDarkTeal}
          rightSlot={curvedHeaderRightSlot}
          primaryContentTopPadding={titlePadding}
          primaryContentBottomPadding={titlePadding}
        />
      ) : (
        <ScreenSubHeaderContainer variant="curavo">{subHeaderChildren}</ScreenSubHeaderContainer>
      )}
      <KeyboardAvoidingView behavior="height" style={[styles.fill, { backgroundColor: keyboardViewBackgroundColor }]}>
        {disableContentScrollView ? (
          children
        ) : (
          <ScrollView
            ref={scrollViewRef}
            testID="curavo-screen-container-scroll-view"
            keyboardShouldPersistTaps="handled"
            // A keyboard must be able to scroll a page that has no control.
            tabIndex={Platform.OS === 'web' ? 0 : undefined}
            contentContainerStyle={[styles.content, { backgroundColor: scrollViewBackgroundColor }]}
          >
            {children}
          </ScrollView>
        )}
      </KeyboardAvoidingView>
      {footerComponent}
    </View>
  );
}

/**
 * `flexGrow` lets short content fill the height, so a page can push something to its bottom, while
 * long content still scrolls.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1 },
});
