import { createContext, type ReactNode, useSyncExternalStore } from 'react';
import { getZoneOffset, subscribeToZone } from '@/platform/time_zone';
import { getShownLanguage, onLanguageChange } from './localize';

/** Changes with the language and with the device's time zone. */
export const LanguageContext = createContext('');

/** Has the views inside it drawn again in a new language or zone: see `compiler_runtime.ts`. */
export function LanguageProvider({ children }: { children: ReactNode }) {
  const language = useSyncExternalStore(onLanguageChange, getShownLanguage);
  const zoneOffset = useSyncExternalStore(subscribeToZone, getZoneOffset);
  return <LanguageContext value={`${language} ${zoneOffset}`}>{children}</LanguageContext>;
}
