export { getCountryCode, getDialCode } from './country';
export { KEYS } from './keys';
export { LanguageProvider } from './language_context';
export { initialize } from './languages';
export { addTranslations, inEnglish, localize, setLanguage, translationGetters } from './localize';
export type { TextKey } from './types';
