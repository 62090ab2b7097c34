import { AppState } from 'react-native';
import { isOccupied, whenUnoccupied } from '@/utils/occupations';
import { dropFollowedLink } from '../links';
import { updateService } from './service';

let restarting: Promise<void> | undefined;

/** Loads the app's code afresh, and with it the pending update; once, however many ask. */
export function restartApp(): Promise<void> {
  if (restarting) return restarting;
  dropFollowedLink();
  restarting = updateService.restart().finally(() => {
    restarting = undefined;
  });
  return restarting;
}

/** As soon as the user is amid nothing that a restart would cost him. */
export async function restartIfUpdatePending(): Promise<void> {
  await whenUnoccupied();
  if (await updateService.getPending()) await restartApp();
}

let waitingForResume: { remove(): void } | undefined;

/** Restarts when the app comes back after so many seconds away, and nobody is amid anything. */
export function restartOnNextResume(leastSecondsAway: number): void {
  let leftAt: number | undefined;
  waitingForResume?.remove();
  waitingForResume = AppState.addEventListener('change', (state) => {
    if (state === 'background') leftAt ??= Date.now();
    if (state !== 'active') return;
    const wasAwayLong = leftAt !== undefined && Date.now() - leftAt >= leastSecondsAway * 1000;
    leftAt = undefined;
    // Away may have been his bank's app, and a pressed push what brings him back. The next return
    // will do as well.
    if (wasAwayLong && !isOccupied()) restartIfUpdatePending();
  });
}
