import { AppState } from 'react-native';

/** How far UTC is ahead of the device's clocks now, in minutes. */
export const getZoneOffset = (): number => new Date().getTimezoneOffset();

const LATEST = Date.UTC(2010, 0);

/** Calls the listener whenever the device may have come into another zone. */
export function subscribeToZone(listener: () => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    // A phone's engine keeps the zone that it started in until it has to work out a day anew: an old
    // one, of all that there are, is none that it knows.
    new Date(Math.random() * LATEST).getTimezoneOffset();
    listener();
  });
  return () => subscription.remove();
}
