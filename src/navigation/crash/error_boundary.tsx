import { Component, type ReactNode } from 'react';
import { logException } from '@/core/crash';
import { accountCache, ChunkedStorage } from '@/core/storage';

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Shown in place of the children once one of them has thrown while drawing. */
  fallback: (retry: () => void) => ReactNode;
  /** What the children are drawn from: once it changes, they are tried again. */
  input?: unknown;
}

export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: Error) {
    logException(error);
    console.error(error);
    // The next start gives the update service more time to bring a repaired version.
    ChunkedStorage.setItem('caughtError', 'true').catch(() => undefined);
    // What could not be drawn may be kept on the device, and must not fail every start from now on.
    accountCache.clear().catch(() => undefined);
  }

  componentDidUpdate(before: ErrorBoundaryProps, { hasFailed }: { hasFailed: boolean }) {
    if (hasFailed && before.input !== this.props.input) this.retry();
  }

  private readonly retry = () => this.setState({ hasFailed: false });

  render() {
    return this.state.hasFailed ? this.props.fallback(this.retry) : this.props.children;
  }
}
