/*
 * Keeps texts by key in one map of the module, so they last from test to test until Jest loads the
 * module afresh.
 */
import type { LocalDatabase } from '@/platform/local_database_types';

const texts = new Map<string, string>();

const keysOf = (prefix: string) => [...texts.keys()].filter((key) => key.startsWith(prefix));

/** Takes the place of the device's database, which Node lacks. */
export const localDatabase: LocalDatabase = {
  getLocal: async (key) => texts.get(key) ?? null,
  setLocal: async (key, text) => void texts.set(key, text),
  readAll: async (prefix) => keysOf(prefix).map((key) => texts.get(key)!),
  // Deletes come first, so a key that is both cleared and put survives: clearing `a:` while
  // putting `a:1` leaves just the new `a:1`.
  async write({ clear, remove = [], put = {} }) {
    for (const key of [...(clear ? keysOf(clear) : []), ...remove]) texts.delete(key);
    for (const [key, text] of Object.entries(put)) texts.set(key, text);
  },
};
