import { logException } from '@/core/crash';
import { showAlert } from '@/core/message_bus';
import { takeUncaughtErrors } from '@/platform/uncaught_errors';
import { restartApp } from '@/platform/updates';

const describe = (error: unknown) =>
  error instanceof Error ? `${error.name} ${error.message}` : String(error);

let isWatching = false;

/** An error that would end the app is shown first, so that its developer can read it. */
export function restartAfterCrash(): void {
  if (isWatching) return;
  isWatching = true;
  takeUncaughtErrors((error, isFatal) => {
    if (!isFatal) return false;
    logException(error);
    showAlert({
      title: 'Unexpected error occurred',
      message: `Error: Fatal: ${describe(error)}\n\nWe will need to restart the app.`,
      buttons: [{ text: 'Restart' }],
      cancelable: false,
    }).then(restartApp);
    return true;
  });
}
