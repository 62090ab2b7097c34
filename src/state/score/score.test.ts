/*
 * Checks batched reads, live scores and failures against a recording server, with only the score
 * and sportInfo reducers registered. The tests share one store and build on each other: the games
 * filed by the first are those that later ones update or move, so their order matters.
 */
import { reducer as scoreReducer } from '@/state/score/reducer';
import { reducer as sportInfoReducer } from '@/state/sport_info/reducer';
import '@/test/browser_network';
import { waitFor } from '@testing-library/react-native';
import { clearQueryCache } from '@/core/api';
import { appStore, registerReducers } from '@/core/store';
import { type RecordingServer, startRecordingServer } from '@/test/recording_server';
import { batchGetScoresByWeek, type Game, getPlaysForWeek, getTeamGame, onScoreUpdated } from '.';

const { dispatch, getState } = appStore;
let server: RecordingServer;

/**
 * A game counts as last updated at 1 unless told otherwise; live scores below use 5 to be the
 * newer ones.
 */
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
  // Week 3 is wanted twice and out of order, yet the one request must name 1, 2, 3.
  for (const week of [3, 1, 2, 3]) dispatch(batchGetScoresByWeek('nfl', 'regular', '2026', week));
  await waitFor(() => expect(findGame(2, 'BUF')?.game_id).toBe('game-2'));
  const asked = server.requests.map(({ url }) => new URL(url, server.url).searchParams);
  expect(asked.map((params) => params.getAll('weeks[]'))).toEqual([['1', '2', '3']]);
});

it('follows live scores, and leaves an answer that they have overtaken', async () => {
  dispatch(onScoreUpdated('nfl', game(1, { status: 'in_game', last_updated: 5 })));
  await waitFor(() => expect(findGame(1, 'SEA')?.status).toBe('in_game'));
  // Carries game 1 as of 1, while the live score held is of 5. The reducer must return the very
  // same state object, not just an equal one.
  const late = { type: 'score/BATCH_GET_SCORES_BY_WEEK_COMPLETED', scores: [game(1)] };
  expect(scoreReducer(getState().score, late)).toBe(getState().score);
});

it('shows a game only in the week to which it was moved', async () => {
  dispatch(onScoreUpdated('nfl', game(3, { week: 4, last_updated: 5 })));
  await waitFor(() => expect(findGame(4, 'SEA')?.game_id).toBe('game-3'));
  // The first test filed this game under week 3, so the move must also take it out of there.
  expect(findGame(3, 'SEA')).toBeUndefined();
});

it('reports a failed request for plays as a failure, not as plays', async () => {
  server.answer(() => ({ status: 404 }));
  // The operation resolves with the action it dispatched, so the failure shows in its type and
  // nothing has to be caught.
  const { type } = await dispatch(getPlaysForWeek('nfl', 'regular', '2026', 1));
  expect(type).toBe('score/GET_PLAYS_BY_WEEK_ERRORS');
});

it('takes what some seasons answer, and fails only when nothing has come', async () => {
  // Only the season 2024 gets an answer; requests for others fail with 404.
  server.answer(({ url }) => (url.includes('2024') ? { body: [game(4)] } : { status: 404 }));
  const ask = async (...seasons: string[]) => {
    const told = jest.fn();
    // A mock takes the place of dispatch, so the store stays as it was. The calls fall into one
    // window and must end in a single action.
    for (const season of seasons) batchGetScoresByWeek('nfl', 'regular', season, 4)(told, getState);
    await waitFor(() => expect(told).toHaveBeenCalledTimes(1));
    return told.mock.calls[0][0];
  };
  expect(await ask('2023', '2024')).toMatchObject({ scores: [game(4)] });
  // One error for each of the two failed seasons.
  expect((await ask('2022', '2023')).errors).toHaveLength(2);
});
