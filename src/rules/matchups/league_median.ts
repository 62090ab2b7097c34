import { isLeagueOfLegends } from '@/constants/sports';
import { sumOf } from '@/utils/numbers';
import { getMedian, type LeagueRules, type LegRules } from '../league';
import { calcScore, formatPoints, getPlayerStatLookUpKey, type StatMap } from '../scoring';
import { getLegPoints, listStarters } from './averages';

/** A week's median score with two decimals: of the projections, until somebody has scored. */
export function calculateLeagueAverage(
  league: Pick<LeagueRules, 'sport' | 'season' | 'scoring_settings'> | undefined,
  week: number,
  legs: readonly LegRules[] = [],
  linesByKey: Readonly<Partial<Record<string, { stats?: StatMap | null }>>> = {},
): string {
  if (!league) return '0.00';
  const { sport, season, scoring_settings: scoring } = league;
  // Which of a basketball player's games counts, and what champions have changed, is known to the
  // legs' own figures, not to the lines.
  if (sport === 'nba' || isLeagueOfLegends(sport)) {
    const points = legs.map(getLegPoints);
    const projected = legs.map((leg) => leg.proj_points ?? 0);
    return formatPoints(getMedian(points.some(Boolean) ? points : projected));
  }
  const scoreStarters = (leg: LegRules, category: 'stat' | 'proj') =>
    listStarters(leg).map((playerId) => {
      const gameId = String(week);
      const place = { playerId, sport, seasonType: 'regular', season, gameId, category };
      const line = linesByKey[getPlayerStatLookUpKey(place)];
      return calcScore(sport, line?.stats, scoring, category === 'proj');
    });

  const scored = legs.map((leg) => scoreStarters(leg, 'stat'));
  const totals = scored.flat().some(Boolean)
    ? legs.map((leg, index) => leg.custom_points ?? (leg.points || sumOf(scored[index])))
    : legs.map((leg) => sumOf(scoreStarters(leg, 'proj')));
  return formatPoints(getMedian(totals));
}
