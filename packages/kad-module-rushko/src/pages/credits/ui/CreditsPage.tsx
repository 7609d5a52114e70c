import { ScreenBodyTitle, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CurvedPageContentContainer } from '../../../ui/CurvedPageContentContainer';
import { StyledDivider } from '../../../ui/dividers';
import { HeaderWithHeading } from '../../../ui/HeaderWithHeading';
import { ScreenContainer } from '../../../ui/ScreenContainer';

const { colors } = theme;

interface CreditsPageProps {
  /** Beside the back arrow: the page that it leads to. */
  heading: string;
  title?: string;
  /** What a screen reader says for the title. */
  titleLabel?: string;
  titleSize?: number;
  titleIcon?: ReactNode;
  children: ReactNode;
}

/** A white page with its title, under the dark header. */
export function CreditsPage({ heading, title, titleLabel, titleSize = 26, titleIcon, children }: CreditsPageProps) {
  return (
    <ScreenContainer
      backgroundColour={colors.charcoalbase}
      topColour={colors.charcoalbase}
      bottomInsetColour={colors.white}
      renderHeaderComponent={() => <HeaderWithHeading heading={heading} />}
    >
      <CurvedPageContentContainer isNotScrollView backgroundColour={colors.white}>
        {!!title && (
          <>
            <ScreenBodyTitle
              title={title}
              accessibilityLabel={titleLabel}
              icon={titleIcon}
              fontSize={titleSize}
              letterSpacing={-1}
              marginLeft={11}
              divider={false}
            />
            {/* The title's own line would begin further in than title and content. */}
            <StyledDivider />
          </>
        )}
        <View style={styles.body}>{children}</View>
      </CurvedPageContentContainer>
    </ScreenContainer>
  );
}

export const PageSpinner = () => (
  <ActivityIndicator aria-label="Loading" size="large" color={colors.brindleTeal} style={styles.spinner} />
);

const styles = StyleSheet.create({
  body: { flex: 1 },
  spinner: { margin: 48 },
});
