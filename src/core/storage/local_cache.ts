/*
 * Keeps values in the local database as JSON text and tells a caller when one has changed, logging
 * failures instead of throwing them, so that a failed read looks like a missing entry.
 */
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
  async set(key: string, value: unknown): Promise<void> {
    try {
      await localDatabase.setLocal(key, JSON.stringify(value));
    } catch (error) {
      console.error(`[Local Cache] Failed to write ${key}`, error);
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
    // The texts are compared, so the same fields in another order count as a change.
    if (JSON.stringify(value) === (await read(key))) return;
    await LocalCache.set(key, value);
    // Runs even when the write has failed, since `set` keeps the error to itself.
    callback?.();
  },
};
