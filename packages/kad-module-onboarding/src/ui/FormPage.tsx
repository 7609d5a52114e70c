import { dismissingByDrag, ScrollViewWithFooter, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface FormPageProps {
  children: ReactNode;
  /** Stays above the keyboard. */
  buttons: ReactNode;
  hasHeader?: boolean;
}

/** A scrolling form with its buttons in a fixed footer. */
export function FormPage({ children, buttons, hasHeader = false }: FormPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={hasHeader ? top + HEADER_HEIGHT : 0}
      style={styles.page}
    >
      <ScrollViewWithFooter
        footer={buttons}
        footerStyle={[styles.buttons, { paddingBottom: Math.max(16, bottom) }]}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={dismissingByDrag}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingTop: hasHeader ? 8 : top + 48 }]}
      >
        {children}
      </ScrollViewWithFooter>
    </KeyboardAvoidingView>
  );
}

const HEADER_HEIGHT = 62;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colors.white },
  content: { flexGrow: 1, paddingHorizontal: 32, paddingBottom: 16 },
  buttons: { gap: 8, paddingTop: 12, paddingHorizontal: 32 },
});
