import { useEffect } from 'react';
import { logException } from '@/core/crash';
import { LocalCache } from '@/core/storage';
import { useAppSelector } from '@/core/store';
import { clearImageCache } from '@/platform/image_cache';

type Version = string | number;

const KEY = 'fast_image_cache_version';
const FIRST_VERSION = JSON.stringify('1');

/** A version counts as applied only once the cache is empty, so a failure is made up for later. */
async function applyVersion(version: Version): Promise<void> {
  const applied = (await LocalCache.get(KEY)) || FIRST_VERSION;
  if (applied === JSON.stringify(version)) return;
  await clearImageCache();
  await LocalCache.set(KEY, version);
}

/** Empties the cache of pictures when the server has new ones under old addresses. */
export function ImageCacheVersionListener() {
  const version = useAppSelector((state) => state.iap.imageCacheVersion);
  useEffect(() => {
    if (version) applyVersion(version).catch(logException);
  }, [version]);
  return null;
}
