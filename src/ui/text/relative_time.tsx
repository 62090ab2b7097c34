import { useSyncExternalStore } from 'react';
import { type dayjs, formatRelativeTime } from '@/utils/dates';
import { Duration } from '@/utils/duration';

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

/** One timer for all, however many ages are in sight. */
function subscribeToMinutes(listener: () => void): () => void {
  listeners.add(listener);
  timer ??= setInterval(() => {
    for (const tell of [...listeners]) tell();
  }, Duration.minutes(1));
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
}

/** How long ago something was, as a part of a text. It goes on while that stays. */
export const RelativeTime = ({ since }: { since: dayjs.ConfigType }) =>
  useSyncExternalStore(subscribeToMinutes, () => formatRelativeTime(since));
