/*
 * Checks how a language is switched and chosen, and that the text tables match each other. The
 * current language is module state that carries over from test to test, so the first test must run
 * before anything else has set it.
 */
import * as deviceLanguages from '@/platform/languages';
import { initialize, KEYS, localize, setLanguage, translationGetters } from '.';
import type { TranslationTable } from './types';

it('speaks English until a language is there, and the new language from then on', async () => {
  const week = () => localize(KEYS.common.weekNumber, { week: 5 });
  expect(week()).toBe('Week 5');
  const change = setLanguage('es');
  // The locale is already `es` but its table is still loading, so this call stores `Week 5` under
  // the key for `es`. `addTranslations` clears the stored results once the table is in; otherwise
  // the English text would stay.
  expect(week()).toBe('Week 5');
  await change;
  expect(week()).toBe('Semana 5');
  await setLanguage('debug');
  expect(week()).toBe('common.weekNumber');
});

// Regions are dropped and languages without texts skipped: `de-DE` leads on to `pt-BR`, which
// counts as `pt`.
it.each([
  [['ko-KR', 'en-US'], false, '취소'],
  [['de-DE', 'pt-BR'], false, 'Cancelar'],
  [['de-DE'], false, 'Cancel'],
  [['ko-KR'], true, 'Cancel'],
  [[], false, 'Cancel'],
])('chooses a language for a device set to %j', async (preferred, forceEnglish, cancel) => {
  jest.spyOn(deviceLanguages, 'getPreferredLanguages').mockReturnValue(preferred);
  await initialize(forceEnglish);
  expect(localize(KEYS.common.Cancel)).toBe(cancel);
});

it('has the same texts in every language, with the same values to fill in', async () => {
  /** The path of each text with the names of its values. */
  const outline = (table: TranslationTable, path = ''): string[] =>
    Object.entries(table).flatMap(([name, node]) =>
      typeof node === 'string'
        ? [[`${path}${name}`, ...(node.match(/\{\w+\}/g) ?? []).sort()].join(' ')]
        : outline(node, `${path}${name}.`),
    );
  // An entry looks like `common.weekNumber {week}`. Placeholders are sorted, so a translation may
  // reorder them but not rename, drop or repeat one. `debug` has no table to compare.
  const english = outline(translationGetters.en()).sort();
  for (const tag of ['es', 'pt', 'ko', 'vi'] as const) {
    expect(outline(await translationGetters[tag]()).sort()).toEqual(english);
  }
});
