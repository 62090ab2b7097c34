import { getLocales } from 'expo-localization';
import { I18nManager } from 'react-native';

/** The user's languages as tags such as "pt-BR", the favourite first. */
export const getPreferredLanguages = (): string[] =>
  getLocales().map(({ languageTag }) => languageTag);

/** Every layout is drawn from left to right, whatever the device's language. */
export const forbidRightToLeft = (): void => I18nManager.allowRTL(false);
