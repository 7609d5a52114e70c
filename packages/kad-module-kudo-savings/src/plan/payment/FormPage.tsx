/*
 * Gives the payment form its frame: a heading, a scrolling body and a footer with the buttons.
 * `FormPage` goes around the whole screen and makes room for the keyboard, and `FormBody` goes
 * inside it.
 */
import { generateTestId } from 'kad-engine';
import { ScreenWrapper, ScrollViewWithFooter } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageHeading } from '../../ui/PageHeading';

/** The navigation header, below the status bar. */
const HEADER_HEIGHT = 62;

/** A page that ends above the keyboard. */
export function FormPage({ heading, children }: { heading: string; children: ReactNode }) {
  // The offset is the distance from the top of the screen to this view. With an inset of 47 it is
  // 47 + 62 = 109; too small a value would leave the page's end behind the keyboard.
  const { top } = useSafeAreaInsets();
  return (
    <ScreenWrapper>
      <KeyboardAvoidingView behavior="height" keyboardVerticalOffset={top + HEADER_HEIGHT} style={styles.page}>
        <PageHeading value={heading} />
        {children}
      </KeyboardAvoidingView>
    </ScreenWrapper>
  );
}

/** Scrolls over the buttons. */
export function FormBody({ footer, children }: { footer: ReactNode; children: ReactNode }) {
  // With `handled`, a tap on a button or check box works while the keyboard is open, instead of
  // being spent on closing it.
  return (
    <ScrollViewWithFooter
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      footer={
        <View style={styles.footer} testID={generateTestId('payment-button-container')}>
          <View testID={generateTestId('payment-button-content')}>{footer}</View>
        </View>
      }
    >
      {children}
    </ScrollViewWithFooter>
  );
}

/**
 * `flex: 1` makes the page fill the screen, so there is height to give up to the keyboard.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: 16 },
  footer: { paddingTop: 12, paddingHorizontal: 16, paddingBottom: 8 },
});
