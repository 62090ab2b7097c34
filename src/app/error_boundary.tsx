import { Component, type ReactNode } from 'react';
import { logException } from '@/core/crash';
import { accountCache, ChunkedStorage } from '@/core/storage';

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Shown in place of the children once one of them has thrown while drawing. */
  fallback: ReactNode;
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

  render() {
    return this.state.hasFailed ? this.props.fallback : this.props.children;
  }
}
