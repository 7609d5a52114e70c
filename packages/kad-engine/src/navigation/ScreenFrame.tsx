import type { ReactNode } from 'react';
import { ErrorBoundary } from '../core/ErrorBoundary';
import { CouldNotLoad } from '../ui/CouldNotLoad';
import { useFocusReturn } from './useFocusReturn';

/** The error boundary of every screen: a render error or a failed code load offers a retry, and the app goes on. */
export function ScreenFrame({ children }: { children: ReactNode }) {
  useFocusReturn();
  return <ErrorBoundary fallback={(retry) => <CouldNotLoad onRetry={retry} />}>{children}</ErrorBoundary>;
}
