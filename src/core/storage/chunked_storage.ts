import { DEVICE_ID, keyValueStorage } from '@/platform/storage';
import { takeTurns } from '@/utils/take_turns';

const LONGEST_CHUNK = 1_000_000;

type Done = (error?: unknown) => void;

const lengthKey = (key: string) => `${key}.length`;
const chunkKeys = (key: string, count: number) =>
  Array.from({ length: count }, (_, index) => (index ? `${key}[${index}]` : key));

/** Never cuts between the two halves of one character: storage would keep neither. */
function cutIntoChunks(text: string): string[] {
  const chunks: string[] = [];
  let start = 0;
  while (start < text.length) {
    let end = Math.min(start + LONGEST_CHUNK, text.length);
    const isInsideCharacter = (text.codePointAt(end - 1) ?? 0) > 0xffff;
    if (isInsideCharacter) end -= 1;
    chunks.push(text.slice(start, end));
    start = end;
  }
  return chunks;
}

async function countChunks(key: string): Promise<number> {
  return Number(await keyValueStorage.getItem(lengthKey(key)));
}

async function readText(key: string): Promise<string | null> {
  const count = await countChunks(key);
  if (!count) return keyValueStorage.getItem(key).catch(() => null);
  const chunks = await keyValueStorage.multiGet(chunkKeys(key, count));
  return chunks.map(([, chunk]) => chunk ?? '').join('');
}

async function writeText(key: string, text: string | null | undefined): Promise<void> {
  if (!text) return;
  const oldCount = await countChunks(key);
  const chunks = cutIntoChunks(text);
  const keys = chunkKeys(key, chunks.length);
  await keyValueStorage.multiSet([
    ...chunks.map((chunk, index): [string, string] => [keys[index], chunk]),
    [lengthKey(key), String(chunks.length)],
  ]);
  const surplus = chunkKeys(key, oldCount).slice(chunks.length);
  if (surplus.length) await keyValueStorage.multiRemove(surplus);
}

async function removeText(key: string): Promise<void> {
  const count = await countChunks(key);
  await keyValueStorage.multiRemove(count ? [...chunkKeys(key, count), lengthKey(key)] : [key]);
}

const takeTurn = takeTurns();

/** Each text is several entries: taking turns keeps a read from mixing an old text with a new one. */
const inTurn = <Result>(task: () => Promise<Result>) => takeTurn('storage', task);

const removeWhere = (isDoomed: (key: string) => boolean) =>
  inTurn(async () => {
    const keys = await keyValueStorage.getAllKeys();
    await keyValueStorage.multiRemove(keys.filter(isDoomed));
  });

async function report(task: Promise<void>, done?: Done): Promise<void> {
  try {
    await task;
  } catch (error) {
    done?.(error);
    throw error;
  }
  done?.();
}

/** Plain entries of any size: long texts are kept in several pieces. */
export const ChunkedStorage = {
  async getItem(key: string, done?: (text: string | null) => void): Promise<string | null> {
    const text = await inTurn(() => readText(key));
    done?.(text);
    return text;
  },

  /** An empty text changes nothing; use `removeItem` to delete. */
  setItem(key: string, text: string | null | undefined, done?: Done): Promise<void> {
    return report(
      inTurn(() => writeText(key, text)),
      done,
    );
  },

  multiSet(pairs: readonly (readonly [string, string])[], done?: Done): Promise<void> {
    const writeAll = async () => {
      await Promise.all(pairs.map(([key, text]) => writeText(key, text)));
    };
    return report(inTurn(writeAll), done);
  },

  removeItem(key: string, done?: Done): Promise<void> {
    return report(
      inTurn(() => removeText(key)),
      done,
    );
  },

  /** Deletes every entry whose key begins so, those of writes still under way included. */
  removeAll: (prefix: string) => removeWhere((key) => key.startsWith(prefix)),

  /** Deletes all but the device's id, without which nothing encrypted could be read again. */
  clear: () => removeWhere((key) => key !== DEVICE_ID),
};
