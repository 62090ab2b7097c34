import { localDatabase } from '@/platform/local_database';

async function read(key: string): Promise<string | undefined> {
  try {
    return (await localDatabase.getLocal(key)) ?? undefined;
  } catch (error) {
    console.error(`[Local Cache] Failed to read ${key}`, error);
    return undefined;
  }
}

/** A few values in the local database, written as JSON and read back as the text that was written. */
export const LocalCache = {
  /** Resolves to whether the value is kept. */
  async set(key: string, value: unknown): Promise<boolean> {
    try {
      await localDatabase.setLocal(key, JSON.stringify(value));
      return true;
    } catch (error) {
      console.error(`[Local Cache] Failed to write ${key}`, error);
      return false;
    }
  },

  async get(key: string, callback?: (text?: string) => void): Promise<string | undefined> {
    const text = await read(key);
    callback?.(text);
    return text;
  },

  async runCallbackIfValueDifferentFromCache(
    key: string,
    value: unknown,
    callback?: () => void,
  ): Promise<void> {
    if (value === null || value === undefined) return;
    if (JSON.stringify(value) === (await read(key))) return;
    await LocalCache.set(key, value);
    callback?.();
  },
};
