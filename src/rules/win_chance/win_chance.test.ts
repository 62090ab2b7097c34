import { getPlayerVariance, getWinProbability, prob, winPercentage } from '.';

it.each([
  ['a game under way', [50, 110, 60, 100], 0.6127, 0.3873],
  ['a hopeless one', [0, 10, 200, 201], 0.01, 0.99],
  ['one that is over', [90, 90.001, 80, 80], 1, 0],
  ['a tie', [80, 80, 80, 80], 0, 0],
  ['unknown points', [Number.NaN, 10, 5, 20], 0.01, 0.99],
])('gives the chances of %s', (_name, [score1, projection1, score2, projection2], one, two) => {
  expect(getWinProbability(score1, projection1, score2, projection2)).toEqual({
    team1WinProb: expect.closeTo(one, 4),
    team2WinProb: expect.closeTo(two, 4),
  });
});

it.each([
  [110, 100, 100, 100, 0.76025],
  [100, 0, 110, 100, 0.1587],
  [100, 0, 100, 0, 0.5],
  [101, 0, 100, 0, 1],
  [99, 0, 100, 0, 0],
])('lets %d (variance %d) beat %d (%d) by a chance of %d', (m1, v1, m2, v2, chance) => {
  expect(winPercentage(m1, v1, m2, v2)).toBeCloseTo(chance, 4);
});

it('adds up the ways in which players reach a target', () => {
  const passer = { position: 'QB', score: 20, percentTimeRemaining: 1 };
  const receiver = { position: 'WR', score: 10, percentTimeRemaining: 1 };
  expect(prob([], 0)).toBe(0);
  expect(prob([passer], 20)).toBeCloseTo(0.9);
  expect(prob([{ ...passer, percentTimeRemaining: 0.5 }, receiver], 30)).toBeCloseTo(0.9175, 4);
});

it('spreads a player by his position and the time left', () => {
  expect(getPlayerVariance(20, 'QB', 1800)).toBeCloseTo(13);
  expect(getPlayerVariance(10, 'LB', 3600)).toBeCloseTo(4);
  expect(getPlayerVariance(undefined, 'QB')).toBe(0);
});
