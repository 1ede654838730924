import { Component, type PropsWithChildren, type ReactNode } from 'react';
import { recordCustomError } from '@/services/recordCustomError';

interface ErrorBoundaryProps {
  /** What stands in place of the content that couldn't be drawn. */
  failure: (retry: () => void) => ReactNode;
  onError?: (error: unknown) => void;
}

/** An error while drawing takes away all content up to the next boundary above it. */
export class ErrorBoundary extends Component<PropsWithChildren<ErrorBoundaryProps>, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    (this.props.onError ?? recordCustomError)(error);
  }

  private readonly retry = () => this.setState({ hasFailed: false });

  override render() {
    return this.state.hasFailed ? this.props.failure(this.retry) : this.props.children;
  }
}
