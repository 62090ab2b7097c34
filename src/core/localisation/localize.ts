import { setPageLanguage } from '@/platform/languages';
import { en } from './texts/en';
import type { TextKey, TranslationTable } from './types';

type TextParams = Readonly<Record<string, string | number>>;
type TranslationGetter = () => TranslationTable | '' | Promise<TranslationTable>;

/**
 * The languages on offer. English is built in, the others are loaded by those who speak them.
 * "debug" shows the path of each text in its place.
 */
export const translationGetters = {
  en: () => en,
  es: async () => (await import('./texts/es')).es,
  pt: async () => (await import('./texts/pt')).pt,
  ko: async () => (await import('./texts/ko')).ko,
  vi: async () => (await import('./texts/vi')).vi,
  debug: () => '',
} satisfies Record<string, TranslationGetter>;

export type LanguageTag = keyof typeof translationGetters;

let locale: LanguageTag = 'en';
const tables: Partial<Record<LanguageTag, TranslationTable>> = { en };
const resultsByKey = new Map<string, string>();
const listeners = new Set<() => void>();

/** The language in which texts come right now. */
export const getShownLanguage = (): LanguageTag => (tables[locale] ? locale : 'en');

export function onLanguageChange(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Stores the table of the current language. */
export async function addTranslations(
  getters: Record<LanguageTag, TranslationGetter>,
): Promise<void> {
  const tag = locale;
  tables[tag] = (await getters[tag]()) || {};
  resultsByKey.clear();
}

/** Texts are in the new language once its table is there, and in English until then. */
export async function setLanguage(tag: LanguageTag): Promise<void> {
  resultsByKey.clear();
  locale = tag;
  try {
    await addTranslations(translationGetters);
  } finally {
    setPageLanguage(getShownLanguage());
    for (const listener of listeners) listener();
  }
}

function translate(path: string, params: TextParams, table = tables[locale] ?? en): string {
  let node: string | TranslationTable | undefined = table;
  for (const name of path.split('.')) {
    node = typeof node === 'object' ? node[name] : undefined;
  }
  if (typeof node !== 'string') return path;
  return node.replace(/\{(\w+)\}/g, (placeholder, name) => String(params[name] ?? placeholder));
}

/** The text in the user's language, with the values filled in. */
export function localize({ _path }: TextKey, params?: TextParams): string {
  const key = `${_path}${params ? JSON.stringify(params) : ''}${locale}`;
  const known = resultsByKey.get(key);
  if (known !== undefined) return known;

  const result = locale === 'debug' ? _path : translate(_path, params ?? {});
  resultsByKey.set(key, result);
  return result;
}

/** For comparing with what the server says, which is English in every language. */
export const inEnglish = ({ _path }: TextKey): string => translate(_path, {}, en);
