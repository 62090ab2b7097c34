import { logException } from '@/core/crash';
import { forbidRightToLeft, getPreferredLanguages } from '@/platform/languages';
import { type LanguageTag, setLanguage, translationGetters } from './localize';

const FALLBACK: LanguageTag = 'en';

const isOffered = (tag: string): tag is LanguageTag => Object.hasOwn(translationGetters, tag);

/** The first of the user's languages that the app has texts for, whatever its region. */
function getDeviceLanguage(): LanguageTag {
  const tags = getPreferredLanguages().map((tag) => tag.toLowerCase().split(/[-_]/)[0]);
  return tags.find(isOffered) ?? FALLBACK;
}

/** Chooses the language of all texts; resolves when they can be shown in it. */
export async function initialize(forceEnglish = false): Promise<void> {
  forbidRightToLeft();
  // A language that can't be loaded leaves the texts in English.
  await setLanguage(forceEnglish ? FALLBACK : getDeviceLanguage()).catch(logException);
}
