import { captureException } from 'kad-platform/crash-reporting';
import { Component, createContext, type ReactNode } from 'react';

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Nothing is drawn without it. */
  fallback?: (retry: () => void) => ReactNode;
}

/** Another record for every attempt to draw what lies inside the boundary. */
export const AttemptContext = createContext<object>({});

/** Keeps a fault in one part of the app from taking down the rest, and reports it. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean; attempt: object }> {
  override state = { hasFailed: false, attempt: {} };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    captureException(error);
  }

  private readonly retry = () => this.setState({ hasFailed: false, attempt: {} });

  override render() {
    const { children, fallback } = this.props;
    if (this.state.hasFailed) return fallback?.(this.retry);
    return <AttemptContext value={this.state.attempt}>{children}</AttemptContext>;
  }
}
