import { theme } from 'kad-ui-library';
import { type ReactNode, Suspense, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ErrorBoundary } from '../core/ErrorBoundary';
import { CouldNotLoad } from '../ui/CouldNotLoad';

/** Around every screen: its code loads when it is first opened, and a fault in it leaves the rest of the app alone. */
export function ScreenFrame({ children }: { children: ReactNode }) {
  return (
    <ErrorBoundary fallback={(retry) => <CouldNotLoad onRetry={retry} />}>
      <Suspense fallback={<Opening />}>{children}</Suspense>
    </ErrorBoundary>
  );
}

/** Most screens are there at once: a spinner that only flashes up would make them seem slower. */
function Opening() {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const waiting = setTimeout(() => setIsSlow(true), 400);
    return () => clearTimeout(waiting);
  }, []);
  return <View style={styles.opening}>{isSlow && <ActivityIndicator color={theme.colors.brindlTeal} />}</View>;
}

const styles = StyleSheet.create({
  opening: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
