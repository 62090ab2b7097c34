/*
 * Checks the player selectors on plain state objects, without a running store. `stateOf` lays a
 * test's own parts over the initial player state, and `lineOf` makes the game lines that go into
 * it. The first block sends its lines through the real reducer, because the selectors it tests
 * read what the reducer makes of them; the later blocks write the state directly. The expected
 * numbers follow from the few games listed at the top of each block, so a change to one game
 * shifts several expectations.
 */
import type { RootState } from '@/core/store';
import { layGamesOnWeek } from '@/rules/games';
import { reducer } from '../reducer';
import { initialState, type PlayerState } from '../state';
import type { PlayerStatLine } from '../types';
import {
  getAverageStatsByHero,
  getAverageStatsForSeason,
  getAverageStatsOrDefault,
  getNbaLockInModeDataForPlayer,
  getNbaPlayerScoreIdsByWeekForTeam,
  getNbaPlayerScoreIdsForTeam,
  getRecentGameStats,
  getRecentGameStatsForPlayer,
} from '.';

/**
 * `others` replaces whole slices, since the spread is shallow: a test that passes its own `league`
 * loses the scoring settings of league 1. Those count each point double, so 30 points score 60.
 */
const stateOf = (player: Partial<PlayerState>, others: object = {}) =>
  ({
    player: { ...initialState, ...player },
    sportInfo: { nba: { season: '2026', season_type: 'regular', week: 7 } },
    league: { leaguesMap: { 1: { scoring_settings: { pts: 2 } } } },
    ...others,
  }) as unknown as RootState;

/** A game of December 2026, whose 7th is a Monday. */
const lineOf = (day: number, stats: object, fields: Partial<PlayerStatLine> = {}) =>
  ({
    player_id: 'p',
    sport: 'nba',
    season: '2026',
    season_type: 'regular',
    week: 7,
    team: 'OLD',
    date: `2026-12-${String(day).padStart(2, '0')}`,
    game_id: `202612${String(day).padStart(2, '0')}_OLD`,
    stats,
    ...fields,
  }) as PlayerStatLine;

// The player's record already says NEW, while his lines of the 7th and 9th still say OLD. The
// line's own team therefore has to decide whose game it was.
describe('a player who changed teams on Wednesday', () => {
  const player = { player_id: 'p', team: 'NEW' };
  const take = (state: PlayerState, data: PlayerStatLine[]) =>
    reducer(state, { type: 'player/GET_WEEKLY_STATS_BY_POSITIONS', category: 'stat', data });
  // The 9th comes before the 7th on purpose: the ids are expected in order of date, not of
  // arrival.
  const moved = take(initialState, [
    lineOf(9, {}, { player }),
    lineOf(7, {}, { player }),
    lineOf(11, {}, { player, team: 'NEW', game_id: '20261211_NEW' }),
  ]);
  // It has the same week number as the other lines, 7, so only the season keeps it apart. Arriving
  // in a second action, it must also leave the first action's games in place.
  const lastYear = lineOf(1, {}, { player, season: '2025', game_id: '20251202_OLD' });
  const state = stateOf(take(moved, [lastYear]));
  // A function, so that each call passes a new array with the same contents. The `toBe` below then
  // proves that the ids are remembered by content and not by the identity of the array or the
  // state.
  const newTeamIds = () => ['20261208_NEW', '20261211_NEW'];

  it("has the old team's games, then the new team's later ones", () => {
    const ids = getNbaPlayerScoreIdsForTeam(state, 7, '2026', 'p', newTeamIds());
    // The new team's game of the 8th is missing because he still played for the old team on the
    // 9th.
    expect(ids).toEqual(['20261207_OLD', '20261209_OLD', '20261211_NEW']);
    expect(getNbaPlayerScoreIdsForTeam({ ...state }, 7, '2026', 'p', newTeamIds())).toBe(ids);
    expect(getNbaPlayerScoreIdsForTeam(state, 7, '2025', 'p')).toEqual(['20251202_OLD']);
  });

  it('has none of the new team’s games in a week before, even if the two teams met', () => {
    const meeting = '20261201_OLD';
    // The same id stands in his own line and in the new team's list, and must come out once. The
    // new team's other game of that week, on the 2nd, must not come out at all.
    const before = take(initialState, [lineOf(1, {}, { player, week: 6, game_id: meeting })]);
    const ofNewTeam = [meeting, '20261202_NEW'];
    const ids = getNbaPlayerScoreIdsForTeam(stateOf(before), 6, '2026', 'p', ofNewTeam);
    expect(ids).toEqual([meeting]);
  });

  // The seven places run from Monday to Sunday, with an empty id on a day without a game: the 7th
  // is place 0, the 9th place 2 and the 11th place 4. Week 7 is asked for in both rows; once the
  // calendar has moved on to week 8, the new team's Friday game is no longer expected.
  it.each([
    [7, ['20261207_OLD', '', '20261209_OLD', '', '20261211_NEW', '', '']],
    [8, ['20261207_OLD', '', '20261209_OLD', '', '', '', '']],
  ])('has them on their days when the calendar says week %d', (week, ids) => {
    const then = { ...state, sportInfo: { nba: { ...state.sportInfo.nba, week } } };
    const days = getNbaPlayerScoreIdsByWeekForTeam(
      then,
      7,
      '2026',
      'p',
      layGamesOnWeek(newTeamIds()),
    );
    expect(days.map(({ game_id }) => game_id)).toEqual(ids);
  });
});

