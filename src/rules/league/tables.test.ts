import { getRankingSuffixTypeForLeague } from './description';
import { getTradableSeasons, movePicks } from './future_picks';
import { rankPoolEntries } from './pool_standings';
import { sortRostersForStandings } from './standing';

it('puts 100.50 points before 100.05, and of two level teams the one with more against it first', () => {
  const team = (roster_id: number, fpts_decimal: number, fpts_against: number) => ({
    roster_id,
    settings: { wins: 3, fpts: 100, fpts_decimal, fpts_against, waiver_position: roster_id },
  });
  const table = sortRostersForStandings([team(1, 5, 90), team(2, 5, 95), team(3, 50, 0)]);
  expect(table.map(({ roster_id }) => roster_id)).toEqual([3, 2, 1]);
});

it.each([
  [0, ['1:T1', '2:T1', '3:3']],
  [150, ['2:T1 wins', '1:T1', '3:3']],
  [154, ['1:T1 wins', '2:T1', '3:3']],
])('ranks a pool whose final has %i points', (finalTotal, expected) => {
  const entries = [
    [10, 160],
    [10, 148],
    [8, 150],
  ].map(([fpts, tiebreaker], index) => ({ roster_id: index + 1, settings: { fpts, tiebreaker } }));
  const table = rankPoolEntries(entries, finalTotal);
  expect(table.map((row) => `${row.rosterId}:${row.rank}${row.isWinner ? ' wins' : ''}`)).toEqual(
    expected,
  );
});

it.each([
  [0, 'in_season', []],
  [0, 'pre_draft', ['2026:20']],
  [1, 'in_season', ['2027:2', '2028:2', '2029:2']],
  [2, 'pre_draft', ['2026:20', '2027:3', '2028:3']],
])('offers the picks of a league of type %i that is %s', (type, status, expected) => {
  const league = {
    sport: 'nfl',
    season: '2026',
    status,
    settings: { type },
    roster_positions: ['QB', 'BN'],
  };
  expect(getTradableSeasons(league, 20).map(({ season, rounds }) => `${season}:${rounds}`)).toEqual(
    expected,
  );
});

it('passes over a traded pick that has not exactly five fields', () => {
  expect(movePicks([], ['1,2027,1,2', '1,2027,2,2,1,9', '1,2027,3,2,1'])).toEqual([
    { roster_id: 1, season: '2027', round: 3, owner_id: 2 },
  ]);
});

it.each([
  [0, ['QB', 'RB'], 'half_ppr'],
  [2, ['QB', 'SUPER_FLEX'], 'dynasty_2qb'],
  [2, ['QB', 'DL'], 'idp'],
  [0, ['slots_lb'], 'idp'],
])('chooses the ranking of a league of type %i with %j', (type, slots, suffix) => {
  expect(getRankingSuffixTypeForLeague({ type }, { rec: 0.5 }, slots)).toBe(suffix);
});
