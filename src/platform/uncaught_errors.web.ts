import { isTaken } from './taken_errors';

export { takeUncaughtErrors } from './taken_errors';

export function onUncaughtError(handler: (error: unknown) => void): void {
  const pass = (event: Event, error: unknown) => {
    if (isTaken(error)) event.preventDefault();
    else handler(error);
  };
  window.addEventListener('error', (event) => pass(event, event.error ?? event.message));
  window.addEventListener('unhandledrejection', (event) => pass(event, event.reason));
}
