/*
 * Checks what the reducer derives from batches of games: basketball's weeks by team, statuses, the
 * next game and college tournaments. Each case builds small games, sends them through `stateAfter`
 * batch by batch, and compares the resulting maps, since the order in which answers arrive must
 * not spoil them. One case tests the bracket rule for missed picks directly, without the store.
 */
import { getPickSubstitutions } from '@/rules/brackets';
import { reducer } from './reducer';
import type { Game } from './types';

/**
 * The start time is read from the digits that open the id, so `20261221_A_B` starts before
 * `20261225_C_A`. An id such as `RD0_WEST` has none and starts at 0.
 */
const game = (game_id: string, fields: Partial<Game>): Game => ({
  game_id,
  sport: 'nba',
  season: '2026',
  season_type: 'regular',
  week: 1,
  date: '2026-12-21',
  start_time: Number.parseInt(game_id, 10) || 0,
  status: 'pre_game',
  last_updated: 1,
  ...fields,
});

const meeting = (home_team: string, away: string) => ({ home_team, away_team: { team: away } });

/**
 * Each batch is an action of its own, so a later one meets what the earlier ones have filed.
 */
const stateAfter = (...batches: Game[][]) =>
  batches.reduce(
    (state, scores) => reducer(state, { type: 'score/GET_ALL_SCORES_COMPLETED', scores }),
    reducer(undefined, { type: 'start' }),
  );

describe('basketball weeks', () => {
  const monday = game('20261221_A_B', { metadata: meeting('A', 'B') });
  const friday = game('20261225_C_A', { metadata: meeting('C', 'A'), date: '2026-12-25' });

  // Friday's game is filed first, so the order expected below must come from sorting, not from
  // arrival.
  it('keeps every team’s week when one game changes, in the order of play', () => {
    const before = stateAfter([friday], [monday]);
    const scores = [{ score: { ...monday, status: 'in_game', last_updated: 2 } }];
    const state = reducer(before, { type: 'score/ON_SCORES_UPDATED', scores });
    expect(state.nbaScoreIdsForTeam['2026_1']).toEqual({
      A: [monday.game_id, friday.game_id],
      B: [monday.game_id],
      C: [friday.game_id],
    });
    // A new status moves no game, so the very same object has to be kept.
    expect(state.nbaScoreIdsByWeekForTeam).toBe(before.nbaScoreIdsByWeekForTeam);
    // For basketball a week's statuses stand under game ids, as a team can play several times in
    // it; a day's stand under teams.
    expect(state.scoreStatusMap.nba).toMatchObject({
      '2026_regular_1': { [monday.game_id]: 'in_game', [friday.game_id]: 'pre_game' },
      '2026_regular_2026-12-21': { A: 'in_game', B: 'in_game' },
    });
    expect(before.scoreStatusMap.nba['2026_regular_1'][monday.game_id]).toBe('pre_game');
    // Monday's game was next until it started. As the next game itself has changed, the held games
    // are searched again and Friday's is found.
    expect([before, state].map(({ nextGameMap }) => nextGameMap.nba)).toEqual([
      monday.game_id,
      friday.game_id,
    ]);
  });

  it.each([
    ['pre_game', '20261221_A_C'],
    ['postponed', '20261221_A_B'],
  ])('of two games on a day, with the later one %s, shows %s', (status, shown) => {
    // Both games start at the same time. The second takes the day from the first, unless it is
    // postponed and drops out before the week is laid out.
    const later = game('20261221_A_C', { metadata: meeting('A', 'C'), status });
    expect(stateAfter([monday, later]).nbaScoreIdsByWeekForTeam['2026_1'].A[0].game_id).toBe(shown);
  });

  // The old week is laid out anew as well, which leaves C there with an empty list rather than no
  // entry.
  it('takes a game that is moved out of its old week', () => {
    const moved = { ...friday, week: 2, last_updated: 2 };
    const { nbaScoreIdsForTeam } = stateAfter([monday, friday], [moved]);
    expect(nbaScoreIdsForTeam['2026_1']).toEqual({
      A: [monday.game_id],
      B: [monday.game_id],
      C: [],
    });
    expect(nbaScoreIdsForTeam['2026_2']).toEqual({ A: [friday.game_id], C: [friday.game_id] });
  });

  // The week keys by team lack the part of the season: a pre-season game of week 1 would land in
  // `2026_1` beside the regular ones.
  it('leaves the pre-season out, and keeps the seasons apart', () => {
    const lastYear = game('20251222_A_B', { season: '2025', metadata: meeting('A', 'B') });
    const friendly = game('20261001_A_B', { season_type: 'pre', metadata: meeting('A', 'B') });
    const state = stateAfter([monday], [lastYear], [friendly]);
    expect(state.nbaScoreIdsForTeam['2026_1'].A).toEqual([monday.game_id]);
    expect(state.nbaScoreIdsForTeam['2025_1'].A).toEqual([lastYear.game_id]);
    expect(state.nba?.['2026_pre_1']).toEqual([friendly.game_id]);
  });
});

it('keeps the play-in games of all regions, and each season’s tournament by itself', () => {
  const playIn = (bracket: string, status: string, season = '2026') =>
    game(`RD0_${bracket}`, {
      sport: 'cbb',
      season,
      season_type: 'post',
      week: 0,
      status,
      last_updated: Number(season),
      metadata: {
        bracket,
        home_team: { team: `${bracket}1`, seed: 16, points: 60 },
        away_team: { team: `${bracket}2`, seed: 16, points: 60 },
      },
    });
  // The second batch holds one id for two seasons. The older season is filed first, so the game of
  // 2026 ends up in `scoresMap`, and the third batch cannot replace it.
  const { collegeTournaments, scoresMap } = stateAfter(
    [playIn('WEST', 'complete')],
    // Their games have the same ids.
    [playIn('EAST', 'pre_game'), playIn('EAST', 'complete', '2025')],
    [playIn('EAST', 'complete', '2025')],
  );
  expect(scoresMap.RD0_EAST).toMatchObject({ season: '2026', status: 'pre_game' });
  // At 60 to 60 the away team counts as the winner, so WEST1 is out. Its week is 0, but
  // elimination counts from round 1.
  expect(collegeTournaments[2026]).toMatchObject({
    firstFour: {
      EAST: { 16: { homeTeam: 'EAST1', awayTeam: 'EAST2' } },
      WEST: { 16: { homeTeam: 'WEST1', awayTeam: 'WEST2', winner: 'WEST2' } },
    },
    eliminated: { WEST1: 1 },
  });
  expect(collegeTournaments[2025].eliminated).toEqual({ EAST1: 1 });
});

// Slot 1 is the sole miss: P was picked and W won. So P gives way to W in slot 4, and W to P in
// slot 5.
it('swaps the two teams of a match whose winner an entry has missed', () => {
  const missed = { winner: 'W', loser: 'P', pick: 'P' };
  expect(getPickSubstitutions((slot) => (slot === 1 ? missed : undefined))).toEqual({
    4: { P: 'W' },
    5: { W: 'P' },
    6: { W: 0 },
  });
});

it('lets no old answer undo a result that came without a time', () => {
  // The explicit `undefined` overrides the default time of 1. The second answer then takes over
  // the held time 5, and the third, at 2, is too old.
  const { scoresMap } = stateAfter(
    [game('1', { last_updated: 5, status: 'in_game' })],
    [game('1', { last_updated: undefined, status: 'complete' })],
    [game('1', { last_updated: 2, status: 'pre_game' })],
  );
  expect(scoresMap[1].status).toBe('complete');
});
