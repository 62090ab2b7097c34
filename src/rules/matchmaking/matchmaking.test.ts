/*
 * Pins the matchmaking rules down with tables: reading a league's tags, turning tags into labels,
 * checking a note and choosing the season whose lobbies are asked for. A row holds the arguments
 * and ends with the expected result, so a new case is mostly a new row.
 */
import * as rules from '.';

const league = (sport: string, settings = {}, scoring_settings = {}) => ({
  sport,
  settings,
  scoring_settings,
});

// The names are joined in the order returned, so a row fails on a wrong order as well as on a
// wrong tag.
test.each([
  [league('nfl', { type: 1, best_ball: 0 }, { rec: 0.75 }), 'auction', 'KEEPER AUCTION STANDARD'],
  [
    league('nfl', { type: 0, best_ball: 1 }, { rec: 0.5 }),
    'snake',
    'REDRAFT SNAKE HALF_PPR BESTBALL',
  ],
  [league('nba', { type: 2 }), 'linear', 'DYNASTY LINEAR'],
  [league('nba', { type: 2, game_mode: 0 }), 'linear', 'DYNASTY LINEAR GAME PICK'],
  [league('lcs'), 'snake', 'REDRAFT SNAKE'],
  [
    league('cbb', { max_rosters: 5 }, { round_2_pts: 2, round_3_pts: 4 }),
    undefined,
    'THREE+ ENTRIES SHOW FINAL PICK STANDARD',
  ],
  [
    league('cbb', { max_rosters: 1, hide_final_pick: 1 }, { round_1_pts: 2 }),
    undefined,
    'ONE ENTRY HIDE FINAL PICK CUSTOM',
  ],
])('reads the tags off %j with draft %s', (subject, draftType, tags) => {
  expect(
    rules
      .readLeagueTags(subject, draftType)
      .map(({ name }) => name)
      .join(' '),
  ).toBe(tags);
});

// A value that no group lists vanishes, such as 'none' or 'unknown', and dues of 0 or null give no
// label. Squads' sports follow the order of the group's list, so mlb before nba still comes out as
// NBA, MLB.
test.each([
  [
    'nfl',
    { type: ['keeper', 'dynasty'], best_ball: '1', draft_type: ['none'] },
    [],
    25,
    ['Keeper (+1)', 'Best Ball', '$25'],
  ],
  ['lounge', {}, ['nfl', 'unknown'], 0, ['NFL']],
  ['lounge', {}, { preferred_sport: ['mlb', 'nba'] }, null, ['NBA', 'MLB']],
])('labels the tags of %s %j %j with dues of %s', (sport, tags, customTags, commitment, labels) => {
  expect(rules.getTagLabels({ sport, tags, customTags, commitment })).toEqual(labels);
});

// The note is trimmed before it is measured: 120 letters between two spaces are 122 characters and
// still pass, while 121 letters fail.
test.each([
  ['lounge', '  ', true, /^Please enter a note.*your squad!$/],
  ['lounge', '  ', false, undefined],
  ['nfl', '', true, undefined],
  ['nfl', ` ${'x'.repeat(120)} `, true, undefined],
  ['lounge', 'x'.repeat(121), true, /^Note can only be/],
])('a note for %s of "%s", needed: %s', (sport, message, isNeeded, fault) => {
  const { errors, isValid } = rules.validatePreferences({ message }, sport, isNeeded);
  expect(isValid).toBe(!fault);
  expect(errors).toEqual(fault ? [expect.stringMatching(fault)] : []);
});

// For cbb the season type asked for is overruled: 'regular' becomes 'post'.
test.each([
  ['cbb', '2026', 'regular', { season: '2026', seasonType: 'post' }],
  ['lounge', undefined, undefined, { season: 'lounge', seasonType: 'lounge' }],
  ['nfl', '2026', undefined, { season: '2026', seasonType: 'regular' }],
])('the lobbies of %s asked for with %s and %s', (sport, season, seasonType, found) => {
  expect(rules.getSeasonForSport(sport, season, seasonType)).toEqual(found);
});
