import { useEffect } from 'react';
import { initialize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { subscribeToLanguages } from '@/platform/languages';
import { getUserPreferencesItem } from '@/state/preference';

/** Keeps the texts in the device's language, or in English for a user who has asked for that. */
export function LanguageListener() {
  const useSystemLanguage = useAppSelector(
    (state) => (getUserPreferencesItem(state, 'use_system_language')?.value ?? 'on') === 'on',
  );

  useEffect(() => {
    const choose = () => initialize(!useSystemLanguage);
    choose();
    return subscribeToLanguages(choose);
  }, [useSystemLanguage]);

  return null;
}
