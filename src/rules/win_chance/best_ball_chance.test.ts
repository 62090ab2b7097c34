import { getBestballWinChance } from './best_ball_chance';

type Team = [score: number, projection: number, secondsLeft: number];

const toOutlook = ([score, projection, seconds]: Team) => ({
  startersScoreTotal: score,
  startersProjectionTotal: projection,
  startersVariance: seconds ? 50 : 0,
  startersTotalSecondsRemaining: seconds,
});

test.each<[Team, Team, number]>([
  [[0, 110, 9000], [0, 100, 9000], 84],
  [[150, 150, 0], [60, 70, 1200], 95],
  [[150, 150, 0], [60, 70, 300], 98],
  [[60, 70, 900], [150, 150, 0], 5],
  [[60, 70, 100], [150, 150, 0], 2],
  [[140, 150, 900], [70, 70, 0], 100],
  [[99, 99, 0], [99.5, 99.5, 0], 0],
  [[90, 100.005, 900], [20, 100.01, 900], 50],
])('%j against %j wins in %d of 100 cases', (first, second, chance) => {
  expect(getBestballWinChance(toOutlook(first), toOutlook(second))).toBe(chance);
});
