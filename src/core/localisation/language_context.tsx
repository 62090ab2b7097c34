import { createContext, type ReactNode, useSyncExternalStore } from 'react';
import { getShownLanguage, type LanguageTag, onLanguageChange } from './localize';

export const LanguageContext = createContext<LanguageTag>('en');

/** Has the views inside it drawn again in a new language: see `compiler_runtime.ts`. */
export function LanguageProvider({ children }: { children: ReactNode }) {
  const language = useSyncExternalStore(onLanguageChange, getShownLanguage);
  return <LanguageContext value={language}>{children}</LanguageContext>;
}
