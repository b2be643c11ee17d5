import { Component, type ReactNode } from 'react';
import { FailureView } from './FailureView';
import { logger } from './logger';

interface Props {
  children: ReactNode;
  /** It holds a whole screen, which the person may want to leave. */
  isScreen?: boolean;
  /** Stands in its place after a failure, where that is better than telling of it. */
  fallback?: ReactNode;
  /** Told of a failure, and with false when the person tries again. */
  onFailureChange?: (failed: boolean) => void;
}

/** Catches what throws while drawing, and offers to try again. */
export class ErrorBoundary extends Component<Props, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch(error: unknown) {
    logger.error('A part of the screen could not be drawn', error);
    this.props.onFailureChange?.(true);
  }

  private readonly retry = () => {
    this.setState({ failed: false });
    this.props.onFailureChange?.(false);
  };

  override render() {
    if (this.state.failed && this.props.fallback !== undefined) return this.props.fallback;
    return this.state.failed ? (
      <FailureView onRetry={this.retry} isScreen={this.props.isScreen} />
    ) : (
      this.props.children
    );
  }
}
