import { getLocales } from 'expo-localization';
import { AppState, I18nManager } from 'react-native';

/** The user's languages as tags such as "pt-BR", the favourite first. */
export const getPreferredLanguages = (): string[] =>
  getLocales().map(({ languageTag }) => languageTag);

/** Every layout is drawn from left to right, whatever the device's language. */
export const forbidRightToLeft = (): void => I18nManager.allowRTL(false);

/** Screen readers choose their voice, and browsers their line breaks, by a page's language. Phones have no page. */
export const setPageLanguage = (_tag: string): void => {};

export const getDeviceCountry = (): string | undefined => getLocales()[0]?.regionCode ?? undefined;

/** Tells when they may have changed: the user comes back from the system's settings for that. */
export function subscribeToLanguages(listener: () => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') listener();
  });
  return () => subscription.remove();
}
