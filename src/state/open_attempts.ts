import { logException } from '@/core/crash';
import { keyValueStorage } from '@/platform/storage';
import { getServerTime } from '@/utils/server_time';

/** One try to make something that must not be made twice, until its end is known. */
export interface Attempt {
  key: string;
  details?: string;
  /** Missing where the user makes it on a page of its own. */
  question?: string;
  time: number;
  /** Ids of what it can't have made: that was there before, or another attempt has made it. */
  others: unknown[];
  /** Something else has been made since, so the user has been asked about it. */
  isOvertaken?: boolean;
}

/** By their keys. A page also knows those for which the device has no room, or that another has ended. */
const known = new Map<string, Attempt>();
/** By this page. One may end while it is being read. */
const ended = new Set<string>();

const save = (attempt: Attempt) =>
  keyValueStorage.setItem(attempt.key, JSON.stringify(attempt)).catch(logException);

/** Each is an entry of its own on the device, for other pages and the next start. Only its end removes it. */
export const openAttempts = {
  async list(kind: string): Promise<Attempt[]> {
    try {
      const keys = (await keyValueStorage.getAllKeys()).filter((key) => key.startsWith(kind));
      for (const [key, text] of await keyValueStorage.multiGet(keys)) {
        // Another version of the app may have written it, or another page have changed it.
        const attempt = known.get(key) ?? { key, time: 0, others: [] };
        const { others = [], ...note } = JSON.parse(text ?? '{}') as Partial<Attempt>;
        // The device may have had no room for what this page has added.
        Object.assign(attempt, note, { others: [...new Set([...attempt.others, ...others])] });
        known.set(key, attempt);
      }
    } catch (error) {
      logException(error);
    }
    return [...known.values()].filter(({ key }) => key.startsWith(kind) && !ended.has(key));
  },

  async begin(kind: string, wish: Omit<Attempt, 'key' | 'time'>): Promise<Attempt> {
    const key = `${kind}${Math.random().toString(36).slice(2)}`;
    const attempt = { ...wish, key, time: getServerTime() };
    known.set(key, attempt);
    await save(attempt);
    return attempt;
  },

  /** `madeId` is what it has made, if anything. */
  async end(kind: string, { key }: Attempt, madeId?: unknown): Promise<void> {
    ended.add(key);
    await keyValueStorage.removeItem(key).catch(logException);
    if (madeId === undefined) return;
    for (const other of await openAttempts.list(kind)) {
      Object.assign(other, { others: [...other.others, madeId], isOvertaken: true });
      // Another page may have ended it meanwhile.
      if (await keyValueStorage.getItem(other.key).catch(logException)) await save(other);
    }
  },

  /** Of a session that is over, only what the device keeps is known. */
  leave: () => known.clear(),
};
