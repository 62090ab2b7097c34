import { LEAGUE_STATUS } from '@/constants/league';
import { useAppSelector } from '@/core/store';
import { getPresentWeek, hasPassedTradeDeadline } from '@/rules/league';
import { getMatchupRosterData, getMyRosterId, type League } from '@/state/league';
import type { SportInfo } from '@/state/sport_info';
import { type LeagueId, useLeagueValue } from './league_record';

const useLeagueCalendar = <Value>(
  leagueId: LeagueId,
  read: (league: League | undefined, calendar: SportInfo | undefined) => Value,
): Value =>
  useAppSelector((state) => {
    const league = state.league.leaguesMap[leagueId ?? ''];
    return read(league, league && state.sportInfo[league.sport]);
  });

export const useLeagueSeason = (leagueId: LeagueId) =>
  useLeagueCalendar(leagueId, (league, calendar) => league?.season || calendar?.season);

/** The week that the league is in; after its season, the last that it has scored. */
export const useLeagueRound = (leagueId: LeagueId) =>
  useLeagueCalendar(leagueId, (league, calendar) => {
    const last = league?.status === LEAGUE_STATUS.COMPLETE && league.settings.last_scored_leg;
    return last || getPresentWeek(league, calendar);
  });

/** Nothing while the sport's week is not known. */
export const useWeeksUntilPlayoffs = (leagueId: LeagueId) =>
  useLeagueCalendar(
    leagueId,
    (league, calendar) => calendar && (league?.settings.playoff_week_start ?? 0) - calendar.week,
  );

export const useHasPassedTradeDeadline = (leagueId: LeagueId) =>
  useLeagueValue(leagueId, hasPassedTradeDeadline);

/** Whether the playoffs go on without the user, who then sees the brackets in place of a matchup. */
export const useIsShowPlayoffBrackets = (leagueId: string) =>
  useAppSelector((state) => {
    const status = state.league.leaguesMap[leagueId]?.status;
    const playoffs = state.league.playoffsInLeague[leagueId];
    const haveBegun = status === LEAGUE_STATUS.POST_SEASON || status === LEAGUE_STATUS.COMPLETE;
    if (!haveBegun || !playoffs) return false;
    const rosterId = getMyRosterId(state, leagueId);
    const matches = [...playoffs.bracket, ...playoffs.loserBracket];
    return !rosterId || !matches.some(({ t1, t2 }) => t1 === rosterId || t2 === rosterId);
  });

export const useMatchupRosterData = (
  leagueId: string,
  rosterId: number | undefined,
  week: number,
) => useAppSelector((state) => getMatchupRosterData(state, leagueId, week, rosterId));
