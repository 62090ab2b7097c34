/*
 * Pins the arithmetic and the texts of scoring with tables of worked cases. Sums are compared by
 * closeness, since products of decimals carry floating-point noise, while keys and texts must
 * match to the character.
 */
import {
  calcScore,
  dynamicProjection,
  formatPoints,
  getPlayerStatLookUpKey,
  getScoreValueDisplay,
} from '.';

// The first row is 250 × 0.04 + 2 × 6 = 22. Missing scoring falls back to the sport's defaults,
// but an empty one doesn't: it scores 0.
it.each([
  ['by the league', 'nfl', { pass_yd: 250, pass_td: 2 }, { pass_yd: 0.04, pass_td: 6 }, 22],
  ['by the sport without a league', 'nfl', { pass_td: 2 }, undefined, 8],
  ['nothing by an empty scoring', 'nfl', { pass_td: 2 }, {}, 0],
  ["nothing for another sport's statistics", 'nba', { pass_td: 2 }, { pass_td: 4 }, 0],
  ['nothing for a mere setting', 'lcs', { kill: 2, pick_bonus: 1 }, { kill: 3, pick_bonus: 2 }, 6],
  ['nothing in an unknown sport', 'curling', { pts: 3 }, { pts: 1 }, 0],
  ['nothing without statistics', 'nfl', undefined, undefined, 0],
])('scores %s', (_name, sport, stats, scoring, points) => {
  expect(calcScore(sport, stats, scoring)).toBeCloseTo(points);
});

// With no time left the score stands, so 7 stays 7 whatever was projected.
it.each([
  [10, 15, 1800, 'nfl', false, 15],
  [20, 15, 1800, 'nfl', false, 25],
  [20, 15, 1800, 'nfl', true, 20],
  [30, 25, 1440, 'nba', false, 39.375],
  [0, 12, 3600, 'nfl', false, 12],
  [7, 12, 0, 'nfl', false, 7],
  // An hour, given for a game that is not known, is longer than a basketball game.
  [0, 40, 3600, 'nba', false, 40],
])('projects %d of %d with %d s left in %s', (score, projection, left, sport, isReduced, end) => {
  expect(dynamicProjection(score, projection, left, sport, isReduced)).toBeCloseTo(end);
});

// Only football goes by the week; without one it falls back to the game.
it.each([
  ['nfl', 5, '5'],
  ['nfl', undefined, 'g1'],
  ['nba', 5, 'g1'],
])('looks a line of %s in week %s up under %s', (sport, week, place) => {
  const line = { playerId: '7', sport, seasonType: 'regular', season: '2023', gameId: 'g1', week };
  expect(getPlayerStatLookUpKey({ ...line, category: 'stat' })).toBe(
    `player__7__${sport}__regular__2023__${place}__stat`,
  );
});

// Plain `toFixed(2)` would give 192.45 for the second sum, and "-0.00" for the third, which is a
// tiny negative number.
it.each([
  [184.635, '184.64'],
  [192.45499999999998, '192.46'],
  [0.3 - (0.1 + 0.2), '0.00'],
])('writes a sum of %d points as the server rounds it', (points, text) => {
  expect(formatPoints(points)).toBe(text);
});

// A wanted third decimal shows only if the number has one: 1.5 stays "1.50".
it.each([
  [0.125, false, '0.125'],
  [0.124, false, '0.12'],
  [0.124, true, '0.124'],
  [1.5, true, '1.50'],
  [12, false, '12.00'],
])('writes %d as a scoring value (third decimal wanted: %s)', (value, isWanted, text) => {
  expect(getScoreValueDisplay(value, isWanted)).toBe(text);
});
