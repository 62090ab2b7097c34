/*
 * Pins down what the statistics rules give through their public entry point: colours, ranking
 * keys, lines of text, folded games and list chips. Most cases are rows of a table, with the input
 * first and the expected result last.
 */
import type { PlayerStatLine } from '@/core/services';
import {
  formatPlayers,
  getPlayerRankFieldsByPosition,
  getStatRatingColor,
  getStatRatingColorForSeason,
  getStatSummaryChips,
  getStatsList,
  getStatsText,
  RATING_COLORS,
  type StatSummary,
} from '.';

const { good, avg, bad } = RATING_COLORS;

// A missing rank counts as 0 and is bad, whereas 0 fumbles are good. Without a rule, football
// falls back to transparent and baseball to undefined; a kicker isn't rated at all.
test.each([
  ['nfl', 'QB', 'rush_att', [3, 4, 5], [bad, avg, good]],
  ['nfl', 'RB', 'fumble_lost', [0, 1], [good, bad]],
  ['nfl', 'QB', 'pos_rank', [10, 20, 21, undefined], [good, avg, bad, bad]],
  ['nfl', 'QB', 'rec', [9], ['transparent']],
  ['nfl', 'K', 'pts_std', [20], [undefined]],
  ['mlb', 'SP', 'earned_runs', [0, 2, 4], [good, avg, bad]],
  ['mlb', 'SP', 'balks', [1], [undefined]],
  ['nba', 'C', 'to', [0, 2, 3], [good, avg, bad]],
])('a game of %s: a %s’s %s', (sport, position, key, values, colors) => {
  expect(values.map((value) => getStatRatingColor(sport, position, key, value))).toEqual(colors);
});

// Basketball is rated even without a position, and shares may come as strings. A missing total
// counts as 0.
test.each([
  ['nba', '', 'fgp', ['.400', '.456', 0.5], [bad, avg, good]],
  ['nba', 'PG', 'to', [0, 2, 3], [good, avg, bad]],
  ['nfl', 'QB', 'pass_int', [0, 8, 16, 17], [good, good, avg, bad]],
  ['nfl', 'WR', 'rec_yd', [undefined, 640, 1120], [bad, avg, good]],
  ['nfl', 'DEF', 'gp', [16], [undefined]],
])('a season of %s: a %s’s %s', (sport, position, key, values, colors) => {
  const rate = (value?: string | number) =>
    getStatRatingColorForSeason(sport, position, key, value);
  expect(values.map(rate)).toEqual(colors);
});

// Half a point a catch and a full point have ranks of their own, while 0.25 falls to the standard
// ones. A kicker's are standard whatever a catch is worth, and without scoring both kinds are
// given.
test.each([
  ['WR', { rec: 0.5 }, ['pos_rank_half_ppr', 'rank_half_ppr']],
  ['QB', { rec: 1 }, ['pos_rank_ppr', 'rank_ppr']],
  ['WR', { rec: 0.25 }, ['pos_rank_std', 'rank_std']],
  ['K', { rec: 1 }, ['pos_rank_std', 'rank_std']],
  ['TE', undefined, ['pos_rank_ppr', 'pos_rank_half_ppr', 'rank_ppr', 'rank_half_ppr']],
])('a %s under %j is ranked by %j', (position, scoring, keys) => {
  expect(getPlayerRankFieldsByPosition('nfl', position, scoring).map(({ key }) => key)).toEqual(
    keys,
  );
});

test.each([
  [
    'nfl',
    'QB',
    { pass_td: 2, pass_yd: 250, pass_cmp: 20, pass_att: 30, fum: 1 },
    '20/30 CMP, 250 YD, 2 TD',
  ],
  ['nfl', 'RB', { rec_tgt: 2, fum_lost: 1, sack: 1 }, '0/2 REC, 1 FUM LOST'],
  ['nfl', 'K', { fgmiss: 1, xpm: '2', xpmiss: '1' }, '0/1 FG, 2/3 XP'],
  ['nfl', 'DEF', { pts_allow_0: 1, yds_allow: 90, ff: 1, def_st_ff: 1 }, '0 PTS ALLOW, 2 FF'],
  ['nba', 'C', { pts: 20, reb: 10, dd: 1, td: 1, pf: 3 }, '20 PTS, 10 REB, 1 DD2'],
  ['nhl', 'C', { goals: 1 }, undefined],
])('the line of a %s %s reads', (sport, position, stats, text) => {
  // Each row is read under the same scoring, so the quarterback's fum and the defence's yds_allow
  // stay untold for want of points. Negative points count as scoring too.
  expect(getStatsText(stats, position, { fum_lost: -2, dd: 1 }, sport)).toBe(text);
});

