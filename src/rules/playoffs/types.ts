export interface PlayoffBracketMatch {
  /** Round of the bracket, from 1. */
  r: number;
  /** Id of the match, unique in its bracket. */
  m: number;
  t1?: number | null;
  t2?: number | null;
  w?: number | null;
  l?: number | null;
  t1_from?: { w?: number; l?: number } | null;
  t2_from?: { w?: number; l?: number } | null;
  /** The place that the match decides. */
  p?: number | null;
}

/** The settings that shape a league's playoffs. */
export type PlayoffSettings = Readonly<
  Partial<
    Record<
      | 'num_teams'
      | 'playoff_teams'
      | 'playoff_type'
      | 'playoff_week_start'
      | 'playoff_round_type'
      | 'playoff_seed_type',
      number
    >
  >
>;

/** `playoff_round_type` */
export const PLAYOFF_ROUND_TYPE = { ONE_WEEK: 0, TWO_WEEK_FINAL: 1, TWO_WEEK_ROUNDS: 2 } as const;

/** `playoff_type`: what the teams play for that missed the playoffs. */
export const PLAYOFF_TYPE = { TOILET_BOWL: 0, CONSOLATION: 1 } as const;

/** `playoff_seed_type`: whether the best team left meets the worst one left in every round. */
export const PLAYOFF_SEED_TYPE = { FIXED: 0, RESEEDED: 1 } as const;
