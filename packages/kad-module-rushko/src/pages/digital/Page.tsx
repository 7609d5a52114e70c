import { theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Footer } from '../../ui/Footer';
import { HeaderWithHeading, HeaderWithHeadingTheme } from '../../ui/HeaderWithHeading';
import { ScreenContainer } from '../../ui/ScreenContainer';
import { StyledKeyboardContainer } from '../../ui/StyledScreenContainer';

const { colors } = theme;

interface PageProps {
  heading: string;
  /** Stay in place under the content. */
  buttons?: ReactNode;
  children: ReactNode;
}

/** The white page with a large heading on which a purchase is made and shown. */
export function Page({ heading, buttons, children }: PageProps) {
  return (
    <StyledKeyboardContainer behavior="height">
      <ScreenContainer
        backgroundColour={colors.white}
        renderHeaderComponent={() => (
          <HeaderWithHeading heading={heading} headerTheme={HeaderWithHeadingTheme.Light} fontSize={28} />
        )}
      >
        <View style={styles.content}>{children}</View>
        {!!buttons && <Footer>{buttons}</Footer>}
      </ScreenContainer>
    </StyledKeyboardContainer>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
});
