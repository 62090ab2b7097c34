import { logException } from '@/core/crash';
import type { AppDispatch } from '@/core/store';
import { Duration } from '@/utils/duration';
import type { Ask } from './fields';

/** What has been answered is asked for again after as long as the answer counts as fresh. */
const REST = Duration.minutes(5);
const REST_AFTER_FAILURE = Duration.seconds(10);

const hasErrors = (outcome: unknown) => Boolean(Object(outcome).errors);

/**
 * Fetches what minis miss. They read while they are drawn, so each fetch starts a turn later, once
 * a key: or drawing and fetching would chase each other. A while after a failure `onRetry` is told,
 * so that whoever still misses the entry reads it again.
 */
export function createEntryLoader(dispatch: AppDispatch, onRetry: () => void) {
  const timers = new Map<string, ReturnType<typeof setTimeout>>();

  const ask: Ask = (key, load) => {
    if (timers.has(key)) return;
    const wait = (time: number, next: () => void) => timers.set(key, setTimeout(next, time));
    wait(0, async () => {
      const hasFailed = await dispatch(load).then(hasErrors, (error) => {
        logException(error);
        return true;
      });
      if (!timers.has(key)) return;
      wait(hasFailed ? REST_AFTER_FAILURE : REST, () => {
        timers.delete(key);
        if (hasFailed) onRetry();
      });
    });
  };

  const stop = () => {
    for (const timer of timers.values()) clearTimeout(timer);
    timers.clear();
  };
  return { ask, stop };
}