// The columns are the games' statuses, the time he became a starter, the game that can be locked
// in, the running game and the ineligible ones. A running game takes the chance away from a
// finished one before it, as the third row shows. In the last row g1 is running but began before
// he was a starter, so it is listed as ineligible and not as running.
it.each([
  [['pre_game', 'complete'], 0, '', '', []],
  [['complete', 'complete', 'pre_game'], 0, 'g1', '', []],
  [['complete', 'in_game'], 0, '', 'g1', []],
  [['complete', 'pre_game'], 15, '', '', ['g0']],
  [['complete', 'complete'], 15, 'g1', '', ['g0']],
  [['complete', 'in_game'], 25, '', '', ['g0', 'g1']],
])('locks in after %j, a starter since %d', (statuses, since, candidate, running, ineligible) => {
  // Games start at 10, 20 and 30, so a starter since 15 misses only g0, and one since 25 misses g0
  // and g1.
  const games = statuses.map((status, index) => [
    `g${index}`,
    { status, start_time: 10 * (index + 1) },
  ]);
  const settings = { last_substituted_as_starter: since };
  const state = stateOf(
    {},
    {
      score: { scoresMap: Object.fromEntries(games) },
      league: { leaguePlayersStatusMap: { 1: { p: { settings } } } },
    },
  );
  const ids = statuses.map((_status, index) => `g${index}`);
  // The index is fixed at 1 because g1 is the only candidate in the table; a row with another
  // candidate needs its own index.
  expect(getNbaLockInModeDataForPlayer(state, '1', 'p', ids)).toEqual({
    canLockInGameId: candidate,
    canLockInGameIdIndex: candidate ? 1 : undefined,
    inProgressGameId: running,
    gamesIneligibleForLockIn: ineligible,
  });
});

