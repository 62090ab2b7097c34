import type { Transaction } from '@/state/league';
import type { SportInfo } from '@/state/sport_info';
import { darkenAndDesaturate } from '@/utils/colors';
import { describeMove } from './history/describe_move';
import { getAverageColumns } from './summary/average_columns';
import { getSummaryCalendar } from './summary/summary_calendar';

it.each([
  ['#b1b1b1', '#717171'],
  ['#ff0000', '#730d0d'],
  ['#001020', '#000000'],
])('fades the team colour %s into %s', (color, darker) => {
  expect(darkenAndDesaturate(color, 25, 20)).toBe(darker);
});

it.each<[string, Record<string, number>, string, string | undefined]>([
  ['nba', { pts: 30 }, 'MPG', undefined],
  ['nba', { sp: 21596, gp: 10 }, 'MPG', '36:00'],
  ['nba', { sp: 1830, gp: 60 }, 'MPG', '0:31'],
  ['nba', { tpm: 3, gp: 0 }, '3PM', '3.0'],
  ['nba', { fgm: 481, fga: 1000 }, 'FG%', '.481'],
  ['nba', { fgm: 0, fga: 4 }, 'FG%', '-'],
  ['lcs', { win: 6, gp: 10 }, 'WR', '0.60'],
  ['lcs', { kill: 40, death: 21, assist: 69, gp: 10 }, 'KDA', '4/2/7'],
])('averages %s %j under %s as %s', (sport, stats, label, value) => {
  expect(getAverageColumns(sport, { stats }).find((one) => one.label === label)?.value).toBe(value);
});

it.each<[string, Partial<SportInfo>, string | undefined, object]>([
  ['nfl', { week: 9 }, undefined, { rankSeason: '2024', rankLabel: '', hasOutlook: false }],
  [
    'nfl',
    { season_type: 'pre', display_week: 3 },
    undefined,
    { rankLabel: ' (‘23)', currentWeek: 1, hasOutlook: true },
  ],
  ['nba', { week: 0 }, undefined, { rankLabel: ' (2023-24)', averageSeason: '2023' }],
  [
    'nba',
    { season_start_date: '2999-10-20' },
    undefined,
    { rankSeason: '2023', averageSeason: '2024' },
  ],
  ['nba', { display_week: 30 }, undefined, { currentWeek: 25 }],
  ['nfl', {}, 'pre_draft', { hasOutlook: true }],
  ['nfl', {}, 'in_season', { hasOutlook: false }],
])('sums up %s at %j in a league that is %s', (sport, time, status, expected) => {
  const calendar = { season: '2024', season_type: 'regular', week: 1, ...time } as const;
  expect(getSummaryCalendar(sport, calendar, status)).toMatchObject(expected);
});

const managers = {
  rosters: { 1: { roster_id: 1, owner_id: 'a' }, 3: { roster_id: 3, owner_id: null } },
  members: { a: { user_id: 'a', display_name: 'ada' } },
};
const added = { adds: { p: 1 } };

it.each<[Partial<Transaction>, string | undefined]>([
  [{ type: 'waiver', ...added, settings: { waiver_bid: 0 } }, 'Added from Waivers by ada ($0)'],
  [{ type: 'waiver', ...added, creator: 'gone' }, 'Added from Waivers by Team N/A'],
  [{ type: 'free_agent', drops: { p: 1 } }, 'Dropped to Waivers by ada'],
  [{ type: 'free_agent', adds: { other: 1 } }, undefined],
  [
    { type: 'commissioner', ...added, drops: { p: 3 }, roster_ids: [3, 1] },
    'Added for ada by Commissioner',
  ],
  [{ type: 'trade', ...added, drops: { p: 3 } }, 'Traded to ada from Team 3'],
  [
    { type: 'draft_pick', ...added, metadata: { round: '2', round_pick_no: '7' } },
    'Drafted by ada with pick 2.07',
  ],
  [
    { type: 'draft_pick', ...added, metadata: { is_keeper: 'true', amount: '15' } },
    'Keeper kept by ada for $15',
  ],
])('tells %j as "%s"', (fields, text) => {
  const move = describeMove(
    { creator: 'a', roster_ids: [1], ...fields } as Transaction,
    'p',
    managers,
  );
  expect(move && `${move[0]} ${move.slice(1).join('')}`).toBe(text);
});
