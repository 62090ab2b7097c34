import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { type dayjs, formatRelativeTime } from '@/utils/dates';
import { Duration } from '@/utils/duration';

const listeners = new Set<() => void>();
let stop: (() => void) | undefined;

function tellAll() {
  for (const tell of [...listeners]) tell();
}

/** Timers stand still while a phone sleeps, so the ages are also looked at when the app is back. */
function start() {
  const timer = setInterval(tellAll, Duration.minutes(1));
  const subscription = AppState.addEventListener('change', tellAll);
  return () => {
    clearInterval(timer);
    subscription.remove();
  };
}

/** One timer for all, however many ages are in sight. */
function subscribeToMinutes(listener: () => void): () => void {
  listeners.add(listener);
  stop ??= start();
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    stop?.();
    stop = undefined;
  };
}

/** How long ago something was, as a part of a text. It goes on while that stays. */
export const RelativeTime = ({ since }: { since: dayjs.ConfigType }) =>
  useSyncExternalStore(subscribeToMinutes, () => formatRelativeTime(since));
