import { Duration } from '@/utils/duration';
import { appStore } from './store';
import { getEtagPath, getTimePaths, type RequestPath, readPath } from './timestamp';
import type { ActionType } from './types';

/** Sent in place of a stored tag to get a full answer whatever is stored. */
export const NON_MATCHING_ETAG = '';

export interface StoreCacheData {
  /** Absent when the request was never made. */
  withinTimeLimit?: boolean;
  etag?: string;
}

/** Minutes since the time under the path, to two decimals. */
function getAge(times: unknown, path: readonly string[]): number | undefined {
  const time = readPath(times, path);
  if (typeof time !== 'number') return undefined;
  return Math.round(((Date.now() - time) / Duration.minutes(1)) * 100) / 100;
}

/** How fresh the answer is that the completed action brought, and the tag to ask again with. */
export function getStoreCacheData(
  type: ActionType,
  path?: RequestPath,
  limitInMinutes = 1,
): StoreCacheData {
  if (!type) return {};
  const { temporaryStoreTimestamps, temporaryEtags } = appStore.getState().timestamp;
  const etag = readPath(temporaryEtags, getEtagPath(type, path));
  const ages = getTimePaths(type, path).map((timePath) =>
    getAge(temporaryStoreTimestamps, timePath),
  );
  // An answer as old as the limit is still fresh when asked for by text, no longer when by list.
  // A negative age tells only that the device's clock was set back.
  const isStale = (age: number) =>
    age < 0 || (typeof path === 'string' ? age > limitInMinutes : age >= limitInMinutes);
  const decisive = ages.findIndex((age) => age === undefined || isStale(age));
  return {
    withinTimeLimit: decisive < 0 ? true : ages[decisive] === undefined ? undefined : false,
    etag: typeof etag === 'string' ? etag : NON_MATCHING_ETAG,
  };
}
