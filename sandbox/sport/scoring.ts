import type { Stats } from './types';

/** Points per unit of each statistic that scores the same in every league of the sandbox. */
export const BASE_SCORING: Stats = {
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

const POINTS_PER_RECEPTION = { pts_std: 0, pts_half_ppr: 0.5, pts_ppr: 1 };

const POINTS_ALLOWED_BANDS: [upTo: number, key: string][] = [
  [0, 'pts_allow_0'],
  [6, 'pts_allow_1_6'],
  [13, 'pts_allow_7_13'],
  [20, 'pts_allow_14_20'],
  [27, 'pts_allow_21_27'],
  [34, 'pts_allow_28_34'],
  [Number.POSITIVE_INFINITY, 'pts_allow_35p'],
];

export const roundToHundredths = (value: number) => Math.round(value * 100) / 100;

export function fantasyPoints(stats: Stats, scoring: Stats): number {
  let points = 0;
  for (const key in stats) points += stats[key] * (scoring[key] ?? 0);
  return points;
}

/** What a defence has let through, with the band that scores. */
export function pointsAllowed(points: number): Stats {
  const [, band] = POINTS_ALLOWED_BANDS.find(([upTo]) => points <= upTo)!;
  return { pts_allow: points, [band]: 1 };
}

/** The statistics with the points they are worth in the three usual ways of scoring. */
export function withFantasyPoints(stats: Stats): Stats {
  const points = fantasyPoints(stats, BASE_SCORING);
  const result = { ...stats };
  for (const [key, perReception] of Object.entries(POINTS_PER_RECEPTION)) {
    result[key] = roundToHundredths(points + (stats.rec ?? 0) * perReception);
  }
  return result;
}

export function addStats(total: Stats, added: Stats): void {
  for (const key in added) total[key] = (total[key] ?? 0) + added[key];
}
