import { Duration } from '@/utils/duration';
import { takeTurns } from '@/utils/take_turns';

/** Tells of entries that another page of this browser has written, or removed: their text is null. */
export function onStorageChangedElsewhere(
  listener: (key: string | null, text: string | null) => void,
): void {
  window.addEventListener('storage', ({ key, newValue }) => listener(key, newValue));
}

const takeTurnHere = takeTurns();

/** Another page may have a question open, and nobody there to answer it. */
const LONGEST_WAIT = Duration.seconds(5);

/** Like `takeTurns`, together with this browser's other pages: nothing, if one of them stays at it. */
export const takeTurnOnDevice = <Result>(
  name: string,
  task: () => Promise<Result>,
): Promise<Result | undefined> =>
  takeTurnHere(name, async () => {
    // Only a safe address has them.
    if (!navigator.locks) return task();
    const waiting = new AbortController();
    const timer = setTimeout(() => waiting.abort(), LONGEST_WAIT);
    const begin = () => {
      clearTimeout(timer);
      return task();
    };
    return navigator.locks.request(name, { signal: waiting.signal }, begin).catch((error) => {
      if (waiting.signal.aborted) return undefined;
      throw error;
    });
  });
