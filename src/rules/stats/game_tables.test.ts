/*
 * Checks the table of a club's players in a game and the choice of leaders, with small made-up
 * lines whose results can be worked out by hand.
 */
import type { PlayerStatLine } from '@/core/services';
import { buildPlayerStatsTable, getPlayersOf } from './game_tables';
import { findLeader, GAME_LEADERS, SEASON_LEADERS } from './leaders';

const lineOf = (name: string, stats: PlayerStatLine['stats'], position = 'RB'): PlayerStatLine => ({
  player_id: name,
  player: { player_id: name, position },
  sport: 'nfl',
  season: '2026',
  season_type: 'regular',
  team: 'BUF',
  stats,
});

it('lists only the sections that have players, each by its own headers and order', () => {
  // The defence drops out by its position and Cy by his team, which leaves two runners.
  const lines = [
    lineOf('Ana', { rush_att: 4, rush_yd: 9 }),
    lineOf('Bo', { rush_att: 10, rush_yd: 41, fum: 1 }),
    lineOf('BUF', { rush_yd: 50 }, 'DEF'),
    { ...lineOf('Cy', { rush_yd: 70 }), team: 'KC' },
  ];
  const columns = buildPlayerStatsTable('nfl', getPlayersOf(lines, 'BUF'));
  const texts = columns.map((cells) =>
    cells.map((cell) => {
      if (cell.type === 'player') return cell.line.player_id;
      if (cell.type === 'text') return cell.content;
      return cell.type === 'empty' ? null : cell.name;
    }),
  );
  // Bo's 41 yards put him above Ana's 9, and her 9 / 4 = 2.25 is written as 2.3. FUMBLES has two
  // columns to RUSHING's four, so it is filled up with blank headers and empty cells.
  expect(texts).toEqual([
    ['RUSHING', 'Bo', 'Ana', 'FUMBLES', 'Bo'],
    ['CAR', '10', '4', 'FUM', '1'],
    ['YD', '41', '9', 'LOST', '0'],
    ['TD', '0', '0', '', null],
    ['AVG', '4.1', '2.3', '', null],
  ]);
});

it('lets nobody lead in an average of nothing', () => {
  const era = SEASON_LEADERS.mlb!.find(({ name }) => name === 'ERA')!;
  // Ana's 0 / 0 is no number, and Cy's 2.00 beats Bo's 4.00 because less is better.
  const pitchers = [
    lineOf('Ana', { earned_runs: 0 }),
    lineOf('Bo', { earned_runs: 4, innings_pitched: 9 }),
    lineOf('Cy', { earned_runs: 2, innings_pitched: 9 }),
  ];
  expect(findLeader(pitchers, era)?.player_id).toBe('Cy');
});

it('names no batter as the best pitcher while his club has yet to pitch', () => {
  const [pitching, batting] = GAME_LEADERS.mlb!;
  // One time at bat is enough to take part in batting, even with a value of 0.
  const lines = [lineOf('Ana', { at_bats: 1 })];
  expect([findLeader(lines, pitching), findLeader(lines, batting)]).toEqual([undefined, lines[0]]);
});
