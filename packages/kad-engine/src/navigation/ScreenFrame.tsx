import { theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorBoundary } from '../core/ErrorBoundary';
import { CouldNotLoad } from '../ui/CouldNotLoad';
import { useFocusReturn } from './useFocusReturn';

/** The error boundary of every screen: a render error or a failed code load offers a retry, and the app goes on. */
export function ScreenFrame({ children }: { children: ReactNode }) {
  useFocusReturn();
  return <ErrorBoundary fallback={(retry) => <FailedScreen onRetry={retry} />}>{children}</ErrorBoundary>;
}

const FailedScreen = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.page}>
    <CouldNotLoad onRetry={onRetry} />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.colors.white } });
