import { act, renderHook } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { ChunkedStorage } from '@/core/storage';
import { usePersistentState } from './use_persistent_state';

const KEY = 'amounts';
const initial = { amount: 5, note: '' };
const stored = async () => JSON.parse((await ChunkedStorage.getItem(KEY)) ?? 'null');

const open = (options?: Parameters<typeof usePersistentState<typeof initial>>[2]) =>
  renderHook(() => usePersistentState(KEY, initial, options));
/** Long enough for reading, writing and the wait before it. */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1500));

beforeEach(async () => {
  jest.useFakeTimers();
  await ChunkedStorage.removeItem(KEY);
});
afterEach(() => jest.useRealTimers());

test('brings back what was stored and keeps only listed fields', async () => {
  const first = open({ whitelist: ['amount'] });
  await settle();
  act(() => first.result.current[1]({ amount: 20, note: 'secret' }));
  await settle();
  expect(await stored()).toEqual({ amount: 20 });
  const second = open();
  await settle();
  expect(second.result.current[0]).toEqual({ amount: 20, note: '' });
});

test('lets a choice made during the reading win, even when the screen is left at once', async () => {
  await ChunkedStorage.setItem(KEY, '{"amount":20,"note":"old"}');
  const { result, unmount } = open();
  act(() => result.current[1]({ amount: 50 }));
  unmount();
  await settle();
  expect(await stored()).toEqual({ amount: 50, note: 'old' });
});

test('writes out a change that was still waiting when the screen is left', async () => {
  const { result, unmount } = open();
  await settle();
  act(() => result.current[1]({ amount: 1 }));
  unmount();
  await act(() => jest.advanceTimersByTimeAsync(10));
  expect(await stored()).toEqual({ amount: 1, note: '' });
});

test('lets a choice win that is made as the screen opens, before the reading starts', async () => {
  await ChunkedStorage.setItem(KEY, '{"amount":20,"note":"old"}');
  const { result } = renderHook(() => {
    const [state, merge] = usePersistentState(KEY, initial);
    useLayoutEffect(() => merge({ amount: 50 }), [merge]);
    return state;
  });
  await settle();
  expect(result.current).toEqual({ amount: 50, note: 'old' });
});

test('saves a change that is never drawn, because the same press closes the screen', async () => {
  const { result, unmount } = open();
  await settle();
  act(() => {
    result.current[2].saveValue({ amount: 1 });
    unmount();
  });
  await settle();
  expect(await stored()).toEqual({ amount: 1, note: '' });
});

test('neither reads nor writes while disabled, and bears a text that is no record', async () => {
  await ChunkedStorage.setItem(KEY, 'not JSON');
  const disabled = open({ disabled: true });
  act(() => disabled.result.current[1]({ amount: 9 }));
  await settle();
  expect(await ChunkedStorage.getItem(KEY)).toBe('not JSON');
  const { result } = open();
  await settle();
  expect(result.current[0]).toEqual(initial);
});
