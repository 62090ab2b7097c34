/*
 * Checks the score, play and cache-state services against a recording server and the one shared
 * query client. Each test fills the cache by a query or by hand, then sends a live batch, a second
 * answer or a hook at it and compares what is held. The client and the request log are emptied
 * before each test, since both outlive it.
 */
import '@/test/browser_network';
import { onlineManager } from '@tanstack/react-query';
import { render, renderHook, waitFor } from '@testing-library/react-native';
import { ApiClient } from '@/core/api';
import { type RecordingServer, startRecordingServer } from '@/test/recording_server';
import { type Play, PlayService, type Score, ScoreService } from '.';
import { QueryCacheStateManager } from './query_cache_state_manager';

/**
 * The selector mock reads this at each call, so a test can change the network state between
 * renders. Jest lifts `jest.mock` above the imports and lets its factory use outer variables only
 * if their names begin with `mock`.
 */
let mockIsConnected: boolean | null = true;

jest.mock('@/core/store', () => ({
  useAppSelector: (select: (state: object) => unknown) =>
    select({
      sportInfo: {},
      nativeUI: { appState: 'active' },
      network: { isConnected: mockIsConnected },
    }),
}));

const { Client } = ApiClient;

/**
 * `fields` is spread last, so it overrides any default, even the id.
 */
const game = (game_id: string, last_updated: number, fields: Partial<Score> = {}): Score => ({
  sport: 'nfl',
  season_type: 'regular',
  season: '2026',
  week: 16,
  date: '2026-12-26',
  game_id,
  status: 'in_game',
  start_time: 0,
  last_updated,
  ...fields,
});

const play = (play_id: string, sequence: number): Play => ({
  play_id,
  sequence,
  sport: 'nfl',
  season_type: 'regular',
  season: '2026',
  week: 16,
  game_id: 'a',
  time: 0,
});

let server: RecordingServer;

beforeAll(async () => {
  server = await startRecordingServer();
});

beforeEach(() => {
  Client.clear();
  // Indexes such as `requests[1]` then count from the start of the current test.
  server.requests.length = 0;
});

afterAll(() => {
  Client.clear();
  return server.close();
});

const { getScoresByDateQuery, getScoresByWeekQuery } = ScoreService.QueryGenerators;

it('lays live scores over the lists that are held, and creates none', async () => {
  server.answer(() => ({ body: [game('a', 1), game('b', 1)] }));
  const query = getScoresByWeekQuery('nfl', 'regular', '2026', 16);
  const before = await ApiClient.query(query);

  // Game b comes twice and 3 beats 2; c is new to the list and joins it; a is not in the batch and
  // stays at 1, behind the changed ones.
  await ScoreService.Cache.update([game('b', 2), game('b', 3), game('c', 2)]);

  const after = Client.getQueryData<typeof before>(query.queryKey);
  expect(after?.data.map(({ game_id, last_updated }) => [game_id, last_updated])).toEqual([
    ['b', 3],
    ['c', 2],
    ['a', 1],
  ]);
  // A live update gives the entry a new id but leaves its fetch time alone, so it does not pass
  // for a fresh answer from the server.
  expect(after?.id).not.toBe(before.id);
  expect(after?.lastFetchedAt).toBe(before.lastFetchedAt);
  // The games also carry a date, yet no list by date appears beside the one by week.
  expect(Client.getQueryCache().getAll()).toHaveLength(1);
});

it('loses neither live scores to an answer under way, nor what that answer knows', async () => {
  const { queryKey } = getScoresByWeekQuery('nfl', 'regular', '2026', 16);
  Client.setQueryData(queryKey, { data: [game('a', 1), game('b', 1)] });
  // The promise inside `queryFn` puts its `resolve` here, so the test decides when the load ends.
  let answer = (_entry: { data: unknown[] }) => {};
  const queryFn = () => new Promise<{ data: unknown[] }>((resolve) => (answer = resolve));
  const load = Client.fetchQuery({ queryKey, queryFn });
  // Not awaited yet: the batch has to meet a load that is still under way. The answer then brings
  // a at 2 and b at 2, and the live b at 3 must outlast it, which gives 3, 2.
  const update = ScoreService.Cache.update([game('b', 3)]);
  answer({ data: [game('a', 2), game('b', 2)] });
  await Promise.all([load, update]);
  const entry = Client.getQueryData<{ data: ReturnType<typeof game>[] }>(queryKey);
  expect(entry?.data.map(({ last_updated }) => last_updated)).toEqual([3, 2]);
});

