import { accountCache } from '@/core/storage';
import type { LocalDataParts } from './types';

export type Part = keyof LocalDataParts;

/** Each part's name among the user's `data_updated`; its copy is kept under that and "_data". */
export const STAMP_NAMES: Record<Part, string> = {
  blockedUsers: 'blocked_users',
  blockers: 'blockers',
  preferences: 'preferences',
  bans: 'bans',
  token: 'token',
};

interface LocalCacheItem {
  data?: LocalDataParts[Part];
  /** The server's stamp that the copy answers to. The device's own clock may be far off. */
  updated: number;
}

const getKey = (part: Part) => `${STAMP_NAMES[part]}_data`;

/** A copy that can't be read counts as none. */
export async function readCopy(part: Part): Promise<LocalCacheItem | undefined> {
  try {
    const item = JSON.parse((await accountCache.getItem(getKey(part))) ?? '');
    return typeof item.updated === 'number' ? item : undefined;
  } catch {
    return undefined;
  }
}

/** Of the token only the stamp is kept: the token itself lives encrypted with the session. */
export const writeCopy = (part: Part, { data, updated }: LocalCacheItem) =>
  accountCache.setItem(
    getKey(part),
    JSON.stringify(part === 'token' ? { updated } : { data, updated }),
  );

export const dropCopy = (part: Part) =>
  accountCache.removeItem(getKey(part)).catch(() => undefined);
