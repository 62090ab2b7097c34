import { Component, type ReactNode } from 'react';
import { CAUGHT_ERROR, logException } from '@/core/crash';
import { accountCache, ChunkedStorage } from '@/core/storage';

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Shown in place of the children once one of them has thrown while drawing. */
  fallback: (retry: () => void) => ReactNode;
  /** What the children are drawn from: once it changes, they are tried again. */
  input?: unknown;
  /** Unless given, the failure counts as a crash of the app. */
  onError?: (error: Error) => void;
}

function reportCrash(error: Error): void {
  logException(error);
  console.error(error);
  // The next start gives the update service more time to bring a repaired version.
  ChunkedStorage.setItem(CAUGHT_ERROR, 'true').catch(() => undefined);
  // What could not be drawn may be kept on the device, and must not fail every start from now on.
  accountCache.clear().catch(() => undefined);
}

export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: Error) {
    (this.props.onError ?? reportCrash)(error);
  }

  componentDidUpdate(before: ErrorBoundaryProps, { hasFailed }: { hasFailed: boolean }) {
    if (hasFailed && before.input !== this.props.input) this.retry();
  }

  private readonly retry = () => this.setState({ hasFailed: false });

  render() {
    return this.state.hasFailed ? this.props.fallback(this.retry) : this.props.children;
  }
}

interface ReportingProps {
  name: string;
  tags?: Record<string, string>;
  fallback?: ReactNode;
  children: ReactNode;
}

/** Around a part that its screen can do without: the failure is reported under the part's name. */
export function ErrorBoundaryWithReporting({ name, tags, fallback, children }: ReportingProps) {
  return (
    <ErrorBoundary
      fallback={() => fallback}
      onError={(error) => logException(error, { ...tags, boundary: name })}
    >
      {children}
    </ErrorBoundary>
  );
}
