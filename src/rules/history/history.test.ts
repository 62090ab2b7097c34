/*
 * Covers what a league's past is built from: the order of old tables, the win percentage, the
 * merging of played and typed seasons, the years still free, and the trophy with its defaults.
 * Each table row isolates one rule.
 */
import {
  getTrophyData,
  getWinPercentText,
  type HistoryStandingRow,
  listFreeYears,
  listPastSeasons,
  sortHistoryStandings,
} from '.';

// The row that belongs behind is passed in first, so a sort that changed nothing would fail.
// Fields a row leaves out count as 0 and tie.
test.each<[string, Omit<HistoryStandingRow, 'roster_id'>, Omit<HistoryStandingRow, 'roster_id'>]>([
  ['wins', { wins: 8, fpts: 1300 }, { wins: 9 }],
  ['fewer losses', { wins: 8, losses: 5, ties: 2 }, { wins: 8, losses: 4 }],
  ['points', { wins: 8, fpts: 1200 }, { wins: 8, fpts: 1250 }],
  ['fewer transactions', { total_transactions: 9 }, { total_transactions: 2 }],
  ['a fixed place', { wins: 12, rank: 2 }, { wins: 1, rank: 1 }],
])('a past table goes by %s', (_, behind, ahead) => {
  const [first] = sortHistoryStandings([
    { ...behind, roster_id: 1 },
    { ...ahead, roster_id: 2 },
  ]);
  expect(first.roster_id).toBe(2);
});

// 9 of 14 is 64.3 and 10 of 13 is 76.9, so the second row tells cutting off from rounding.
test.each([
  [{ wins: 9, losses: 4, ties: 1 }, '64%'],
  [{ wins: 10, losses: 3 }, '76%'],
  [{}, '–'],
])('%j has won %s', (record, text) => expect(getWinPercentText(record)).toBe(text));

test('a typed record is a season of its own, unless that year was played here', () => {
  const played = { league_id: '2', season: '2021', standings: [], bracket: [] };
  // Years are compared as numbers, so "02021" joins the season played in 2021. The record for 2022
  // is dropped, because the lineage holds that year though no finished season does.
  const [running, notes, typed] = ['2022', '02021', '2019'].map((season) => ({ season }));
  const lineage = [{ league_id: '3', season: '2022' }, played];
  expect(listPastSeasons({ lineage, seasons: [played] }, [typed, running, notes])).toEqual([
    { season: '2021', played, typed: notes },
    { season: '2019', typed },
  ]);
});

// The bound itself is excluded, and "spring" parses to NaN, which equals no year and so blocks
// none.
test('only the free years before the bound can be added', () => {
  expect(listFreeYears([{ season: '1991' }, { season: 'spring' }], '1994')).toEqual([
    '1990',
    '1992',
    '1993',
  ]);
});

// In the third row the chosen trophy stays while the empty banner text falls back to the default.
// The last sport has no defaults, so all three fields stay undefined.
test.each([
  ['nfl', '2017', {}, ['winner1', 'sparkle', 'CHAMPION']],
  ['nba', '2020', {}, ['winner7', 'fireworks', 'CHAMPION']],
  [
    'nfl',
    '2021',
    { trophy_winner: 'winner2', trophy_winner_banner_text: '' },
    ['winner2', 'fireworks', 'CHAMPION'],
  ],
  ['lcs', '2021', {}, [undefined, undefined, undefined]],
])('the trophy of %s in %s with %j', (sport, season, metadata, expected) => {
  expect(Object.values(getTrophyData({ sport, season, metadata }, 'winner'))).toEqual(expected);
});
