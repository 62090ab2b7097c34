/*
 * Checks the rules by which games are put into words, sorted, filtered and highlighted. Nearly
 * every test starts from the same football game, BUF at SEA with 7-14, and changes only what its
 * case is about. Long tables hold the expected text or fields beside the input, so a new case is
 * usually a new row.
 */
import type { Score, Team } from '@/core/services';
import {
  describeGame,
  describeStartedFootballGame,
  getDefaultLeagueGroupsForScores,
  getGenericScoreDetails,
  getIsSportFilterAppliedForScore,
  getNflDefenseRankingColor,
  getOccupiedBases,
  isLosingSide,
  type Scoreboard,
  sortScores,
} from '.';

/**
 * The board is merged into the default metadata, but the fields are spread last and replace whole
 * values: a metadata among them drops the teams and the scores too. The start is in local time, so
 * it reads Sun 1:00 PM in any zone.
 */
const game = (status: string, board: Scoreboard = {}, fields: Partial<Score> = {}) =>
  ({
    sport: 'nfl',
    status,
    date: '2026-12-27',
    start_time: new Date(2026, 11, 27, 13, 0).getTime(),
    metadata: { home_team: 'SEA', away_team: 'BUF', home_score: 14, away_score: 7, ...board },
    ...fields,
  }) as Score;

const running = game('in_game', { time_remaining: '12:34', quarter: '2' });
const overtime = { period: 4, clock: '03:00' };
/**
 * Explicit undefined is needed to remove the default scores; leaving the keys out would keep 14-7.
 */
const unscored = { home_score: undefined, away_score: undefined };

// With a team given, its own points come first and the other team is named: 7-14 @ SEA for BUF,
// 14-7 vs BUF for SEA. Without one, the home team leads. The sport is passed apart from the
// record, which stays nfl unless a row changes it. Quarter 6 is two past the fourth, hence 2OT.
test.each([
  ['Sun 1:00 PM @ SEA', 'nfl', game('pre_game'), { team: 'BUF' }],
  ['SEA vs BUF Sun 1:00 PM', 'nfl', game('pre_game'), { placeTimeAndScoreAtEnd: true }],
  ['Sun TBD @ SEA', 'nfl', game('pre_game', {}, { start_time: undefined }), { team: 'BUF' }],
  ['Sun TBD @ SEA', 'nfl', game('pre_game', { status: 'time-tbd' }), { team: 'BUF' }],
  ['Canceled vs BUF', 'nfl', game('pre_game', { canceled: true }), { team: 'SEA' }],
  ['Postponed vs BUF', 'nhl', game('postponed'), { team: 'SEA' }],
  ['Final L 7-14 @ SEA', 'nfl', game('complete'), { team: 'BUF' }],
  ['Final T 14-14 vs BUF', 'nfl', game('complete', { away_score: 14 }), { team: 'SEA' }],
  ['Final 14-7 SEA vs BUF', 'nfl', game('complete'), {}],
  ['12:34 2nd 7-14 @ SEA', 'nfl', running, { team: 'BUF' }],
  ['7-14 @ SEA', 'nfl', running, { team: 'BUF', hideGameClock: true }],
  [
    '14-7 vs BUF',
    'nfl',
    game('in_game', { time_remaining: '00:00', quarter: '2' }),
    { team: 'SEA' },
  ],
  [
    '1:05 2OT 14-7 vs BUF',
    'nba',
    game('in_game', { clock: '1:05', quarter: '6' }),
    { team: 'SEA' },
  ],
  [
    '03:00 1OT 14-7 SEA vs BUF',
    'nhl',
    game('in_game', overtime, { sport: 'nhl', season_type: 'post' }),
    {},
  ],
  [
    'Bot 5th 7-14 @ SEA',
    'mlb',
    game('in_game', { current_inning: 5, current_inning_half: 'B' }),
    { team: 'BUF' },
  ],
  [
    'Postponed 14-7 SEA vs BUF',
    'mlb',
    game('postponed'),
    { team: 'BUF', placeTimeAndScoreAtEnd: true },
  ],
  ['Canceled SEA vs BUF', 'mlb', game('canceled', unscored), {}],
  ['Sun 1:00 PM', 'nfl', game('in_game', {}, { metadata: undefined }), {}],
])('a game reads "%s"', (expected, sport, score, options) => {
  expect(describeGame(sport, score, options)).toBe(expected);
});

test('a fantasy row names the quarter also while the clock stands at zero', () => {
  // The same clock makes describeGame leave out the quarter as well, as the row with 00:00 in the
  // table above shows.
  const score = game('in_game', { time_remaining: '00:00', quarter: '4' });
  expect(describeStartedFootballGame(score, 'BUF')).toBe('4th 7-14 @ SEA');
});

