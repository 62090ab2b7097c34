import { reducer as scoreReducer } from '@/state/score/reducer';
import { reducer as sportInfoReducer } from '@/state/sport_info/reducer';
import '@/test/browser_network';
import { waitFor } from '@testing-library/react-native';
import { clearQueryCache } from '@/core/api';
import { appStore, registerReducers } from '@/core/store';
import { type RecordingServer, startRecordingServer } from '@/test/recording_server';
import { batchGetScoresByWeek, type Game, getTeamGame, onScoreUpdated } from '.';

const { dispatch, getState } = appStore;
let server: RecordingServer;

/** Scores are gathered for up to a second before anything happens. */
const GATHERED = { timeout: 4000 };

const game = (week: number, fields: Partial<Game> = {}): Game => ({
  game_id: `game-${week}`,
  sport: 'nfl',
  season: '2026',
  season_type: 'regular',
  week,
  date: '2026-12-27',
  start_time: 0,
  status: 'pre_game',
  last_updated: 1,
  metadata: { home_team: 'SEA', away_team: 'BUF' },
  ...fields,
});

const findGame = (week: number, team: string) =>
  getTeamGame(getState(), { sport: 'nfl', season: '2026', seasonType: 'regular', week }, team);

beforeAll(async () => {
  server = await startRecordingServer();
  registerReducers({ score: scoreReducer, sportInfo: sportInfoReducer });
});

afterAll(async () => {
  clearQueryCache();
  await server.close();
});

it('asks once for all the weeks of a season that are wanted at the same time', async () => {
  server.answer(() => ({ body: [game(1), game(2), game(3)] }));
  for (const week of [3, 1, 2, 3]) dispatch(batchGetScoresByWeek('nfl', 'regular', '2026', week));
  await waitFor(() => expect(findGame(2, 'BUF')?.game_id).toBe('game-2'), GATHERED);
  const asked = server.requests.map(({ url }) => new URL(url, server.url).searchParams);
  expect(asked.map((params) => params.getAll('weeks[]'))).toEqual([['1', '2', '3']]);
});

it('follows live scores, and leaves an answer that they have overtaken', async () => {
  dispatch(onScoreUpdated('nfl', game(1, { status: 'in_game', last_updated: 5 })));
  await waitFor(() => expect(findGame(1, 'SEA')?.status).toBe('in_game'), GATHERED);
  const late = { type: 'score/BATCH_GET_SCORES_BY_WEEK_COMPLETED', scores: [game(1)] };
  expect(scoreReducer(getState().score, late)).toBe(getState().score);
});
