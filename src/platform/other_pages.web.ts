import { takeTurns } from '@/utils/take_turns';

/** Tells of entries that another page of this browser has written, or removed: their text is null. */
export function onStorageChangedElsewhere(
  listener: (key: string | null, text: string | null) => void,
): void {
  window.addEventListener('storage', ({ key, newValue }) => listener(key, newValue));
}

const takeTurnHere = takeTurns();

/** Like `takeTurns`, together with this browser's other pages. */
export const takeTurnOnDevice: typeof takeTurnHere = (name, task) =>
  // Only a safe address has them.
  navigator.locks ? navigator.locks.request(name, task) : takeTurnHere(name, task);
