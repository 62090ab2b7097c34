import { countGamesOfRound, LOL_BRACKET } from '@/rules/brackets';
import { DEFAULT_SCORING_SETTINGS, LOL_POOL_SCORING, SCORING_SETTINGS } from '@/rules/scoring';
import type { League } from '@/state/league';

interface PoolRound {
  /** What a right pick earns, in the pool's scoring. */
  key: string;
  name: string;
  round: number;
  games: number;
}

/** The rounds of a college pool, from the first to the final. */
const COLLEGE_ROUNDS: readonly PoolRound[] = SCORING_SETTINGS.cbb_pool.map(
  ({ key, description }, index) => ({
    key,
    name: description,
    round: index + 1,
    games: countGamesOfRound(index + 1),
  }),
);

/** Those of the playoffs of League of Legends. */
const LOL_ROUNDS: readonly PoolRound[] = ['Round 1', 'Round 2', 'Round 3', 'Finals'].map(
  (name, index) => ({
    key: `round_${index + 1}_pts`,
    name,
    round: index + 1,
    games: LOL_BRACKET.filter(({ round }) => round === index + 1).length,
  }),
);

export const listPoolRounds = (sport: string | undefined) =>
  sport === 'cbb' ? COLLEGE_ROUNDS : LOL_ROUNDS;

/** What a right pick of each round earns in a pool. */
export function getPointsPerRound({
  sport,
  scoring_settings: scoring,
}: Pick<League, 'sport' | 'scoring_settings'>): number[] {
  const usual = sport === 'cbb' ? DEFAULT_SCORING_SETTINGS.cbb_pool : LOL_POOL_SCORING;
  return listPoolRounds(sport).map(({ key }) => scoring?.[key] ?? usual?.[key] ?? 0);
}

/** Of an entry's settings: how many picks of each round were right, as far as that is known. */
export const getCorrectPerRound = (
  settings: Readonly<Partial<Record<string, number | null>>> = {},
  sport = 'cbb',
): (number | '-')[] =>
  listPoolRounds(sport).map(({ round }) => {
    const key = `round_${round}_correct`;
    return key in settings ? (settings[key] ?? 0) : '-';
  });
