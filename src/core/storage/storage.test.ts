/*
 * Exercises chunked storage, the account cache and the local cache through their public methods.
 * The storage tests look both at what a caller reads back and at the raw keys underneath, so a
 * chunk left behind fails them. Failures are staged by making a single storage call reject.
 */
import { keyValueStorage } from '@/platform/storage';
import { accountCache, ChunkedStorage, LocalCache } from './index';

const MILLION = 1_000_000;

beforeEach(async () => keyValueStorage.multiRemove(await keyValueStorage.getAllKeys()));

test('a long text comes back whole, never cut inside a character, and leaves nothing behind', async () => {
  const text = `${'a'.repeat(MILLION - 1)}😀\n${'b'.repeat(MILLION)}`;
  await ChunkedStorage.setItem('long', text);
  const chunks = await keyValueStorage.multiGet(['long', 'long[1]', 'long[2]', 'long.length']);
  // The emoji takes two code units and would straddle the limit of 1,000,000, so the first chunk
  // stops at 999,999. The second holds the emoji, the line break and 999,997 b's, which leaves 3
  // for the third.
  expect(chunks.map(([, chunk]) => chunk?.length)).toEqual([MILLION - 1, MILLION, 3, 1]);
  expect((await ChunkedStorage.getItem('long')) === text).toBe(true);

  // The read begins before the write is done, yet it must give the new text.
  const [, read] = await Promise.all([
    ChunkedStorage.setItem('long', 'short'),
    ChunkedStorage.getItem('long'),
  ]);
  expect(read).toBe('short');
  expect(await keyValueStorage.getAllKeys()).toEqual(['long', 'long.length']);

  await ChunkedStorage.setItem('long', '');
  expect(await ChunkedStorage.getItem('long')).toBe('short');
  await ChunkedStorage.removeItem('long');
  expect(await ChunkedStorage.getItem('long')).toBeNull();
  expect(await keyValueStorage.getAllKeys()).toEqual([]);
});

test('an entry written by other code is read and removed as it stands', async () => {
  await keyValueStorage.setItem('plain', 'text');
  expect(await ChunkedStorage.getItem('plain')).toBe('text');
  await ChunkedStorage.removeItem('plain');
  expect(await keyValueStorage.getItem('plain')).toBeNull();
});

test('clearing the account takes every copy with it, those being written too, and nothing else', async () => {
  await ChunkedStorage.setItem('device_setting', 'stays');
  // Not awaited, so that `clear` meets a write still under way; one character over a million makes
  // the text too long for one chunk.
  accountCache.setItem('leagues', 'x'.repeat(MILLION + 1));
  await accountCache.clear();
  expect(await accountCache.getItem('leagues')).toBeNull();
  expect(await keyValueStorage.getAllKeys()).toEqual(['device_setting', 'device_setting.length']);
});

test('a copy that finds no room leaves none behind, and nobody is troubled', async () => {
  await accountCache.setItem('leagues', 'old');
  jest.spyOn(keyValueStorage, 'multiSet').mockRejectedValueOnce(new Error('no room'));
  await accountCache.setItem('leagues', 'new');
  // The older copy must go as well: null is expected here, not 'old'.
  expect(await accountCache.getItem('leagues')).toBeNull();
  jest.spyOn(keyValueStorage, 'getItem').mockRejectedValueOnce(new Error('damaged'));
  expect(await accountCache.getItem('leagues')).toBeNull();
});

test('the local cache acts only on values that changed', async () => {
  const onChange = jest.fn();
  // Two calls are expected, for the first value and for day 2: the repeat has the same text, and
  // null is skipped.
  for (const value of [{ day: 1 }, { day: 1 }, null, { day: 2 }]) {
    await LocalCache.runCallbackIfValueDifferentFromCache('mark', value, onChange);
  }
  expect(onChange).toHaveBeenCalledTimes(2);
  expect(await LocalCache.get('mark')).toBe('{"day":2}');
  const onRead = jest.fn();
  expect(await LocalCache.get('never written', onRead)).toBeUndefined();
  expect(onRead.mock.calls).toEqual([[undefined]]);
});
