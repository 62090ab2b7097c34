import { clamp } from '@/utils/numbers';
import { getNormalShare } from './normal_distribution';

export interface WinProbabilities {
  team1WinProb: number;
  team2WinProb: number;
}

const PROJECTION_WEIGHT = 0.95;
const LEAST_VARIANCE = 5;

function scoreDistribution(score: number, projection: number) {
  const weigh = (ofScore: number, ofProjection: number) =>
    (1 - PROJECTION_WEIGHT) * ofScore + PROJECTION_WEIGHT * ofProjection;
  const mean = weigh(score, projection);
  const variance = weigh((score - mean) ** 2, (projection - mean) ** 2);
  return { mean, variance: Math.max(variance, LEAST_VARIANCE) };
}

/** While somebody still plays, nothing is certain. */
const keepUncertain = (chance: number) => clamp(chance || 0, 0.01, 0.99);

const hasFinished = (score: number, projection: number) =>
  score.toFixed(2) === projection.toFixed(2);

/** The chances of two teams by their points so far and their projections. Nobody wins a tie. */
export function getWinProbability(
  score1: number,
  projection1: number,
  score2: number,
  projection2: number,
): WinProbabilities {
  if (hasFinished(score1, projection1) && hasFinished(score2, projection2)) {
    return { team1WinProb: Number(score1 > score2), team2WinProb: Number(score2 > score1) };
  }
  const first = scoreDistribution(score1, projection1);
  const second = scoreDistribution(score2, projection2);
  const team1WinProb = keepUncertain(
    winPercentage(first.mean, 4 * first.variance, second.mean, 4 * second.variance),
  );
  return { team1WinProb, team2WinProb: keepUncertain(1 - team1WinProb) };
}

/** The chance that the first of two normally spread totals ends above the second. */
export function winPercentage(mean1: number, variance1: number, mean2: number, variance2: number) {
  if (mean1 === mean2) return 0.5;
  // Without any variance the lead is infinitely many deviations: a sure win or a sure loss.
  return getNormalShare((mean1 - mean2) / Math.sqrt(Math.abs(variance1 + variance2)));
}
