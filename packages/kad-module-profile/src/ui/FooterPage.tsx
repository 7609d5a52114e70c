/*
 * Provides the frame for a page that ends in buttons, and a button styled for that bar. The
 * children scroll, while the buttons go into the footer of the same scroll view, and the view
 * around both makes room for the keyboard. The buttons are passed as plain nodes, so the frame
 * does not depend on FooterButton.
 */
import { generateTestId } from 'kad-engine';
import {
  Button,
  type ButtonProps,
  Fonts,
  ScreenBodyTitle,
  ScreenWrapper,
  ScrollViewWithFooter,
  theme,
} from 'kad-ui-library';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * Must match the height of the navigator's header. The page starts below it, so the keyboard
 * offset is this plus the top inset: with an inset of 40 it is 102.
 */
const HEADER_HEIGHT = 62;

interface FooterPageProps {
  title: string;
  /** They stay in view, above the keyboard. */
  buttons: ReactNode;
  children: ReactNode;
}

/** A white page under the navigator's header, with its buttons in a fixed bar. */
export function FooterPage({ title, buttons, children }: FooterPageProps) {
  const { top } = useSafeAreaInsets();
  return (
    <ScreenWrapper>
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top + HEADER_HEIGHT} style={styles.page}>
        <ScrollViewWithFooter
          footer={buttons}
          footerStyle={styles.buttons}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          {/* With its own padding of 5, the title stands above the page's texts. */}
          <ScreenBodyTitle title={title} marginLeft={19} />
          {children}
        </ScrollViewWithFooter>
      </KeyboardAvoidingView>
    </ScreenWrapper>
  );
}

/**
 * The defaults stand before the spread, so a caller can override them. The testID is taken out
 * first; left in the rest, it would overwrite the generated one.
 */
export function FooterButton({ testID, ...button }: ButtonProps) {
  return (
    <Button
      width="100%"
      borderRadius={15}
      fontSize={16}
      fontFamily={Fonts.OpenSansExtraBold800}
      titleColor={theme.colors.white}
      testID={generateTestId(testID)}
      {...button}
    />
  );
}

/**
 * Growing lets short content fill the height of the scroll area, while longer content still
 * scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, paddingTop: 8, paddingBottom: 16 },
  buttons: { gap: 8, paddingTop: 12, paddingBottom: 16, paddingHorizontal: 24 },
});