// Each row is a case where one value must win or vanish: HALF over quarter_num 2, the series
// record 2-1 over 9-1 in the playoffs, and a rank of 0 read as no rank.
test.each([
  [
    { quarter: 'HALF', quarter_num: 2, clock: '00:00' },
    'regular',
    { period: 'Halftime', periodTime: '' },
  ],
  [{ quarter_num: 6 }, 'regular', { period: '2OT' }],
  [{ half: 3 }, 'regular', { period: 'OT' }],
  [{ current_inning: 7, current_inning_half: 'T' }, 'regular', { period: '7', periodTime: 'T' }],
  [
    { home_record: '40-30-0', away_record: '40-0' },
    'regular',
    { homeTeamRecord: '40-30', awayTeamRecord: '40-0' },
  ],
  [
    { home_team: { record: '9-1', series_record: '2-1' }, away_record: '-' },
    'post',
    { homeTeamRecord: '2-1', awayTeamRecord: '' },
  ],
  [{ home_rank: 0, ...unscored }, 'regular', { homeTeamRank: undefined, homeTeamScore: undefined }],
  [
    { channel: 'NFL Network', status: 'time-tbd' },
    'regular',
    { channel: 'NFLN', isChannelNational: true, isStartsAtTbd: true },
  ],
])('the details of %j', (board, season_type, expected) => {
  expect(getGenericScoreDetails(game('in_game', board, { season_type }))).toMatchObject(expected);
});

test('lists begin with favourites, then running games of the best teams, and lack unplayed ones', () => {
  // The array is out of order, and the ids say what each game stands for. The rank 0 in the weak
  // pair means unranked, not better than first.
  const games = [
    game('complete', { home_team: 'MIA' }, { game_id: 'favourite' }),
    game('in_game', { home_rank: 12, away_rank: 0 }, { game_id: 'a weak pair' }),
    game('canceled', { status: 'if-necessary' }, { game_id: 'unneeded' }),
    game('in_game', { home_rank: 3, away_rank: 10 }, { game_id: 'strong pair' }),
    game('pre_game', {}, { game_id: 'eve', date: '2026-12-26' }),
  ];
  const order = (...args: [favorites: Team[], fromDate?: string]) =>
    sortScores(games, ...args).map(({ game_id }) => game_id);
  const miami = { sport: 'nfl', team: 'MIA' } as Team;
  // A favourite has to match in sport as well as in letters: MIA of the nba doesn't lift the
  // football game, which as a finished one falls to the end.
  expect(order([{ ...miami, sport: 'nba' }])).toEqual([
    'strong pair',
    'a weak pair',
    'eve',
    'favourite',
  ]);
  // The first day leaves out what came before it, here the game of the 26th.
  expect(order([miami], '2026-12-27')).toEqual(['favourite', 'strong pair', 'a weak pair']);
  // With a first day given, the earlier day leads even over running games; without one, they came
  // before it.
  expect(order([], '2026-12-26')[0]).toBe('eve');
});

// In the playoffs cbb passes TOP-25 without any rank, while cfb still needs one. A rank of 25 on
// either side is enough, and 0 is none.
test.each([
  ['cbb', 'TOP-25', {}, 'post', true],
  ['cfb', 'TOP-25', {}, 'post', false],
  ['cfb', 'TOP-25', { home_rank: 0 }, 'regular', false],
  ['cfb', 'TOP-25', { away_rank: 25 }, 'regular', true],
  ['cfb', 'IVY', {}, 'regular', true],
  ['cfb', 'BIG-12', {}, 'regular', false],
])('%s, group %s, %j in the %s season: %s', (sport, group, board, season_type, expected) => {
  // Only BUF is known here, so one team of the conference is enough for the game to pass.
  const teams = { BUF: { metadata: { conference: 'IVY' } } as Team };
  const score = game('pre_game', board, { season_type });
  expect(getIsSportFilterAppliedForScore(teams, score, group, sport)).toBe(expected);
});

test('a college sport without a poll starts unfiltered', () => {
  // A rank of 0 is no rank, so cfb gets no group, while a single ranked team gives cbb its TOP-25.
  const teams = {
    cfb: [{ metadata: { rank: 0 } } as Team],
    cbb: [{ metadata: { rank: 4 } } as Team],
  };
  expect(getDefaultLeagueGroupsForScores(teams, ['cfb', 'cbb'])).toEqual({ cbb: 'TOP-25' });
});

test('what stands out: the loser of a final, the bases, a strong defence', () => {
  // Both games stand at 7-14 for the away team; only the finished one has a loser.
  expect([game('complete'), running].map((score) => isLosingSide(score, 'away'))).toEqual([
    true,
    false,
  ]);
  expect(
    getOccupiedBases({ current_runners: [{ starting_base: 1 }, { starting_base: 3 }] }),
  ).toEqual([1, 3]);
  // As soon as one runner has an ending base, only ending bases count: the runner from 1 shows on
  // 2, and the one on 3, who has none, is dropped.
  expect(
    getOccupiedBases({
      current_runners: [{ starting_base: 1, ending_base: 2 }, { starting_base: 3 }],
    }),
  ).toEqual([2]);
  // 8 and 9 lie on either side of a change of colour, 0 gets none, and 40, past the league's 32
  // teams, still gets one.
  expect([0, 8, 9, 40].map(getNflDefenseRankingColor)).toEqual([
    undefined,
    '#ec5556',
    '#EB7200',
    '#2fe37a',
  ]);
});
