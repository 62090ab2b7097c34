/*
 * Sets the bounds by which basketball numbers are rated, for one game and for a season's averages,
 * on a common base.
 */
import { anyone, forEachName, lowerIsBetter } from '../tables';
import type { RatingRules } from '../types';

/**
 * Shooting is a share of 1, not a percentage. Steals and blocks are one entry, so a separate `stl`
 * in a table below would not replace it.
 */
const SHARED = {
  pts: anyone(12, 20),
  fgp: anyone(0.43, 0.48),
  ftp: anyone(0.74, 0.8),
  tpm: anyone(1.5, 2.5),
  reb: anyone(5, 7),
  ast: anyone(3, 5),
  'stl blk': anyone(0.5, 1.5),
  to: lowerIsBetter(1.5, 2.5),
};

export const BASKETBALL_GAME_RULES: RatingRules = forEachName({
  ...SHARED,
  pts_std: anyone(15, 25),
  min: anyone(20, 30),
  pf: lowerIsBetter(3, 5),
});

/** For a season's averages a game. */
export const BASKETBALL_SEASON_RULES: RatingRules = forEachName({
  ...SHARED,
  gp: anyone(50, 68),
  pos_rank_std: lowerIsBetter(10, 20),
});
