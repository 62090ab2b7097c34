import { LEAGUE_STATUS } from '@/constants/league';
import type { LeagueRules } from '../league';
import type { StatMap } from '../scoring';

interface TeamLine {
  team?: string | null;
  stats?: StatMap | null;
}

/** Team → its place by one statistic, from 1. Equal values don't share a place. */
export function generateTeamRankings(
  lines: readonly TeamLine[] | null | undefined,
  statKey: string,
  order: 'asc' | 'desc' = 'desc',
): Partial<Record<string, number>> {
  const read = ({ stats }: TeamLine) => (stats?.[statKey] ?? 0) * (order === 'desc' ? -1 : 1);
  const sorted = [...(lines ?? [])].sort((first, second) => read(first) - read(second));
  return Object.fromEntries(sorted.map(({ team }, index) => [team, index + 1]));
}

interface Calendar {
  league_season: string;
  season_type: string;
  week: number;
}

const yearBefore = (season: string) => season.replace(/^\d+/, (year) => `${Number(year) - 1}`);

function hasFinishedWeek({ status, settings }: LeagueRules): boolean {
  if (status === LEAGUE_STATUS.IN_SEASON) return (settings.leg ?? 1) > 1;
  return status === LEAGUE_STATUS.POST_SEASON || status === LEAGUE_STATUS.COMPLETE;
}

/** The season by which teams are ranked: the one before, until a week of this one is over. */
export function getTeamRankingSeason(
  sport: string,
  league: LeagueRules | undefined,
  calendars: Readonly<Partial<Record<string, Calendar>>> = {},
): string {
  if (league && league.sport !== 'lounge') {
    return hasFinishedWeek(league) ? league.season : yearBefore(league.season);
  }
  const { league_season: season = '', season_type: type, week } = calendars[sport] ?? {};
  const isEarly = type === 'off' || type === 'pre' || (type === 'regular' && week === 1);
  return isEarly ? yearBefore(season) : season;
}
