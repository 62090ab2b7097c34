/*
 * Holds the point values of the scoring systems, the formulas that order players for a draft, and
 * the bands for points a defence allows. The band keys must be spelt as in BASE_SCORING, because a
 * band scores through its key.
 */
import type { Worth } from '../sport';
import type { Stats } from '../types';

/** Points per unit of each statistic that scores the same in every league of the sandbox. */
const BASE_SCORING: Stats = {
  pass_yd: 0.04,
  pass_td: 4,
  pass_int: -1,
  rush_yd: 0.1,
  rush_td: 6,
  rec: 0,
  rec_yd: 0.1,
  rec_td: 6,
  fum_lost: -2,
  fgm_0_19: 3,
  fgm_20_29: 3,
  fgm_30_39: 3,
  fgm_40_49: 4,
  fgm_50p: 5,
  fgmiss: -1,
  xpm: 1,
  xpmiss: -1,
  sack: 1,
  int: 2,
  fum_rec: 2,
  def_td: 6,
  safe: 2,
  pts_allow_0: 10,
  pts_allow_1_6: 7,
  pts_allow_7_13: 4,
  pts_allow_14_20: 1,
  pts_allow_21_27: 0,
  pts_allow_28_34: -1,
  pts_allow_35p: -4,
};

export const SCORINGS = {
  std: BASE_SCORING,
  half_ppr: { ...BASE_SCORING, rec: 0.5 },
  ppr: { ...BASE_SCORING, rec: 1 },
  idp: { ...BASE_SCORING, rec: 1 },
};

/** What a point of a position is worth to drafters, where it is plentiful. */
const ONE_QUARTERBACK: Stats = { QB: 0.55, K: 0.45, DEF: 0.5 };
const TWO_QUARTERBACKS: Stats = { ...ONE_QUARTERBACK, QB: 1 };

/**
 * Builds a formula from points, position weight and age in the league. In a dynasty order, a
 * quarterback with 300 points and 4 years is worth 300 * 0.55 * (1 - 0.05 * 4) = 132. Positions
 * without a weight count in full.
 */
const drafted =
  (scoring: keyof typeof SCORINGS, weights = ONE_QUARTERBACK, lossAYear = 0): Worth =>
  (stats, { position, years_exp: years }) =>
    stats[`pts_${scoring}`] * (weights[position] ?? 1) * (1 - lossAYear * years);

export const DRAFT_ORDERS = {
  season: {
    std: drafted('std'),
    half_ppr: drafted('half_ppr'),
    ppr: drafted('ppr'),
    '2qb': drafted('ppr', TWO_QUARTERBACKS),
    idp: drafted('idp'),
    dynasty: drafted('ppr', ONE_QUARTERBACK, 0.05),
    dynasty_std: drafted('std', ONE_QUARTERBACK, 0.05),
    dynasty_half_ppr: drafted('half_ppr', ONE_QUARTERBACK, 0.05),
    dynasty_ppr: drafted('ppr', ONE_QUARTERBACK, 0.05),
    dynasty_2qb: drafted('ppr', TWO_QUARTERBACKS, 0.05),
  },
  week: { dd_ppr: drafted('ppr') },
};

/**
 * Ordered by rising limit, because the first match wins. The infinite last limit lets every real
 * number find a band.
 */
const POINTS_ALLOWED_BANDS: [upTo: number, key: string][] = [
  [0, 'pts_allow_0'],
  [6, 'pts_allow_1_6'],
  [13, 'pts_allow_7_13'],
  [20, 'pts_allow_14_20'],
  [27, 'pts_allow_21_27'],
  [34, 'pts_allow_28_34'],
  [Number.POSITIVE_INFINITY, 'pts_allow_35p'],
];

/** What a defence has let through, with the band that scores. */
export function pointsAllowed(points: number): Stats {
  // 17 points give pts_allow 17 and pts_allow_14_20 1, which is worth 1 point. Fractions should be
  // rounded before, as 13.4 would already fall in the band from 14.
  const [, band] = POINTS_ALLOWED_BANDS.find(([upTo]) => points <= upTo)!;
  return { pts_allow: points, [band]: 1 };
}
