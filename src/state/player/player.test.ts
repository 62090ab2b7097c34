import { reducer as playerReducer } from '@/state/player/reducer';
import '@/test/browser_network';
import { clearQueryCache } from '@/core/api';
import { appStore, type Operation, registerReducers } from '@/core/store';
import { getGameStatsRest, onStatUpdatedReceived } from '@/state/score';
import { holdAnswer } from '@/test/hold_answer';
import { type RecordingServer, startRecordingServer } from '@/test/recording_server';
import {
  getInjuryStatuses,
  getPlayersBySport,
  getStatKey,
  getTrendingPlayers,
  getWeeklyStatsByPositions,
  initializePlayerInfoBySport,
  type PlayerStatLine,
} from '.';

let server: RecordingServer;

/** Path → what it answers; what is missing here fails. */
let answers: Record<string, unknown>;

let tag = '"1"';

const getSlice = () => appStore.getState().player;
const takeRequests = () => server.requests.splice(0).map(({ url }) => url);

beforeAll(async () => {
  registerReducers({ player: playerReducer });
  server = await startRecordingServer();
  server.answer(({ url }) => {
    const body = answers[url.split('?')[0]];
    const headers = { ETag: tag, 'Access-Control-Expose-Headers': 'ETag' };
    return body ? { body, headers } : { status: 400, body: { errors: [] } };
  });
});
afterAll(async () => {
  clearQueryCache();
  await server.close();
  await new Promise(requestAnimationFrame);
});

const lineOf = (rush_yd: number, fields: Partial<PlayerStatLine> = {}): PlayerStatLine => ({
  player_id: 'p1',
  sport: 'nfl',
  season: '2026',
  season_type: 'regular',
  week: 5,
  game_id: '20261004_a_b',
  stats: { rush_yd },
  ...fields,
});

function hearLive(...lines: PlayerStatLine[]) {
  jest.useFakeTimers();
  for (const line of lines)
    appStore.dispatch(onStatUpdatedReceived(line, 'nfl', '2026', 5, 'regular'));
  jest.advanceTimersByTime(4000);
  jest.useRealTimers();
}

it.each([
  ['nfl', 'player__p1__nfl__regular__2026__5__stat'],
  ['nba', 'player__p1__nba__regular__2026__20261004_a_b__stat'],
  ['lcs', 'player__p1__lcs__regular__2026__20261004_a_b__stat'],
])('files a line of %s as %s', (sport, key) => {
  expect(getStatKey(lineOf(1, { sport }), 'stat')).toBe(key);
});

it('never takes a live statistic back when a remembered list is shown again', async () => {
  answers = { '/stats/nfl/2026/5': [lineOf(10)] };
  const load = (force = false) =>
    appStore.dispatch(getWeeklyStatsByPositions('nfl', '2026', 5, 'regular', ['WR', 'RB'], force));
  const readYards = () =>
    getSlice().scoreAndProjectionMap[getStatKey(lineOf(0), 'stat')].stats.rush_yd;

  await load();
  expect(takeRequests()).toEqual([
    '/stats/nfl/2026/5?season_type=regular&position[]=RB&position[]=WR&order_by=pts_ppr',
  ]);
  expect(readYards()).toBe(10);
  expect(getSlice().scoreAndProjectionDataFetchMap).toEqual({ nfl_2026_5_stat: true });

  jest.useFakeTimers();
  appStore.dispatch(onStatUpdatedReceived(lineOf(14), 'nfl', '2026', 5, 'regular'));
  appStore.dispatch(onStatUpdatedReceived(lineOf(18), 'nfl', '2026', 5, 'regular'));
  expect(readYards()).toBe(10);
  jest.advanceTimersByTime(4000);
  jest.useRealTimers();
  expect(readYards()).toBe(18);

  const repeated = await load();
  expect(repeated.data).toHaveLength(1);
  expect(takeRequests()).toEqual([]);
  expect(readYards()).toBe(18);

  answers = { '/stats/nfl/2026/5': [lineOf(21)] };
  tag = '"2"';
  await load(true);
  expect(readYards()).toBe(21);
});

it.each<[string, () => Operation<Promise<unknown>>]>([
  ['a week', () => getWeeklyStatsByPositions('nfl', '2026', 5, 'regular', ['TE'], true)],
  ['a game', () => getGameStatsRest('nfl', 'regular', '2026', 'stats', '20261004_a_b')],
])(
  'keeps the live statistic that overtakes the answer for %s, and no earlier one',
  async (_, read) => {
    const lines = (one: number, two: number) => [lineOf(one), lineOf(two, { player_id: 'p2' })];
    const readYards = () =>
      lines(0, 0).map(
        (line) => getSlice().scoreAndProjectionMap[getStatKey(line, 'stat')].stats.rush_yd,
      );
    answers = { '/stats/nfl/2026/5': lines(30, 30), '/stats/nfl/game/20261004_a_b': lines(30, 30) };
    hearLive(...lines(40, 40));
    const deliver = await holdAnswer(() => appStore.dispatch(read()));
    hearLive(lineOf(35));
    await deliver();
    expect(readYards()).toEqual([35, 30]);
  },
);

it('asks for the trending players once in five minutes, and again after a failure', async () => {
  const paths = ['/players/nfl/trending/add?limit=50', '/players/nfl/trending/drop?limit=50'];
  const load = () => appStore.dispatch(getTrendingPlayers('nfl'));

  answers = { '/players/nfl/trending/add': [{ player_id: 'p1', count: 9 }] };
  expect((await load())?.type).toBe('player/GET_TRENDING_PLAYERS_ERROR');
  answers['/players/nfl/trending/drop'] = [{ player_id: 'p2', count: 4 }];
  takeRequests();
  expect(await load()).toMatchObject({ adds: [{ player_id: 'p1' }], drops: [{ player_id: 'p2' }] });
  expect(takeRequests().sort()).toEqual(paths);
  expect(await load()).toBeUndefined();
  expect(takeRequests()).toEqual([]);
});

it('lays injury reports over the player database, whichever comes first', async () => {
  const p1 = { player_id: 'p1', first_name: 'Al' };
  const p2 = { player_id: 'p2', first_name: 'Bo' };
  answers = {
    '/players/nfl': { p1, p2 },
    '/players/nfl/injuries': { p1: { player_id: 'p1', injury_status: 'Out' } },
  };
  await appStore.dispatch(getInjuryStatuses('nfl'));
  const { players } = await appStore.dispatch(getPlayersBySport('nfl', { excludeInjury: true }));
  appStore.dispatch(initializePlayerInfoBySport('nfl', players ?? {}));
  expect(takeRequests()).toContain('/players/nfl?exclude_injury=true');
  expect(getSlice().playerInfoMap.nfl.p1).toMatchObject({ first_name: 'Al', injury_status: 'Out' });

  appStore.dispatch({
    type: 'player/GET_INJURY_STATUSES_COMPLETED',
    sport: 'nfl',
    players: { p2: { player_id: 'p2', injury_status: 'IR' } },
  });
  const { nfl } = getSlice().playerInfoMap;
  expect([nfl.p1.injury_status, nfl.p2.injury_status]).toEqual([undefined, 'IR']);

  const unchanged = await appStore.dispatch(getPlayersBySport('nfl', {}, tag));
  expect(unchanged).toMatchObject({ etagsMatch: true });
});
