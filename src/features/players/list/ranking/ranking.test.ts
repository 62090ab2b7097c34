import type { PlayerStatLine } from '@/state/player';
import type { Game } from '@/state/score';
import { averagePlayedGames, keepComingGames } from './basketball_lines';
import { sortLines, valueLines } from './rank_lines';
import type { ListSettings } from './types';

const lineOf = (
  player_id: string,
  stats: PlayerStatLine['stats'],
  more?: Partial<PlayerStatLine>,
): PlayerStatLine =>
  Object.freeze({
    player_id,
    sport: 'nfl',
    season: '2026',
    season_type: 'regular',
    stats: Object.freeze(stats),
    ...more,
  });

const LINES = [
  lineOf('steady', { rush_yd: 300, rec: 8, rec_tgt: 16, gp: 4, adp_ppr: 12 }),
  lineOf('undrafted', { rush_yd: 100, rec: 3, rec_tgt: 4, gp: 1 }),
  lineOf('no games', { rush_yd: 200, adp_ppr: 3.25 }),
];

function rank(statType: ListSettings['statType'], period: ListSettings['period'], column?: string) {
  const settings = { statType, period, season: '2026' };
  const valued = valueLines(LINES, {
    sport: 'nfl',
    settings,
    scoringType: 'ppr',
    scoringSettings: { rush_yd: 0.1 },
  });
  return sortLines(valued, column, period === 'season_average')
    .map((line) => `${line.player_id} ${line.sortValue}`)
    .join(', ');
}

it.each([
  ['stats', 'season_total', undefined, 'steady 30, no games 20, undrafted 10'],
  ['stats', 'season_average', undefined, 'no games 20, undrafted 10, steady 7.5'],
  ['adp', 'season_total', undefined, 'no games 3.3, steady 12, undrafted 999'],
  ['adp', 'season_total', 'rec', 'steady 12, undrafted 999, no games 3.3'],
  ['stats', 'season_average', 'rec', 'undrafted 10, steady 7.5, no games 20'],
  ['stats', 'season_total', 'rec_pct', 'undrafted 10, steady 30, no games 20'],
  ['stats', 'season_total', 'games_played', 'steady 30, undrafted 10, no games 20'],
] as const)(
  'ranks %s of %s by %s, leaving the loaded lines alone',
  (statType, period, column, order) => {
    expect(rank(statType, period, column)).toBe(order);
  },
);

it('averages the basketball games that were played, and counts a season’s games', () => {
  const [week, season] = averagePlayedGames([
    lineOf('9', { sp: 1800, pts: 20, gp: 1 }),
    lineOf('9', { sp: 0, pts: 0 }),
    lineOf('2', { sp: 9000, pts: 90, gp: 5 }),
    lineOf('9', { sp: 1200, pts: 11, blk: 1, gp: 1 }),
  ]);
  expect(week.stats).toMatchObject({ pts: 15.5, blk: 0.5, games_played: 2 });
  expect(season.stats).toMatchObject({ pts: 90, games_played: 5 });
});

it('keeps the projection of a basketball game to come', () => {
  const now = Date.parse('2026-11-04T12:00:00Z');
  const game = (player: string, game_id: string, date?: string) =>
    lineOf(player, {}, { game_id, date });
  const games = { begun: { start_time: now - 1 } as Game };
  const lines = [
    [game('a', 'past', '2026-11-02'), game('a', 'next', '2026-11-06')],
    [game('b', 'next', '2026-11-06'), game('b', 'begun', '2026-11-07')],
    [game('c', 'undated'), game('c', 'next', '2026-11-06')],
  ].flat();
  expect(keepComingGames(lines, games, now).map((line) => line.game_id)).toEqual([
    'next',
    'next',
    'undated',
  ]);
});
