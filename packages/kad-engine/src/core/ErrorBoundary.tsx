import { captureException } from 'kad-platform/crash-reporting';
import { Component, type ReactNode } from 'react';

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Without it nothing is rendered after an error. */
  fallback?: (retry: () => void) => ReactNode;
}

/** Keeps a fault in one part of the app from taking down the rest, and reports it. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    captureException(error);
  }

  private readonly retry = () => this.setState({ hasFailed: false });

  override render() {
    const { children, fallback } = this.props;
    return this.state.hasFailed ? fallback?.(this.retry) : children;
  }
}
