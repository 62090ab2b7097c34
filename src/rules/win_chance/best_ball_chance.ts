import { winPercentage } from './win_probability';

export interface BestballOutlook {
  startersScoreTotal: number;
  startersProjectionTotal: number;
  startersVariance: number;
  startersTotalSecondsRemaining: number;
}

const toHundredths = (points: number) => Math.round(Number(`${points.toFixed(8)}e2`)) / 100;

/** The least that a team is given which still has so many seconds to play. */
const getLeastChance = (seconds: number) => (seconds > 600 ? 5 : 2);

/** The first team's chance to win a best-ball matchup, in whole percent. */
export function getBestballWinChance(first: BestballOutlook, second: BestballOutlook): number {
  const [projection1, projection2] = [first, second].map((team) =>
    toHundredths(team.startersProjectionTotal),
  );
  if (projection1 === projection2) return 50;

  const [left1, left2] = [first, second].map((team) => team.startersTotalSecondsRemaining);
  if (left1 === 0 && left2 === 0) {
    const lead = toHundredths(first.startersScoreTotal) - toHundredths(second.startersScoreTotal);
    return 50 + 50 * Math.sign(lead);
  }
  const chance = Math.round(
    100 * winPercentage(projection1, first.startersVariance, projection2, second.startersVariance),
  );
  if (chance > 95 && left2 > 0) return 100 - getLeastChance(left2);
  return chance < 5 && left1 > 0 ? getLeastChance(left1) : chance;
}
