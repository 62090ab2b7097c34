import { createContext, type ReactNode, useSyncExternalStore } from 'react';
import { getZoneOffset, subscribeToZone } from '@/platform/time_zone';
import { Duration } from '@/utils/duration';
import { getServerTime } from '@/utils/server_time';
import { getShownLanguage, onLanguageChange } from './localize';

/** Changes with the language, with the device's time zone, and at midnight. */
export const LanguageContext = createContext('');

const getDay = () => new Date(getServerTime()).toDateString();

/** A timer for midnight itself would stand still while the device sleeps. */
function subscribeToDay(listener: () => void): () => void {
  const timer = setInterval(listener, Duration.minutes(1));
  const unsubscribe = subscribeToZone(listener);
  return () => {
    clearInterval(timer);
    unsubscribe();
  };
}

/** Has the views inside it drawn again in a new language or zone, and each day: see `compiler_runtime.ts`. */
export function LanguageProvider({ children }: { children: ReactNode }) {
  const language = useSyncExternalStore(onLanguageChange, getShownLanguage);
  const zoneOffset = useSyncExternalStore(subscribeToZone, getZoneOffset);
  const day = useSyncExternalStore(subscribeToDay, getDay);
  return <LanguageContext value={`${language} ${zoneOffset} ${day}`}>{children}</LanguageContext>;
}
