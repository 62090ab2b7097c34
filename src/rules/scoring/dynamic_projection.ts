/**
 * What a player will end with, while his game runs: the projection at first, and more and more the
 * pace that he is on. A team's defence, which loses points as time passes, takes the reduced model.
 */
export function dynamicProjection(
  score: number,
  projection: number,
  secondsRemaining: number,
  sport: string,
  isReduced = false,
): number {
  const length = sport === 'nba' ? 48 : 60;
  // Callers that know no game give an hour, which is more than a basketball game has.
  const remaining = secondsRemaining / (60 * length);
  if (remaining >= 1) return projection;

  const minutesPlayed = length - secondsRemaining / 60 || 1;
  const pace = score + (((score / minutesPlayed) * secondsRemaining) / length) * remaining;
  const trend = Math.max(isReduced ? (0.25 + 0.05 * remaining) * pace : pace, score);
  const base = Math.max(projection, score);
  return base + (1 - remaining) * (trend - base);
}
