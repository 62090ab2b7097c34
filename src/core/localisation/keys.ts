import { en } from './texts/en';
import type { KeyTree, TranslationTable } from './types';

function buildKeys<Texts extends TranslationTable>(texts: Texts, path = ''): KeyTree<Texts> {
  const entries = Object.entries(texts).map(([name, node]) => {
    const nodePath = `${path}${name}`;
    return [name, typeof node === 'string' ? { _path: nodePath } : buildKeys(node, `${nodePath}.`)];
  });
  return Object.fromEntries(entries);
}

/** Names every text: `localize(KEYS.common.weekNumber, { week: 5 })`. */
export const KEYS = buildKeys(en);
