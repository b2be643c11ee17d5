import { Component, type ReactNode } from 'react';
import { FailureView } from './FailureView';
import { logger } from './logger';

interface Props {
  children: ReactNode;
  /** Wraps a whole screen, so the error message comes with a back button. */
  isScreen?: boolean;
  /** Rendered after an error in place of the error message. */
  fallback?: ReactNode | ((retry: () => void) => ReactNode);
}

/** Catches errors that are thrown while rendering, and offers to try again. */
export class ErrorBoundary extends Component<Props, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch(error: unknown) {
    logger.error('A part of the screen could not be drawn', error);
  }

  private readonly retry = () => this.setState({ failed: false });

  override render() {
    const { children, fallback, isScreen } = this.props;
    if (!this.state.failed) return children;
    if (typeof fallback === 'function') return fallback(this.retry);
    return fallback === undefined ? <FailureView onRetry={this.retry} isScreen={isScreen} /> : fallback;
  }
}
