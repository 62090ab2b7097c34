/*
 * Mirrors the tree of English texts in a tree whose leaves hold each text's dotted path instead of
 * its words.
 */
import { lazyRecord } from '@/utils/records';
import { en } from './texts/en';
import type { KeyTree, TranslationTable } from './types';

/**
 * `path` carries the names so far with a closing dot: `common` recurses with `common.`, where
 * `weekNumber` becomes `common.weekNumber`. `lazyRecord` gets functions, not finished nodes.
 */
function buildKeys(texts: TranslationTable, path = ''): object {
  const makers = Object.keys(texts).map((name) => {
    const make = () => {
      const node = texts[name];
      const nodePath = `${path}${name}`;
      return typeof node === 'string' ? { _path: nodePath } : buildKeys(node, `${nodePath}.`);
    };
    return [name, make];
  });
  return lazyRecord(Object.fromEntries(makers));
}

/** Names every text: `localize(KEYS.common.weekNumber, { week: 5 })`. */
export const KEYS = buildKeys(en) as KeyTree<typeof en>;
