type ByPosition<Row> = Partial<Record<string, Row>> & { DEFAULT: Row };

/** Before a game: the chances of a poor day and of a great one. The rest is an average day. */
const OUTCOME_CHANCES: ByPosition<[under: number, over: number]> = {
  QB: [0.1, 0.55],
  WR: [0.1, 0.7],
  RB: [0.1, 0.6],
  TE: [0.2, 0.5],
  K: [0.15, 0.45],
  DEF: [0.2, 0.3],
  DEFAULT: [0.25, 0.25],
};

/** What a poor, an average and a great day make of the expected points. */
const OUTCOME_FACTORS = [0.7, 1, 2];

export interface PlayerOutcome {
  position?: string | null;
  /** The points that are expected of him. */
  score?: number;
  /** The share of his game that is still to be played, from 0 to 1. */
  percentTimeRemaining: number;
}

/** In the order of `OUTCOME_FACTORS`; the less time is left, the surer the average. */
function outcomeProbability({ position, percentTimeRemaining: left }: PlayerOutcome): number[] {
  const [under, over] = OUTCOME_CHANCES[position ?? ''] ?? OUTCOME_CHANCES.DEFAULT;
  return [under * left, 1 - (under + over) * left, over * left];
}

/** The chance that the players reach the target together. Each one more triples the work. */
export function prob([first, ...others]: readonly PlayerOutcome[], target: number): number {
  if (!first) return 0;
  return outcomeProbability(first).reduce((sum, chance, outcome) => {
    const missing = target - OUTCOME_FACTORS[outcome] * (first.score ?? 0);
    return sum + chance * (others.length > 0 ? prob(others, missing) : Number(missing <= 0));
  }, 0);
}

const ON_THE_COURT: [number, number] = [0.5, 1.5];

const VARIANCE_MULTIPLIERS: ByPosition<[low: number, high: number]> = {
  QB: [0.7, 1.2],
  WR: [0.5, 1.5],
  RB: [0.7, 1.5],
  TE: [0.5, 1.2],
  K: [0.8, 1.1],
  DEF: [0.3, 1.5],
  PG: ON_THE_COURT,
  SG: ON_THE_COURT,
  SF: ON_THE_COURT,
  PF: ON_THE_COURT,
  C: ON_THE_COURT,
  DEFAULT: [0.8, 1.2],
};

/** How widely what a player has still to score is spread. */
export function getPlayerVariance(score = 0, position?: string | null, secondsRemaining = 0) {
  const [low, high] = VARIANCE_MULTIPLIERS[position ?? ''] ?? VARIANCE_MULTIPLIERS.DEFAULT;
  const variance = ((score - score * low) ** 2 + (score * high - score) ** 2) / 2 || 0;
  return Math.abs((variance * secondsRemaining) / 3600);
}
