import type { ReactNode } from 'react';
import { ErrorBoundary } from '../core/ErrorBoundary';
import { CouldNotLoad } from '../ui/CouldNotLoad';

/** Around every screen: a fault in it, or code that does not come, leaves the rest of the app alone. */
export const ScreenFrame = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary fallback={(retry) => <CouldNotLoad onRetry={retry} />}>{children}</ErrorBoundary>
);
