import { theme } from 'kad-ui-library';
import { type ReactNode, Suspense } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ErrorBoundary } from '../core/ErrorBoundary';
import { CouldNotLoad } from '../managers/CouldNotLoad';

/** Around every screen: its code loads when it is first opened, and a fault in it leaves the rest of the app alone. */
export function ScreenFrame({ children }: { children: ReactNode }) {
  return (
    <ErrorBoundary fallback={(retry) => <CouldNotLoad onRetry={retry} />}>
      <Suspense fallback={<Opening />}>{children}</Suspense>
    </ErrorBoundary>
  );
}

function Opening() {
  return (
    <View style={styles.opening}>
      <ActivityIndicator color={theme.colors.brindlTeal} />
    </View>
  );
}

const styles = StyleSheet.create({
  opening: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
