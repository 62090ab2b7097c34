/*
 * Checks the texts and leaders that compareTeams gives for one measure at a time.
 */
import { compareTeams } from './compare_teams';

// The number after the teams picks the measure: 0 is PPG, 1 OPPG, 2 FG. In the first case 140 / 2
// = 70 beats 150 / 2 = 75, as fewer points allowed are better.
it.each([
  [
    'lower points against lead',
    [
      { gp: 2, pts_allowed: 140 },
      { gp: 2, pts_allowed: 150 },
    ],
    1,
    ['70', '75'],
    [true, false],
  ],
  [
    'equal values lead nowhere',
    [
      { gp: 1, pts: 70 },
      { gp: 1, pts: 70 },
    ],
    0,
    ['70', '70'],
    [false, false],
  ],
  [
    'what is missing never leads',
    [{ gp: 0 }, { gp: 2, pts_allowed: 150 }],
    1,
    ['-', '75'],
    [false, true],
  ],
  ['a share of throws', [{ fgm: 9, fga: 20 }, undefined], 2, ['45%', '-'], [true, false]],
])('%s', (_what, teams, row, texts, leads) => {
  const { values } = compareTeams(teams)[row];
  expect(values.map(({ text }) => text)).toEqual(texts);
  expect(values.map(({ isBetter }) => isBetter)).toEqual(leads);
});
