import { ScrollViewWithFooter, theme } from 'kad-ui-library';
import type { ReactNode, RefObject } from 'react';
import { type ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { HeaderWithHeading, HeaderWithHeadingTheme } from '../../../ui/HeaderWithHeading';
import { ScreenContainer } from '../../../ui/ScreenContainer';

const { colors } = theme;

/** In a narrower window the heading would break into two lines. */
const LARGE_HEADING_FROM = 360;

interface LightPageProps {
  heading: string;
  subHeading?: string;
  onBack?: () => void;
  /** The buttons, which stay in place. */
  footer?: ReactNode;
  /** For a page of white cards. */
  isGrey?: boolean;
  scrollViewRef?: RefObject<ScrollView | null>;
  children: ReactNode;
}

/** A scrolling page under a large heading, with its buttons at the foot. */
export function LightPage({ heading, subHeading, onBack, footer, isGrey, scrollViewRef, children }: LightPageProps) {
  const { width } = useWindowDimensions();
  return (
    <ScreenContainer
      backgroundColour={colors.white}
      topColour={colors.white}
      renderHeaderComponent={() => (
        <HeaderWithHeading
          heading={heading}
          subHeading={subHeading}
          headerTheme={HeaderWithHeadingTheme.Light}
          fontSize={width < LARGE_HEADING_FROM ? 24 : 28}
          customGoBack={onBack}
        />
      )}
    >
      <ScrollViewWithFooter
        scrollViewRef={scrollViewRef}
        footer={footer}
        footerStyle={!!footer && styles.footer}
        style={isGrey && styles.grey}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollViewWithFooter>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  grey: { backgroundColor: colors.skyLight },
  content: { flexGrow: 1 },
  footer: { gap: 4, paddingHorizontal: 16, paddingVertical: 12, borderTopWidth: 1, borderColor: colors.skyBase },
});
