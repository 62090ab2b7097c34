import { noteCrash } from './last_launch';
import { isTaken } from './taken_errors';

export { takeUncaughtErrors } from './taken_errors';

type ErrorHandler = (error: unknown, isFatal?: boolean) => void;

declare const ErrorUtils: {
  getGlobalHandler(): ErrorHandler;
  setGlobalHandler(handler: ErrorHandler): void;
};

/** The engine's own switches; other engines than the usual one have none. */
declare const HermesInternal:
  | {
      enablePromiseRejectionTracker?(options: {
        allRejections: boolean;
        onUnhandled: (id: number, error: unknown) => void;
      }): void;
    }
  | undefined;

/** Calls the handler with every error that nobody caught, before the platform deals with it. */
export function onUncaughtError(handler: (error: unknown) => void): void {
  const platformHandler = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    if (isTaken(error, isFatal)) return;
    handler(error);
    try {
      if (isFatal && !__DEV__) noteCrash();
    } finally {
      platformHandler(error, isFatal);
    }
  });
  // While the app is developed, the toolkit shows these itself.
  if (__DEV__ || typeof HermesInternal === 'undefined') return;
  HermesInternal.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, error) => isTaken(error) || handler(error),
  });
}
