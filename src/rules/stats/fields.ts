/*
 * Gathers the field tables by sport, picks the ranks to show on a player's card and works out the
 * rates per target. Ranks depend on the sport, the position and what the league pays for a
 * reception.
 */
import { type BySport, forEachCompetition, isBasketball, isFootball } from '@/constants/sports';
import type { StatMap } from '@/rules/scoring/row';
import { getNumberUpToDecimals } from '@/utils/numbers';
import { BASKETBALL_FIELDS } from './basketball/fields';
import { FOOTBALL_FIELDS } from './football/fields';
import { LOL_FIELDS } from './lol_fields';
import { forEachName, readStat } from './tables';
import type { ByKey, StatField, Stats } from './types';

export const PlayerStatFields: BySport<ByKey<StatField>> = {
  ...forEachName({ 'nfl cfb': FOOTBALL_FIELDS, 'nba cbb': BASKETBALL_FIELDS }),
  ...forEachCompetition(() => LOL_FIELDS),
};

/** A rank on a player's card: its label, and the statistic that holds it. */
export interface RankField {
  name: string;
  key: string;
}

const CATCHERS = ['WR', 'RB', 'TE'];

/**
 * Only exactly 0.5 is half PPR: 0.25 counts as standard, 0.75 as full PPR, and a missing value as
 * 0.
 */
function getScoringKind(pointsPerReception = 0): string {
  if (pointsPerReception === 0.5) return 'half_ppr';
  return pointsPerReception > 0.5 ? 'ppr' : 'std';
}

export function getPlayerRankFieldsByPosition(
  sport: string,
  position: string | null | undefined,
  scoringSettings?: StatMap | null,
): RankField[] {
  // An empty position gets the placeholder as well, hence `||`.
  const name = position || 'POS';
  const pairOf = (kind: string) => [
    { name, key: `pos_rank_${kind}` },
    { name: 'OVERALL', key: `rank_${kind}` },
  ];
  if (!isFootball(sport)) return isBasketball(sport) ? pairOf('std') : [];
  // With a league, quarterbacks and catchers take its kind of ranking: a WR at 0.5 a reception
  // gets `pos_rank_half_ppr` and `rank_half_ppr`. Other positions stay with the standard one.
  if (scoringSettings) {
    const followsLeague = name === 'QB' || CATCHERS.includes(name);
    return pairOf(followsLeague ? getScoringKind(scoringSettings.rec) : 'std');
  }
  // Without a league the reception value is unknown, so catchers get both PPR kinds side by side.
  if (!CATCHERS.includes(name)) return pairOf('std');
  return [
    { name: `${name} (PPR)`, key: 'pos_rank_ppr' },
    { name: `${name} (HALF-PPR)`, key: 'pos_rank_half_ppr' },
    { name: 'OVERALL (PPR)', key: 'rank_ppr' },
    { name: 'OVERALL (HALF-PPR)', key: 'rank_half_ppr' },
  ];
}

/**
 * Gives 0 for missing statistics or no targets, so no caller meets a division by zero.
 */
function perTarget(stats: Stats | null | undefined, key: string): number {
  const targets = readStat(stats ?? {}, 'rec_tgt');
  return stats && targets ? readStat(stats, key) / targets : 0;
}

/** In whole percent; 0 without targets. */
export const getRecPctFromStats = (stats: Stats | null | undefined) =>
  Math.round(100 * perTarget(stats, 'rec'));

/**
 * 50 yards on 8 targets is 6.25 before the rounding.
 */
export const getRecYptFromStats = (stats: Stats | null | undefined) =>
  getNumberUpToDecimals(perTarget(stats, 'rec_yd'));
