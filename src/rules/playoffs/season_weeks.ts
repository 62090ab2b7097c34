import { getFantasyNumWeeksForSport } from '@/constants/seasons';
import type { LeagueRules } from '../league';
import { PLAYOFF_ROUND_TYPE, type PlayoffSettings } from './types';

const { TWO_WEEK_FINAL, TWO_WEEK_ROUNDS } = PLAYOFF_ROUND_TYPE;

/** No playoffs begin earlier; in other sports they aren't chosen. */
export const FIRST_PLAYOFF_WEEK: Partial<Record<string, number>> = { nfl: 11, nba: 18 };

const countRounds = (playoffTeams = 0) => Math.max(1, Math.ceil(Math.log2(playoffTeams)));

/** A league's last week, that of its final. Without playoffs it plays its sport's whole season. */
export function getTotalWeeksForLeague(
  sport: string,
  playoffWeekStart = 0,
  playoffTeams = 0,
  playoffRoundType = 0,
  season?: string,
): number {
  if (!playoffWeekStart) return getFantasyNumWeeksForSport(sport, season) ?? 0;
  const rounds = countRounds(playoffTeams);
  const secondWeeks = { [TWO_WEEK_FINAL]: 1, [TWO_WEEK_ROUNDS]: rounds }[playoffRoundType] ?? 0;
  return playoffWeekStart - 1 + rounds + secondWeeks;
}

/** The one or two weeks of a playoff round, from 1. Both brackets share them. */
export function getRoundWeeks(settings: PlayoffSettings, round: number): number[] {
  const { playoff_week_start: start = 0, playoff_round_type: type, playoff_teams } = settings;
  const first = start + (round - 1) * (type === TWO_WEEK_ROUNDS ? 2 : 1);
  const isLong =
    type === TWO_WEEK_ROUNDS || (type === TWO_WEEK_FINAL && round === countRounds(playoff_teams));
  return isLong ? [first, first + 1] : [first];
}

export interface SeasonWeek {
  value: number;
  /** A week of the playoffs before the very last. */
  isPlayoffs: boolean;
  isChampionship: boolean;
  /** Of the playoffs, from 1; 0 before them. */
  round: number;
}

/** Every week of a league's season, with its place in the playoffs. */
export function getSeasonWeeks(
  sport: string,
  settings: PlayoffSettings,
  season?: string,
): SeasonWeek[] {
  const { playoff_week_start: start = 0, playoff_round_type: type = 0 } = settings;
  const total = getTotalWeeksForLeague(sport, start, settings.playoff_teams, type, season);
  const weeksOfRound = type === TWO_WEEK_ROUNDS ? 2 : 1;
  const weeksOfFinal = type === TWO_WEEK_FINAL ? 2 : weeksOfRound;

  return Array.from({ length: total }, (_, index) => {
    const value = index + 1;
    const hasBegun = start > 0 && value >= start;
    return {
      value,
      isPlayoffs: hasBegun && value < total,
      isChampionship: hasBegun && value > total - weeksOfFinal,
      round: hasBegun ? Math.ceil((value - start + 1) / weeksOfRound) : 0,
    };
  });
}

/** The other week of a playoff round that lasts two; nothing for any other week. */
export function getPartnerWeek(
  league: Pick<LeagueRules, 'sport' | 'season' | 'settings'> | undefined,
  week: number,
): number | undefined {
  const { playoff_week_start: start, playoff_round_type: type } = league?.settings ?? {};
  if (!league || !start || week < start) return undefined;
  if (type === TWO_WEEK_ROUNDS) return (week - start) % 2 ? week - 1 : week + 1;
  if (type !== TWO_WEEK_FINAL) return undefined;
  const { sport, settings, season } = league;
  const last = getTotalWeeksForLeague(sport, start, settings.playoff_teams, type, season);
  return { [last - 1]: last, [last]: last - 1 }[week];
}

/** The week of a matchup, and the other one of a playoff round that lasts two. */
export function getWeeksOfMatchup(
  league: Parameters<typeof getPartnerWeek>[0],
  week: number,
): number[] {
  const partner = getPartnerWeek(league, week);
  return partner ? [week, partner].sort((one, other) => one - other) : [week];
}
