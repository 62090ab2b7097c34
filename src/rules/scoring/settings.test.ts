/*
 * Checks the scoring tables as they stand after import: the defaults chosen without a league, the
 * keys, the projected kicking yards and the translated descriptions.
 */
import { SCORINGS } from '@sandbox/sport/football/scoring';
import { setLanguage } from '@/core/localisation';
import { getDefaultScoringSettingsForScoringType, SCORING_SETTINGS } from '.';

test('standard football scoring is the one that the server works with', () => {
  expect(getDefaultScoringSettingsForScoringType('nfl', 'std')).toMatchObject(SCORINGS.std);
});

// Only `rec` changes with the football type, so `idp_tkl` keeps its default of 1. An empty type
// takes the table's own value for receptions.
test.each([
  ['nfl', 'half_ppr', false, { rec: 0.5, idp_tkl: 1 }],
  ['nfl', 'dynasty_half_ppr', false, { rec: 0.5 }],
  ['nfl', '', false, { rec: 1 }],
  ['nba', '', true, { pts: 1, reb: 1.2 }],
  ['lcs', '', false, { cs: 0.01, ff_top: 5 }],
])('without a league, %s %j (picks: %s) scores %j', (sport, type, isPicksView, scoring) => {
  expect(getDefaultScoringSettingsForScoringType(sport, type, isPicksView)).toMatchObject(scoring);
});

// In `getDefaultsOfRows` a second row with the same key would silently overwrite the first one's
// default.
test('no table names a statistic twice', () => {
  for (const rows of Object.values(SCORING_SETTINGS)) {
    const keys = rows!.map(({ key }) => key);
    expect(keys).toEqual([...new Set(keys)]);
  }
});

test('projected field goals are worth the usual yards of their ranges', () => {
  const score = SCORING_SETTINGS.nfl.find(({ key }) => key === 'fgm_yds')!.calcFn!;
  const scoring = { fgm_yds: 0.1 };
  const projection = { fgm: 3, fgm_40_49: 2, fgm_50p: 1 };
  // Writing to a frozen object throws in a module, so the row must also score statistics that it
  // can't change.
  expect(score(Object.freeze({ ...projection }), scoring, true, 2)).toBeCloseTo(14.2);
  expect(score(projection, scoring, true, 2)).toBeCloseTo(14.2);
  expect(projection).toHaveProperty('fgm_yds', 62);
  expect(score({ fgm_yds: 120 }, scoring)).toBe(12);
});

// The row is fetched before the switch, so its description must be looked up on each reading.
// Nothing switches the language back, so a test added below would run in Spanish.
test('League of Legends rows speak the current language', async () => {
  const last = SCORING_SETTINGS.lec.at(-1)!;
  expect(last.description).toBe('Elder Dragon');
  await setLanguage('es');
  expect(last.description).toBe('Dragón anciano');
});
