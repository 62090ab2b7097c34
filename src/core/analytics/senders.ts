/*
 * Brings events into the shape each service takes and hands them to `tell`, which absorbs
 * failures. `track` sends to Firebase and Amplitude at once, `trackDaily` to Amplitude at most
 * once a day per key, and the Branch and Facebook senders to their one service. The daily limit
 * rests on a mark in the local cache that holds the last date.
 */
import { LocalCache } from '@/core/storage';
import { takeTurns } from '@/utils/take_turns';
import { type Properties, tell } from './services';

export type { Properties };

type Value = string | number;

const inTurn = takeTurns();

export function trackFirebaseEvent(
  event: string,
  action = 'default',
  label?: Value,
  value?: Value,
) {
  if (label === undefined) tell('firebase', event, { action });
  else if (value === undefined) tell('firebase', event, { action, label: String(label) });
  else tell('firebase', event, { label: String(label), value });
}

export function trackFirebaseFlatEvent(
  event: string,
  action?: Value,
  label?: Value,
  value?: Value,
) {
  // Only undefined is left out, so 0 and an empty text are still sent, as texts.
  const given = Object.entries({ action, label, value }).filter(([, part]) => part !== undefined);
  tell('firebase', event, Object.fromEntries(given.map(([name, part]) => [name, String(part)])));
}

/** With options, and unless forced, an event goes out once a day: once for each `uniqueKey`. */
export async function trackAmplitudeEvent(
  event: string,
  properties?: Properties,
  options?: { uniqueKey?: string },
  isForced = false,
): Promise<void> {
  const send = () => tell('amplitude', event, properties);
  // Ordinary events leave here without touching the cache.
  if (!options || isForced) return send();
  // For "bracket_league" and "nfl" the mark ends in "__bracket_league__nfl". Without a `uniqueKey`
  // that piece drops out, and the event has one mark in total.
  const mark = ['analytics_key_track_once_per_day', event, options.uniqueKey]
    .filter(Boolean)
    .join('__');
  // The device's local date, so the day turns at local midnight.
  const today = new Date().toLocaleDateString();
  await inTurn(mark, () => LocalCache.runCallbackIfValueDifferentFromCache(mark, today, send));
}

/** An occurrence for product analytics. */
export function track(event: string, properties?: Properties): void {
  tell('firebase', event, properties);
  trackAmplitudeEvent(event, properties);
}

/** For what is merely seen, and so happens all the time. */
export function trackDaily(event: string, uniqueKey: string, properties: Properties): void {
  // Firebase gets nothing here, unlike with `track`.
  trackAmplitudeEvent(event, properties, { uniqueKey });
}

export const toBranch = (event: string, properties?: Properties) =>
  tell('branch', event, properties);

export const toFacebook = (event: string, properties?: Properties) =>
  tell('facebook', event, properties);
