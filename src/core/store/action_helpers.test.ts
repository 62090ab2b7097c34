/*
 * Measures, under fake timers, the waits between the runs of a retryable operation. Each run notes
 * its start time and answers with the number of runs so far, so `a3` comes from the third. The
 * differences between the start times are the waits.
 */
import { createRetryableActionCreator } from './action_helpers';
import { appStore } from './store';
import type { Operation } from './types';

async function measureWaits(options: Parameters<ReturnType<typeof createRetryable>>[0]) {
  const runs: number[] = [];
  const answer = appStore.dispatch(createRetryable(runs)(options))('a');
  await jest.runAllTimersAsync();
  expect(await answer).toBe(`a${runs.length}`);
  return runs.slice(1).map((time, index) => time - runs[index]);
}

const createRetryable = (runs: number[]) =>
  createRetryableActionCreator(
    (name: string): Operation<Promise<string>> =>
      async () => {
        runs.push(Date.now());
        return name + runs.length;
      },
  );

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
});

test('an operation is run again after growing waits while its gate allows', async () => {
  expect(await measureWaits({})).toEqual([]);
  expect(await measureWaits({ retries: 3 })).toEqual([1000, 1000, 2000]);
  // The first wait is the plain delay, 10; then come 10 × 1 × 2 = 20 and 10 × 2 × 2 = 40.
  expect(await measureWaits({ retries: 3, delay: 10, backoff: 2 })).toEqual([10, 20, 40]);
  expect(await measureWaits({ retries: 3, gate: () => false })).toEqual([]);
  expect(await measureWaits({ retries: 3, gate: (_, last) => last !== 'a2' })).toEqual([1000]);
});
