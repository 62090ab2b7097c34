/*
 * Checks the constant tables through the functions and keys that their readers use. Most cases
 * pair an entry that has its own row with one that falls back to a default, so an edit to a table
 * that breaks the fallback shows up here.
 */
import { TEAMS } from '@sandbox/sport/football/teams';
import { ChannelPermissions } from './channel_permissions';
import { LEAGUE_TYPE } from './league';
import { GET_DEFAULT_LEAGUE_SETTINGS_BY_SPORT } from './league_defaults';
import { getDisplayNameForSportLeagueGroup } from './league_groups';
import { POSITION_TEXT_MAP } from './position_labels';
import { getFantasyNumWeeksForSport } from './seasons';
import { getStatNameMapBySport } from './stat_names';
import { TEAM_SCHEDULE } from './teams';

// The first two rows stand on both sides of the change from 17 to 18 weeks. The 2031 split has no
// row and takes the default of 9, and nhl has no table at all.
test.each([
  ['nfl', '2020', 17],
  ['nfl', 2021, 18],
  ['nfl', undefined, 18],
  ['nba', 2019, 20],
  ['lcs', '2023-summer', 6],
  ['lcs', '2031-spring', 9],
  ['nhl', 2023, undefined],
])('%s in %s has %s fantasy weeks', (sport, season, weeks) => {
  expect(getFantasyNumWeeksForSport(sport, season)).toBe(weeks);
});

// Only the settings named in a row are compared; others may be present without failing the test.
test.each([
  ['cblol', '2023-summer', undefined, { num_teams: 6, disable_fast_five: 1 }],
  ['lcs', '2023-summer', undefined, { num_teams: 8, disable_fast_five: 0, playoff_week_start: 5 }],
  ['nfl', '2026', LEAGUE_TYPE.KEEPER, { pick_trading: 0, playoff_week_start: 15 }],
  ['nfl', '2026', LEAGUE_TYPE.DYNASTY, { pick_trading: 1, playoff_week_start: 15 }],
])('a new %s league of %s and type %s starts with %j', (sport, season, type, settings) => {
  expect(GET_DEFAULT_LEAGUE_SETTINGS_BY_SPORT(sport, season, 'regular', type)).toMatchObject(
    settings,
  );
});

// The second key has no name of its own and shows the fallback; nfl gives an empty string because
// it has no groups.
test.each([
  ['cfb', 'BIG-SOUTH-OVC', 'Big South - OVC'],
  ['cbb', 'BIG-WEST-2', 'BIG WEST 2'],
  ['cbb', undefined, 'ALL CBB'],
  ['nfl', 'X', ''],
])('in %s the group %s is called %j', (sport, group, name) => {
  expect(getDisplayNameForSportLeagueGroup(sport, group)).toBe(name);
});

test('slots have their labels under the keys of the settings too', () => {
  expect(POSITION_TEXT_MAP.cfb).toMatchObject({ slots_k: 'Kicker (K)', bench: 'Bench' });
  expect(POSITION_TEXT_MAP.nba).toMatchObject({ slots_util: 'Utility (ALL)', bn: 'Bench' });
});

test('pitchers show their pitching first, all others their hitting', () => {
  const firstColumn = (position: string) => Object.keys(getStatNameMapBySport('mlb', position))[0];
  expect(['SP', '1B'].map(firstColumn)).toEqual(['innings_pitched', 'at_bats']);
});

// The second lookup uses the name of the lookup method itself, which must not be mistaken for a
// right.
test('a right is found by the key that a role carries', () => {
  expect(ChannelPermissions.get('member_remove')).toBe(ChannelPermissions.PERMISSION_MEMBER_DELETE);
  expect(ChannelPermissions.get('get')).toBeUndefined();
});

// Both sides are sorted because only membership counts. A team that is missing or extra on either
// side fails.
test('the football teams are those that the server has', () => {
  expect(Object.keys(TEAM_SCHEDULE.NFL).sort()).toEqual(TEAMS.map(({ team }) => team).sort());
});
