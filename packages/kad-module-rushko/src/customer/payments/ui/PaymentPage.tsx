import { CustomText, type CustomTextProps, dismissingByDrag, Fonts, ScrollViewWithFooter, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CurvedPageContentContainer } from '../../../ui/CurvedPageContentContainer';
import { EmptyScreenPlaceholder } from '../../../ui/EmptyScreenPlaceholder';
import { HeaderWithHeading } from '../../../ui/HeaderWithHeading';
import { ScreenContainer } from '../../../ui/ScreenContainer';
import { StyledKeyboardContainer } from '../../../ui/StyledScreenContainer';

const { colors } = theme;

/** The dark header over a white page. */
export function PaymentPage({ heading, children }: { heading: string; children?: ReactNode }) {
  return (
    <StyledKeyboardContainer behavior="height">
      <ScreenContainer
        backgroundColour={colors.charcoalbase}
        topColour={colors.charcoalbase}
        bottomInsetColour={colors.white}
        renderHeaderComponent={() => <HeaderWithHeading heading={heading} />}
      >
        <CurvedPageContentContainer isNotScrollView backgroundColour={colors.white}>
          {children}
        </CurvedPageContentContainer>
      </ScreenContainer>
    </StyledKeyboardContainer>
  );
}

export function PageTitle(text: CustomTextProps) {
  return (
    <View style={styles.titleRow}>
      <CustomText accessibilityRole="header" style={styles.title} {...text} />
    </View>
  );
}

/** Rows that scroll over buttons that stay. */
export function PageBody({ buttons, children }: { buttons?: ReactNode; children?: ReactNode }) {
  return (
    <ScrollViewWithFooter
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={dismissingByDrag}
      contentContainerStyle={styles.body}
      footer={buttons}
      footerStyle={!!buttons && styles.buttons}
    >
      {children}
    </ScrollViewWithFooter>
  );
}

export function PaymentMethodsErrorScreen({ heading, title = 'PAYMENT METHODS' }: { heading: string; title?: string }) {
  return (
    <PaymentPage heading={heading}>
      <EmptyScreenPlaceholder
        headingText={title}
        bodyText="Your payment methods could not be loaded. Please try again later"
      />
    </PaymentPage>
  );
}

const styles = StyleSheet.create({
  titleRow: {
    marginHorizontal: 16,
    paddingTop: 24,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderColor: colors.skyBase,
  },
  title: {
    fontFamily: Fonts.OpenSansExtraBold800,
    fontSize: 28,
    lineHeight: 34,
    color: colors.charcoalDark,
    textTransform: 'uppercase',
  },
  body: { flexGrow: 1, gap: 12, padding: 16 },
  buttons: { gap: 8, padding: 16 },
});