it('keeps live plays in their order', async () => {
  const key = PlayService.Cache.Keys.getPlaysByGameIdKey('nfl', 'regular', '2026', 'a');
  Client.setQueryData(key, { data: [play('3', 30), play('1', 10)] });
  // Play 3 is held at 30 and moves to 31 without being doubled; 2 slots in between 31 and 10, so
  // the order stays descending.
  await PlayService.Cache.update([play('2', 20), play('4', 40), play('3', 31)]);
  const entry = Client.getQueryData<{ data: Play[] }>(key);
  expect(entry?.data.map(({ sequence }) => sequence)).toEqual([40, 31, 20, 10]);
});

it('asks with the tag of the held scores and keeps them when nothing has changed', async () => {
  // Under CORS a script can't read `ETag` from another origin's answer unless the server exposes
  // it.
  const headers = { ETag: '"1"', 'Access-Control-Expose-Headers': 'ETag' };
  server.answer(() => ({ headers, body: [game('a', 1)] }));
  const query = getScoresByDateQuery('nfl', '2026-12-26');
  const first = await ApiClient.query(query);
  server.answer(() => ({ status: 304 }));
  // With a `staleTime` of 0 the held entry counts as old, so a second request really goes out.
  const second = await ApiClient.query(query, { staleTime: 0 });
  expect(server.requests[1].headers['if-none-match']).toBe('"1"');
  // `toBe` asks for the very same array, not an equal one.
  expect(second.data).toBe(first.data);
});

it('refuses a body that is no list and keeps the entry', async () => {
  server.answer(() => ({ body: [game('a', 1)] }));
  const query = getScoresByDateQuery('nfl', '2026-12-26');
  const held = await ApiClient.query(query);
  server.answer(() => ({ body: { unexpected: true } }));
  await expect(ApiClient.query(query, { staleTime: 0 })).rejects.toThrow(
    'Scores data is not an array',
  );
  expect(Client.getQueryData(query.queryKey)).toBe(held);
});

// Without a zone these times are local. Both fall after midnight, so the longer time begins not
// with the new day but somewhere between 01:30 and 02:30.
it.each([
  ['2026-12-27T01:30:00', 5],
  ['2026-12-27T02:30:00', 15],
])('counts the scores of 26 December at %s as fresh for %i minutes', (now, minutes) => {
  jest.useFakeTimers({ now: new Date(now) });
  const { staleTime } = getScoresByDateQuery('nfl', '2026-12-26').options;
  jest.useRealTimers();
  expect(staleTime).toBe(minutes * 60_000);
});

it('reads a game id that holds the separator', () => {
  const { getFullyQualifiedId, getInfoFromFullyQualifiedGameId } = ScoreService.Identify;
  // The underscores inside the game id must survive: cutting at each one would leave only `2026`
  // of it.
  const id = getFullyQualifiedId('nfl', 'regular', '2026', '2026_16_a');
  expect(getInfoFromFullyQualifiedGameId(id)).toEqual({
    sport: 'nfl',
    seasonType: 'regular',
    season: '2026',
    gameId: '2026_16_a',
  });
});

it('gives the score of one game, read by date when there is one', async () => {
  server.answer(() => ({ body: [game('a', 1), game('b', 1)] }));
  const { result, unmount } = renderHook(() =>
    ScoreService.Hooks.useScoreForGame('nfl', 'regular', '2026', 'b', {
      week: 16,
      date: '2026-12-26',
    }),
  );
  await waitFor(() => expect(result.current.data).toEqual(game('b', 1)));
  // Week and date are both given, but a single request goes out, and it is the one by date.
  expect(server.requests.map(({ url }) => url)).toEqual(['/scores/nfl/date/2026-12-26']);
  unmount();
});

it('joins the latest plays with those of the whole week', async () => {
  // `from` marks which of the two answers a play came from.
  const playFrom = (from: string, sequence: number) => ({
    ...play(String(sequence), sequence),
    from,
  });
  server.answer(({ url }) => ({
    body: url.endsWith('limit=100')
      ? [playFrom('tail', 3), playFrom('tail', 2)]
      : [playFrom('full', 2), playFrom('full', 1)],
  }));
  const { result, unmount } = renderHook(() =>
    PlayService.Hooks.useRecentPlayBySportAndWeek('nfl', 'regular', '2026', 16),
  );
  // Play 2 is in both answers and appears once, in the version of the latest plays.
  const expected = [playFrom('tail', 3), playFrom('tail', 2), playFrom('full', 1)];
  await waitFor(() => expect(result.current.plays).toEqual(expected));
  unmount();
});

it('counts as offline only when the network says so', () => {
  // Null, a state not yet known, counts as online. Ending with true leaves the global
  // `onlineManager` online.
  const states = [null, false, true].map((isConnected) => {
    mockIsConnected = isConnected;
    render(<QueryCacheStateManager />);
    return onlineManager.isOnline();
  });
  expect(states).toEqual([true, false, true]);
});
