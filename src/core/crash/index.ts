import * as crashReports from '@/platform/crash_reports';

/** The entry that tells the next start that something could not be drawn. */
export const CAUGHT_ERROR = 'caughtError';

/** The crash reporter may be missing or fail; whoever reports to it goes on regardless. */
function quietly(report: () => void): void {
  try {
    report();
  } catch {
    // There is nobody left to tell.
  }
}

export function addBreadcrumb({
  level = 'info',
  ...breadcrumb
}: {
  category: string;
  message: string;
  level?: string;
}): void {
  quietly(() => crashReports.addBreadcrumb({ ...breadcrumb, level }));
}

export function logException(error: unknown, context?: Record<string, unknown>): void {
  quietly(() => crashReports.captureException(error, { ...context }));
}

export function logWarning(message: string, context: Record<string, unknown>): void {
  quietly(() => crashReports.captureEvent({ level: 'warning', message }, context));
}

/** One listener's fault must keep neither the others nor whoever tells them from going on. */
export function callListener<Message>(listener: (message: Message) => void, message: Message) {
  try {
    listener(message);
  } catch (error) {
    logException(error);
  }
}

export function logExceptionMessage(message: string): void {
  logException(new Error(message));
}

/** Called just before each report is sent: the place for breadcrumbs that describe the app. */
export function addAppExtrasCrumbs(): void {}
