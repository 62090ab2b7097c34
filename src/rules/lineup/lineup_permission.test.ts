/*
 * Checks which parts of a roster are open for moves. Each row changes a few fields of a view in
 * which all four parts are open, and lists the parts that remain so.
 */
import type { LeagueRules } from '../league';
import { getLineupPermission } from './lineup_permission';

const league = (fields: Partial<LeagueRules> = {}) =>
  ({ status: 'in_season', season_type: 'regular', settings: { leg: 5 }, ...fields }) as LeagueRules;
const own = { league: league(), isMyRoster: true, week: 5, isKeeperOrDynastyLeague: false };

// On one's own team taxi stays open in past weeks, before the draft and over the size, because
// without `useRoster` it depends on none of these.
test.each([
  ['one’s own team', {}, 'starters bench reserve taxi'],
  ['somebody else’s team', { isMyRoster: false }, ''],
  ['a team over its size', { numOverRosterLimit: 1 }, 'reserve taxi'],
  [
    'a dynasty team over its size',
    { numOverRosterLimit: 1, isKeeperOrDynastyLeague: true },
    'starters bench reserve taxi',
  ],
  ['somebody has outgrown the taxi squad', { hasExpiredTaxi: true }, 'taxi'],
  ['a past week', { week: 4 }, 'taxi'],
  ['before the draft', { league: league({ status: 'pre_draft' }) }, 'taxi'],
  ['the roster itself in season', { useRoster: true }, 'starters bench reserve'],
  [
    'the commissioner, in a past week',
    { isMyRoster: false, week: 4, isCommishForceUpdate: true },
    'starters bench reserve taxi',
  ],
  ['a view that edits nothing', { disableEdit: true, isCommishForceUpdate: true }, ''],
])('%s: %s', (_, changes, expected) => {
  const permission = getLineupPermission({ ...own, ...changes });
  const open = Object.entries(permission).filter(([, isOpen]) => isOpen);
  // The names follow the key order of the returned object, so the expected text must list
  // starters, bench, reserve and taxi in that order.
  expect(open.map(([name]) => name).join(' ')).toBe(expected);
});
