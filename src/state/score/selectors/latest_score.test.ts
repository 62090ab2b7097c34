/*
 * Checks which of several records of a game is taken as the latest, by stage, update time, start
 * and season. The table compares pairs of records, and the last test goes through the store, where
 * a tournament's ids recur.
 */
import type { RootState } from '@/core/store';
import type { Game } from '../types';
import { getLatestScore, getLatestScoreSelector } from './latest_score';

/**
 * An update time of 0 counts as unknown, and the equal default starts leave the decision to the
 * other fields.
 */
const game = (status: string, last_updated = 0, start_time = 1) =>
  ({ status, last_updated, start_time }) as Game;

it.each([
  ['begun', game('in_game'), game('pre_game', 9)],
  ['newer', game('in_game', 2), game('in_game', 1)],
  ['postponed', game('postponed', 2), game('pre_game', 1)],
  ['canceled, who knows when', game('canceled'), game('pre_game', 1)],
  ['postponed halfway', game('postponed', 2), game('in_game', 1)],
  ['played at last', game('complete', 3, 2), game('postponed', 2)],
  ['ahead again', game('pre_game', 3), game('postponed', 2)],
  ['ahead again, on a new date', game('pre_game', 0, 2), game('postponed')],
  ['over, though it names no season', game('complete'), { ...game('in_game'), season: '2026' }],
  [
    "this season's",
    { ...game('pre_game'), season: '2026' },
    { ...game('complete', 9), season: '2025' },
  ],
])('of two records of a game, takes the one that is %s', (_name, latest, older) => {
  // The very record is expected, not a copy, and trying both orders shows that its place in the
  // list doesn't decide.
  expect(getLatestScore([latest, older])).toBe(latest);
  expect(getLatestScore([older, undefined, latest])).toBe(latest);
});

it('keeps the game of an entry from an earlier tournament, whose ids are taken again', () => {
  const place = { game_id: 'RD1_EAST_1', sport: 'cbb' };
  const lineScore = { ...game('complete'), ...place, season: '2025' };
  // Though updated at 9, it is passed over, because its season differs from that of `lineScore`.
  const scoresMap = { [place.game_id]: { ...game('pre_game', 9), ...place, season: '2026' } };
  const state = { score: { scoresMap }, dfs: { scoresForDfs: {} } } as unknown as RootState;
  expect(getLatestScoreSelector(state, { sport: 'cbb', gameId: place.game_id, lineScore })).toBe(
    lineScore,
  );
});
