import { WAIVER_TYPE } from '@/constants/league';
import { findSettingsFault } from '.';

const faab = { waiver_type: WAIVER_TYPE.FAAB, waiver_budget: 100 };
const week17 = { playoff_week_start: 17, playoff_teams: 6 };

it.each<[string | undefined, Partial<Parameters<typeof findSettingsFault>[0]>]>([
  [undefined, { name: ` ${'x'.repeat(50)} ` }],
  ['The name is over 50 characters', { name: 'x'.repeat(51), settings: week17 }],
  ['Your league needs a name', { name: '  ' }],
  ['Sorry, only 4 team playoffs may begin on Week 17.', { settings: week17 }],
  [undefined, { settings: { ...week17, playoff_teams: 4 } }],
  [
    'Sorry, only 4 team playoffs may begin on Week 24.',
    { sport: 'nba', settings: { ...week17, playoff_week_start: 24 } },
  ],
  [
    'Sorry, you must start your playoffs earlier.',
    { settings: { ...week17, playoff_week_start: 18 } },
  ],
  ['Invalid entry', { settings: { ...faab, waiver_budget: -50 } }],
  ['Minimum bid cannot be greater than the budget', { settings: { ...faab, waiver_bid_min: 150 } }],
  [
    undefined,
    { settings: { waiver_type: WAIVER_TYPE.ROLLING, waiver_bid_min: 1, waiver_budget: 0 } },
  ],
])('says %j of %j', (fault, change) => {
  const league = {
    name: 'Gridiron',
    sport: 'nfl',
    season: '2026',
    status: 'pre_draft',
    settings: {},
  };
  expect(findSettingsFault({ ...league, ...change })).toBe(fault);
});

it.each([
  ['before the playoffs', 10, { playoff_week_start: 15, playoff_teams: 4 }, true],
  ['moved to a week that has come', 10, { playoff_week_start: 10 }, false],
  ['in the playoffs', 14, { playoff_teams: 4 }, false],
  ['in the playoffs, of something else', 14, { disable_trades: 1 }, true],
  ['in the playoffs, which are moved on', 14, { playoff_week_start: 15 }, false],
])('a change %s', (_name, leg, change, isAllowed) => {
  const held = { playoff_week_start: 14, playoff_teams: 6, leg };
  const league = { name: 'Gridiron', sport: 'nfl', season: '2026', status: 'in_season' };
  const settings = { ...held, ...change };
  const fault = findSettingsFault({ ...league, settings }, { ...league, settings: held });
  expect(fault).toEqual(isAllowed ? undefined : expect.stringContaining('before they begin'));
});
