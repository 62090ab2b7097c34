import { sumOf } from '@/utils/numbers';
import type { ById } from '@/utils/records';
import { EMPTY_SLOT, type LegRules } from '../league';

export const listStarters = ({ starters }: LegRules): string[] =>
  starters?.filter((id) => id && id !== EMPTY_SLOT) ?? [];

export const getAllStartersFromMatchupsInLeague = (legs: ById<LegRules> = {}): string[] => [
  ...new Set(Object.values(legs).flatMap(listStarters)),
];

/** With the league's `last_scored_leg` as the last week, one that is under way doesn't count. */
type TeamSeason = [
  legsByWeek: ById<ById<LegRules>> | undefined,
  rosterId: number,
  lastWeek?: number,
];

/** The points that count for a leg: the commissioner's, 0 included, before those scored. */
export const getLegPoints = (leg: LegRules | undefined) => leg?.custom_points ?? leg?.points ?? 0;

const listPlayedLegs = (...[legsByWeek, rosterId, lastWeek = Infinity]: TeamSeason) =>
  Object.entries(legsByWeek ?? {})
    .flatMap(([week, legs]) => (Number(week) <= lastWeek && legs[rosterId]) || [])
    .filter((leg) => leg.points || leg.custom_points != null);

/** Nothing before the first week has been played. */
export function getAvgFPTS(...season: TeamSeason): { avgFpts?: number } {
  const legs = listPlayedLegs(...season);
  return { avgFpts: legs.length ? sumOf(legs.map(getLegPoints)) / legs.length : undefined };
}

/** What the team's lineups scored, in percent of what its best lineups would have. */
export function getAvgStartSitAccuracy(...season: TeamSeason): { avgStartSitAccuracy?: number } {
  const legs = listPlayedLegs(...season).filter((leg) => leg.max_points);
  const possible = sumOf(legs.map((leg) => leg.max_points ?? 0));
  const scored = sumOf(legs.map((leg) => leg.points ?? 0));
  return { avgStartSitAccuracy: possible ? (100 * scored) / possible : undefined };
}