describe('a season of three games', () => {
  // The 1st and the 8th are Tuesdays, the 10th is a Thursday.
  const games = [
    lineOf(1, { pts: 10 }, { week: 1 }),
    lineOf(8, { pts: 30, reb: 6 }, { week: 2 }),
    lineOf(10, { pts: 8 }, { week: 2 }),
  ];
  const scheduled = (game_id: string, home: string) => ({ game_id, home: { team: home } });
  // A week stands at its number minus one. Counted by place, the line of the 8th would meet the
  // home game of the 7th; its id leads to the game at X instead.
  const OLD = [
    [scheduled('20261201_OLD', 'OLD')],
    // He sat out the first.
    [
      scheduled('20261207_OLD', 'OLD'),
      scheduled('20261208_OLD', 'X'),
      scheduled('20261210_OLD', 'OLD'),
    ],
  ];
  // The empty line of the 3rd and the null week must not count towards the averages. The recent
  // games are a separate list, latest first, with other points for the 8th.
  const state = stateOf({
    playerStats: { p_2026: { 1: [games[0], lineOf(3, {})], 2: games.slice(1), 3: null } },
    scheduleByTeam: { nba: { 2026: { regular: { OLD } } } } as never,
    recentPlayerStatsMap: {
      nba: {
        p: {
          2026: [games[2], lineOf(9, {}, { stats: undefined }), lineOf(8, { pts: 1.5 }), games[0]],
        },
      },
    },
  });

  it('is averaged by weekday and by venue', () => {
    const wanted = { sport: 'nba', playerId: 'p', season: '2026', scoringSettings: { pts: 1 } };
    // Tuesday is (10 + 30) / 2 = 20. At home he has (10 + 8) / 2 = 9 points, and in all 48 / 3 =
    // 16 points and 6 / 3 = 2 rebounds: a statistic absent from a game still divides by all the
    // games.
    expect(getAverageStatsForSeason(state, wanted)).toEqual({
      statsByDay: [0, 20, 0, 8, 0, 0, 0],
      min: 0,
      max: 20,
      homeStats: { pts: 9, fpts: 9 },
      awayStats: { pts: 30, reb: 6, fpts: 30 },
      allStats: { pts: 16, reb: 2, fpts: 16 },
    });
  });

  it('finds the venue of a line without a game id by its place in the week', () => {
    // The empty line of the 7th is not averaged but holds place 0, so that the 8th falls on the
    // away game and the 10th on the last home game.
    const lines = [lineOf(7, {}), ...games.slice(1)].map((line) => ({
      ...line,
      game_id: undefined,
    }));
    const bare = stateOf({ ...state.player, playerStats: { p_2026: { 2: lines } } });
    const wanted = { sport: 'nba', playerId: 'p', season: '2026' };
    expect(getAverageStatsForSeason(bare, wanted)).toMatchObject({
      homeStats: { pts: 8 },
      awayStats: { pts: 30 },
    });
  });

  it("gives its last games with a league's points, also one that he sat out", () => {
    expect(getRecentGameStats(state, 'p', '2026', 3, 'nba', 'reb', '1').scores).toEqual([
      0, 60, 16,
    ]);
    // The rebounds missing on the 10th read as 0, and the range is that of the scores, not of the
    // rebounds.
    expect(getRecentGameStats(state, 'p', '2026', 2, 'nba', 'reb', '1')).toMatchObject({
      scores: [60, 16],
      statValues: [6, 0],
      min: 16,
      max: 60,
    });
  });

  it('leaves a game without statistics out of the recent average', () => {
    // The average is that of 8 and 1.5 alone, 4.75, given as "4.7". The minimum passes over the
    // empty game too, though it shows as 0 among the values.
    expect(getRecentGameStatsForPlayer(state, 'nba', 'p', '2026', 'pts', 3)).toMatchObject({
      statValues: [8, 0, 1.5],
      average: '4.7',
      min: 1.5,
      max: 8,
    });
  });
});

it('takes no other sport’s season for a player’s, where their ids are the same', () => {
  // The key holds only the player and the season, so both sports look up the same entry.
  const line = lineOf(1, { pts: 20 }, { sport: 'nba' });
  const state = stateOf({ playerAvgStats: { p_2026: line } });
  const read = (sport: string) =>
    getAverageStatsOrDefault(state, { sport, playerId: 'p', season: '2026' });
  expect(read('nba')).toBe(line);
  expect(read('mlb')).toEqual({ sport: 'mlb', stats: {} });
});

it('averages a League of Legends player by champion', () => {
  const played = [
    ['a', { kill: 4, win: 1 }],
    ['b', { kill: 1 }],
    ['a', { kill: 2 }],
    ['a', { kill: 9 }],
  ] as const;
  // All four lines share a date, so the game ids are what tie each one to its champion and status.
  const lines = played.map(([, stats], index) => lineOf(1, stats, { game_id: `g${index}` }));
  const games = played.map(([hero_id], index) => [
    `g${index}`,
    {
      status: index === 3 ? 'in_game' : 'complete',
      metadata: { hero_map: { p: { hero_id } } },
    },
  ]);
  const state = stateOf(
    { playerStats: { p_2026: { 1: lines } } },
    {
      score: { scoresMap: Object.fromEntries(games) },
      hero: { heroesMap: { lcs: { a: { name: 'Ash' } } } },
    },
  );
  const wanted = { sport: 'lcs', playerId: 'p', season: '2026', scoringSettings: { kill: 3 } };
  // The fourth game is still running and is left out: champion a has (4 + 2) / 2 = 3 kills, which
  // score 3 × 3 = 9. A statistic that no game lists, such as b's deaths, is expected as 0.
  expect(getAverageStatsByHero(state, wanted)).toMatchObject({
    a: { heroId: 'a', heroName: 'Ash', stats: { gp: 2, win: 0.5, kill: 3, pts: 9 } },
    b: { heroId: 'b', stats: { gp: 1, win: 0, death: 0 } },
  });
});
