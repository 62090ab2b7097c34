/*
 * Checks the rules for players through the folder's index: written names and seasons, filters by
 * position, and the grouping of a depth chart.
 */
import type { Player } from '@/core/services';
import {
  getFormattedPlayerHeight,
  getPlayerActiveSeasons,
  getPlayerPositionFullText,
  getPositionFilters,
  getSeasonLabel,
  getShortName,
  groupDepthChartPositions,
  positionFilterMatchPlayer,
} from '.';

// The calls run while the table is being built, so one that throws stops the tests from being
// collected instead of failing its own row.
test.each([
  [getPlayerPositionFullText('RB', ['WR', 'RB']), 'RB, WR'],
  [getPlayerPositionFullText('WR', ['RB']), 'RB'],
  [getPlayerPositionFullText(null, ['RB']), ''],
  [getShortName({ first_name: 'Cy', last_name: 'Nolan' }), 'C. Nolan'],
  [getShortName({ first_name: 'Dover', last_name: 'Anvils', position: 'DEF' }), 'Anvils'],
  [getShortName({ first_name: 'Cy', last_name: 'Nolan', metadata: { username: 'Owl' } }), 'Owl'],
  [getFormattedPlayerHeight('74'), `6'2"`],
  [getFormattedPlayerHeight(`6'2"`), `6'2"`],
  [getSeasonLabel('nba', 2008), '2008-09'],
])('%s is written %s', (text, expected) => expect(text).toBe(expected));

// In "pre", a player with 2 years gets 2026 − 2 = 2024 up to 2025. In "off", the count starts from
// 2025, so 1 year also reaches back to 2024. The rookie keeps 2026 although that season is ahead.
test.each([
  ['nfl', '2026', 2, 'regular', [2026, 2025, 2024]],
  ['nfl', '2026', 2, 'pre', [2025, 2024]],
  ['nba', '2026', 0, 'pre', [2026]],
  ['nba', '2026', 1, 'off', [2025, 2024]],
  ['lcs', '2026-spring', 0, 'regular', ['2026-spring', '2025-summer']],
])('%s in %s, after %i years', (sport, currentSeason, yearsExp, seasonType, seasons) => {
  expect(getPlayerActiveSeasons({ sport, currentSeason, yearsExp, seasonType })).toEqual(seasons);
});

// The WR listed as a DB too fails the defensive filter because of his main position. Unknown
// experience (null) doesn't make a rookie.
test.each<[string, string, Partial<Player>, boolean]>([
  ['nfl', 'FLEX', { fantasy_positions: ['QB', 'TE'] }, true],
  ['nfl', 'WRRB_FLEX', { fantasy_positions: ['TE'] }, false],
  ['nfl', 'IDP_FLEX', { position: 'WR', fantasy_positions: ['WR', 'DB'] }, false],
  ['nfl', 'DB', { position: 'CB', fantasy_positions: ['DB'] }, true],
  ['nfl', 'IR', { injury_status: 'Out' }, true],
  ['nfl', 'IR', { injury_status: 'Doubtful' }, false],
  ['nba', 'G', { position: 'SG' }, true],
  ['nba', 'G', { position: 'SF' }, false],
  ['nba', 'ROOKIES', { years_exp: null }, false],
  ['lcs', 'MID', { fantasy_positions: ['TOP'] }, false],
])('the %s filter %s and %j', (sport, filter, fields, passes) => {
  // The reserve setting is passed for every row, but only the "IR" filter uses it.
  const player = { player_id: '1', ...fields };
  expect(positionFilterMatchPlayer(sport, { player }, filter, { reserve_allow_out: 1 })).toBe(
    passes,
  );
});

test('a league is filtered by its positions, its flex slots and its reserve', () => {
  const league = {
    roster_positions: ['QB', 'FLEX', 'SUPER_FLEX', 'FLEX', 'BN'],
    settings: { reserve_slots: 1 },
  };
  // RB, WR and TE have no slot of their own here; they come from the flex slots. The second FLEX
  // is dropped as a duplicate.
  expect(getPositionFilters(league, 'nfl', { includeFlexTypeFilter: true }).join(' ')).toBe(
    'ALL QB RB WR TE FLEX SUPER_FLEX ROOKIES IR',
  );
  // "IR" stays, since it depends on the reserve slots and not on `excludeAllFilter`.
  expect(getPositionFilters(league, 'nfl', { excludeAllFilter: true }).join(' ')).toBe(
    'QB RB WR TE IR',
  );
});

test('a depth chart keeps empty places, and leaves the offensive line out', () => {
  // LT must appear in no group, least of all among the defence, which takes the keys that nothing
  // else claims.
  const groups = groupDepthChartPositions('nfl', { LT: ['1'], MLB: ['2'], QB: ['3'], P: ['4'] });
  expect(groups?.defense).toEqual([{ position: 'MLB', playerIds: ['2'] }]);
  expect(groups?.offense).toContainEqual({ position: 'FB', playerIds: [] });
});
