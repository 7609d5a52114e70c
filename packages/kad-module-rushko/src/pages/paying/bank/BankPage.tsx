/*
 * Wraps the web view that both payment flows use for the bank, with a fixed label, test id and
 * loading state.
 */
import { FocusAwareStatusBar, generateTestId, WebView, type WebViewProps } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

/** The bank's page fills the screen; the phone's own "back" leaves it. */
export function BankPage(page: Omit<WebViewProps, 'accessibilityLabel'>) {
  // The caller's props are spread first, so the fixed ones after them win.
  return (
    <SafeAreaView style={styles.screen}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <WebView
        {...page}
        startInLoadingState
        accessibilityLabel="Your bank's page"
        testID={generateTestId('3d-secure-web-view')}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
});
