/*
 * Checks how fresh a completed request is judged to be, and which tag is kept for it. Each case
 * dispatches completed actions at chosen moments, then asks for a path with a limit of five
 * minutes. True means fresh, false stale, and undefined that a needed request was never made.
 * Signing out before each test empties the times and tags, as the tests share one store.
 */
import { Duration } from '@/utils/duration';
import { appStore, getStoreCacheData } from './index';
import type { RequestPath } from './timestamp';

const TYPE = 'auth/DELETE_ACCOUNT_COMPLETED';
const WEEK_1 = ['nfl', '2023', 'regular', 1];

function fetched(timeStampPath: RequestPath, minutesAgo: number, etag?: string) {
  const now = Date.now();
  // The clock is moved only for the dispatch, so that the action gets another time; -60 puts it an
  // hour ahead, which makes its age negative.
  jest.setSystemTime(now - Duration.minutes(minutesAgo));
  appStore.dispatch({ type: TYPE, timeStampPath, etag });
  jest.setSystemTime(now);
}

beforeEach(() => {
  jest.useFakeTimers({ now: 1_700_000_000_000 });
  appStore.dispatch({ type: 'auth/LOGOUT_COMPLETED' });
});
afterEach(() => jest.useRealTimers());

test.each<[string, [RequestPath, number][], RequestPath, boolean | undefined]>([
  ['just now', [[WEEK_1, 0]], WEEK_1, true],
  ['too long ago', [[WEEK_1, 6]], WEEK_1, false],
  ['before the clock was set back', [[WEEK_1, -60]], WEEK_1, false],
  ['only for another week', [[WEEK_1, 0]], ['nfl', '2023', 'regular', 2], undefined],
  ['exactly as long ago as allowed, by list', [[['nfl'], 5]], ['nfl'], false],
  ['exactly as long ago as allowed, by text', [['nfl', 5]], 'nfl', true],
  ['for one of two sports', [['nfl', 0]], 'nfl,nba', undefined],
  [
    'for two sports apart',
    [
      ['nfl', 1],
      ['nba', 2],
    ],
    'nfl,nba',
    true,
  ],
  ['too long ago for the first, never for the second', [['nfl', 6]], 'nfl,nba', false],
  ['by a single number', [[7, 1]], 7, true],
  ['without a path', [[undefined, 1]], undefined, true],
  [
    'for week 0, whose place is one level up',
    [[[...WEEK_1.slice(0, 3), 0], 0]],
    WEEK_1.slice(0, 3),
    true,
  ],
  [
    'for week 1 after week 0',
    [
      [[...WEEK_1.slice(0, 3), 0], 3],
      [WEEK_1, 0],
    ],
    WEEK_1,
    true,
  ],
])('a request made %s', (_name, requests, path, expected) => {
  for (const [requestPath, minutesAgo] of requests) fetched(requestPath, minutesAgo);
  // The sports of a text are judged in order and the first that isn't fresh decides: a stale nfl
  // gives false before the absent nba could give undefined.
  expect(getStoreCacheData(TYPE, path, 5).withinTimeLimit).toBe(expected);
});

test('the tag belongs to its path and is gone after signing out', () => {
  fetched(WEEK_1, 0, '"tag-1"');
  expect(getStoreCacheData(TYPE, WEEK_1).etag).toBe('"tag-1"');
  expect(getStoreCacheData(TYPE, ['nfl']).etag).toBe('');
  appStore.dispatch({ type: 'auth/LOGOUT_COMPLETED' });
  expect(getStoreCacheData(TYPE, WEEK_1)).toEqual({ withinTimeLimit: undefined, etag: '' });
});