test('a chip names the statistics that it stands for', () => {
  // The basketball chip names only fga, while the baseball one names hits as well, though the line
  // has none.
  expect(getStatsList({ fga: 4, pf: 3 }, 'C', undefined, 'nba')).toEqual([
    { keys: ['fga'], type: 'FG', stat: '0/4' },
    { keys: ['pf'], type: 'PF', stat: '3' },
  ]);
  expect(getStatsList({ at_bats: 3 }, 'C', undefined, 'mlb')).toEqual([
    { keys: ['hits', 'at_bats'], type: 'HITS', stat: '0/3' },
  ]);
});

test('games are folded into one line a player, and stay as they were', () => {
  // Freezing makes any write to a line throw, but it is shallow: the stats inside can still be
  // changed.
  const game = (player_id: string, game_id: string, stats: PlayerStatLine['stats']) =>
    Object.freeze({ player_id, game_id, date: game_id, opponent: 'X', stats }) as PlayerStatLine;
  const lines = [
    game('9', 'a', { pts: 10, kill: 1 }),
    game('2', 'a', { pts: 1 }),
    game('9', 'b', { pts: 21, reb: 4, kill: 2 }),
  ];
  // Football keeps the first line of each player as it is.
  expect(formatPlayers('nfl', lines)).toEqual(lines.slice(0, 2));
  expect(formatPlayers('nba', lines)[1]).toMatchObject({ gameIds: ['b', 'a'] });
  // Basketball averages: (10 + 21) / 2 = 15.5. The rebounds, which only game b has, are left out.
  expect(formatPlayers('nba', lines)[1].stats).toEqual({ pts: 15.5, kill: 1.5 });
  // Here the kills are added up instead, 1 + 2 = 3.
  expect(formatPlayers('lcs', lines)[1]).toMatchObject({
    stats: { kill: 3, win: 0 },
    opponents: { b: { X: 'b' } },
  });
});

describe('the chips under a player in a list', () => {
  // Deliberately not in the usual order, as the chips must come out in that order and not in this
  // one.
  const player = ['fgm_pct', 'sp', 'games_played', 'rost_pct', 'pts'];
  // The 180 is a sum of percentages, so the share is worked out anew: 400 / 900 gives 44. The sp
  // of 7230 is 120.5 minutes, or 30.1 a game over 4 games.
  const stat = { gp: 4, pts: 90, sp: 7230, rost_pct: 80, fgm_pct: 180, fgm: 400, fga: 900 };
  const read = (more: Partial<StatSummary>) =>
    getStatSummaryChips({
      sport: 'nba',
      position: 'C',
      stat,
      statKeysForPosition: { C: { player } },
      ...more,
    })
      .map(({ label, value }) => `${label} ${value}`)
      .join(', ');

  // Without gp nothing is divided and the GP chip is hidden, while other zeros stay. The sort
  // value of 30 is shown undivided, and a position missing from the user's choice gives no chips.
  test.each<[Partial<StatSummary>, string]>([
    [{}, 'ROST % 80, PTS 90, MIN 120.5, GP 4, FG % 44'],
    [{ isShowAverageStats: true }, 'ROST % 80, PTS 22.5, MIN 30.1, GP 4, FG % 44'],
    [
      { stat: { pts: 9, projection: 12.34 }, showProjection: true, isShowAverageStats: true },
      'proj 12.3, ROST % 0, PTS 9, MIN 0, FG % 0',
    ],
    [
      { isShowAverageStats: true, minMode: true, sortName: 'FPTS', sortValue: 30 },
      'FPTS 30, ROST % 80, PTS 22.5, MIN 30.1, GP 4, FG % 44',
    ],
    [{ position: 'PG' }, ''],
  ])('%j', (more, text) => expect(read(more)).toBe(text));
});
