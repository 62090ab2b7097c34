import { logException } from '@/core/crash';
import { keyValueStorage } from '@/platform/storage';
import { getServerTime } from '@/utils/server_time';

/** One try to make something that must not be made twice, until its end is known. */
export interface Attempt {
  key: string;
  details?: string;
  question: string;
  time: number;
  /** Ids of what it can't have made: that was there before, or another attempt has made it. */
  others: unknown[];
  /** The user has wanted something else beside it, and isn't asked about it again for that. */
  isAccepted?: boolean;
  /** It is made on a page of its own, which the user may have left without doing so. */
  isOnPage?: boolean;
}

/** By their keys. Here are also those for which the device has no room. */
const known = new Map<string, Attempt>();

function remember([key, text]: readonly [string, string | null]): void {
  try {
    const attempt: Attempt = JSON.parse(text ?? '');
    if (!attempt.question || !Array.isArray(attempt.others)) throw new Error('Unknown attempt');
    known.set(key, attempt);
  } catch (error) {
    logException(error);
    keyValueStorage.removeItem(key).catch(logException);
  }
}

const save = (attempt: Attempt) =>
  keyValueStorage.setItem(attempt.key, JSON.stringify(attempt)).catch(logException);

async function change(attempt: Attempt, changes: Partial<Attempt>): Promise<void> {
  Object.assign(attempt, changes);
  // It may have ended meanwhile, here or on another page.
  if (await keyValueStorage.getItem(attempt.key).catch(logException)) await save(attempt);
}

/** Each is an entry of its own on the device, for other pages and the next start. Only its end removes it. */
export const openAttempts = {
  async list(kind: string): Promise<Attempt[]> {
    try {
      const keys = await keyValueStorage.getAllKeys();
      const unread = keys.filter((key) => key.startsWith(kind) && !known.has(key));
      for (const entry of await keyValueStorage.multiGet(unread)) remember(entry);
    } catch (error) {
      logException(error);
    }
    return [...known.values()].filter(({ key }) => key.startsWith(kind));
  },

  /** Until it is sent, only this page knows of it. */
  begin(kind: string, wish: Pick<Attempt, 'details' | 'question' | 'isOnPage'>): Attempt {
    const key = `${kind}${Math.random().toString(36).slice(2)}`;
    const attempt = { ...wish, key, time: getServerTime(), others: [] };
    known.set(key, attempt);
    return attempt;
  },

  send: (attempt: Attempt, others: unknown[]) =>
    save(Object.assign(attempt, { others, time: getServerTime() })),

  accept: (attempt: Attempt) => change(attempt, { isAccepted: true }),

  /** Of a session that is over, only what the device keeps is known. */
  leave: () => known.clear(),

  async end(kind: string, { key }: Attempt, madeId?: unknown): Promise<void> {
    await keyValueStorage.removeItem(key).catch(logException);
    known.delete(key);
    if (madeId === undefined) return;
    for (const other of await openAttempts.list(kind)) {
      await change(other, { others: [...other.others, madeId] });
    }
  },
};
